namespace Zor.World.Tests;

/// <summary>Bids, from the offer to the signature.</summary>
[Collection(ProcessWide.Name)]
public sealed class TransferBidTests : IDisposable
{
    private readonly MarketWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>Each club answers a bid the next day; the fee is booked once.</summary>
    [Fact]
    public void TheBestBidOfOtherClubsWinsAndOfEqualOnesTheLater()
    {
        var player = world.Player(MarketWorld.Seller);
        var (buyer, seller) = (world.Game.g_ClubData[MarketWorld.Third], world.Game.g_ClubData[MarketWorld.Seller]);
        var (spent, earned) = (buyer.TransferBudget, seller.TransferBudget);
        var first = world.Bid(MarketWorld.Rival, player, 5_000_000);
        var second = world.Bid(MarketWorld.Third, player, 5_000_000);
        world.Pass(2);
        // The later bid is processed first, and then stands at the head of the list.
        Assert.Equal((eBidStatus.AcceptedTransferNow, eBidStatus.ClubRejectedHadBetterOffer), (first.Processed, second.Processed));
        world.Pass(2);
        Assert.Equal((MarketWorld.Rival, eBidStatus.AcceptedFinalised), (player.ClubId, first.Processed));
        Assert.DoesNotContain(first, world.Bids);
        Assert.Equal((spent, earned + 5_000_000), (buyer.TransferBudget, seller.TransferBudget));
    }

    [Fact]
    public void WhoIsHurtBeforeHeSignsStays()
    {
        var player = world.Player(MarketWorld.Seller);
        var bid = world.Bid(MarketWorld.Rival, player, 5_000_000);
        bid.Processed = eBidStatus.AcceptedTransferNow;
        world.Game.g_injuredPlayers.AddPlayerInjury(player.Id, PlainWorld.Start, PlainWorld.Start.AddDays(30), 100);
        world.Pass(1);
        Assert.Equal((eBidStatus.NegotiationsBrokeDownInjury, MarketWorld.Seller), (bid.Processed, player.ClubId));
        Assert.Empty(world.Bids);
    }

    [Fact]
    public void TheUserBuysAListedPlayerAndPaysOnce()
    {
        var player = world.Player(MarketWorld.Seller);
        world.Game.g_ClubData[MarketWorld.Seller].transferlist.Add(player.Id);
        int price = player.RequiredTransferBidAmount(true) * 3;
        Assert.True(world.Market.TransferBidManager.PlaceTransferBid(MarketWorld.Own, player, price));
        Assert.False(world.Market.TransferBidManager.PlaceTransferBid(MarketWorld.Rival, player, price));
        world.Pass(1);
        Assert.Equal(eBidStatus.Accepted, world.Bids[0].Processed);
        Assert.True(world.HasTold(MessageID.Transfer_Contract_Negotiations));

        var terms = ContractInfo.GetDefaultNewContractDemands(player)!;
        terms.SquadStatus = ePlayerSquadStatus.KeyPlayer;
        terms.SigningFee = 1000;
        double balance = world.User.Balance;
        Assert.Equal(eContractRejectReason.Insulted, Offer(1));
        Assert.Equal((MarketWorld.Seller, balance), (player.ClubId, world.User.Balance));
        Assert.Equal(eContractRejectReason.Accepted, Offer(terms.DemandedWages * 10));
        Assert.Equal((MarketWorld.Own, balance - price - 1000), (player.ClubId, world.User.Balance));
        Assert.Equal(ePlayerSquadStatus.KeyPlayer, player.SquadStatus);
        Assert.True(world.HasTold(MessageID.Transfer_Contract_Accepted));

        eContractRejectReason Offer(int wage) =>
            world.Market.ConfirmContractOffer(new Negotiation(player, terms, wage)).TryAcceptContractOffer();
    }

    /// <summary>Other clubs have to wait until their old bid has been deleted.</summary>
    [Fact]
    public void TheUserMayTryAgainWithMore()
    {
        var player = world.Player(MarketWorld.Seller);
        var bids = world.Market.TransferBidManager;
        bids.PlaceTransferBid(MarketWorld.Own, player, 1000);
        Assert.False(bids.PlaceTransferBid(MarketWorld.Own, player, 2000));
        world.Pass(1);
        Assert.Equal(eBidStatus.ClubRejectedBidTooLow, world.Bids[0].Processed);
        Assert.False(bids.PlaceTransferBid(MarketWorld.Rival, player, 5_000_000));
        Assert.True(bids.PlaceTransferBid(MarketWorld.Own, player, 5_000_000));
        Assert.Equal(5_000_000, Assert.Single(world.Bids).Amount);
    }

    [Theory]
    [InlineData(13, true, 1)]
    [InlineData(14, false, 0)]
    public void TheUserHasTwoWeeksToAnswer(int days, bool isOpen, int messages)
    {
        var bid = world.Bid(MarketWorld.Rival, world.Player(MarketWorld.Own), 5_000_000);
        TransferTrackingManager.TransferBidReceived(bid);
        var letter = world.User.messages[^1];
        letter.Read = true;
        world.Pass(days);
        Assert.Equal(isOpen, Messages.IsOpenBid(letter));
        Assert.Equal(isOpen, bid.Processed == eBidStatus.Unprocessed);
        Assert.Equal(messages, world.User.messages.Count(message => message.TemplateID == MessageID.Transfer_Bid_Recieved));
        Assert.Equal(!isOpen, world.HasTold(MessageID.Transfer_Bid_Withdrawn));
    }

    [Theory]
    [InlineData(false, 14)]
    [InlineData(true, 15)]
    public void TheCalendarStopsOnceMoreBeforeABidThatWasReadLapses(bool isLoan, int lastDay)
    {
        world.Game.CurrentDate = world.Game.CurrentDate.Date.AddHours(Game.TransfersProcessedHourOfDay);
        if (isLoan)
            world.Market.LoanManager.TryPlaceLoanBid(MarketWorld.Rival, world.Player(MarketWorld.Own), 0, 2, null);
        else
            TransferTrackingManager.TransferBidReceived(world.Bid(MarketWorld.Rival, world.Player(MarketWorld.Own), 5_000_000));
        var letter = world.User.messages[^1];
        letter.Read = true;
        List<(int Day, int Hour)> stops = [];
        for (int day = 1; day <= 16; day++)
        {
            var before = world.Game.CurrentDate;
            for (int hours = 1; hours < 24; hours++)
            {
                world.Game.CurrentDate = before.AddHours(hours);
                if (EventSystemController.UrgentMessages.Contains(letter))
                    stops.Add((day, world.Game.CurrentDate.Hour));
            }
            world.Game.CurrentDate = before;
            world.Pass(1);
            world.Market.LoanManager.Process(false);
        }
        Assert.Equal([(lastDay, Training.HourOfDay)], stops);
    }

    [Fact]
    public void TheCalendarStopsOnceMoreBeforeAPlayerWhomTheUserMayBuyGivesUp()
    {
        world.Game.CurrentDate = world.Game.CurrentDate.Date.AddHours(Game.TransfersProcessedHourOfDay);
        var bid = new AuctionBid(world.Player(MarketWorld.Seller), MarketWorld.Own, 5_000_000);
        bid.WonAuction();
        TransferTrackingManager.TransferContractNegotiations(bid.PlayerId, bid);
        var letter = world.User.messages[^1];
        Assert.True(Messages.WantsAnswer(letter));
        List<int> stops = [];
        int day = 0;
        while (bid.Processed == eBidStatus.Accepted && day++ < 30)
        {
            var before = world.Game.CurrentDate;
            world.Game.CurrentDate = before.AddDays(1).Date.AddHours(Training.HourOfDay);
            if (EventSystemController.UrgentMessages.Count > 0)
                stops.Add(day);
            // Nobody waits who has gone elsewhere since yesterday, perhaps on loan.
            bid.playerData.ClubId = MarketWorld.Rival;
            Assert.Empty(EventSystemController.UrgentMessages);
            bid.playerData.ClubId = MarketWorld.Seller;
            world.Game.CurrentDate = before;
            world.Pass(1);
        }
        Assert.Equal((eBidStatus.PlayerRejectedContract, 7, false), (bid.Processed, day, Messages.WantsAnswer(letter)));
        Assert.Equal([day], stops);
    }

    /// <summary>He could move only when the window opens, and is free once his contract has ended.</summary>
    [Theory]
    [InlineData(true, 0, true)]
    [InlineData(false, 0, false)]
    [InlineData(false, 1, true)]
    public void NobodyPaysForAManWhoWillBeFreeBeforeHeCanMove(bool isWindowOpen, int daysAfterOpening, bool isPlaced)
    {
        world.SetWindow(isWindowOpen);
        foreach (var (club, owner) in new[] { (MarketWorld.Rival, MarketWorld.Own), (MarketWorld.Own, MarketWorld.Seller) })
        {
            var player = world.Player(owner);
            player.Contract.ExpiryDate = world.Game.g_association[1].NextTransferWindowStartDate.AddDays(daysAfterOpening);
            Assert.Equal(isPlaced, world.Market.TransferBidManager.PlaceTransferBid(club, player, 5_000_000));
        }
    }

    [Fact]
    public void EachBidHasItsLetterAndEachWithdrawalToo()
    {
        var player = world.Player(MarketWorld.Own);
        foreach (short club in new[] { MarketWorld.Rival, MarketWorld.Third })
            TransferTrackingManager.TransferBidReceived(world.Bid(club, player, 5_000_000));
        world.Bid(MarketWorld.Seller, player, 4_000_000);
        Assert.Equal([MarketWorld.Rival, MarketWorld.Third], Senders(MessageID.Transfer_Bid_Recieved));
        world.Pass(14);
        Assert.All(world.Bids, bid => Assert.Equal(eBidStatus.ClubRejectedDeadlinePassed, bid.Processed));
        Assert.Empty(Senders(MessageID.Transfer_Bid_Recieved));
        Assert.Equal([MarketWorld.Rival, MarketWorld.Third], Senders(MessageID.Transfer_Bid_Withdrawn));

        IEnumerable<short> Senders(MessageID kind) =>
            world.User.messages.Where(letter => letter.TemplateID == kind).Select(letter => letter.Player.ClubID).Order();
    }

    /// <summary>A club answers the user's asking price with a better bid, or withdraws.</summary>
    [Fact]
    public void ACounterOfferIsAnswered()
    {
        var player = world.Player(MarketWorld.Own);
        int raised = 0;
        for (int i = 0; i < 20; i++)
        {
            world.Bids.Clear();
            var bid = world.Bid(MarketWorld.Rival, player, 5_000_000);
            bid.RejectTransferBid(eBidStatus.ClubRejectedBidTooLow, 5_400_000);
            world.Pass(1);
            var left = Assert.Single(world.Bids);
            Assert.Equal(left == bid, bid.Processed == eBidStatus.ClubRejectedNoMoreNegotiations);
            Assert.InRange(left.Amount, 5_000_000, 5_400_000);
            raised += left == bid ? 0 : 1;
        }
        Assert.InRange(raised, 8, 19);
    }

    [Fact]
    public void ASoldPlayerLeavesForMoneyAndNobodyElseBids()
    {
        var player = world.Player(MarketWorld.Own);
        world.Bid(MarketWorld.Third, player, 4_000_000);
        var bid = world.Bid(MarketWorld.Rival, player, 5_000_000);
        double balance = world.User.Balance;
        player.StatusInfo!.AbsentFromSquad = true;
        Assert.True(world.Market.LoanManager.TryPlaceLoanBid(MarketWorld.Seller, player, 0, 2, null));
        bid.ClubAcceptBid();
        Assert.Equal([bid], world.Bids);
        Assert.Empty(world.Market.LoanManager.loanBids);
        world.Pass(1);
        Assert.Equal((MarketWorld.Rival, balance + 5_000_000), (player.ClubId, world.User.Balance));
        Assert.False(player.IsAbsentFromSquad);
    }

    [Fact]
    public void ADealOutsideTheWindowWaitsForTheNextOne()
    {
        world.SetWindow(isOpen: false);
        var player = world.Player(MarketWorld.Own);
        world.Bid(MarketWorld.Rival, player, 5_000_000).ClubAcceptBid();
        double balance = world.User.Balance;
        world.Pass(1);
        Assert.True(player.PendingTransferExists);
        Assert.NotNull(world.Market.PendingTransferList.PendingTransfer(player.Id));
        Assert.False(world.Game.g_ClubData[MarketWorld.Third].CanBidForPlayer(player));
        world.Game.CurrentDate = PlainWorld.Start.AddMonths(6);
        world.Market.PendingTransferList.Process();
        Assert.Equal((MarketWorld.Rival, false, balance + 5_000_000), (player.ClubId, player.PendingTransferExists, world.User.Balance));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void AnAgreedPurchaseNeedsMoreThanItsPrice(int spare, bool comes)
    {
        var player = world.Player(MarketWorld.Seller);
        world.SetWindow(isOpen: false);
        world.Market.PendingTransferList.Add(
            new TransferBase
            {
                PlayerId = player.Id,
                ClubBidFromId = MarketWorld.Own,
                ClubBidToId = MarketWorld.Seller,
                Amount = 3000,
                Date = PlainWorld.Start,
            },
            new ContractInfo { SigningFee = 500 }
        );
        world.User.Balance = 3500 + spare;
        world.Market.PendingTransferList.Process();
        Assert.Equal((comes, comes ? 1 : 3500 + spare), (player.ClubId == MarketWorld.Own, (int)world.User.Balance));
        Assert.True(world.HasTold(comes ? MessageID.Pending_Transfer_Completed : MessageID.Pending_Transfer_Fallen_Through));
    }

    /// <summary>After a week without an answer, the player refuses any more talks with the user.</summary>
    [Fact]
    public void APlayerDoesNotWaitForEver()
    {
        var player = world.Player(MarketWorld.Seller);
        var bid = world.Bid(MarketWorld.Own, player, 5_000_000);
        (bid.Processed, bid.ContractInfo) = (eBidStatus.Accepted, new ContractInfo());
        world.Pass(6);
        Assert.Equal(eBidStatus.Accepted, bid.Processed);
        world.Pass(1);
        Assert.Equal(eBidStatus.PlayerRejectedContract, bid.Processed);
        Assert.True(world.Market.PlayerOnBlackList(player.Id));
    }

    [Fact]
    public void BidsAreForgottenAfterNinetyDays()
    {
        var old = world.Bid(MarketWorld.Rival, world.Player(MarketWorld.Seller), 1);
        old.Date = PlainWorld.Start.AddDays(-90);
        var fresh = world.Bid(MarketWorld.Rival, world.Player(MarketWorld.Seller), 1);
        fresh.Date = old.Date.AddSeconds(1);
        world.Market.TransferBidManager.DeleteExpiredBids();
        Assert.Equal([fresh], world.Bids);
    }
}
