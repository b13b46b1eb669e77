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
        short own = Game.GetCurrentUserClubID();
        if (
            FixtureListHelpers.GetNextFixtureForTeam(own, GameMode.Club)?.fixture is not { TeamsInitialised: true } fixture
            || Game.clubData(fixture.OpponentId(own)) is not { } opponent
        )
            return new EmptyNote { Title = Translation.GetText("no-next-opponent") };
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
                Side(Game.clubData(own)!, ClubProfilePage.Eleven(tactics.lineUp, tactics.inst!.formationid, compact), 0),
                Side(opponent, ClubProfilePage.LineUp(opponent, compact), 1),
            },
        };
        return new DockPanel { VerticalSpacing = compact ? 8 : 12, Children = { meeting, competition, sides } };
    }

    private static DockPanel Side(Club club, Control eleven, int column)
    {
        var name = Pose.Text(club.Name, "panelTitle", "name");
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
