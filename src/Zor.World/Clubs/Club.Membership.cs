namespace Zor.World;

public partial class Club
{
    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>What a purchase changes at the club that buys.</summary>
    public void SignedPlayer(TransferPlayer transferPlayer)
    {
        var player = transferPlayer.playerData;
        int fee = transferPlayer.Amount;
        player.Contract.CreateNew(transferPlayer.ContractInfo);
        transferTransactionsManager.IncomingPlayerAction(player, fee);
        if (fee < 1)
            return;
        squad.SquadActivity.Expend += fee;
        TransferBudget -= fee;
    }

    /// <summary>What a sale changes at the club that sells.</summary>
    public void SoldPlayer(TransferPlayer transferPlayer)
    {
        int fee = transferPlayer.Amount;
        transferTransactionsManager.OutgoingPlayerAction(transferPlayer.playerData, fee);
        if (fee < 1)
            return;
        squad.SquadActivity.Income += fee;
        TransferBudget += fee;
    }

    /// <summary>A player who leaves without retiring is replaced when the club can't do without him.</summary>
    public void PlayerLeftClub(PlayerData playerData, eType type, bool refreshClub)
    {
        Market.LoanManager.RemovePlayerFromLoanList(playerData.Id);
        SetSquadNoAvailability(playerData.SquadNo, true);
        if (type != eType.Retired)
            EnsureSquadAdequatePosition(playerData.FavouredPosition(), true);
    }

    public void RemovePlayer(int playerId, eSquadAction action)
    {
        squad.RemovePlayer(playerId, action);
        PlayersWantingBigClubTransfer.Remove(playerId);
    }

    /// <summary>The end of a loan for the club that borrowed him.</summary>
    public void PlayerLeaveFromLoan(PlayerData playerData)
    {
        RemovePlayer(playerData.Id, eSquadAction.LoanComplete);
        PlayerLeftClub(playerData, eType.LoanReturn, true);
        if (IsUserManaged)
        {
            Market.LoanManager.AddToLoanList(playerData.Id);
            Game.CurrentUserClub?.SwapDepartingPlayerFromLineup(playerData, true, 0);
        }
        else
        {
            Market.PendingTransferList.AddToRefreshList(ID);
        }
        RefreshPlans();
    }

    /// <summary>The end of a loan for the club that owns him.</summary>
    public void PlayerReturnFromLoan(PlayerData playerData)
    {
        if (IsUserManaged && Game.CurrentUserClub is { } userClub)
        {
            userClub.AddPlayer(playerData, false);
            userClub.SwapDepartingPlayerFromLineup(playerData, true, 0);
        }
        squad.PlayerReturnFromLoan(playerData.Id);
        Market.PlayerReturnFromLoan(playerData, ID);
        RefreshPlans();
    }

    public void RetirePlayer(PlayerData playerData)
    {
        RemovePlayerFromClubTransferList(playerData.Id);
        if (IsUserManaged)
        {
            MessageManager.PlayerRetired(playerData.Id, ID);
            squad.PlayerRetiredFromUserClub(playerData);
            Game.CurrentUserClub?.SwapDepartingPlayerFromLineup(playerData, true, 0);
        }
        squad.RemovePlayer(playerData.Id, eSquadAction.Retired);
        squadActivityController.Activity(playerData, 0, eSquadAction.Retired);
        if (IsUserManaged)
            Game.GetInstance().eventSystemController.CleanUpEventsForInvalidPlayers();
        SetSquadNoAvailability(playerData.SquadNo, true);
        PlayersWantingBigClubTransfer.Remove(playerData.Id);
    }

    /// <summary>Gives a shirt number back, to the end of the list, or takes it; 0 is no number.</summary>
    public void SetSquadNoAvailability(byte squadNo, bool available)
    {
        if (squadNo == 0)
            return;
        if (available)
            AvailableSquadNo.Add(squadNo);
        else
            AvailableSquadNo.Remove(squadNo);
    }

    /// <summary>Does nothing for players without a club.</summary>
    public static void SetSquadNoAvailablity(short clubid, byte squadNo, bool available)
    {
        if (clubid > 0)
            Game.GetInstance().g_ClubData[clubid].SetSquadNoAvailability(squadNo, available);
    }

    /// <summary>Renews the contracts of the club's players once a year. The user renews those of his players himself.</summary>
    public void ProcessUnmanagedClubContracts(PlayerContractHelper helper)
    {
        if (IsUserManaged)
            return;
        helper.SetupClub(this, AverageRating);
        foreach (var player in squad.playerData)
            if (!player.IsOnLoan)
                player.TryGiveUnmanagedClubPlayerNewContract(helper);
    }

    private void RefreshPlans()
    {
        PlayerSquad.SquadStatusManager.RefreshClub(ID);
        RebuildTransferDecisions();
    }
}
