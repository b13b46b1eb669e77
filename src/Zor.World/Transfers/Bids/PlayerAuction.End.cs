namespace Zor.World;

/// <remarks>How an auction ends.</remarks>
public sealed partial class PlayerAuction
{
    /// <summary>The highest bid, if the selling club would take it.</summary>
    public AuctionBid? WinningBid => BidList.HighestBid is { } best && best.FindObjection(RequiredBidAmount) == null ? best : null;

    /// <summary>The highest bid, if it is so far above the price that the auction can end at once.</summary>
    public AuctionBid? IsAutoWinningBid =>
        WinningBid is { } best
        && (int)(best.Amount * RealisticShare) > RequiredBidAmount
        && !Bids.Exists(other => !other.IsCancelled && other.Amount > best.Amount)
            ? best
            : null;

    public bool HasAuctionBeenWon => IsAutoWinningBid != null || OnlyBidLeft && WinningBid != null;

    /// <summary>Lets the selling club accept or reject the highest bid.</summary>
    /// <returns>The winning bid; null when it was rejected.</returns>
    public AuctionBid? AnswerHighestBid()
    {
        if (BidList.HighestBid is not { } best || best.TryReject(RequiredBidAmount))
            return null;
        best.Processed = eBidStatus.Accepted;
        return best;
    }

    /// <summary>The user rejects all bids, or asks for more money. Clubs that have dropped out stay out.</summary>
    public void RejectBids(eBidStatus rejectionType)
    {
        foreach (var bid in Bids)
            if (!bid.IsManagedClubBidFrom && !bid.IsCancelled)
                bid.RejectAuctionBid(rejectionType);
    }

    /// <summary>The user accepts the bid of one club, and the others are rejected.</summary>
    public void SetAcceptedBidState(TransferBid bid)
    {
        foreach (var one in Bids)
        {
            if (one.ClubBidFromId == bid.ClubBidFromId)
            {
                one.Processed = eBidStatus.Accepted;
                TransferTrackingManager.TransferBidAccepted(one);
            }
            else
            {
                one.RejectTransferBid(eBidStatus.BidCancelled, 0);
                playerData.RejectTransferOffer(eBidStatus.UserRejected);
            }
        }
    }

    /// <param name="exceptManagedClubBid">Whether the user has won, so that his bid is kept for the contract talks.</param>
    public void EndAuction(bool exceptManagedClubBid)
    {
        Market.RemoveBidsForPlayer(playerData.Id, exceptManagedClubBid);
        Bids.RemoveAll(bid => !exceptManagedClubBid || !bid.IsManagedClubBidFrom);
    }
}
