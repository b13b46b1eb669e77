using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The user's eleven on the pitch with its bench, and everybody else who could play.</summary>
[Screen(Constants.TACTICS_SCREEN)]
public sealed class TacticsPage : GamePage
{
    private static readonly IReadOnlyList<Column<PlayerView>> Reserves = [PlayerColumns.Position, PlayerColumns.Name, PlayerColumns.Rating, PlayerColumns.Condition];

    private readonly LineUp pitch = new();

    public TacticsPage() => pitch.Swapped += Swap;

    private static ManagedClub User => Game.GetInstance().CurrentManagedClub;

    private static Fixture? Next => FixtureListHelpers.GetNextFixtureForTeam(User.ClubID, GameMode.Club)?.fixture;

    private static byte Formation => User.currentTactics.inst!.formationid;

    protected override Control Draw(bool compact)
    {
        var sizes = FrameSizes.Of(compact);
        int[] lineUp = User.currentTactics.lineUp;
        // The same pitch moves over, so that the chosen man stays chosen.
        (pitch.Parent as Decorator)?.SetValue(Decorator.ChildProperty, null);
        pitch.Show(FormationData.Formations[Formation].PosData, lineUp.Where(id => id > 0).Select(id => PlayerViews.Of(Game.playerData(id))).ToList());

        var squad = Game.CurrentUserClubData!.squad.playerData.Where(player => !lineUp.Contains(player.Id)).ToList();
        var reserves = new PlayerTable(Reserves) { Items = squad.Where(CanPlay).OrderByDescending(player => player.RatingQuick).Select(PlayerViews.Of).ToArray() };
        reserves.Chosen += player =>
        {
            if (player != null && pitch.ChosenIndex >= 0)
                Replace(pitch.ChosenIndex, player.Id);
        };
        var side = new Border
        {
            Classes = { "panel" },
            Width = compact ? 372 : 480,
            [DockPanel.DockProperty] = Dock.Right,
            Child = new DockPanel
            {
                Children =
                {
                    new StackPanel
                    {
                        [DockPanel.DockProperty] = Dock.Top,
                        Margin = new Thickness(16, 14, 16, 8),
                        Spacing = 4,
                        Children = { new TextBlock { Classes = { "panelTitle" }, Text = Translation.GetText("reserves") }, new TextBlock { Classes = { "small", "t2", "wrap" }, Text = Translation.GetText("reserves-advice") } },
                    },
                    reserves,
                },
            },
        };
        var bar = Bar(lineUp);
        DockPanel.SetDock(bar, Dock.Top);
        return new DockPanel { HorizontalSpacing = sizes.Gap, Children = { side, new DockPanel { VerticalSpacing = sizes.Gap, Children = { bar, new Border { CornerRadius = new CornerRadius(6), ClipToBounds = true, Child = pitch } } } } };
    }

    private static bool CanPlay(PlayerData player) => !player.IsInjured && !player.IsAbsentFromSquad && !player.IsOnInternationalDuty
        && !player.IsSuspended(player.AssociationID, Next?.competitiontype ?? -1, Next?.CompetitionID ?? -1);

    private DockPanel Bar(int[] lineUp)
    {
        var formations = Enumerable.Range(0, FormationData.Formations.Count).Select(id => TacticsController.GetValidFormation((byte)id)).Append(Formation).Distinct().Order().ToList();
        var options = new OptionsBar();
        options.Add(Translation.GetText("Formation"), formations.Select(id => new ChoiceView(FormationData.Formations[id].Name, Icon: "SoccerField")), chosen =>
        {
            User.currentTactics.inst!.formationid = formations[chosen];
            User.PickTeam(Next);
            Redraw();
        }, formations.IndexOf(Formation));
        var pick = new Button { Content = Translation.GetText("pick-team") }.Id("AutoPickBtn");
        pick.OnPress(() =>
        {
            User.PickTeam(Next);
            Redraw();
        });
        options.Children.Insert(0, pick);
        var bar = new DockPanel { Children = { options } };
        var missing = lineUp.Where(id => id > 0).Select(Game.playerData).Where(player => !CanPlay(player)).Select(player => player.ShortName).ToList();
        if (missing.Count > 0)
            options.Children.Add(new TextBlock { Classes = { "neg", "name" }, Text = Translation.GetText("line-up-missing", ("Players", string.Join(", ", missing))), VerticalAlignment = VerticalAlignment.Center });
        return bar;
    }

    private void Swap(int one, int other)
    {
        int[] lineUp = User.currentTactics.lineUp;
        (lineUp[one], lineUp[other]) = (lineUp[other], lineUp[one]);
        Redraw();
    }

    private void Replace(int index, int player)
    {
        User.currentTactics.lineUp[index] = player;
        Redraw();
    }
}
