using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What should come in and go out in each of the next twelve months, wages by themselves.</summary>
public sealed class MonthsPanel : Border
{
    private const int Months = 12;

    public MonthsPanel(ClubBooks books, bool compact)
    {
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14, compact ? 8 : 12, compact ? 8 : 12);
        GraphLine[] lines =
        [
            GraphLine.Of(Translation.GetText("income"), Economy.GetIncomeProjection(books.Club, Months), Paint.Pos),
            GraphLine.Of(Translation.GetText("outgoings"), Economy.GetOutgoingsProjection(books.Club, Months), Paint.Neg),
            GraphLine.Of(Translation.GetText("wages"), Economy.GetWageProjection(books.Club, Months, books.Today), Paint.Warn),
        ];
        var legend = new ChartLegend { [DockPanel.DockProperty] = Dock.Right };
        foreach (var line in lines)
            legend.Add(line.Name, line.Name, line.Colour!);
        var head = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, 8),
            Children = { legend, Pose.Text(Translation.GetText("next-twelve-months"), "panelTitle", "name") },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var graph = new LineGraph
        {
            WriteValue = value => MonetaryHelpers.GetValueText(value, true),
            Labels =
            [
                .. Enumerable
                    .Range(0, Months)
                    .Select(month =>
                        ((double)month, AppState.Culture.DateTimeFormat.GetAbbreviatedMonthName(books.Today.AddMonths(month).Month))
                    ),
            ],
        };
        graph.Show(lines, AxisScale.OfLines(lines.SelectMany(line => line.Points).Select(point => point.Y)).WithFoot());
        Child = new DockPanel { Children = { head, graph } };
    }
}
