using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Opens when the first team is full. The user chooses the player who makes room for another one.</summary>
public class SquadModal : Border
{
    private static readonly ModalRow Row = new("Modals/SquadModal", "move-to-first");

    private static readonly IReadOnlyList<Column<PlayerView>> Shown =
    [
        PlayerColumns.Position,
        PlayerColumns.Face,
        PlayerColumns.Name,
        PlayerColumns.Age,
        PlayerColumns.Rating,
        PlayerColumns.Condition,
        PlayerColumns.Morale,
        PlayerColumns.Chemistry,
        PlayerColumns.Value,
        PlayerColumns.Wage,
    ];

    /// <param name="playerId">The player who should join the first team.</param>
    public static void Show(short clubId, int playerId) => ModalController.Instance.Show<SquadModal>(Row).Populate(clubId, playerId);

    private void Populate(short clubId, int waiting)
    {
        List<PlayerView> men = [.. SquadList.PlayersOf(Game.clubData(clubId)!, SquadTab.FirstTeam).Select(PlayerViews.OfSquad)];
        var table = new PlayerTable(Shown) { IsDense = true, Items = men };
        var swap = new Button
        {
            Classes = { "primary" },
            Content = Translation.GetText("swap-with", ("Player", Game.playerData(waiting).ShortName)),
            IsEnabled = false,
        }.Id("SelectBtn");
        var leaves = Pose.Text("", "bold");
        var foot = Pose.Row(16, Pose.Column(0, Pose.Text(Translation.GetText("move-to-reserve"), "small", "t3"), leaves), swap);
        foot.HorizontalAlignment = HorizontalAlignment.Right;
        foot.Margin = new Thickness(0, 16, 0, 0);
        DockPanel.SetDock(foot, Dock.Bottom);
        table.Chosen += player => (swap.IsEnabled, leaves.Text) = (player != null, player?.ShortName);
        table.Loaded += (_, _) =>
        {
            if (table.Selected is { } man)
                table.ScrollTo(man);
        };
        // A suitable player is already chosen, so that a user who moves up several players presses only one button for each.
        int? suitable = Game.CurrentUserClub!.LeastNeeded(Game.playerData(waiting).IsGoalKeeper)?.Id;
        table.Selected = men.Find(player => player.Id == suitable);
        swap.OnPress(() =>
        {
            if (table.Selected is not { } leaving || !Player.MoveToReserveTeamNewPlayer(leaving.Id, waiting))
                return;
            Player.MoveToFirstTeamNewPlayer(waiting);
            UI.Current?.RedrawPage();
        });
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                new DockPanel
                {
                    Children =
                    {
                        foot,
                        new Border { Classes = { "panel" }, Child = table },
                    },
                }
            );
    }
}
