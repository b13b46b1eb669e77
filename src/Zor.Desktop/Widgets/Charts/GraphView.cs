using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A line graph with its legend.</summary>
public class GraphView : DockPanel
{
    /// <summary>How an entry of a legend looks whose line is hidden.</summary>
    internal const double Faded = .42;

    private readonly ChartLegend legend = new ChartLegend { Margin = new Avalonia.Thickness(40, 8, 0, 0) }.Id("GraphLegend");

    public GraphView()
    {
        SetDock(legend, Dock.Bottom);
        Children.Add(legend);
        Children.Add(Chart);
    }

    public LineGraph Chart { get; } = new() { HasArea = false };

    public void ShowLegend(IReadOnlyList<GraphLine> lines)
    {
        legend.IsVisible = lines.Count > 0;
        Chart.HasNames = lines.Count == 0 && Chart.Lines.Count > 1;
        legend.Children.Clear();
        foreach (var line in lines)
        {
            legend.Add(
                "Item",
                line.Name,
                line.Colour!,
                item =>
                {
                    Chart.Hide(line.Name);
                    item.Opacity = Faded;
                }
            );
        }
    }
}
