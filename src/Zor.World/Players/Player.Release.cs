namespace Zor.World;

public static partial class Player
{
    private const int LeastSquad = 22;
    private const int LeastKeepers = 2;

    /// <summary>Asks the user whether he really wants to release a player, where the board allows it.</summary>
    public static void ReleasePlayer(PlayerData playerData)
    {
        var squad = Game.CurrentUserClubData!.squad;
        if (playerData.IsOnLoan)
        {
            Helpers.ShowToast(Translation.GetText("chairman-blocks-release"), ToastKind.Bad);
            return;
        }
        if (squad.Count <= LeastSquad || playerData.IsGoalKeeper && squad.GoalkeeperCount <= LeastKeepers)
        {
            Helpers.ShowToast(Translation.GetText("loan-reject-squad-numbers"), ToastKind.Bad);
            return;
        }
        double compensation = CompensationFor(playerData);
        string surname = playerData.GetSurname(false);
        string text = Translation.GetText("msg-player-release-text", ("Player Name", surname), ("player full name", surname)) + "\n\n";
        if (!YouthAcademy.IsPlayerInYouthAcademy(playerData.Id))
            text += Translation.GetText(
                "transfer-release-are-you-sure-compo",
                ("Amount", $"<color=red>{MonetaryHelpers.GetLongValueText(compensation, true)}</color>")
            );
        string release = Translation.GetText("msg-player-release-title");
        Shell.Current.ShowConfirmModal(release, text, () => ReleasePlayerConfirmed(playerData), release, isDanger: true);
    }

    public static void ReleasePlayerConfirmed(PlayerData playerData)
    {
        var club = Game.GetInstance().CurrentManagedClub;
        string toast = Translation.GetText(
            "msg-player-released-title",
            ("Player Surname", playerData.GetSurname(false)),
            ("Club Name", Game.CurrentUserClubData!.Name)
        );
        // The release ends the contract, so what it costs has to be known before.
        double compensation = CompensationFor(playerData);
        if (compensation > 0 && club.Balance < compensation)
        {
            Helpers.ShowToast(
                Translation.GetText("release-too-dear", ("Amount", MonetaryHelpers.GetLongValueText(compensation, true))),
                ToastKind.Bad
            );
            return;
        }
        if (!playerData.CanReleasePlayer(false))
        {
            Helpers.ShowToast(Translation.GetText("chairman-blocks-release"), ToastKind.Bad);
            return;
        }
        club.currentBalanceSheet().TransfersOut += compensation;
        club.Balance -= compensation;
        Club.SetSquadNoAvailablity(club.ClubID, playerData.SquadNo, true);
        playerData.SquadNo = 0;
        Helpers.ShowToast(toast);
        Shell.Current.CloseAllModals();
        club.SwapDepartingPlayerFromLineup(playerData, false, 0);
        AnalyticsController.LogCashOutEvent(compensation, "releasePlayer");
    }

    /// <summary>Boys of the academy have no contract to pay out.</summary>
    private static double CompensationFor(PlayerData playerData) =>
        YouthAcademy.IsPlayerInYouthAcademy(playerData.Id) ? 0 : playerData.ReleaseCompensationAmount;
}
