namespace Zor.World.Tests;

/// <summary>Clubs that bid against each other for a player.</summary>
[Collection(ProcessWide.Name)]
public sealed class AuctionTests : IDisposable
{
    private readonly MarketWorld world = new();

    public void Dispose() => world.Dispose();

    private PlayerAuction Auction => world.Market.PlayerAuction;

    [Fact]
    public void AClubBeginsAtThreeQuartersOfWhatItWouldPay()
    {
        var player = world.Player(MarketWorld.Seller);
        float least = player.RequiredTransferBidAmount(true) * 0.85f;
        for (int i = 0; i < 20; i++)
        {
            var bid = new AuctionBid(player, MarketWorld.Rival, 0);
            Assert.InRange(bid.MaximumOffer, least * 0.89f, least * 1.3f * 1.21f);
            Assert.Equal(TransfersController.RoundedBidAmount(bid.MaximumOffer * 0.75f), bid.Amount);
        }
        Assert.Equal(
            (0, 77),
            (new AuctionBid(player, MarketWorld.Own, 77).MaximumOffer, new AuctionBid(player, MarketWorld.Own, 77).Amount)
        );
    }

    [Fact]
    public void ClubsGoHigherOrOutUntilOneIsLeft()
    {
        var player = world.Player(MarketWorld.Seller);
        Auction.InitialisePlayer(player);
        Auction.InitialiseBids([world.Game.g_ClubData[MarketWorld.Rival], world.Game.g_ClubData[MarketWorld.Third]]);
        Assert.Equal(2, Auction.Bids.Count);
        int best = Auction.RequiredBidAmount;
        Auction.UpdateUsersBid(best, new AuctionBid(player, MarketWorld.Own, best));
        for (int round = 1; round <= 3; round++)
        {
            int before = Auction.BidList.HighestBid!.Amount;
            Auction.DoNextRound(round == 3);
            Assert.All(
                Auction.Bids,
                bid =>
                    Assert.True(
                        bid.IsCancelled
                            ? bid.Amount == 0
                            : bid.IsManagedClubBidFrom || bid.Amount >= before && bid.Amount <= bid.MaximumOffer
                    )
            );
        }
        Auction.BidList.WithdrawUserBid();
        Auction.OrderByAmountDescending();
        Assert.True(Auction.Bids[^1].IsCancelled);
        Auction.EndAuction(false);
        Assert.True(Auction is { Bids.Count: 0, AreAllBidsWithdrawn: true, WinningBid: null });
    }

    /// <summary>The user can spend his balance, whatever the transfer budget of his club is.</summary>
    [Theory]
    [InlineData(0, 1_000_000_000, false)]
    [InlineData(1_000_000_000, 1, true)]
    public void WhoCannotPayIsOut(int budget, int balance, bool isOut)
    {
        var player = world.Player(MarketWorld.Seller);
        Auction.InitialisePlayer(player);
        Auction.InitialiseBids([]);
        Auction.UpdateUsersBid(1, new AuctionBid(player, MarketWorld.Own, Auction.RequiredBidAmount));
        (world.Game.g_ClubData[MarketWorld.Own].TransferBudget, world.User.Balance) = (budget, balance);
        Auction.DoNextRound(false);
        Assert.Equal(isOut, Auction.AreAllBidsWithdrawn);
    }

    [Theory]
    // A bid of more than a third above the price ends the auction.
    [InlineData(1.34, true)]
    [InlineData(1.33, false)]
    public void AVeryHighBidWinsAtOnce(double share, bool wins)
    {
        var player = world.Player(MarketWorld.Seller);
        Auction.InitialisePlayer(player);
        Auction.InitialiseBids([]);
        int amount = (int)(Auction.RequiredBidAmount * share);
        Auction.UpdateUsersBid(amount, new AuctionBid(player, MarketWorld.Own, amount));
        Assert.Equal(wins, Auction.IsAutoWinningBid != null);
        Assert.True(Auction.IsBidRealistic((int)Math.Ceiling(Auction.RequiredBidAmount * 0.75)));
        Assert.False(Auction.IsBidRealistic((int)(Auction.RequiredBidAmount * 0.74)));
    }

    /// <summary>Other bidders drive up the price, but not beyond the budget of the first club.</summary>
    [Fact]
    public void NobodyIsDrivenAboveHisMeans()
    {
        var player = world.Player(MarketWorld.Own);
        world.Game.g_ClubData[MarketWorld.Rival].TransferBudget = 1000;
        world.Bid(MarketWorld.Third, player, 5000);
        var bid = world.Bid(MarketWorld.Rival, player, 1000);
        player.BidForManagedPlayerReceived(bid);
        Assert.Equal(1000, bid.Amount);
    }

    [Fact]
    public void TheBidsForTheUsersPlayerStandOncePerClub()
    {
        var player = world.Player(MarketWorld.Own);
        Assert.True(world.Market.TransferBidManager.PlaceTransferBid(MarketWorld.Rival, player, 5_000_000));
        Assert.Equal(world.Bids.Count, world.Bids.DistinctBy(bid => bid.ClubBidFromId).Count());
        var own = world.Bids[0];
        Assert.All(world.Bids.Skip(1), bid => Assert.True(bid.Amount < own.Amount));
        Auction.Initialise(player, world.Market.TransferBidManager.UnprocessedBidForPlayerAuction(player.Id));
        Assert.Equal(own.Amount, Auction.Bids[0].Amount);
        Auction.Bids[0].ClubAcceptBid();
        Auction.SetAcceptedBidState(Auction.Bids[0]);
        Assert.Equal(eBidStatus.Accepted, Assert.Single(world.Bids).Processed);
        Assert.True(world.HasTold(MessageID.Transfer_Bid_Accepted));
    }
}
