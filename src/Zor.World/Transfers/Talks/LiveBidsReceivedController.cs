namespace Zor.World;

/// <summary>
/// An auction in which other clubs bid for one of the user's players. He can accept a bid, ask for more money up to two times, or reject
/// all bids.
/// </summary>
public sealed class LiveBidsReceivedController
{
    public const int RoundLimit = 3;

    public LiveBidsReceivedController(PlayerData player)
    {
        PlayerData = player;
        var received = Market.TransferBidManager.UnprocessedBidForPlayerAuction(player.Id);
        Auction.CreateInterestedUnmanagedClubsForPlayer(player);
        Auction.Initialise(player, received);
        InterestedClubs = Auction.InterestedClubsList;
    }

    public PlayerData PlayerData { get; }

    public IReadOnlyList<Club> InterestedClubs { get; }

    public int Round { get; private set; } = 1;

    public IReadOnlyList<AuctionBid> Bids => Auction.Bids;

    /// <summary>The highest bid of a club to which the player would go; null if he would go to none, or for less than he is worth.</summary>
    public AuctionBid? Best =>
        Bids.FirstOrDefault(bid =>
            !bid.IsCancelled
            && bid.Amount >= PlayerData.Value
            && PlayerData.ConsiderContractFromUnmanagedClub(bid.ClubBidFromId) == eBidStatus.Accepted
        );

    public AuctionBid? Accepted { get; private set; }

    public bool AllBidsWithdrawn { get; private set; }

    /// <summary>Whether anybody has offered more than the best bid since the user last asked.</summary>
    public bool HasBestRisen { get; private set; }

    /// <summary>Whether no club will raise its bid any more. The present bids can still be accepted.</summary>
    public bool IsLastRound => Round >= RoundLimit || AllBidsWithdrawn;

    /// <summary>Whether a bid was accepted or all are gone.</summary>
    public bool HasEnded => Accepted != null || AllBidsWithdrawn;

    private static TransfersController Market => TransfersController.GetInstance();

    private static PlayerAuction Auction => Market.PlayerAuction;

    private static int BestAmount => Auction.BidList.HighestBid?.Amount ?? 0;

    public void DemandMoreMoney()
    {
        if (HasEnded || IsLastRound)
            return;
        int best = BestAmount;
        Auction.RejectBids(eBidStatus.ClubRejectedBidTooLow);
        Round++;
        Auction.CreateNextRound(Round >= RoundLimit);
        HasBestRisen = BestAmount > best;
        AllBidsWithdrawn = Auction.AreAllBidsWithdrawn;
        if (AllBidsWithdrawn)
            RejectAll();
    }

    /// <summary>Accepts a bid. From the next day on the player and his new club talk about a contract.</summary>
    public void AcceptBid(AuctionBid bid)
    {
        if (HasEnded || bid.IsCancelled)
            return;
        bid.ClubAcceptBid();
        Auction.SetAcceptedBidState(bid);
        Accepted = bid;
    }

    /// <summary>Rejects all bids.</summary>
    public void RejectAll()
    {
        Messages.DeleteOffersReceivedForPlayer(PlayerData.Id);
        Market.TransferBidManager.RemoveUnprocessedTransferBids(PlayerData.Id);
    }
}
