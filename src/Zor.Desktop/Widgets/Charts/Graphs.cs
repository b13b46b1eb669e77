using System.Globalization;

namespace Zor.Desktop;

/// <summary>Fills charts with plain figures, in which each line or part has a name.</summary>
public static class Graphs
{
    private const int DaysOfWeek = 7;

    /// <summary>Draws lines with a point for each month or week from the start date on.</summary>
    /// <param name="legend">
    /// Whether the names are written below the graph. A press on a name hides its line until the graph is drawn again.
    /// </param>
    public static void DrawLineGraph(
        GraphView graph,
        IReadOnlyDictionary<string, IReadOnlyList<double>> data,
        DateTime startDate,
        DateTime endDate,
        bool isMonth,
        bool legend,
        GraphPreset? preset = null
    )
    {
        preset ??= GraphPreset.Money;
        DateTime At(int index) => isMonth ? startDate.AddMonths(index) : startDate.AddDays(DaysOfWeek * index);
        var lines = data.Select(
                (series, i) => new GraphLine(series.Key, [.. series.Value.Select((value, m) => (Day(At(m)), value))], preset[i])
            )
            .ToList();
        var values = data.Values.SelectMany(series => series).ToList();
        var chart = graph.Chart;
        // Without negative values, the bottom of the graph is clearly 0 and needs no label.
        bool startsAtZero = values.DefaultIfEmpty(0).Min() >= 0;
        chart.WriteValue = value =>
            value == 0 && startsAtZero
                ? ""
                : GraphLabel.Write(value.ToString("0", CultureInfo.InvariantCulture), GraphLabel.Format.Currency);
        chart.Labels =
        [
            .. Months(startDate, endDate)
                .Select(month =>
                    (Day(month), GraphLabel.Write(month.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture), GraphLabel.Format.Date))
                ),
        ];
        chart.Show(lines, AxisScale.OfLines(values).WithFoot(), (Day(startDate), Day(endDate)));
        graph.ShowLegend(legend ? lines : []);
    }

    /// <summary>Draws the first series as a filled shape and all others as outlines.</summary>
    public static void DrawRadarChart(
        RadarChart chart,
        IReadOnlyDictionary<string, IReadOnlyList<double>> data,
        IReadOnlyList<string> points
    )
    {
        // Abilities go up to 100. Higher values need a larger scale.
        chart.Most = data.Values.SelectMany(series => series).Append(100).Max();
        chart.Show(points, [.. data.Select(series => GraphLine.Of(series.Key, series.Value))]);
    }

    public static void DrawPieChart(PieView pie, IReadOnlyDictionary<string, double> data, bool legend, GraphPreset? preset = null)
    {
        pie.Chart.Parts = Parts(data, preset);
        pie.ShowLegend(legend ? pie.Chart.Parts : []);
    }

    public static void DrawBarChart(BarChart chart, IReadOnlyDictionary<string, double> data, GraphPreset? preset = null) =>
        chart.Parts = Parts(data, preset);

    private static List<ChartPart> Parts(IReadOnlyDictionary<string, double> data, GraphPreset? preset) =>
        [.. data.Select((part, i) => new ChartPart(part.Key, part.Value, (preset ?? GraphPreset.Parts)[i]))];

    private static double Day(DateTime date) => date.Ticks / (double)TimeSpan.TicksPerDay;

    /// <summary>The first days of the months in a period, or its start if it has none.</summary>
    private static IEnumerable<DateTime> Months(DateTime start, DateTime end)
    {
        var month = start.Day == 1 ? start.Date : TimeDateHelpers.GetStartOfMonth(start).AddMonths(1);
        if (month > end)
            yield return start;
        for (; month <= end; month = month.AddMonths(1))
            yield return month;
    }
}
