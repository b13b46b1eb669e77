using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// The dialogs that present prizes, over the league's history: the nominees and the winner, the best eleven, and the best fifty.
/// </summary>
public sealed class AwardsGalleryPage() : CareerPage("Awards", Constants.LEAGUE_HISTORY_SCREEN, 215)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("nominees", ShowNominees, 1.5),
            new(
                "winner",
                () =>
                {
                    ShowNominees();
                    Dialogs.Top!.Node<Button>("RevealBtn").Press();
                },
                1.8
            ),
            new("eleven", () => Dialogs.ShowTeamOfMonth(2, Game.GetInstance().CurrentManagedLeagueId, ""), 2),
            new("fifty", () => Dialogs.ShowTop50Modal(AwardType.Goal50), .5),
        ];

    private static ModalController Dialogs => ModalController.Instance;

    private static void ShowNominees()
    {
        int[] best =
        [
            .. SQLiteService
                .Current.playerAwardTbl.GetSeasonAward(AwardType.Goal50, Game.GetInstance().g_season.SeasonID)
                .Take(3)
                .Select(player => player.playerid),
        ];
        Dialogs.ShowAwardNominationsModal(AwardType.WorldPlayerYear, best, best[0]);
    }
}
