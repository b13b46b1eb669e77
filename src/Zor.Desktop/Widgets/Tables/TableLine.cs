using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Places its children side by side in the columns of a table. Texts that are too wide for their columns get smaller letters.
/// </summary>
public class TableLine(ColumnLayout columns) : Panel
{
    private readonly double[] scales = new double[columns.Widths.Count];

    protected override Size MeasureOverride(Size availableSize)
    {
        double height = 0;
        for (int i = 0; i < Children.Count; i++)
        {
            double width = columns.Widths[i] - columns.LeadOf(i);
            Children[i].IsVisible = width > 0;
            if (Children[i] is TextBlock text)
                scales[i] = Snug.Fit(text, width);
            else
                Children[i].Measure(new Size(width, availableSize.Height));
            height = Math.Max(height, Children[i].DesiredSize.Height);
        }
        return new(double.IsFinite(availableSize.Width) ? availableSize.Width : 0, height);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double x = 0;
        for (int i = 0; i < Children.Count; i++)
        {
            double lead = columns.LeadOf(i),
                width = columns.Widths[i] - lead;
            if (width <= 0)
                continue;
            x += lead;
            if (Children[i] is TextBlock text)
            {
                double height = text.DesiredSize.Height * scales[i];
                Snug.Place(text, new Rect(x, (finalSize.Height - height) / 2, width, height), scales[i]);
            }
            else
            {
                Children[i].Arrange(new Rect(x, 0, width, finalSize.Height));
            }
            x += width + ColumnLayout.Gap;
        }
        return finalSize;
    }

    /// <summary>Adds the next cell. A text always fills its column, so that it can end in "…".</summary>
    public void Add(Control cell, HorizontalAlignment align)
    {
        cell.VerticalAlignment = VerticalAlignment.Center;
        if (cell is TextBlock text)
            text.TextAlignment = align switch
            {
                HorizontalAlignment.Left => TextAlignment.Start,
                HorizontalAlignment.Center => TextAlignment.Center,
                _ => TextAlignment.End,
            };
        else
            cell.HorizontalAlignment = align;
        Children.Add(cell);
    }
}
