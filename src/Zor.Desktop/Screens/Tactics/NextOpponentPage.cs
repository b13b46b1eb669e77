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
        short other = fixture.OpponentId(own);
        var opponent = fixture.IsInternationalMode
            ? PredictedSide.OfCountry(Game.GetInternationalTeam(other)!)
            : PredictedSide.OfClub(Game.clubData(other)!);
        var missing = opponent
            .Injured.Concat(opponent.Suspended)
            .DistinctBy(player => player.Id)
            .Select(player => player.ShortName)
            .ToList();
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
                Side(
                    NameOf(isOwn: true),
                    PredictedSideView.Eleven(
                        [.. tactics.lineUp.Where(id => id > 0).Select(Game.playerData)],
                        tactics.inst!.formationid,
                        compact
                    ),
                    0
                ),
                Side(
                    missing.Count == 0
                        ? NameOf(isOwn: false)
                        : Translation.GetText("club-without-men", ("Club Name", NameOf(isOwn: false)), ("Men", string.Join(", ", missing))),
                    PredictedSideView.Eleven(opponent.Players, opponent.Formation, compact),
                    1
                ),
            },
        };
        return new DockPanel { VerticalSpacing = compact ? 8 : 12, Children = { meeting, competition, sides } };

        string NameOf(bool isOwn) => (isOwn == (fixture.HomeTeamID == own) ? view.Home! : view.Away!).Name;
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
