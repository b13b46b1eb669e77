using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The forecast of the season by month: what should come in and go out, and how much of that for wages.</summary>
public sealed class MonthsPanel : Border
{
    public MonthsPanel(ClubBooks books, bool compact)
    {
        Node.SetId(this, "Months");
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14, compact ? 8 : 12, compact ? 8 : 12);
        var months = books.Report.Forecast.Months;
        GraphLine[] lines =
        [
            GraphLine.Of(Translation.GetText("income"), months.Select(month => month.Income), Paint.Pos),
            GraphLine.Of(Translation.GetText("outgoings"), months.Select(month => month.Outgoings), Paint.Neg),
            GraphLine.Of(Translation.GetText("player-wages"), months.Select(month => month.Wages), Paint.Warn),
        ];
        var legend = new ChartLegend { [DockPanel.DockProperty] = Dock.Right };
        foreach (var line in lines)
            legend.Add(line.Name, line.Name, line.Colour!);
        var head = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, 8),
            Children = { legend, Pose.Text(Translation.GetText("season-forecast-by-month"), "panelTitle", "name") },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var graph = new LineGraph
        {
            WriteValue = value => MonetaryHelpers.GetValueText(value, true),
            Labels =
            [
                .. months
                    .Index()
                    .Select(month =>
                        ((double)month.Index, AppState.Culture.DateTimeFormat.GetAbbreviatedMonthName(month.Item.Start.Month))
                    ),
            ],
        };
        graph.Show(lines, AxisScale.OfLines(lines.SelectMany(line => line.Points).Select(point => point.Y)).WithFoot());
        Child = new DockPanel { Children = { head, graph } };
    }
}
