namespace Zor.World;

public partial class TransfersController
{
    public UnattachedPlayerManager UnattachedPlayerManager { get; set; } = new();

    public TransferHistoryManager HistoryManager { get; } = new();

    /// <summary>A new list of the players for whom somebody bids.</summary>
    public List<int> TransfersInProgressList => TransferBidManager.PlayersWithBids;

    public static bool IsFreeAgent(int playerId) => GetInstance().UnattachedPlayerManager.IsFreeAgent(playerId);

    public bool IsEligibleForTransferBids(int playerId) =>
        TransferBidManager.UnprocessedBidCountForPlayer(playerId) == 0 && !TransfersInProgressList.Contains(playerId);

    public bool CanMakeBidOrLoanBidForPlayer(int playerId, short clubIdFrom) =>
        !Game.playerData(playerId).PendingTransferExists && TransferBidManager.UnprocessedBid(playerId, clubIdFrom) == null;

    public bool ClubSquadCapReached(short clubId) =>
        Game.clubData(clubId)!.squad.Count + TransferBidManager.UnprocessedBidCountFromClub(clubId) > PlayerSquad.SquadCap;

    /// <summary>The market forgets him.</summary>
    public void PlayerRetired(int playerId)
    {
        TransferBidManager.RemoveUnprocessedTransferBids(playerId);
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

    public void RemoveFromTransferAvailabilityLists(int playerId)
    {
        TransferListManager.RemovePlayerFromTransferList(playerId);
        LoanManager.RemovePlayerFromLoanList(playerId);
    }
}
