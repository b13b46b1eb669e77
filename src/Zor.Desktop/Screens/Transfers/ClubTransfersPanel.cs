using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The players whom a club has signed, sold, borrowed and lent; for the user's club also his shortlist.</summary>
public sealed class ClubTransfersPanel : Border
{
    private readonly TransferSearch transferSearch = new();
    private readonly Decorator list = new();
    private readonly short clubID;

    public ClubTransfersPanel(short clubID, bool compact)
    {
        this.clubID = clubID;
        Classes.Add("panel");
        transferSearch.RebuildHistory(clubID);
        List<TextKey> names = ["transfers-in", "transfers-out", "loans-in", "loans-out"];
        if (Game.IsUserClub(clubID))
            names.Add("short-list");
        var tabs = new Tabs
        {
            Classes = { "segments" },
            ItemsSource = names.Select(key => Translation.GetText(key)).ToArray(),
            SelectedIndex = 0,
            HorizontalAlignment = HorizontalAlignment.Left,
            Margin = new Thickness(16, compact ? 8 : 12),
            [DockPanel.DockProperty] = Dock.Top,
        }.Id("ClubTransferButtons");
        tabs.SelectionChanged += (_, _) => UI.Current?.Look(() => Show(tabs.SelectedIndex));
        Child = new DockPanel { Children = { tabs, list } };
        Show(0);
    }

    private void Show(int tab) =>
        list.Child = tab switch
        {
            0 => Moves(transferSearch.SearchByClubTransfersIn(clubID), MoveColumns.From, MoveColumns.Fee),
            1 => Moves(transferSearch.SearchByClubTransfersOut(clubID), MoveColumns.To, MoveColumns.Fee),
            2 => Moves(transferSearch.SearchByClubLoansIn(clubID), MoveColumns.From),
            3 => Moves(transferSearch.SearchByClubLoansOut(clubID), MoveColumns.To),
            _ => ShortList(),
        };

    private static Table<MoveView> Moves(IEnumerable<Transfer> moves, params Column<MoveView>[] more) =>
        MoveColumns.Table(moves, [.. more, MoveColumns.Value, MoveColumns.Date]);

    private PlayerTable ShortList()
    {
        var remove = Columns.Of<PlayerView, Button>(
            "Remove",
            "delete",
            72,
            (cell, player) =>
                cell.OnPress(() =>
                {
                    Game.CurrentUserClub!.RemoveFromShortlist(player.Id);
                    list.Child = ShortList();
                }),
            0,
            make: () =>
                new Button
                {
                    Classes = { "icon", "small", "quiet" },
                    Content = new GameIcon { Icon = "TrashCanOutline", Size = 18 },
                }
        );
        var table = new PlayerTable([
            PlayerColumns.Position,
            PlayerColumns.Face,
            PlayerColumns.Name,
            PlayerColumns.Club,
            PlayerColumns.Age,
            PlayerColumns.Rating,
            PlayerColumns.Value,
            remove,
        ])
        {
            Items = TransferLists.ShortList().ConvertAll(PlayerViews.Briefly),
            IsDense = true,
        };
        table.NoData.Title = Translation.GetText("nobody-on-this-list");
        table.NoData.Advice = Translation.GetText("shortlist-advice");
        table.OnRowPress<PlayerView>(player => UI.Current?.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true));
        return table;
    }
}
