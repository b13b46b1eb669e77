namespace Zor.World;

/// <summary>Other clubs bid for one of the user's players. He takes a bid, asks for more twice at most, or sends them all away.</summary>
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

    public AuctionBid? Accepted { get; private set; }

    public bool AllBidsWithdrawn { get; private set; }

    /// <summary>No club goes higher any more. The bids that stand can still be taken.</summary>
    public bool IsLastRound => Round >= RoundLimit || AllBidsWithdrawn;

    /// <summary>Nothing is left to decide.</summary>
    public bool HasEnded => Accepted != null || AllBidsWithdrawn;

    private static TransfersController Market => TransfersController.GetInstance();

    private static PlayerAuction Auction => Market.PlayerAuction;

    public void DemandMoreMoney()
    {
        if (HasEnded || IsLastRound)
            return;
        Auction.RejectBids(eBidStatus.ClubRejectedBidTooLow);
        Round++;
        Auction.CreateNextRound(Round >= RoundLimit);
        AllBidsWithdrawn = Auction.AreAllBidsWithdrawn;
        if (AllBidsWithdrawn)
            RejectAll();
    }

    /// <summary>The player and the club talk from tomorrow on.</summary>
    public void AcceptBid(AuctionBid bid)
    {
        if (HasEnded || bid.IsCancelled)
            return;
        bid.ClubAcceptBid();
        Auction.SetAcceptedBidState(bid);
        Accepted = bid;
    }

    /// <summary>All clubs are sent away.</summary>
    public void RejectAll()
    {
        Messages.DeleteOffersReceivedForPlayer(PlayerData.Id);
        Market.TransferBidManager.RemoveUnprocessedTransferBids(PlayerData.Id);
    }
}
