using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;

namespace Zor.World.Tests;

/// <summary>What becomes of questions, letters and orders whose matter is gone by the time that it is their turn.</summary>
[Collection(ProcessWide.Name)]
public sealed class GoneMattersTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly List<CalendarFault> faults = [];

    public GoneMattersTests()
    {
        Game.ChosenCountries = [1];
        Game.g_season.Schedule.schedule = new FixtureSetList();
        Game.g_season.seasonIdStringManager.AddEntry("2023/2024");
        Game.CurrentDate = PlainWorld.Start.AddDays(14);
        Game.StepFailed += faults.Add;
    }

    /// <summary>How a player leaves the user's squad.</summary>
    public enum Way
    {
        Sold,
        Released,
        Lent,
        Retired,
    }

    private Game Game => world.Game;

    private List<RandomGameEvent> Pool => Game.eventSystemController.PooledEvents;

    public void Dispose() => world.Dispose();

    /// <summary>Whatever he wanted of the user, with him it is gone: a late answer changes nothing, and nothing fails.</summary>
    [Theory]
    [InlineData(Way.Sold)]
    [InlineData(Way.Released)]
    [InlineData(Way.Lent)]
    [InlineData(Way.Retired)]
    public void WhoIsGoneAsksNoMore(Way way)
    {
        int asked = 0;
        foreach (var type in EventSystemFactory.PlayedTypes)
        {
            var leaving = world.Player(MarketWorld.Own);
            Plan(2);
            leaving.SquadStatus = ePlayerSquadStatus.NotNeeded;
            var running = Enumerable
                .Range(0, 60)
                .Select(_ => EventSystemFactory.Start(type, leaving.Id))
                .FirstOrDefault(made => made != null);
            if (running is not PlayerEvent about || about.PlayerID != leaving.Id)
                continue;
            // Every other one leaves after an answer, while he waits for what was promised.
            if (asked++ % 2 == 0 && running.StoredOptionIDs.Count > 0)
                EventSystemController.Answer(running, running.StoredOptionIDs[0]);
            Leave(leaving, way);
            Assert.DoesNotContain(running, Pool);
            Assert.True(running.EventMessage is not { HasResponses: true }, $"{type} still wants an answer.");
            EventSystemController.Answer(running, 0);
            Assert.False(leaving.IsAbsentFromSquad, $"{type} keeps him away.");
            EventSystemController.ForgetEvents();
        }
        Assert.True(asked >= 20, $"Only {asked} questions were asked.");
        Assert.Empty(faults);
    }

    /// <summary>Careers from before may hold a contract that the user offered to a player of another club.</summary>
    [Fact]
    public void OneBidThatFailsKeepsNoOtherFromItsTurn()
    {
        var other = world.Player(MarketWorld.Seller);
        var good = world.Bid(MarketWorld.Rival, other, 5_000_000);
        good.Processed = eBidStatus.AcceptedTransferNow;
        var hollow = world.Bid(MarketWorld.Own, world.Player(MarketWorld.Third), 0);
        (hollow.Type, hollow.ClubBidToId, hollow.Processed) = (eType.NewContract, 0, eBidStatus.Accepted);
        hollow.ContractInfo = new ContractInfo { Wage = 100_000 };
        // Nobody can move this way.
        var broken = world.Bid(MarketWorld.Rival, Game.g_ClubData[MarketWorld.Third].squad.playerData[9], 5_000_000);
        (broken.Type, broken.Processed) = (eType.PreContractAgreement, eBidStatus.AcceptedTransferNow);
        var later = world.Bid(MarketWorld.Rival, Game.g_ClubData[MarketWorld.Third].squad.playerData[10], 5_000_000);
        later.Type = eType.PreContractAgreement;
        world.Bids.Remove(later);
        world.Market.PendingTransferList.list.Add(new PendingTransfer(later, null));
        Trade();
        Assert.Equal((MarketWorld.Rival, MarketWorld.Third), (other.ClubId, hollow.playerData.ClubId));
        Assert.Equal(["agreed transfer", "transfer bid"], faults.ConvertAll(fault => fault.Step));
        Trade();
        Assert.Equal((2, 0, 0), (faults.Count, world.Bids.Count, world.Market.PendingTransferList.list.Count));

        void Trade()
        {
            world.Market.PendingTransferList.Process();
            world.Market.TransferBidManager.Process(false);
        }
    }

    /// <summary>He was to come in the next transfer window.</summary>
    [Theory]
    [InlineData("nothing", true)]
    [InlineData("the user buys him at once", false)]
    [InlineData("the user loses his club", false)]
    [InlineData("he comes in three days", false)]
    public void TheUserIsOnlyRemindedOfAPlayerWhoStillComes(string meanwhile, bool isReminded)
    {
        world.SetWindow(isOpen: false);
        var player = world.Player(MarketWorld.Seller);
        var deal = world.Bid(MarketWorld.Own, player, 5_000_000);
        (deal.Date, deal.ContractInfo) = (Game.CurrentDate.AddDays(meanwhile == "he comes in three days" ? 3 : 30), new ContractInfo());
        world.Market.CreatePendingTransfer(deal, false);
        world.User.messages.Clear();
        if (meanwhile == "the user buys him at once")
            world.Market.BoughtPlayerWithCoins(player);
        world.User.sacked = meanwhile == "the user loses his club";
        Game.CurrentDate = deal.Date.AddDays(-1);
        Game.sendScheduledMessages();
        Assert.Equal(isReminded, world.User.messages.Exists(message => message.Player.PlayerId == player.Id));
        Assert.Equal(!player.IsAtUserClub, player.PendingTransferExists);
        Assert.Empty(faults);
    }

    /// <summary>The letters stay in the inbox for weeks.</summary>
    [Fact]
    public void AButtonInAnOldLetterOffersOnlyWhatIsStillPossible()
    {
        var own = world.Player(MarketWorld.Own);
        var letter = new Message { Player = { PlayerId = own.Id } };
        Assert.True(Offers(MessageButtonType.Negotiate_Contract));
        Assert.False(Offers(MessageButtonType.Respond_To_Offer));
        var bid = world.Bid(MarketWorld.Rival, own, 5_000_000);
        Assert.True(Offers(MessageButtonType.Respond_To_Offer));
        bid.ClubAcceptBid();
        Assert.Equal((false, false), (Offers(MessageButtonType.Respond_To_Offer), Offers(MessageButtonType.Negotiate_Contract)));
        Assert.True(new TransferPlayer(bid, new ContractInfo()).CompletePaidDeal(true));
        world.Bids.Clear();
        Assert.False(Offers(MessageButtonType.Negotiate_Contract));
        // Once the clubs have agreed, the user can talk to him again.
        world.Bid(MarketWorld.Own, own, 5_000_000).Processed = eBidStatus.Accepted;
        Assert.True(Offers(MessageButtonType.Negotiate_Contract));

        letter.Player.ClubFromID = MarketWorld.Rival;
        letter.Player.PlayerId = world.Player(MarketWorld.Own).Id;
        Assert.False(Offers(MessageButtonType.Respond_To_Loan_Bid));
        Assert.True(world.Market.LoanManager.TryPlaceLoanBid(MarketWorld.Rival, world.Player(MarketWorld.Own), 0, 2, null));
        Assert.True(Offers(MessageButtonType.Respond_To_Loan_Bid));
        Assert.True(world.Player(MarketWorld.Own).CanReleasePlayer(true));
        Assert.Equal((false, 0), (Offers(MessageButtonType.Respond_To_Loan_Bid), world.Market.LoanManager.loanBids.Count));

        bool Offers(MessageButtonType button) => Messages.StillOffers(letter, button);
    }

    /// <summary>Sent home for a friendly that is called off, a player is back for the match that counts.</summary>
    [Fact]
    public void NobodyMissesAMatchForOneThatIsCalledOff()
    {
        var friendly = Plan(3);
        Plan(6);
        var tired = world.Player(MarketWorld.Own);
        tired.StatusInfo!.AbsentFromSquad = true;
        var rest = new NeedRestEvent
        {
            EventID = (int)EventTypes.NeedRest,
            Int1 = tired.Id,
            TimeOutDate = friendly.Time.AddHours(3),
            CurrentNodeID = 1,
        };
        Pool.Add(rest);
        EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        Assert.Contains(rest, Pool);
        Game.g_season.Schedule.RemoveFixture(friendly, friendly.Time);
        EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        Assert.Equal((false, false), (Pool.Contains(rest), tired.IsAbsentFromSquad));
    }

    [Fact]
    public void ALeaveThatNobodyEndsIsOverWhenTheCareerOpens()
    {
        var (forgotten, ill) = (world.Player(MarketWorld.Own), Game.g_ClubData[MarketWorld.Own].squad.playerData[5]);
        forgotten.StatusInfo!.AbsentFromSquad = ill.StatusInfo!.AbsentFromSquad = true;
        Pool.Add(new SquadIllnessEvent { Int1 = ill.Id });
        Game.eventSystemController.EndForgottenLeaves();
        Assert.Equal((false, true), (forgotten.IsAbsentFromSquad, ill.IsAbsentFromSquad));
    }

    private void Leave(PlayerData leaving, Way way)
    {
        var loans = world.Market.LoanManager;
        switch (way)
        {
            case Way.Sold:
                var bid = world.Bid(MarketWorld.Rival, leaving, 5_000_000);
                Assert.True(new TransferPlayer(bid, new ContractInfo()).CompletePaidDeal(true));
                break;
            case Way.Released:
                Assert.True(leaving.CanReleasePlayer(true));
                break;
            case Way.Lent:
                Assert.True(loans.TryPlaceLoanBid(MarketWorld.Rival, leaving, 0, 2, null));
                loans.acceptLoanBid(loans.loanBids[^1]);
                loans.Process(false);
                break;
            case Way.Retired:
                leaving.Retire();
                break;
        }
        Assert.False(leaving.IsAtUserClub);
    }

    private Fixture Plan(int days)
    {
        var match = new Fixture
        {
            TeamIDs = [MarketWorld.Own, MarketWorld.Rival],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 1,
        };
        Game.g_season.Schedule.AddFixture(match, Game.CurrentDate.Date.AddDays(days).AddHours(15));
        return match;
    }
}
