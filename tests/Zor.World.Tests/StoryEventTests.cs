using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;

namespace Zor.World.Tests;

/// <summary>What players talk about with the user, and the effects of his answers over days and matches.</summary>
[Collection(ProcessWide.Name)]
public sealed class StoryEventTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly PlayerData player;

    public StoryEventTests()
    {
        Game.g_season.Schedule.schedule = new FixtureSetList();
        player = world.Player(MarketWorld.Own);
    }

    private Game Game => world.Game;

    private readonly HashSet<Type> stories = [];

    /// <summary>The events that a test has begun; others begin by themselves as the days pass.</summary>
    private List<RandomGameEvent> Pool => Game.eventSystemController.PooledEvents.FindAll(story => stories.Contains(story.GetType()));

    private PlayerConcernsManagedClub AtClub => player.ConcernsManagedClub!;

    private int Mood => AtClub.MoraleModifiers.Sum(memory => memory.MoraleModifier);

    public void Dispose()
    {
        world.Dispose();
    }

    [Theory]
    // He wants to stay: he is promised a contract and gets it, is promised one in vain, or is refused.
    [InlineData(EventTypes.ContractExtension, 0, true, 0, 0)]
    [InlineData(EventTypes.ContractExtension, 0, false, 0, 1)]
    [InlineData(EventTypes.ContractExtension, 2, false, 1, 0)]
    // He wants more money, and remembers his low wage even after a refusal.
    [InlineData(EventTypes.ContractWage, 0, true, 0, 0)]
    [InlineData(EventTypes.ContractWage, 0, false, 0, 1)]
    [InlineData(EventTypes.ContractWage, 2, false, 1, 1)]
    public void APromisedContractIsLookedFor(EventTypes type, int option, bool isSigned, int refusals, int broken)
    {
        player.Contract = new PlayerContract { Wage = 1000, ExpiryDate = Game.CurrentDate.AddDays(200) };
        EventSystemController.Answer(Begin(type), option);
        if (isSigned)
            player.Contract = new PlayerContract { Wage = int.MaxValue, ExpiryDate = Game.CurrentDate.AddYears(3) };
        int before = Mood;
        Pass(5);
        Assert.Empty(Pool);
        Assert.Equal((refusals, broken), (AtClub.PlayerMemory.RefusalCount, AtClub.PlayerMemory.BrokenPromiseCount));
        Assert.Equal(
            broken > 0 ? -2
                : type == EventTypes.ContractWage ? 2
                : 0,
            Mood - before
        );
    }

    /// <summary>He would sign, take his fee and be gone the next day.</summary>
    [Theory]
    [InlineData(EventTypes.ContractExtension, false)]
    [InlineData(EventTypes.ContractWage, true)]
    [InlineData(EventTypes.ConcernContractWage, false)]
    public void WhoIsSoldWantsNoNewContract(EventTypes type, bool isPromised)
    {
        player.Contract = new PlayerContract { Wage = 1000, ExpiryDate = Game.CurrentDate.AddDays(200) };
        var wish = Begin(type);
        if (isPromised)
            EventSystemController.Answer(wish, 1);
        world.Bid(MarketWorld.Rival, player, 5_000_000).ClubAcceptBid();
        Assert.True(wish.EventMessage is not { HasResponses: true });
        Assert.Equal((0, 0), (Pool.Count, AtClub.PlayerMemory.BrokenPromiseCount));
        Assert.Null(EventSystemFactory.Start(EventTypes.ConcernContractWage, player.Id));
    }

    /// <summary>
    /// Nobody can give him the contract that he was promised before he made up his mind, or before he was too old. A user who has come during
    /// the season has not been told yet who retires.
    /// </summary>
    [Theory]
    [InlineData(EventTypes.ContractExtension, true)]
    [InlineData(EventTypes.ConcernContractWage, true)]
    [InlineData(EventTypes.ContractExtension, false)]
    public void WhoRetiresMeanwhileComplainsOfNoBrokenPromise(EventTypes type, bool isTold)
    {
        player.Contract = new PlayerContract { Wage = 1000, ExpiryDate = Game.CurrentDate.AddDays(200) };
        EventSystemController.Answer(Begin(type), 0);
        Assert.Single(Pool);
        player.StatusInfo!.RetirementWarned = isTold;
        if (!isTold)
            player.DateOfBirth = Game.CurrentDate.AddYears(-player.RetirementAge);
        Pass(20);
        Assert.Equal((0, 0), (Pool.Count, AtClub.PlayerMemory.BrokenPromiseCount));
    }

    [Fact]
    public void WhoAsksInTheLastDaysOfHisContractGivesTimeForTheTalks()
    {
        player.Contract = new PlayerContract { Wage = 1000, ExpiryDate = Game.CurrentDate.AddDays(5) };
        EventSystemController.Answer(Begin(EventTypes.ContractExtension), 1);
        Pass(3);
        Assert.Equal((1, 0), (Pool.Count, AtClub.PlayerMemory.BrokenPromiseCount));
    }

    [Theory]
    [InlineData(EventTypes.ContractExtension)]
    [InlineData(EventTypes.ContractWage)]
    [InlineData(EventTypes.ConcernContractWage)]
    public void WhoHasSignedWaitsForNoAnswer(EventTypes type)
    {
        Game.g_season.seasonIdStringManager.AddEntry(Game.g_season.SeasonID);
        player.Contract = new PlayerContract { Wage = 10_000, ExpiryDate = new DateTime(Game.CurrentDate.Year + 1, 7, 1) };
        var wish = Begin(type);
        Assert.True(wish.EventMessage!.HasResponses);
        var talks = ContractTalks.Open(player)!;
        talks.SetWage(talks.Terms.DemandedWages);
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.Equal((0, false), (Pool.Count, wish.EventMessage!.HasResponses));
    }

    /// <summary>The text fits any contract, also one that was signed without a longer term, as older versions allowed.</summary>
    [Theory]
    [InlineData(EventTypes.ContractExtension, 0, false)]
    [InlineData(EventTypes.ContractExtension, 0, true)]
    [InlineData(EventTypes.ContractExtension, 1, false)]
    [InlineData(EventTypes.ContractExtension, 1, true)]
    [InlineData(EventTypes.ContractWage, 0, false)]
    [InlineData(EventTypes.ConcernContractWage, 0, false)]
    public void WhoHasSignedWasPromisedNothingElse(EventTypes type, int option, bool isEmpty)
    {
        Game.g_season.seasonIdStringManager.AddEntry(Game.g_season.SeasonID);
        var old = player.Contract = new PlayerContract { Wage = 10_000, ExpiryDate = new DateTime(Game.CurrentDate.Year + 1, 7, 1) };
        EventSystemController.Answer(Begin(type), option);
        var talks = ContractTalks.Open(player)!;
        talks.SetLength(talks.ShortestLength);
        talks.SetWage(talks.Terms.DemandedWages);
        old.Wage = talks.Terms.DemandedWages;
        Assert.Equal(TalksResult.Signed, talks.Submit());
        Assert.Equal((old.ExpiryDate, talks.LastDay), (new DateTime(Game.CurrentDate.Year + 2, 7, 1), old.ExpiryDate));
        if (isEmpty)
            old.ExpiryDate = old.ExpiryDate.AddYears(-1);
        Pass(370);
        Assert.Equal((0, 0), (Pool.Count, AtClub.PlayerMemory.BrokenPromiseCount));
    }

    [Theory]
    [InlineData(0, 9)]
    [InlineData(1, 13)]
    [InlineData(null, 13)]
    public void WhoFliesHomeComesBackSoonerWithABlessing(int? option, int days)
    {
        Assert.Null(EventSystemFactory.Start(EventTypes.ForeignPlayerVisitingHome, player.Id));
        Game.g_season.Schedule.AddFixture(
            new Fixture { TeamIDs = [MarketWorld.Own, MarketWorld.Rival], competitiontype = (int)CompetitionType.League },
            Game.CurrentDate.AddDays(7)
        );
        var visit = Begin(EventTypes.ForeignPlayerVisitingHome);
        var (letter, start) = (visit.EventMessage!, Game.CurrentDate);
        Assert.True(player.IsAbsentFromSquad);
        if (option is { } chosen)
            EventSystemController.Answer(visit, chosen);
        while (player.IsAbsentFromSquad)
            Pass(1);
        Assert.Equal((days, 0), ((Game.CurrentDate - start).Days, Pool.Count));
        // Whoever stays longer than he wrote is not waited for in vain.
        Assert.Equal(option != 0, letter.Text.Contains(TimeDateHelpers.FullDate(Game.CurrentDate), StringComparison.Ordinal));
    }

    [Theory]
    // After the next match another player is praised, and two days later the event ends by itself.
    [InlineData(1, true)]
    [InlineData(3, false)]
    public void PraiseIsOverWithTheNextMatch(int days, bool isKept)
    {
        Begin(EventTypes.MediaPraisePlayer);
        Pass(days);
        Assert.Single(Pool);
        EventSystemController.TriggerEvents(TriggerPoint.PostMatch);
        Assert.Equal((0, isKept), (Pool.Count, world.HasTold(MessageID.PlayerEvent_MediaPraisePlayer_Entry)));
    }

    [Fact]
    public void PraiseForAllReachesThoseWhoCare()
    {
        EventSystemController.Answer(Begin(EventTypes.MediaPraisePlayer), 1);
        foreach (var other in Game.CurrentUserClubData!.squad.playerData.Where(other => other != player))
            Assert.Equal(
                other.Loyalty > AttributeDiscreteValue.Low ? 2 : 0,
                other.ConcernsManagedClub!.MoraleModifiers.Sum(memory => memory.MoraleModifier)
            );
    }

    [Theory]
    [InlineData(true, 0)]
    // The user takes him off the list again, which disappoints him twice.
    [InlineData(false, 2)]
    public void WhoHasBeenPromisedTheListWatchesIt(bool staysListed, int broken)
    {
        var story = Begin(EventTypes.ManagerFallOut);
        EventSystemController.Answer(story, 0);
        Assert.True(player.IsTransferListed);
        if (!staysListed)
            Game.transfersControllerInstance.TransferListManager.RemovePlayerFromTransferList(player.Id);
        Pass(4);
        Assert.Equal((staysListed, broken), (Pool.Contains(story), AtClub.PlayerMemory.BrokenPromiseCount));
        Pass(56);
        Assert.Equal((false, broken), (Pool.Contains(story), AtClub.PlayerMemory.BrokenPromiseCount));
    }

    /// <summary>The user's answers name the figure: a whole point, or half a point. Not every player believes the second one.</summary>
    [Theory]
    [InlineData(0, 11, 0)]
    [InlineData(0, 10, 1)]
    [InlineData(1, 6, 0)]
    [InlineData(1, 5, 1)]
    public void APromisedRiseOfTheBestElevenIsMeasured(int option, int better, int broken)
    {
        player.Concerns.ClubStatus.Concern = 1;
        for (; Pool.Count == 0; Pass(30))
            EventSystemController.Answer(Begin(EventTypes.ConcernClubStatus), option);
        foreach (var mate in Game.CurrentUserClubData!.squad.playerData.Take(better))
            mate.CacheRating++;
        Game.CurrentDate = Game.CurrentDate.AddMonths(13);
        Pass(1);
        Assert.Equal((0, broken), (Pool.Count, AtClub.PlayerMemory.BrokenPromiseCount));
    }

    /// <summary>Tries until the event begins for the player, since it depends on chance.</summary>
    private RandomGameEvent Begin(EventTypes type)
    {
        for (int attempt = 0; attempt < 100; attempt++)
            if (EventSystemFactory.Start(type, player.Id) is { } begun)
            {
                stories.Add(begun.GetType());
                return begun;
            }
        throw new InvalidOperationException($"{type} never begins.");
    }

    private void Pass(int days)
    {
        for (int i = 0; i < days; i++)
        {
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        }
    }
}
