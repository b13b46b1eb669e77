namespace Zor.World;

/// <remarks>Events of the game that affect transfers.</remarks>
public partial class TransfersController
{
    /// <summary>Removes a retired player from all lists and bids.</summary>
    public void PlayerRetired(int playerId)
    {
        TransferBidManager.RemoveAllBidsForPlayer(playerId);
        TransferBidManager.ForgetNewContract(playerId);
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

    /// <summary>Takes a returned player off the transfer and loan lists, so that the user can decide again.</summary>
    public void PlayerReturnFromLoan(PlayerData playerData, short clubId)
    {
        if (Game.clubData(clubId)!.IsUserManaged)
            RemoveFromTransferAvailabilityLists(playerData.Id);
        PendingTransferList.AddToRefreshList(clubId);
        RemoveClubFromPlayerInterestedList(playerData.Id, clubId);
    }

    /// <summary>Ends the talks of the club that the user takes over. He does not buy for its last manager.</summary>
    public void TakeJobOffer(short managedClubDataId)
    {
        activeClubs = null;
        LeaveClub(Game.clubData(managedClubDataId)!);
        ForgetQuarrels();
    }

    /// <summary>Ends the talks of a club that its manager leaves.</summary>
    public void LeaveClub(Club club)
    {
        ResetTransferStatus(club.squad.players);
        TransferBidManager.TransferBids.RemoveAll(bid => bid.ClubBidFromId == club.ID);
        LoanManager.loanBids.RemoveAll(bid => bid.ClubBidFromId == club.ID || bid.ClubBidToId == club.ID);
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
