using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>A column with a button that calls a player up for the user's national team or removes him from it.</summary>
public static class CallUpColumn
{
    /// <param name="changed">Called when the squad has changed.</param>
    public static Column<PlayerView> Of(InternationalTeam team, Action changed) =>
        Columns.Of<PlayerView, Button>(
            "CallUp",
            "",
            104,
            (cell, player) =>
            {
                bool isCalled = team.Squad.players.Contains(player.Id);
                cell.Tag = player.Id;
                cell.Content = Translation.GetText(isCalled ? "int-remove-player" : "int-add-player");
                Node.SetId(cell, isCalled ? "RemoveBtn" : "AddBtn");
            },
            0,
            isFixed: true,
            make: () =>
            {
                var button = new Button { Classes = { "small" }, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch };
                button.OnPress(() => UI.GetInstance().WhenFree(() => Change(team, (int)button.Tag!, changed)));
                // Keeps the press from reaching the row, which would open the player.
                button.AddHandler(InputElement.TappedEvent, (_, e) => e.Handled = true);
                return button;
            }
        );

    private static void Change(InternationalTeam team, int playerID, Action changed)
    {
        var player = Game.playerData(playerID);
        var countries = InternationalController.Instance;
        var answer = team.Squad.players.Contains(playerID)
            ? countries.TryRemovePlayerFromTeam(player)
            : countries.TryAddPlayerToTeam(player);
        if (answer == SquadErrorCode.OK)
            changed();
        else
            Helpers.ShowToast(NationTexts.Reason(answer), ToastKind.Bad);
    }
}
