using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A trophy of the user's cabinet: who holds it now, how often his club has won it, and when.</summary>
public static class TrophyInfoModal
{
    private static readonly ModalRow Row = new("Modals/TrophyModal");

    public static void Open(WonTrophy won)
    {
        var modal = ModalController.Instance.DisplayModal(Row, TrophyViews.NameOf(won.Trophy));
        var panel = modal.Node("BottomPanel");
        panel.Node<Picture>("Trophy").Recipe = TrophyViews.PictureOf(won.Trophy, won.Winner);
        panel.Node<TitleValueList>("Facts").Facts =
        [
            new(
                Translation.GetText("current-holders"),
                won.Winner.Id < 0 ? HolderOf(won.Trophy.CompID) : won.Trophy.GetCurrentWinnerClubName()
            ),
            new(Translation.GetText("times-won-by", ("Club Name", won.Winner.Name)), won.Trophy.TimesWon.ToString(AppState.Culture)),
            new(Translation.GetText("seasons-won"), Written.List(won.Trophy.SeasonsWon)),
        ];
        var history = panel.Node<Button>("HistoryBtn");
        history.Content = Translation.GetText("history");
        history.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            UI.GetInstance().OpenHistory(TrophyViews.TypeOf(won.Trophy), won.Trophy.CompID);
        });
    }

    private static string HolderOf(int tournament) =>
        Game.GetInstance().g_competitions[tournament].Honours is { Count: > 0 } winners
            ? InternationalTeam.GetName(winners.MaxBy(winner => winner.Key).Value)
            : Columns.Missing;
}
