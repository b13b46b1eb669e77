using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A day of the football world, before and after it is played: the user's match as its picture, his league, all others, and what it does to
/// the table.
/// </summary>
[Screen(Constants.MATCHDAY_RESULTS_SCREEN)]
public sealed class ResultsPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        var game = Game.GetInstance();
        var calendar = game.g_season.Schedule;
        var hour = calendar.schedule.ElementAtOrDefault(Subject as int? ?? calendar.GetPlayedScheduleIndex());
        if (hour == null)
            return new EmptyNote { Title = Translation.GetText("no-matches-day") };
        int league = Club.GetLeagueDataId(Game.GetCurrentUserClubID());
        var day = calendar.getFixtureSetsForDateDay(hour.Date).SelectMany(set => set.Fixtures).ToList();
        var groups = MatchdayGroups.Of(day, Game.CurrentUserClubAssociationID, league);

        double gap = FrameSizes.Of(compact).Gap;
        var lists = Lists(groups, hour.Date, gap);
        var left = new DockPanel { VerticalSpacing = gap, Children = { lists } };
        // The user's club and country may play on the same day. The match being played comes first, then the last one played. A user who
        // lost his national team through this match still sees it.
        short country = game.ManagedInternationalTeamProfile.LedOn(hour.Date);
        var mine = day.Where(fixture =>
                fixture.IsUserTeamInvolved || country != 0 && fixture.IsInternationalMode && fixture.IsForSpecificTeam(country)
            )
            .OrderBy(fixture => fixture.Time)
            .ToList();
        var own =
            mine.Find(fixture => fixture == game.g_matchday_nextfix) ?? mine.FindLast(fixture => fixture.IsPlayed) ?? mine.FirstOrDefault();
        if (own is { TeamsInitialised: true })
            left.Children.Insert(0, Own(own, compact));
        // For a user who looks at his national team, the club's table is not interesting.
        if (own == null && !UI.IsClubMode || TableFor(own, league) is not { } table)
            return left;
        Grid.SetColumn(table, 1);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,340" : "*,512"),
            ColumnSpacing = gap,
            Children = { left, table },
        };
    }

    /// <summary>
    /// The table of the group in which the user's team plays on this day, else that of his league; null for a national team's match outside
    /// a group.
    /// </summary>
    private static LeagueTablePanel? TableFor(Fixture? own, int league)
    {
        if (
            own is { IsInternationalMode: true } or { competitiontype: (int)CompetitionType.Continental }
            && Game.GetInstance().g_competitions.TryGetValue(own.CompetitionID, out var competition)
            && competition.Groups.Find(group => group.Turns.Exists(turn => turn.Fixture.Contains(own))) is { } played
        )
            return new LeagueTablePanel(competition, played);
        return own is { IsInternationalMode: true } || Helpers.GetLeagueFromSeason(league) is not { } standings
            ? null
            : new LeagueTablePanel(standings);
    }

    private static Button Own(Fixture fixture, bool compact)
    {
        fixture.RestoreFromSQL();
        var view = FixtureViews.Of(fixture);
        var centre = new StackPanel { Spacing = compact ? 0 : 2 };
        centre.Children.Add(
            new TextBlock
            {
                // A kick-off time is longer than a score, so it has smaller letters.
                Classes =
                {
                    (compact, fixture.IsPlayed) switch
                    {
                        (false, true) => "display",
                        (true, false) => "title",
                        _ => "xl",
                    },
                },
                Text = view.Score?.ToString() ?? TimeDateHelpers.FormatTimeOnly(fixture.Time),
                HorizontalAlignment = HorizontalAlignment.Center,
            }
        );
        centre.Children.Add(
            new TextBlock
            {
                Classes = { "small", "bold", "t2", "wrap" },
                MaxWidth = compact ? 100 : 160,
                Text = fixture.IsPlayed ? MatchTexts.End(fixture) : Translation.GetText("kick-off"),
                TextAlignment = Avalonia.Media.TextAlignment.Center,
                HorizontalAlignment = HorizontalAlignment.Center,
            }
        );
        int lines = compact ? 2 : 4;
        (IReadOnlyList<string>, IReadOnlyList<string>) scorers = fixture.IsPlayed
            ? (MatchTexts.Scorers(fixture, true, lines), MatchTexts.Scorers(fixture, false, lines))
            : ([], []);
        var hero = new MatchHero(view, centre, scorers, compact ? 150 : 230, compact ? 72 : 120, isNarrow: true);
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Child = hero,
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        Avalonia.Automation.AutomationProperties.SetName(button, $"{fixture.HomeClubName} {view.Score} {fixture.AwayClubName}");
        Hub.LinkToMatch(button, fixture);
        return button;
    }

    /// <summary>The first competition beside all others; without others it has the whole width.</summary>
    private static Grid Lists(List<MatchdayGroup> groups, DateTime day, double gap)
    {
        var lists = new Grid { ColumnSpacing = gap };
        if (groups.Count == 0)
            lists.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = Translation.GetText("no-matches-day") },
                }
            );
        foreach (
            var (column, part) in new[] { groups.Take(1).SelectMany(group => group.Lines), groups.Skip(1).SelectMany(group => group.Lines) }
                .Select(part => part.ToList())
                .Where(part => part.Count > 0)
                .Index()
        )
        {
            var date = new TextBlock
            {
                Classes = { "panelTitle", "name" },
                Text = column == 0 ? TimeDateHelpers.WriteHeading(day, "dddd d MMMM") : Translation.GetText("other-competitions"),
                Margin = new Thickness(16, 14, 16, 6),
                [DockPanel.DockProperty] = Dock.Top,
            };
            lists.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            lists.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new DockPanel { Children = { date, new MatchList(part) } },
                    [Grid.ColumnProperty] = column,
                }
            );
        }
        return lists;
    }
}
