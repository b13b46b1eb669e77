using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class ChartTests
{
    [Theory]
    [InlineData(new double[] { 100, 20 }, 0, 150)]
    [InlineData(new double[] { 1000 }, 0, 1500)]
    [InlineData(new double[] { 10 }, 0, 10)]
    [InlineData(new double[] { -200, 300 }, -190, 550)]
    [InlineData(new double[] { -1000 }, -950, 950)]
    [InlineData(new double[] { 0, 0 }, 0, 5)]
    [InlineData(new double[0], 0, 5)]
    [InlineData(new[] { 9e14 }, 0, 9.5e14)]
    public void LinesGetAScaleInStepsByTheLengthOfTheirSpan(double[] values, double origin, double span)
    {
        var scale = AxisScale.OfLines(values);
        Assert.Equal((origin, span), (scale.Origin, scale.Span));
        Assert.All(values, value => Assert.InRange(scale.WithFoot().Part(value), 0, 1));
    }

    [Theory]
    [InlineData(100, 150)]
    [InlineData(10, 10)]
    [InlineData(9.3, 10)]
    [InlineData(1190, 1500)]
    [InlineData(0, 5)]
    public void NoBarIsHigherThanItsAxis(double highest, double top) => Assert.Equal(top, AxisScale.OfBars([highest, -4]).Top);

    [Theory]
    [InlineData("2024-03-01", GraphLabel.Format.Date, "Mar 2024")]
    [InlineData("week 3", GraphLabel.Format.Date, "week 3")]
    [InlineData("1500000", GraphLabel.Format.Currency, "£1.5M")]
    [InlineData("£ 1500000", GraphLabel.Format.Currency, "£ 1.5M")]
    [InlineData("-200000", GraphLabel.Format.Currency, "-£200K")]
    [InlineData("none", GraphLabel.Format.Currency, "none")]
    [InlineData("1500000", GraphLabel.Format.Number, "1500000")]
    public void LabelsAreWrittenForPeople(string text, GraphLabel.Format format, string written) =>
        Assert.Equal(written, GraphLabel.Write(text, format));

    [AvaloniaTheory]
    [InlineData(true, 30 + 31)]
    [InlineData(false, 14)]
    public void PointsStandAMonthOrAWeekApart(bool isMonth, int days)
    {
        var graph = new GraphView();
        var start = new DateTime(2026, 6, 1);
        Graphs.DrawLineGraph(
            graph,
            new Dictionary<string, IReadOnlyList<double>> { ["Income"] = [1, 2, 3] },
            start,
            start.AddYears(1),
            isMonth,
            legend: true
        );
        var points = graph.Chart.Lines[0].Points;
        Assert.Equal(days, points[2].X - points[0].X, 1e-6);
        Assert.Equal(365, graph.Chart.View.To - graph.Chart.View.From, 1e-6);
    }

    /// <summary>Also where the stairs are wide enough for the name of the aim beside that of the last step.</summary>
    [AvaloniaTheory]
    [InlineData(20, "20th", "1st")]
    [InlineData(10, "20th", "1st", "11th")]
    public void StairsNameEachStepOnce(int goal, params string[] names)
    {
        var stairs = new Stairs(new AimSteps(["20th", "1st"], 20, 0, goal), new BadgeRecipe(SampleSquad.Club))
        {
            Width = 1200,
            Height = 200,
        };
        using var window = new TestWindow(stairs);
        Assert.Equal(names, TestWindow.TextsOf(stairs));
    }

    [AvaloniaFact]
    public void ALegendItemHidesItsLineUntilTheChartIsDrawnAgain()
    {
        var graph = new GraphView();
        using var window = new TestWindow(graph);
        void Draw() =>
            Graphs.DrawLineGraph(
                graph,
                new Dictionary<string, IReadOnlyList<double>> { ["Income"] = [1, 2], ["Outgoings"] = [3, 1] },
                new DateTime(2026, 6, 1),
                new DateTime(2026, 7, 1),
                true,
                legend: true
            );
        Draw();
        window.Settle();
        for (int press = 0; press < 2; press++)
        {
            window.Click(graph.Node("GraphLegend/Item"));
            Assert.Equal((true, false), (graph.Chart.IsHidden("Income"), graph.Chart.IsHidden("Outgoings")));
        }
        Draw();
        Assert.False(graph.Chart.IsHidden("Income"));
        Assert.Equal(
            ["Income", "Outgoings"],
            ((Panel)graph.Node("GraphLegend")).Children.Select(item => item.Node<TextBlock>("Text").Text)
        );
    }

    /// <summary>On its last day, a month is already noted and still running.</summary>
    [AvaloniaFact]
    public void EachBalanceStandsInItsOwnMonth()
    {
        using var career = new CareerWindow();
        var hub = CareerWindow.Begin();
        var (game, user) = (Game.GetInstance(), Game.CurrentUserClub!);
        user.BalanceLog = new OrderedDictionary<int, double> { [7] = 1_000_000 };
        game.CurrentDate = new DateTime(game.CurrentDate.Year, 8, 31);
        user.UpdateBalanceLog();
        hub.ChangeScreen(Constants.FINANCE_SCREEN);
        career.Test.Settle();
        var graph = hub.Frame.GetVisualDescendants().OfType<BalancePanel>().Single().GetVisualDescendants().OfType<LineGraph>().Single();
        Assert.Equal([user.StartBalance, 1_000_000, user.Balance], graph.Lines[0].Points.Select(point => point.Y));
        Assert.Equal((1, "Jul"), graph.Labels[1]);
    }
}
