namespace Zor.World;

/// <remarks>Who gets the player.</remarks>
public sealed partial class PlayerAuction
{
    /// <summary>The highest bid, if the selling club would take it.</summary>
    public AuctionBid? WinningBid => BidList.HighestBid is { } best && best.FindObjection(RequiredBidAmount) == null ? best : null;

    /// <summary>A bid so far above the price that nobody needs another round.</summary>
    public AuctionBid? IsAutoWinningBid =>
        WinningBid is { } best
        && (int)(best.Amount * RealisticShare) > RequiredBidAmount
        && !Bids.Exists(other => !other.IsCancelled && other.Amount > best.Amount)
            ? best
            : null;

    public bool HasAuctionBeenWon => IsAutoWinningBid != null || OnlyBidLeft && WinningBid != null;

    /// <summary>The selling club answers the highest bid: it takes it, or says why not.</summary>
    /// <returns>The bid that has won, if one has.</returns>
    public AuctionBid? AnswerHighestBid()
    {
        if (BidList.HighestBid is not { } best || best.TryReject(RequiredBidAmount))
            return null;
        best.Processed = eBidStatus.Accepted;
        return best;
    }

    /// <summary>The user turns all clubs down, or wants more. Who is out already stays out.</summary>
    public void RejectBids(eBidStatus rejectionType)
    {
        foreach (var bid in Bids)
            if (!bid.IsManagedClubBidFrom && !bid.IsCancelled)
                bid.RejectAuctionBid(rejectionType);
    }

    /// <summary>The user sells to one club, and the others are out.</summary>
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

    /// <param name="exceptManagedClubBid">Whether the user has won, so that his bid goes on.</param>
    public void EndAuction(bool exceptManagedClubBid)
    {
        Market.RemoveBidsForPlayer(playerData.Id, exceptManagedClubBid);
        Bids.RemoveAll(bid => !exceptManagedClubBid || !bid.IsManagedClubBidFrom);
    }
}
