using Avalonia;
using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>The statistics of both sides.</summary>
public sealed class FiguresPanel : MatchPanel
{
    private static readonly (TextKey Name, bool IsShare, Func<cTeamStats, cTeamStats, double> Of)[] Figures =
    [
        (
            "possession",
            true,
            (own, other) => own.realPoss + other.realPoss == 0f ? 50 : Math.Round(100 * own.realPoss / (own.realPoss + other.realPoss))
        ),
        ("shots", false, (own, _) => own.shot),
        ("shots-on-target", false, (own, _) => own.shotot),
        ("attr-corners", false, (own, _) => own.corner),
        ("passes", false, (own, _) => own.cpass),
        ("shots-blocked", false, (own, _) => own.shotBlocked),
        ("yellow-cards", false, (own, _) => own.yc),
        ("red-cards", false, (own, _) => own.rc),
    ];

    private readonly ComparisonBar[] bars;

    /// <summary>The possession in the last touches of the ball. It swings from one side to the other.</summary>
    private readonly ComparisonBar recent;

    /// <param name="analyse">Opens the analysis, which shows where everything happened.</param>
    public FiguresPanel(WatchedMatch match, bool compact, Action analyse)
        : base(match, "match-stats", compact)
    {
        bars = Array.ConvertAll(
            Figures,
            figure => new ComparisonBar
            {
                Title = Translation.GetText(figure.Name),
                Format = figure.IsShare ? Written.PercentFormat : "0",
                HomeFill = match.Colours.Home.Line,
                AwayFill = match.Colours.Away.Line,
            }
        );
        recent = new ComparisonBar
        {
            Title = Translation.GetText("match-recent-possession"),
            Format = Written.PercentFormat,
            HomeFill = match.Colours.Home.Line,
            AwayFill = match.Colours.Away.Line,
        };
        var list = new StackPanel { Spacing = compact ? 10 : 16, Margin = new Thickness(16, 4, 16, 8) };
        list.Children.AddRange(bars);
        // Next to the possession of the whole match, so that nobody takes the one for the other.
        list.Children.Insert(1, recent);
        var more = Pose.Button(Translation.GetText("match-analysis"), analyse).Id("Analysis");
        (more.Margin, more[DockPanel.DockProperty]) = (new Thickness(16, 8), Dock.Bottom);
        Add(
            new DockPanel
            {
                Children =
                {
                    more,
                    new SnugBlock { Child = list },
                },
            },
            fills: true
        );
        Refresh();
    }

    public override void Refresh()
    {
        int share = Controller.match.HomeDomination();
        (recent.Home, recent.Away) = (share, 100 - share);
        var (home, away) = (Controller.matchStats.teams[0], Controller.matchStats.teams[1]);
        for (int i = 0; i < bars.Length; i++)
            (bars[i].Home, bars[i].Away) = (Figures[i].Of(home, away), Figures[i].Of(away, home));
    }
}
