using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A pie chart with its legend and the share of each part.</summary>
public class PieView : Grid
{
    private const double Least = 48;

    private readonly ChartLegend legend = new ChartLegend
    {
        Orientation = Orientation.Vertical,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("LegendPanel");

    public PieView()
    {
        ColumnDefinitions = new ColumnDefinitions("Auto,*");
        ColumnSpacing = 20;
        SetColumn(legend, 1);
        Children.Add(Chart);
        Children.Add(legend);
    }

    public PieChart Chart { get; } = new();

    public void ShowLegend(IReadOnlyList<ChartPart> parts)
    {
        double total = parts.Sum(part => Math.Max(0, part.Value));
        legend.IsVisible = parts.Count > 0;
        legend.Children.Clear();
        foreach (var part in parts)
            legend.Add(
                "item",
                part.Name,
                part.Colour,
                amount: total > 0 && part.Value > 0 ? (part.Value / total).ToString("P0", AppState.Culture) : Columns.Missing
            );
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        // The names get the room that they need, and the pie gets the rest.
        legend.Measure(Size.Infinity);
        Chart.MaxWidth = Math.Max(Least, availableSize.Width - legend.DesiredSize.Width - ColumnSpacing);
        Chart.MinWidth = double.IsFinite(availableSize.Height) ? Math.Min(availableSize.Height, Chart.MaxWidth) : 0;
        return base.MeasureOverride(availableSize);
    }
}
