using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The best of a season by each of the six statistics.</summary>
public sealed class TopListsPage : IGalleryPage
{
    private const int Rows = 8;

    public string Name => "Lists of the best";

    public int Order => 33;

    public Control Wide() =>
        Pose.Page(
            [List("Goals", StatType.Goal), List("Player of the match", StatType.ManOfTheMatch)],
            [List("Assists", StatType.Assist), List("Yellow cards", StatType.Yellows)],
            [List("Average", StatType.AveragePerformance), List("Red cards", StatType.Reds)]
        );

    public Control Compact() =>
        new ScrollViewer
        {
            Content = Pose.Page(
                [List("Goals", StatType.Goal), List("Average", StatType.AveragePerformance), List("Yellow cards", StatType.Yellows)],
                [List("Assists", StatType.Assist), List("Player of the match", StatType.ManOfTheMatch), List("Red cards", StatType.Reds)]
            ),
        };

    private static Border List(string title, StatType statistic)
    {
        var list = new TopList(Rows) { Margin = new Thickness(-16, 0, -16, -16) };
        list.PopulateStatsPanel(SampleSeason.Best(Rows, statistic), statistic, Rows);
        return Pose.Box(title, list);
    }
}
