using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The team's next match as a picture, and the three after it. National teams have negative ids here.</summary>
public sealed class NextFixturePanel : Border
{
    private const int InSight = 4;

    /// <summary>Stands for an opponent that is not known yet, as in the next round of a tournament.</summary>
    private static ClubLook Open => ClubLook.None with { Name = Translation.GetText("tba") };

    private readonly UI hub;
    private readonly int team;
    private readonly bool compact;

    public NextFixturePanel(UI hub, int team, bool compact)
    {
        (this.hub, this.team, this.compact) = (hub, team, compact);
        Classes.Add("panel");
        var coming =
            team < 0
                ? Game.GetInstance().g_season.Schedule.GetFixturesForInternationalTeam(-team, includePastFixtures: false)
                : FixtureListHelpers.GetNextClubFixtureMultiple(InSight + 1, (short)team).Select(next => next.fixture);
        // The team's own match stays in this list until the other results of its hour are in, so played matches are left out.
        var fixtures = coming.Where(fixture => !fixture.IsPlayed).Take(InSight).ToList();
        var round = team < 0 ? Game.GetInternationalTeam(-team)!.RoundAhead() : MLSPlayoffs.Instance.GetNextRoundOf((short)team);
        // The date of a cup match may be fixed while play-offs still decide who the opponent is.
        bool waits = round != null && !fixtures.Exists(fixture => fixture.Time < round.Dates[0]);
        if (fixtures.Count == 0)
        {
            Child = waits
                ? OpenRound(round!)
                : new EmptyNote
                {
                    Title = Translation.GetText("no-more-fixtures"),
                    Advice = team < 0 ? Translation.GetText("int-no-fixtures-advice") : null,
                };
            return;
        }
        var strip = waits ? Strip(fixtures.Take(InSight - 1).ToList(), null) : Strip(fixtures.Skip(1).ToList(), round);
        DockPanel.SetDock(strip, Dock.Bottom);
        Child = new DockPanel { Children = { strip, waits ? OpenRound(round!) : MatchUpOf(hub, fixtures[0], team, compact) } };
    }

    /// <summary>A match of the team as a picture. It leads to the opponent.</summary>
    public static Button MatchUpOf(UI hub, Fixture fixture, int team, bool compact)
    {
        var (home, away) = SidesOf(fixture);
        var words = new StackPanel
        {
            Spacing = 2,
            Children =
            {
                Line(MatchTexts.Day(fixture.Time), compact, "bold", "t2"),
                Line(TimeDateHelpers.FormatTimeOnly(fixture.Time), compact, compact ? "title" : "xl"),
                Line(CompetitionOf(fixture), compact, "small", "t2"),
            },
        };
        if (!compact)
            words.Children.Add(Line(StadiumData.GetName(fixture.stadiumid), compact, "small", "t2"));
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = new MatchUp(home, away, words, FormOf(home.Id), FormOf(away.Id), compact ? 100 : 148),
        }.Id("NextFixture");
        hub.LinkToClub(button, (home.Id == team ? away : home).Id);
        return button;
    }

    /// <summary>A match without an opponent so far, for a team that has reached the next round or has a bye.</summary>
    private MatchUp OpenRound(RoundData round)
    {
        var words = new StackPanel
        {
            Spacing = 2,
            Children = { Line(round.DayInWords, compact, "sub"), Line(round.Title, compact, "small", "t2") },
        };
        if (team < 0 && Game.GetInternationalTeam(-team)!.MayStillGoOut)
            words.Children.Add(Line(Translation.GetText("int-if-we-go-on"), compact, "small", "bold"));
        return new MatchUp(Looks.Club((short)team), Open, words, FormOf(team), badgeSize: compact ? 100 : 148);
    }

    private static TextBlock Line(string text, bool compact, params string[] classes)
    {
        var line = new TextBlock
        {
            Text = text,
            HorizontalAlignment = HorizontalAlignment.Center,
            MaxWidth = compact ? 120 : 170,
            TextAlignment = TextAlignment.Center,
            TextWrapping = TextWrapping.WrapWithOverflow,
            MaxLines = 2,
            TextTrimming = TextTrimming.CharacterEllipsis,
        };
        line.Classes.AddRange(classes);
        return line;
    }

    /// <summary>The competition's name without its host country, for which the circle has no room.</summary>
    private static string CompetitionOf(Fixture fixture) =>
        (CompetitionType)fixture.competitiontype == CompetitionType.International
        && Game.GetInstance().g_competitions.TryGetValue(fixture.CompetitionID, out var tournament)
            ? tournament.PackName
            : Helpers.GetCompetitionName(fixture.competitiontype, fixture.CompetitionID);

    /// <param name="open">The round in which the team waits for an opponent.</param>
    private DockPanel Strip(List<Fixture> fixtures, RoundData? open)
    {
        var slots = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*") };
        foreach (var (slot, fixture) in fixtures.Index())
            slots.Children.Add(Slot(fixture, slot));
        if (fixtures.Count == 0)
            slots.Children.Add(
                new TextBlock
                {
                    Classes = { "t2" },
                    Text =
                        open == null
                            ? Translation.GetText("no-more-fixtures")
                            : Translation.GetText("round-to-be-drawn", ("Round", open.Title), ("Date", open.DayInWords)),
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                    [Grid.ColumnSpanProperty] = 3,
                }
            );
        var schedule = new Button
        {
            Classes = { "quiet" },
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(12, 0),
            [DockPanel.DockProperty] = Dock.Right,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 6,
                Children =
                {
                    new TextBlock { Text = Translation.GetText("schedule") },
                    new GameIcon { Icon = "ChevronRight", Size = 16 },
                },
            },
        }.Id("Calendar");
        hub.Link(schedule, Constants.SCHEDULE_GRID_SCREEN, hides: true);
        schedule.IsVisible &= !compact;
        return new DockPanel { Height = compact ? 72 : 112, Children = { schedule, slots } };
    }

    private Button Slot(Fixture fixture, int column)
    {
        var (home, away) = SidesOf(fixture);
        bool isHome = home.Id == team;
        var opponent = isHome ? away : home;
        string place = FixtureViews.Of(fixture).NeutralGround ?? Translation.GetText(isHome ? "match-at-home" : "match-away");
        var button = new FixtureSlot(
            column,
            opponent.Badge,
            Looks.ShortNameOf(opponent),
            Written.List([place, MatchTexts.Day(fixture.Time)]),
            compact ? 36 : 48
        );
        hub.LinkToClub(button, opponent.Id);
        return button;
    }

    private static (ClubLook Home, ClubLook Away) SidesOf(Fixture fixture) =>
        (
            Looks.Team(fixture.HomeTeamID, (GameMode)fixture.MatchType) ?? Open,
            Looks.Team(fixture.AwayTeamID, (GameMode)fixture.MatchType) ?? Open
        );

    /// <param name="team">The id of a club, or a negative one for a national team.</param>
    public static string? FormOf(int team) =>
        team < 0 ? Game.GetInternationalTeam(-team)!.Form
        : team == 0 ? null
        : FormInLeague((short)team);

    private static string? FormInLeague(short club) =>
        Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)) is { } league ? Helpers.GetLastSixFormData(club, league) : null;
}
