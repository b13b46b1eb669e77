using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The pre-season tournament on the home page: the next match, all matches of the club, and the table.</summary>
public sealed class PreSeasonPanel : Border
{
    private const int Matches = 4;

    private readonly UI hub;
    private readonly PreSeasonCompetition tournament;
    private readonly short club = Game.GetCurrentUserClubID();
    private readonly bool compact;

    private PreSeasonPanel(UI hub, PreSeasonCompetition tournament, Fixture next, bool compact)
    {
        (this.hub, this.tournament, this.compact) = (hub, tournament, compact);
        Classes.Add("panel");
        ClipToBounds = true;
        var way = Way();
        DockPanel.SetDock(way, Dock.Bottom);
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,232" : "*,320"),
            Children =
            {
                new DockPanel { Children = { way, NextFixturePanel.MatchUpOf(hub, next, club, compact) } },
                Standings(),
            },
        };
    }

    /// <summary>Null unless the next match belongs to a tournament.</summary>
    public static PreSeasonPanel? Of(UI hub, bool compact)
    {
        var next = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture;
        return
            next?.competitiontype == (int)CompetitionType.PreSeasonComp
            && PreSeason.isPreseasonTournamentActive
            && PreSeason.preSeasonSelectedEvent is { IsTour: false } tournament
            ? new PreSeasonPanel(hub, tournament, next, compact)
            : null;
    }

    private Grid Way()
    {
        var row = new Grid { Height = compact ? 72 : 112 };
        var matches = tournament.TournamentFixturesForManagedClub;
        for (int i = 0; i < Matches; i++)
        {
            row.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            row.Children.Add(i < matches.Count ? Slot(matches[i], i) : Slot(null, i));
        }
        return row;
    }

    /// <param name="fixture">Null for a final whose sides are not known.</param>
    private Button Slot(Fixture? fixture, int column)
    {
        short opponent = fixture?.OpponentId(club) ?? 0;
        string note = fixture is { IsPlayed: true }
            ? Result(fixture)
            : TimeDateHelpers.FormatDayAndMonth(fixture?.Time ?? tournament.finalMatchDateTime);
        PictureRecipe badge = opponent == 0 ? TrophyRecipe.General : new BadgeRecipe(Looks.Club(opponent));
        string name = opponent == 0 ? Translation.GetText("final") : Club.GetMediumName(opponent);
        var button = new FixtureSlot(column, badge, name, note, compact ? 28 : 40);
        if (opponent != 0)
            hub.LinkToClub(button, opponent);
        else
            (button.IsHitTestVisible, button.Focusable) = (false, false);
        return button;
    }

    /// <summary>The result with the goals of the user's club first.</summary>
    private string Result(Fixture fixture)
    {
        TextKey word = fixture.GetFixtureResultForTeam(club) switch
        {
            Fixture.FixtureResult.Win => "table-won",
            Fixture.FixtureResult.Lose => "table-lost",
            _ => "table-drawn",
        };
        return $"{Translation.GetText(word)} {Written.Score(fixture.GetGoalsForClub(club), fixture.GetGoalsForClub(fixture.OpponentId(club)))}";
    }

    private Border Standings()
    {
        var rows = new UniformGrid { Columns = 1 };
        foreach (var (place, (team, points)) in tournament.tournamentLeagueTable.Index())
            rows.Children.Add(Standing(place + 1, team, points));
        var head = new StackPanel
        {
            Spacing = 2,
            Margin = new Thickness(compact ? 12 : 16, compact ? 10 : 14),
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                new TextBlock { Classes = { compact ? "sub" : "heading", "name" }, Text = tournament.competitionName },
                PreSeasonCard.Place(tournament, Paint.T2),
                Prize(),
            },
        };
        return new Border
        {
            Background = Paint.Raise,
            Child = new DockPanel { Children = { head, rows } },
            [Grid.ColumnProperty] = 1,
        };
    }

    private TextBlock Prize() =>
        new()
        {
            Classes = { "bold", "name" },
            Text = Translation.GetText(
                "amount-for-the-winner",
                ("Amount", MonetaryHelpers.GetValueTextPrecise(tournament.rewardMoneyPrize, true))
            ),
            Margin = new Thickness(0, compact ? 2 : 8, 0, 0),
        };

    private Border Standing(int place, short team, int points) =>
        new()
        {
            Background =
                team == club ? Paint.ClubWash
                : place % 2 == 1 ? Paint.Stripe
                : Paint.None,
            Padding = new Thickness(compact ? 12 : 16, 0),
            Child = new DockPanel
            {
                HorizontalSpacing = 10,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "points" },
                        Text = place.ToString(AppState.Culture),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    new Picture(new BadgeRecipe(Looks.Club(team)), compact ? 24 : 32) { VerticalAlignment = VerticalAlignment.Center },
                    new TextBlock
                    {
                        Classes = { "points" },
                        Text = points.ToString(AppState.Culture),
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    Pose.Label(Club.GetMediumName(team), "bold"),
                },
            },
        };
}
