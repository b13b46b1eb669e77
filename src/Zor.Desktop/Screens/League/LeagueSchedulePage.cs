using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A league's season week by week; where conferences play for the title, their road to the final too.</summary>
[Screen(Constants.LEAGUE_SCHEDULE_SCREEN)]
public sealed class LeagueSchedulePage : LeagueGamePage
{
    private bool showsRoad;

    protected override void OnOpened()
    {
        base.OnOpened();
        showsRoad = false;
    }

    protected override Control Draw(ChosenLeague league, bool compact)
    {
        var season = LeagueWeeks.Of(league);
        var playoffs = ContinentalWeeks.Of(Playoffs(league));
        if (season.Weeks.Count == 0)
            return new EmptyNote { Title = Translation.GetText("no-matches-league") };
        var choices = Choices(league);
        var head = new DockPanel { [DockPanel.DockProperty] = Dock.Top };
        bool hasRoad = PlayoffRounds.AreUnderWay(league);
        if (hasRoad)
            head.Children.Add(Parts());
        head.Children.Add(choices);
        Control content =
            hasRoad && showsRoad
                ? new Border
                {
                    Classes = { "panel" },
                    Child = new KnockoutBracket(PlayoffRounds.Of(MLSPlayoffs.Instance), compact)
                    {
                        Margin = new Thickness(compact ? 12 : 20),
                    },
                }
                : new MatchWeeks(
                    [.. season.Weeks, .. playoffs],
                    playoffs.Count > 0 && season.IsOver ? season.Weeks.Count + ContinentalWeeks.Next(playoffs) : season.Next,
                    week =>
                        week < season.Weeks.Count
                            ? Translation.GetText("match-week", ("Week", (week + 1).ToString(AppState.Culture)))
                            : NameOf(playoffs[week - season.Weeks.Count]),
                    choices,
                    compact
                );
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { head, content } };
    }

    /// <summary>What is played for places above and below when the season is over.</summary>
    private static IEnumerable<Fixture> Playoffs(ChosenLeague league) =>
        new[] { CompetitionType.PromotionPlayoff, CompetitionType.RelegationPlayoff }.SelectMany(type =>
            Game.GetInstance().g_season.Schedule.Index.OfCompetition(type, league.LeagueDataID)
        );

    private static string NameOf(List<Fixture> playoffs) =>
        string.Join(
            ", ",
            playoffs
                .Select(match => match.competitiontype)
                .Distinct()
                .Select(type =>
                    Translation.GetText(type == (int)CompetitionType.PromotionPlayoff ? "promotion-playoff" : "relegation-playoff")
                )
        );

    private Tabs Parts()
    {
        var tabs = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = new[] { Translation.GetText("season-by-week"), Translation.GetText("road-to-final") },
            SelectedIndex = showsRoad ? 1 : 0,
            [DockPanel.DockProperty] = Dock.Right,
        };
        tabs.SelectionChanged += (_, _) =>
        {
            if (tabs.SelectedIndex < 0 || showsRoad == (tabs.SelectedIndex == 1))
                return;
            showsRoad = !showsRoad;
            Redraw();
        };
        return tabs;
    }
}
