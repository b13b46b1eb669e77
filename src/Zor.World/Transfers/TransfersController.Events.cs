namespace Zor.World;

/// <remarks>What the rest of the game reports to the market.</remarks>
public partial class TransfersController
{
    /// <summary>The market forgets him.</summary>
    public void PlayerRetired(int playerId)
    {
        TransferBidManager.RemoveAllBidsForPlayer(playerId);
        RemoveFromTransferAvailabilityLists(playerId);
        UnattachedPlayerManager.RemovePlayer(playerId);
    }

    /// <summary>Puts a player who has left his club among the free agents.</summary>
    public void ReleasePlayer(Transfer transfer, bool addHistory)
    {
        var player = transfer.playerData;
        player.PreviousClubs.Add(transfer.ClubBidToId);
        if (addHistory)
            HistoryManager.AddTransferHistory(transfer);
        UnattachedPlayerManager.freeAgentManager.Add(player, transfer.ClubBidToId);
        RemoveFromTransferAvailabilityLists(player.Id);
    }

    /// <summary>The user decides anew about a player who comes back.</summary>
    public void PlayerReturnFromLoan(PlayerData playerData, short clubId)
    {
        if (Game.clubData(clubId)!.IsUserManaged)
            RemoveFromTransferAvailabilityLists(playerData.Id);
        PendingTransferList.AddToRefreshList(clubId);
        RemoveClubFromPlayerInterestedList(playerData.Id, clubId);
    }

    /// <summary>The plans that the user had for both squads are void.</summary>
    public void TakeJobOffer(short managedClubDataId)
    {
        activeClubs = null;
        ResetTransferStatus(Game.clubData(managedClubDataId)?.squad.players ?? []);
        LeaveClub(Game.CurrentUserClubData!);
        ForgetQuarrels();
    }

    /// <summary>The user goes. Nobody else would end the talks that he has begun.</summary>
    public void LeaveClub(Club club)
    {
        ResetTransferStatus(club.squad.players);
        TransferBidManager.TransferBids.RemoveAll(bid => bid.IsManagedClubBidFrom);
        LoanManager.loanBids.RemoveAll(bid => bid.IsManagedClubInvolved());
    }

    public void ResetTransferStatus(List<int> players)
    {
        foreach (int id in players)
        {
            TransferBidManager.RemoveUnprocessedTransferBids(id);
            TransferListManager.RemovePlayerFromTransferList(id);
        }
    }

    public void RemoveFromTransferAvailabilityLists(int playerId)
    {
        TransferListManager.RemovePlayerFromTransferList(playerId);
        LoanManager.RemovePlayerFromLoanList(playerId);
        BigPlayers.RemovePlayer(playerId);
    }
}
