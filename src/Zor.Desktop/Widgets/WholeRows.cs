using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shows as many rows as there is room for, and none of them only in part.</summary>
public sealed class WholeRows : Panel
{
    protected override Size MeasureOverride(Size availableSize)
    {
        double height = 0;
        foreach (var row in Children)
        {
            row.IsVisible = true;
            row.Measure(availableSize.WithHeight(double.PositiveInfinity));
            row.IsVisible = height + row.DesiredSize.Height <= availableSize.Height;
            height += row.IsVisible ? row.DesiredSize.Height : double.PositiveInfinity;
        }
        return new Size(0, Children.Where(row => row.IsVisible).Sum(row => row.DesiredSize.Height));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double top = 0;
        foreach (var row in Children.Where(row => row.IsVisible))
        {
            row.Arrange(new Rect(0, top, finalSize.Width, row.DesiredSize.Height));
            top += row.DesiredSize.Height;
        }
        return finalSize;
    }
}
