/*
 * Answers questions about bids as if there were none. The queries return false, 0, null or an
 * empty list without looking at TransferBids, and the methods that add, process or delete bids
 * leave it alone, so filling that list changes no answer. Only RemoveUnprocessedTransferBids
 * reaches further, by passing the player on to the loan manager.
 */
namespace Zor.World;

/// <summary>The bids of the transfer market.</summary>
[Pending("Bids: nobody bids for anybody, and players only move where clubs agree at once.")]
public sealed class TransferBidManager
{
    /// <summary>
    /// Goes up by one with each call of TransfersController.BidForManagedPlayer.
    /// </summary>
    public short BidsForManagedPlayersThisTurn { get; set; }

    /// <summary>Players who have broken off talks with the user's club.</summary>
    public List<int> TransferBlackList { get; set; } = [];

    public List<TransferBid> TransferBids { get; set; } = [];

    public int ManagedClubUnprocessedBids => 0;

    /// <summary>
    /// Each read makes a new empty list, so whatever a caller adds to it is lost.
    /// </summary>
    public List<TransferBid> BidsToManagedClubInLast7Days => [];

    public void AddTransfersInProgress(List<int> playerIds)
    {
    }

    public bool HasUnprocessedBid(int playerId) => false;

    public int UnprocessedBidCountForPlayer(int playerId) => 0;

    /// <summary>
    /// Null stands for no open bid, so callers have to test it before they read on.
    /// </summary>
    public TransferBid? UnprocessedBid(int playerId, short clubIdFrom) => null;

    public List<TransferBid> UnprocessedBidForPlayer(int playerId) => [];

    public int UnprocessedBidCountFromClub(short clubId) => 0;

    public bool HasUnprocessedBidFromClub(int playerId, short clubId) => false;

    public bool HasImminentTransferBid(int playerId) => false;

    public bool PlayerHasTransferBid(int playerId) => false;

    public bool ClubHasFailedBidForPlayer(int playerId, short clubId) => false;

    public TransferBid? GetTransferBid(short clubID, int playerID) => null;

    /// <summary>Whether the bid was placed.</summary>
    public bool PlaceTransferBid(short clubIdFrom, PlayerData playerData, float amount) => false;

    /// <summary>
    /// After false no trace of the bid remains, and later queries do not find it.
    /// </summary>
    public bool PlaceTransferBid(TransferPlayer transferPlayer) => false;

    public void AddBid(TransferBid bid)
    {
    }

    public void AddBids(List<TransferBid> bids)
    {
    }

    public void ProcessTransferBids(bool isLastDay)
    {
    }

    public void ProcessContractOffers()
    {
    }

    public void DeleteExpiredBids()
    {
    }

    public void RemoveBidFromClub(short clubId, int playerId)
    {
    }

    public void RemoveAllBidsForPlayer(int playerId)
    {
    }

    public void RejectAllBidsForPlayer(int playerId, eBidStatus reason)
    {
    }

    /// <summary>Also takes the player off the loan list.</summary>
    public void RemoveUnprocessedTransferBids(int playerID) => TransfersController.GetInstance().LoanManager.RemovePlayerFromLoanList(playerID);
}
