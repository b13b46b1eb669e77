using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A league's season week by week. A league with conferences also shows the bracket of its title play-offs.</summary>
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
        var weeks = CalendarWeeks.Of(Matches(league));
        if (weeks.Count == 0)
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
                : new MatchWeeks(weeks, CalendarWeeks.Next(weeks), week => TitleOf(weeks[week], week + 1), choices, compact);
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { head, content } };
    }

    /// <summary>All matches of a league, including the play-offs for promotion and relegation at the end.</summary>
    private static IEnumerable<Fixture> Matches(ChosenLeague league) =>
        new[] { CompetitionType.League, CompetitionType.PromotionPlayoff, CompetitionType.RelegationPlayoff }.SelectMany(type =>
            Game.GetInstance().g_season.Schedule.Index.OfCompetition(type, league.LeagueDataID)
        );

    private static string TitleOf(List<Fixture> matches, int number) =>
        Written
            .List(
                matches
                    .Select(match =>
                        (CompetitionType)match.competitiontype switch
                        {
                            // In a league with conferences these play-offs decide the title and not promotion.
                            CompetitionType.PromotionPlayoff when match.CompetitionID == ChosenLeague.ConferenceLeague =>
                                MLSPlayoffs.Instance.GetRoundNameOfFixture(match),
                            CompetitionType.PromotionPlayoff => Translation.GetText("promotion-playoff"),
                            CompetitionType.RelegationPlayoff => Translation.GetText("relegation-playoff"),
                            _ => Translation.GetText("match-week", ("Week", $"{number}")),
                        }
                    )
                    .Distinct()
            )
            .FirstLetterToUpperCaseOrConvertNullToEmptyString();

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
