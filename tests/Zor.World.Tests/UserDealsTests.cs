namespace Zor.World.Tests;

/// <summary>The user's deals on the transfer market, from the first bid to the signature.</summary>
[Collection(ProcessWide.Name)]
public sealed class UserDealsTests : IDisposable
{
    private readonly MarketWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void AHighBidWinsThePlayerAndAFairOfferHisSignature()
    {
        var player = world.Player(MarketWorld.Seller);
        double before = world.User.Balance;
        // The user has asked for a loan first, which put the player on his shortlist. Nobody answers that once he has bought him.
        var loans = world.Market.LoanManager;
        Assert.True(loans.TryPlaceLoanBid(MarketWorld.Own, player, 0, 0, null));
        var auction = new LiveBidController(player);
        Assert.Empty(auction.Bids);
        auction.Submit(auction.LeastRealistic - 1);
        Assert.Equal(0, auction.Round);
        int bid = player.RequiredTransferBidAmount(true) * 2;
        auction.Submit(bid);
        Assert.True(auction is { HasEnded: true, UserHasWon: true, Round: 1 });
        Assert.True(
            PlayerActionRules
                .Of(player)
                .SetEquals([PlayerActions.MakeContractOffer, PlayerActions.WithdrawBid, PlayerActions.RemoveFromShortlist])
        );

        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.Equal((MarketWorld.Own, false), (player.ClubId, loans.AnyBidsForPlayer(player.Id)));
        Assert.Equal(before - bid - talks.Terms.SigningFee, world.User.Balance, 0);
        Assert.Empty(world.Bids.FindAll(other => other.PlayerId == player.Id && other.Processed == eBidStatus.Accepted));
    }

    /// <summary>This also holds for a player who wants to leave, or who earns next to nothing.</summary>
    [Theory]
    [InlineData(false, 80)]
    [InlineData(true, 80)]
    [InlineData(false, 60)]
    [InlineData(true, 60)]
    public void WhoNamesAWageSignsForIt(bool wantsAway, byte rating)
    {
        foreach (var player in world.Game.g_ClubData[MarketWorld.Own].squad.playerData)
        {
            player.StartRating = player.CacheRating = rating;
            player.ConcernsManagedClub!.ManagerRelationship.Concern = (sbyte)(wantsAway ? 1 : 0);
            if (ContractTalks.Open(player) is not { } talks)
                continue;
            talks.SetWage(talks.WantedWage);
            Assert.True(talks.WantedWage <= talks.HighestWage);
            Assert.Equal(TalksResult.Signed, talks.Submit());
        }
    }

    /// <summary>A longer contract costs more each week, also when the wage was typed first.</summary>
    [Fact]
    public void APlayerSmilesAtNothingThatHeWouldNotSign()
    {
        var talks = ContractTalks.Open(world.Player(MarketWorld.Own))!;
        talks.SetLength(talks.ShortestLength);
        talks.SetWage(talks.Terms.DemandedWages);
        talks.SetLength(talks.LongestLength);
        Assert.Equal((4, TalksResult.GoOn), (talks.Patience.WagePatience, talks.Submit()));
        talks.SetLength(talks.ShortestLength);
        var wanted = talks.Terms.SquadStatus;
        talks.SetStatus(ePlayerSquadStatus.NotNeeded);
        Assert.Equal((5, 0), (talks.Patience.WagePatience, talks.Patience.SquadStatusPatience));
        Assert.Equal(TalksResult.GoOn, talks.Submit());
        talks.SetStatus(wanted);
        Assert.Equal((5, TalksResult.Signed), (talks.Patience.SquadStatusPatience, talks.Submit()));
    }

    [Theory]
    [InlineData(ePlayerSquadStatus.Backup, ePlayerSquadStatus.FirstTeam)]
    [InlineData(ePlayerSquadStatus.KeyPlayer, ePlayerSquadStatus.KeyPlayer)]
    public void WhatIsPromisedInTalksHoldsOnceHeHasSigned(ePlayerSquadStatus now, ePlayerSquadStatus then)
    {
        var player = world.Player(MarketWorld.Own);
        player.AgreeContractSquadStatus(ePlayerSquadStatus.FirstTeam);
        player.SquadStatus = now;
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.Equal(then, player.SquadStatus);
    }

    [Fact]
    public void WhoHasSignedForAsLongAsHeMayHasNothingMoreToSign()
    {
        var player = world.Player(MarketWorld.Own);
        var talks = ContractTalks.Open(player)!;
        talks.SetLength(talks.LongestLength);
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.False(player.CanExtendContract);
    }

    /// <summary>Otherwise he would complain from the first day that he is not needed.</summary>
    [Fact]
    public void WhoComesInAnEmergencyHasAPartInTheSquad()
    {
        int id = EmergencyPlayerSigning.TrySignPlayer(world.Game.g_ClubData[MarketWorld.Own], PlayerPosition.MC);
        Assert.Equal(MarketWorld.Own, Game.playerData(id).ClubId);
        Assert.True(PlayerSquadStatus.Compare(Game.playerData(id).SquadStatus, ePlayerSquadStatus.NotNeeded) > 0);
    }

    [Fact]
    public void BetweenTwoWindowsHeSignsForLater()
    {
        world.SetWindow(isOpen: false);
        var player = world.Player(MarketWorld.Seller);
        new LiveBidController(player).Submit(player.RequiredTransferBidAmount(true) * 2);
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.Equal(MarketWorld.Seller, player.ClubId);
        Assert.NotNull(world.Market.GetPendingTransfer(player.Id));
        Assert.DoesNotContain(PlayerActions.MakeTransferBid, PlayerActionRules.Of(player));
    }

    /// <summary>His contract ends on the day on which the window opens.</summary>
    [Fact]
    public void NobodyComesWhoseTimeWouldBeUpAtOnce()
    {
        world.SetWindow(isOpen: false);
        world.Game.CurrentDate = PlainWorld.Start.AddMonths(9);
        var opening = world.Game.g_association[1].TransferWindowDates!.NextStartDate = PlainWorld.Start.AddYears(1);
        var player = world.Player(MarketWorld.Seller);
        new LiveBidController(player).Submit(player.RequiredTransferBidAmount(true) * 2);
        var talks = ContractTalks.Open(player)!;
        talks.SetLength(talks.ShortestLength);
        Assert.Equal(opening.AddYears(1), talks.LastDay);
    }

    [Fact]
    public void NobodySignsWhoHasRetired()
    {
        var player = world.Player(MarketWorld.Seller);
        player.ClubId = 0;
        Assert.Contains(PlayerActions.MakeContractOffer, PlayerActionRules.Of(player));
        player.Status = ePlayerStatus.RETIRED;
        Assert.Empty(PlayerActionRules.Of(player));
    }

    /// <summary>His page leads back to the talks even when his letter has been deleted. There he asks for what the letter says.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoHasRefusedAnOfferWaitsForABetterOne(bool hasClub)
    {
        var player = world.Player(MarketWorld.Seller);
        if (hasClub)
            new LiveBidController(player).Submit(player.RequiredTransferBidAmount(true) * 2);
        else
            player.ClubId = 0;
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.Terms.DemandedWages * .8);
        Assert.Equal(TalksResult.GoOn, talks.Submit());
        Assert.Contains(PlayerActions.MakeContractOffer, PlayerActionRules.Of(player));
        string wage = MonetaryHelpers.GetLongValueText(ContractTalks.Open(player)!.WantedWage, false);
        Assert.Contains(wage, world.User.messages.Single(letter => letter.TemplateID == MessageID.Transfer_Contract_Rejected).Text);
        // His bid is only dropped on the next day.
        player.ClubId = MarketWorld.Rival;
        Assert.DoesNotContain(PlayerActions.MakeContractOffer, PlayerActionRules.Of(player));
    }

    /// <summary>He has refused a new contract, but other clubs only see him on the transfer list.</summary>
    [Fact]
    public void RefusedTalksWithAnOwnPlayerKeepNobodyAway()
    {
        var player = world.Player(MarketWorld.Own);
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.Terms.DemandedWages * .8);
        Assert.NotEqual(TalksResult.Signed, talks.Submit());
        Assert.True(world.Game.g_ClubData[MarketWorld.Rival].CanBidForPlayer(player));
        Assert.True(world.Market.TransferBidManager.PlaceTransferBid(MarketWorld.Rival, player, 5_000_000));
        Assert.DoesNotContain(new LiveBidsReceivedController(player).Bids, bid => bid.ClubBidFromId == MarketWorld.Own);
    }

    /// <summary>His refusal as a player of the club does not count once he has no club.</summary>
    [Fact]
    public void WhoIsReleasedAfterRefusedTalksCanComeBack()
    {
        var player = world.Player(MarketWorld.Own);
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.Terms.DemandedWages * .8);
        talks.Submit();
        Assert.True(player.CanReleasePlayer(true));
        Assert.Contains(PlayerActions.MakeContractOffer, PlayerActionRules.Of(player));
        talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.Equal(MarketWorld.Own, player.ClubId);
    }

    /// <summary>A player whom the user kept waiting says so, but does not blame a manager of another club.</summary>
    [Fact]
    public void AnUpsetPlayerSaysWhyHeDoesNotCome()
    {
        var player = world.Player(MarketWorld.Seller);
        world.Market.TransferBidManager.TransferBlackList.Add(player.Id);
        var auction = new LiveBidController(player);
        int bid = player.RequiredTransferBidAmount(true) * 2;
        while (!auction.HasEnded)
            auction.Submit(bid++);
        Assert.Equal((false, eBidStatus.PlayerRejectedUpset), (auction.UserHasWon, auction.Refusal));
        Assert.False(world.Market.RefusedBidHistoryList.ShouldAllowBid(player.Id, bid));

        world.Market.TakeJobOffer(MarketWorld.Rival);
        Assert.False(world.Market.PlayerOnBlackList(player.Id));
    }

    /// <summary>The seller refuses because the clubs are rivals, not because of the price, so others need not bid more.</summary>
    [Fact]
    public void WhatARivalRefusesCountsForNobodyElse()
    {
        var player = world.Player(MarketWorld.Seller);
        world.Game.g_ClubData[MarketWorld.Own].BitterRivals.Add(MarketWorld.Seller);
        var auction = new LiveBidController(player);
        int bid = player.RequiredTransferBidAmount(true) * 3;
        while (!auction.HasEnded)
            auction.Submit(bid++);
        Assert.Equal(eBidStatus.ClubRejectedSellToRivals, auction.Refusal);
        Assert.True(world.Market.RefusedBidHistoryList.ShouldAllowBid(player.Id, 1));
    }

    [Fact]
    public void ThreeRoundsAreAllThereAre()
    {
        var player = world.Player(MarketWorld.Seller);
        var auction = new LiveBidController(player);
        for (int offer = auction.LeastRealistic + 1; !auction.HasEnded; offer += 1000)
            auction.Submit(offer);
        Assert.InRange(auction.Round, 1, LiveBidController.RoundLimit);
        Assert.False(auction.UserHasWon && auction.PreviousOffer < player.RequiredTransferBidAmount(true));
    }

    [Fact]
    public void WhoLeavesTheBiddingOwesNothing()
    {
        var player = world.Player(MarketWorld.Seller);
        double before = world.User.Balance;
        var auction = new LiveBidController(player);
        auction.Submit(auction.LeastRealistic + 1);
        auction.Withdraw();
        Assert.True(auction is { HasEnded: true, UserHasWon: false });
        Assert.Equal(before, world.User.Balance);
        Assert.DoesNotContain(world.Bids, bid => bid.PlayerId == player.Id && bid.IsManagedClubBidFrom);
    }

    [Fact]
    public void InsultsEndTheTalksAndTheFeeIsVoid()
    {
        var player = world.Player(MarketWorld.Seller);
        var auction = new LiveBidController(player);
        auction.Submit(player.RequiredTransferBidAmount(true) * 2);
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(1);
        Assert.Equal(TalksResult.BrokenOff, talks.Submit());
        Assert.Equal(MarketWorld.Seller, player.ClubId);
        Assert.Contains(PlayerActions.MakeTransferBid, PlayerActionRules.Of(player));
    }

    /// <summary>The wage of his letter is the one for which he asks in the talks that follow, and he signs for it.</summary>
    [Fact]
    public void WhoHasNamedAWageInALetterAsksForNoMore()
    {
        var (player, letter) = world
            .Game.g_ClubData[MarketWorld.Own]
            .squad.playerData.OrderByDescending(player => player.GetRequestedWageMultiplier())
            .Select(player => (player, EventSystemFactory.Start(EventTypes.ConcernContractWage, player.Id)))
            .First(asked => asked.Item2 != null);
        var talks = ContractTalks.Open(player)!;
        string named = MonetaryHelpers.GetLongValueText(talks.WantedWage, false);
        Assert.Contains(named, letter!.EventMessage!.Text, StringComparison.Ordinal);
        // The letter still counts when his demands have risen since.
        (player.Contract.Wage, player.Contract.ExpiryDate) = (talks.WantedWage, Game.GetInstance().CurrentDate.AddYears(3));
        Assert.Equal(talks.WantedWage, ContractTalks.Open(player)!.WantedWage);
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.Signed, talks.Submit());
    }

    [Fact]
    public void AClubWithoutMoneySignsNobody()
    {
        var player = world.Player(MarketWorld.Seller);
        new LiveBidController(player).Submit(player.RequiredTransferBidAmount(true) * 2);
        world.User.Balance = 1;
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.WantedWage);
        Assert.Equal(TalksResult.NoMoney, talks.Submit());
        Assert.Equal((MarketWorld.Seller, 1.0), (player.ClubId, world.User.Balance));
        // Once he may buy him again, a second letter would send him to the same talks.
        Assert.False(world.HasTold(MessageID.Transfer_Contract_Negotiations));
    }

    [Fact]
    public void TheUserSellsToTheClubOfHisChoice()
    {
        var player = world.Player(MarketWorld.Own);
        Assert.True(world.Market.TransferBidManager.PlaceTransferBid(MarketWorld.Rival, player, player.Value));
        Assert.Contains(PlayerActions.RespondToBid, PlayerActionRules.Of(player));
        var auction = new LiveBidsReceivedController(player);
        int first = auction.Bids[0].Amount;
        auction.DemandMoreMoney();
        Assert.Equal(2, auction.Round);
        if (auction.HasEnded)
            return;
        Assert.True(auction.Bids[0].Amount >= first);
        auction.AcceptBid(auction.Bids[0]);
        Assert.Equal(auction.Accepted!.ClubBidFromId, Assert.Single(world.Bids, bid => bid.PlayerId == player.Id).ClubBidFromId);
        Assert.DoesNotContain(PlayerActions.RespondToBid, PlayerActionRules.Of(player));
    }

    [Fact]
    public void TheBestBidIsOneThatThePlayerWouldAccept()
    {
        var player = world.Player(MarketWorld.Own);
        world.Bid(MarketWorld.Rival, player, player.Value * 2);
        world.Bid(MarketWorld.Seller, player, player.Value);
        // Without players, the club is not good enough for him.
        var squad = world.Game.g_ClubData[MarketWorld.Rival].squad;
        squad.players.Clear();
        squad.Changed();
        var auction = new LiveBidsReceivedController(player);
        Assert.Equal((MarketWorld.Rival, MarketWorld.Seller), (auction.Bids[0].ClubBidFromId, auction.Best?.ClubBidFromId));
        auction.Bids[1].Amount--;
        Assert.Null(auction.Best);
    }

    [Fact]
    public void WhoHasLeftTheAuctionStaysAway()
    {
        var player = world.Player(MarketWorld.Own);
        world.Bid(MarketWorld.Rival, player, player.Value);
        world.Bid(MarketWorld.Seller, player, player.Value);
        var auction = new LiveBidsReceivedController(player);
        var gone = auction.Bids[1];
        gone.Cancel();
        auction.DemandMoreMoney();
        Assert.True(gone.IsCancelled);
    }

    [Fact]
    public void SentAwayTheyLeaveNothingBehind()
    {
        var player = world.Player(MarketWorld.Own);
        world.Market.TransferBidManager.PlaceTransferBid(MarketWorld.Rival, player, player.Value);
        new LiveBidsReceivedController(player).RejectAll();
        Assert.DoesNotContain(world.Bids, bid => bid.PlayerId == player.Id);
        Assert.False(world.HasTold(MessageID.Transfer_Bid_Recieved));
    }

    /// <summary>The club has just been relegated and would sell its best players, but the new manager decides.</summary>
    [Fact]
    public void WhoTakesOverAClubKeepsItsStars()
    {
        var boosts = world.Market.Boosts;
        int players = world.Game.g_ClubData[MarketWorld.Own].squad.Count;
        boosts.Boosts.Add(new ClubTransferTierBoost(MarketWorld.Own) { PlayersToRelease = 2 });
        boosts.Process();
        Assert.Equal((0, players), (boosts.Count, world.Game.g_ClubData[MarketWorld.Own].squad.Count));
    }

    [Fact]
    public void ANewJobEndsAllTalksOfTheOldOne()
    {
        var (wanted, other) = (world.Player(MarketWorld.Seller), world.Player(MarketWorld.Rival));
        world.Bid(MarketWorld.Own, wanted, 5_000_000).ClubAcceptBid();
        Assert.True(world.Market.LoanManager.TryPlaceLoanBid(MarketWorld.Own, other, 0, 0, null));
        var others = world.Bid(MarketWorld.Rival, world.Game.g_ClubData[MarketWorld.Seller].squad.playerData[0], 5_000_000);
        world.Market.LeaveClub(world.User.Club);
        Assert.Equal([others], world.Bids);
        Assert.Empty(world.Market.LoanManager.loanBids);
    }

    /// <summary>The player stays, and his club answers others that want him.</summary>
    [Theory]
    [InlineData(eBidStatus.Unprocessed)]
    [InlineData(eBidStatus.AcceptedTransferSoon)]
    public void WhoTakesOverAClubDoesNotBuyForItsLastManager(eBidStatus status)
    {
        var player = world.Player(MarketWorld.Seller);
        world.Bid(MarketWorld.Third, player, 2 * player.RequiredTransferBidAmount(true)).Processed = status;
        var other = world.Bid(MarketWorld.Rival, player, player.RequiredTransferBidAmount(true));
        world.Market.TakeJobOffer(MarketWorld.Third);
        world.User.ClubID = MarketWorld.Third;
        world.Pass(7);
        Assert.NotEqual(MarketWorld.Third, player.ClubId);
        Assert.Empty(world.User.messages);
        Assert.True(other.Processed is not (eBidStatus.Unprocessed or eBidStatus.UnmanagedConsidering));
    }

    /// <summary>This holds however long his contract runs, and no club buys him any more.</summary>
    [Theory]
    [InlineData(25, false)]
    [InlineData(41, true)]
    public void WhoIsTooOldForAnotherSeasonSaysSoBeforeHisLast(int age, bool retires)
    {
        var player = world.Player(MarketWorld.Own);
        player.DateOfBirth = PlainWorld.Start.AddYears(-age);
        player.AddToTransferList();
        Game.clubData(MarketWorld.Own)!.profile.Update(Game.clubData(MarketWorld.Own)!, setOriginalRatings: false);
        Assert.Equal((retires, !retires), (player.IsRetiring, player.IsTransferListed));
    }
}
