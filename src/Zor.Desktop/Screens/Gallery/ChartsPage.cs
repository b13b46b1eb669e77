/*
 * Shows six panels of charts drawn from fixed figures. Wide and Compact each prepare a grid and
 * pass it to Fill, which adds the same panels in the same order. The helpers below each create one
 * control and feed it, either through Graphs or by setting its properties directly. The figures
 * are constant, so a change on the page comes from the drawing code and not from the data.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>Every chart with everyday figures.</summary>
public sealed class ChartsPage : IGalleryPage
{
    private static readonly DateTime Start = new(2026, 7, 1);

    /// <summary>
    /// Names the eight axes of the radar chart. Radar pairs them by position with its two lists of
    /// eight values, so a new ability needs a value in both lists at the same place.
    /// </summary>
    private static readonly string[] Abilities =
    [
        "Pace",
        "Finishing",
        "Passing",
        "Dribbling",
        "Tackling",
        "Strength",
        "Work rate",
        "Vision",
    ];

    // csharpier-ignore
    private static readonly OrderedDictionary<string, IReadOnlyList<double>> Money = new()
    {
        ["Income"] = [2_100_000, 1_900_000, 4_800_000, 3_200_000, 2_900_000, 3_600_000, 5_100_000, 3_000_000, 2_800_000, 3_300_000, 4_100_000, 6_200_000],
        ["Outgoings"] = [2_600_000, 5_900_000, 2_700_000, 2_700_000, 2_800_000, 2_800_000, 3_900_000, 2_800_000, 2_800_000, 2_900_000, 2_900_000, 3_000_000],
    };

    private static readonly OrderedDictionary<string, double> Income = new()
    {
        ["Gate receipts"] = 41,
        ["Television"] = 96,
        ["Sponsors"] = 38,
        ["Prize money"] = 22,
        ["Merchandise"] = 19,
        ["Transfers in"] = 54,
        ["Other income"] = 3,
    };

    public string Name => "Charts";

    public int Order => 35;

    public Control Wide() =>
        Fill(
            new UniformGrid
            {
                Margin = new Thickness(32, 24),
                Columns = 3,
                ColumnSpacing = 16,
                RowSpacing = 16,
            }
        );

    /// <summary>
    /// A scroll viewer offers unlimited height, so the grid gets a fixed one. Six panels in two
    /// columns make three rows; the 1050 less two gaps of 12 leaves 342 for each. A seventh panel
    /// would need a fourth row and more height.
    /// </summary>
    public Control Compact() =>
        new ScrollViewer
        {
            Content = Fill(
                new UniformGrid
                {
                    Margin = new Thickness(16),
                    Columns = 2,
                    ColumnSpacing = 12,
                    RowSpacing = 12,
                    Height = 3 * 350,
                }
            ),
        };

    private static UniformGrid Fill(UniformGrid grid)
    {
        // The counts 12 and 14 must equal the lengths of the lists in Money and Debts, because
        // Graph works out the last date from them.
        grid.Children.AddRange([
            Pose.Filled("Income and outgoings by month", Graph(Money, 12, true, true)),
            Pose.Filled("Debts by week", Graph(Debts, 14, false, false)),
            Pose.Filled("Ability against the division", Radar()),
            Pose.Filled("Where the money comes from", Pie(Income)),
            Results(),
            Pose.Filled("Position by week", Places()),
        ]);
        return grid;
    }

    /// <summary>
    /// The balance falls below the limit of -150,000 in the fourth and fifth weeks, with -200,000
    /// and -180,000. The limit is repeated once per week to give a level line as long as the
    /// balance.
    /// </summary>
    private static OrderedDictionary<string, IReadOnlyList<double>> Debts =>
        new()
        {
            ["Balance"] =
            [
                300_000,
                120_000,
                -60_000,
                -200_000,
                -180_000,
                -140_000,
                20_000,
                160_000,
                90_000,
                210_000,
                250_000,
                240_000,
                280_000,
                290_000,
            ],
            ["Limit"] = [.. Enumerable.Repeat(-150_000.0, 14)],
        };

    private static GraphView Graph(OrderedDictionary<string, IReadOnlyList<double>> data, int steps, bool isMonth, bool legend)
    {
        var graph = new GraphView();
        // The end is the date of the last point, hence one step fewer than there are points.
        // Twelve months from 1 July 2026 end on 1 June 2027, and fourteen weeks add 91 days and
        // end on 30 September 2026.
        Graphs.DrawLineGraph(graph, data, Start, isMonth ? Start.AddMonths(steps - 1) : Start.AddDays(7 * (steps - 1)), isMonth, legend);
        return graph;
    }

    private static RadarChart Radar()
    {
        var chart = new RadarChart();
        Graphs.DrawRadarChart(
            chart,
            new OrderedDictionary<string, IReadOnlyList<double>>
            {
                ["Vallorin"] = [78, 80, 89, 91, 48, 62, 76, 92],
                ["Division"] = [70, 58, 64, 61, 57, 66, 70, 59],
            },
            Abilities
        );
        return chart;
    }

    private static PieView Pie(OrderedDictionary<string, double> data)
    {
        var pie = new PieView();
        Graphs.DrawPieChart(pie, data, legend: true);
        return pie;
    }

    /// <summary>
    /// The sign picks the colour: -1.4 is painted with Neg and .1 with Pos. Zero would count as
    /// positive.
    /// </summary>
    private static BarChart Bars(params (string Name, double Value)[] bars) =>
        new() { Parts = [.. bars.Select(bar => new ChartPart(bar.Name, bar.Value, bar.Value < 0 ? Paint.Neg : Paint.Pos))] };

    private static Border Results()
    {
        var profit = Pose.Text("Profit by month", "panelTitle");
        var bars = Bars(("Jul", -1.4), ("Aug", -4), ("Sep", 2.1), ("Oct", .5), ("Nov", .1), ("Dec", .8));
        var both = new Grid
        {
            RowDefinitions = new RowDefinitions("*,Auto,*"),
            RowSpacing = 12,
            Children = { Form(), profit, bars },
        };
        // The chart from Form has no row set and so stays in row 0. The two star rows share the
        // height equally, with the heading between them.
        Grid.SetRow(profit, 1);
        Grid.SetRow(bars, 2);
        return Pose.Filled("Last ten matches", both);
    }

    /// <summary>
    /// Marks of 8 or more get the club's colour, so six of these ten stand out. The range from 5.4
    /// to 9.8 encloses the marks, which run from 6.9 to 9.3, and makes their differences easier to
    /// see than an axis from zero would.
    /// </summary>
    private static BarChart Form() =>
        new()
        {
            HasNames = false,
            Minimum = 5.4,
            Maximum = 9.8,
            WriteValue = value => value.ToString("0.0", AppState.Culture),
            Parts =
            [
                .. new[] { 7.4, 8.2, 6.9, 8.8, 7.7, 8.1, 9.3, 7.2, 8.4, 8.6 }.Select(value => new ChartPart(
                    "",
                    value,
                    value >= 8 ? Paint.ClubLine : Paint.Field
                )),
            ],
        };

    /// <summary>
    /// First place is the smallest number but the best, so the axis is reversed. Labels count
    /// points from 0: point 5 is week 6, and point 10 is the last of the eleven weeks.
    /// </summary>
    private static LineGraph Places()
    {
        var graph = new LineGraph
        {
            IsReversed = true,
            HasDots = true,
            ValueMarks = [1, 5, 10, 15, 20],
            Labels = [(0, "Week 1"), (5, "6"), (10, "11")],
        };
        graph.Show([GraphLine.Of("Elland Vale", [4, 11, 3, 2, 1, 4, 4, 4, 3, 3, 2])], new AxisScale(1, 19));
        return graph;
    }
}
