using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The season by month: what came in and went out, how much of that for wages, and what the rest should bring.</summary>
public sealed class MonthsPanel : Border
{
    public MonthsPanel(ClubBooks books, bool compact)
    {
        Node.SetId(this, "Months");
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 10 : 14, compact ? 8 : 12, compact ? 8 : 12);
        var months = books.Report.Forecast.Months;
        var booked = books.User.MonthsOfSeason();
        // The current month is only half known, so its forecast is shown.
        int over = booked.Count - 1,
            from = MonthsBetween(months[0].Start, booked[0].Date),
            now = from + over;
        List<GraphLine> lines =
        [
            .. Course("income", month => month.TotalIncome, plan => plan.Income, Paint.Pos),
            .. Course("outgoings", month => month.TotalOutgoings, plan => plan.Outgoings, Paint.Neg),
            .. Course("player-wages", month => month.PlayerWages, plan => plan.Wages, Paint.Warn),
        ];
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
        var legend = new ChartLegend { [DockPanel.DockProperty] = Dock.Right };
        foreach (var line in lines.DistinctBy(line => line.Name))
            legend.Add(
                line.Name,
                line.Name,
                line.Colour!,
                item =>
                {
                    graph.Hide(line.Name);
                    item.Opacity = GraphView.Faded;
                }
            );
        var head = new DockPanel
        {
            Margin = new Thickness(0, 0, 0, 8),
            Children = { legend, Pose.Text(Translation.GetText("season-by-month"), "panelTitle", "name") },
            [DockPanel.DockProperty] = Dock.Top,
        };
        // A manager who comes in the last month has a single point, and still sees it at the end of a whole season.
        graph.Show(
            lines,
            AxisScale.OfLines(lines.SelectMany(line => line.Points).Select(point => point.Y)).WithFoot(),
            (0, months.Count - 1)
        );
        Child = new DockPanel { Children = { head, graph } };

        // Draws the past months as a strong line, and the forecast as a quieter line that continues it.
        IEnumerable<GraphLine> Course(
            TextKey name,
            Func<BalanceSheet, double> was,
            Func<ForecastMonth, double> plan,
            ISolidColorBrush colour
        )
        {
            string title = Translation.GetText(name);
            var known = booked.Take(over).Select((month, place) => ((double)(from + place), was(month))).ToList();
            var expected = months.Index().Skip(now).Select(month => ((double)month.Index, plan(month.Item)));
            List<(double, double)> rest = [.. known.TakeLast(1), .. expected];
            // A single point makes no line, and only a strong one has a dot at its end.
            return [new(title, known, colour), new(title, rest, colour, IsQuiet: rest.Count > 1)];
        }
    }

    private static int MonthsBetween(DateTime first, DateTime later) => (later.Year - first.Year) * 12 + later.Month - first.Month;
}
