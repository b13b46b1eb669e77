using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>Shown in the middle while the match waits for the user: at a break, after the loss of a player, or at the end.</summary>
public sealed class MatchNotice : Border
{
    public MatchNotice(string title, string? text, bool compact, Control? figures, params Button[] buttons)
    {
        Classes.Add("overScene");
        (Width, Padding, HorizontalAlignment, VerticalAlignment) = (
            compact ? 440 : 520,
            new Thickness(compact ? 20 : 28),
            HorizontalAlignment.Center,
            VerticalAlignment.Center
        );
        var content = new StackPanel
        {
            Spacing = compact ? 12 : 18,
            Children =
            {
                new TextBlock
                {
                    Classes = { "title" },
                    Text = title,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
            },
        };
        if (!string.IsNullOrEmpty(text))
            content.Children.Add(
                new TextBlock
                {
                    Classes = { "t2", "wrap" },
                    Text = text,
                    TextAlignment = Avalonia.Media.TextAlignment.Center,
                }
            );
        if (figures != null)
            content.Children.Add(figures);
        var row = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        row.Children.AddRange(buttons);
        content.Children.Add(row);
        Child = content;
    }

    /// <summary>The few statistics that sum up the match.</summary>
    public static StackPanel Figures(WatchedMatch match)
    {
        var (home, away) = (match.Controller.matchStats.teams[0], match.Controller.matchStats.teams[1]);
        float all = home.realPoss + away.realPoss;
        var list = new StackPanel { Spacing = 10 };
        Add(
            "possession",
            all == 0f ? 50 : Math.Round(100 * home.realPoss / all),
            all == 0f ? 50 : Math.Round(100 * away.realPoss / all),
            Written.PercentFormat
        );
        Add("shots", home.shot, away.shot);
        Add("shots-on-target", home.shotot, away.shotot);
        return list;

        void Add(TextKey name, double left, double right, string format = "0") =>
            list.Children.Add(ComparisonBar.Of(Translation.GetText(name), left, right, format, match.Colours.Home, match.Colours.Away));
    }

    /// <summary>What decides the match besides its score: the other leg, extra time or a shoot-out.</summary>
    public static string? Tie(SeController match)
    {
        var info = match.MatchdayData.matchFixture.SeFixture;
        var (home, away) = (match.matchStats.teams[0], match.matchStats.teams[1]);
        List<string> parts = match.WasWonInExtraTime ? [Translation.GetText("after-extra-time")] : [];
        if (info.isLeg2)
            parts.Add(
                Translation.GetText(
                    "score-aggregate",
                    ("Score", new MatchScore(home.score + info.leg1AwayScore, away.score + info.leg1HomeScore).ToString())
                )
            );
        var (homeKicks, awayKicks) = (Scored(TeamID.HOME), Scored(TeamID.AWAY));
        if (homeKicks + awayKicks > 0)
            parts.Add(Translation.GetText("score-penalties", ("Score", new MatchScore(homeKicks, awayKicks).ToString())));
        return parts.Count > 0 ? Written.List(parts) : null;

        // The engine knows the result while the ball is still in the air.
        int Scored(TeamID side) =>
            match is { HasFinishedMatch: false, ShootoutKicks: { } kicks }
                ? kicks.Count(kick => kick.goal && kick.teamID == side)
                : match.matchStats.teams[(int)side].shootout;
    }
}
