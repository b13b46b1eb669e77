/*
 * Draws a grid with one column per case in Cases and five rows: the case's name, then a line,
 * radar, pie and bar chart of the same values. Wide and Compact both call Make and differ only in
 * the margin. Make builds new controls on each call, so the two layouts share nothing but the
 * static figures.
 */
using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>How charts show unusual figures, such as none, negative or very large ones.</summary>
public sealed class ChartLimitsPage : IGalleryPage
{
    private static readonly (string Name, double[] Values)[] Cases =
    [
        ("One value", [7]),
        ("None", []),
        ("Negative", [-4, 6, -9]),
        ("Equal", [5, 5, 5]),
        ("Very large", [2.1e14, 9e14, 4e14]),
    ];

    private static readonly DateTime Start = new(2026, 7, 1);

    public string Name => "Chart limits";

    public int Order => 36;

    public Control Wide() => Make(new Thickness(32, 24));

    public Control Compact() => Make(new Thickness(16));

    private static Grid Make(Thickness margin)
    {
        var grid = new Grid
        {
            Margin = margin,
            ColumnSpacing = 12,
            RowSpacing = 12,
            RowDefinitions = new RowDefinitions("Auto,*,*,*,*"),
        };
        foreach (var (column, (name, values)) in Cases.Index())
        {
            grid.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            // The radar, pie and bar charts need a name for each value, so values are keyed by
            // position from 1: [-4, 6, -9] becomes "1" = -4, "2" = 6, "3" = -9. The case "None"
            // gives an empty dictionary.
            var parts = new OrderedDictionary<string, double>(values.Select((value, i) => KeyValuePair.Create($"{i + 1}", value)));
            var series = new OrderedDictionary<string, IReadOnlyList<double>> { ["Balance"] = values };
            var (line, radar, pie, bars) = (new GraphView(), new RadarChart(), new PieView(), new BarChart());
            Graphs.DrawLineGraph(line, series, Start, Start.AddMonths(2), isMonth: true, legend: false);
            Graphs.DrawRadarChart(radar, series, [.. parts.Keys]);
            Graphs.DrawPieChart(pie, parts, legend: true);
            Graphs.DrawBarChart(bars, parts);
            // The index in this array becomes the grid row, so the name must stay first to land in
            // the Auto row, with the four charts in the star rows.
            foreach (
                var (row, content) in new Control[]
                {
                    Pose.Text(name, "panelTitle"),
                    Panel(line),
                    Panel(radar),
                    Panel(pie),
                    Panel(bars),
                }.Index()
            )
            {
                Grid.SetColumn(content, column);
                Grid.SetRow(content, row);
                grid.Children.Add(content);
            }
        }
        return grid;
    }

    private static Border Panel(Control chart) =>
        new()
        {
            Classes = { "panel" },
            Padding = new Thickness(12),
            Child = chart,
        };
}
