using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The next opponent beside the user's own tactics: how he will probably line up against the side that stands ready.</summary>
[Screen(Constants.TACTICS_SQUAD_SCREEN, IsOfOwnClub = true)]
public sealed class NextOpponentPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        if (TacticsController.NextMatch is not { TeamsInitialised: true } fixture)
            return new EmptyNote { Title = Translation.GetText("no-next-opponent") };
        short own = fixture.IsInternationalMode
            ? Game.GetInstance().InternationalController.ManagedAssociation.Data!.AssociationID
            : Game.GetCurrentUserClubID();
        var opponent = Likely(fixture.OpponentId(own), fixture.IsInternationalMode);
        var view = FixtureViews.Of(fixture);
        var day = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children = { Line(view.DateText, compact ? "small" : "bold"), Line(TimeDateHelpers.FormatTimeOnly(fixture.Time), "bold") },
        };
        var meeting = new Border
        {
            Classes = { "panel" },
            Height = compact ? 110 : 170,
            Child = new MatchUp(view.Home!, view.Away!, day, badgeSize: compact ? 56 : 92),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var competition = Pose.Text(view.Competition, "t2", "bold");
        (competition.HorizontalAlignment, competition[DockPanel.DockProperty]) = (HorizontalAlignment.Center, Dock.Top);
        var tactics = TacticsController.MainSceneTactics;
        var sides = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                Side(NameOf(isOwn: true), ClubProfilePage.Eleven(tactics.lineUp, tactics.inst!.formationid, compact), 0),
                Side(NameOf(isOwn: false), ClubProfilePage.Eleven(opponent.lineup, opponent.formationid, compact), 1),
            },
        };
        return new DockPanel { VerticalSpacing = compact ? 8 : 12, Children = { meeting, competition, sides } };

        string NameOf(bool isOwn) => (isOwn == (fixture.HomeTeamID == own) ? view.Home! : view.Away!).Name;
    }

    /// <summary>The side that a club or a country would send out with everybody fit.</summary>
    private static Team Likely(short id, bool isCountry)
    {
        if (!isCountry)
            return new Team(id) { formationid = Team.PickFormation(id) };
        var team = new Team
        {
            teamID = id,
            TeamType = (int)GameMode.International,
            formationid = (byte)Game.GetInternationalTeam(id)!.FormationID,
        };
        Team.PickInternationalTeam(team, team.formationid, Team.PickStrongest, -1, -1, ignoreAvailability: true);
        return team;
    }

    private static DockPanel Side(string team, Control eleven, int column)
    {
        var name = Pose.Text(team, "panelTitle", "name");
        (name.Margin, name[DockPanel.DockProperty]) = (new Thickness(0, 0, 0, 8), Dock.Top);
        return new DockPanel { Children = { name, eleven }, [Grid.ColumnProperty] = column };
    }

    private static TextBlock Line(string text, string size)
    {
        var line = Pose.Text(text, size);
        line.HorizontalAlignment = HorizontalAlignment.Center;
        return line;
    }
}
