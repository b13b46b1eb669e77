namespace Zor.World.Tests;

/// <summary>What players worry about, and when they are asked about it.</summary>
[Collection(ProcessWide.Name)]
public sealed class ConcernTests : IDisposable
{
    private const short Own = MarketWorld.Own;
    private const short Other = MarketWorld.Seller;

    private readonly MarketWorld world = new();
    private readonly PlayerData player;

    public ConcernTests()
    {
        player = world.Player(Own);
        player.HiddenAttributes._ambitionValue = player.HiddenAttributes._loyaltyValue = player.HiddenAttributes._handlingPressureValue = 5;
        player.SquadStatus = ePlayerSquadStatus.FirstTeam;
        Game.g_season.Schedule.schedule = new FixtureSetList();
    }

    private Game Game => world.Game;

    private PlayerConcernsManagedClub AtClub => player.ConcernsManagedClub!;

    public void Dispose() => world.Dispose();

    [Fact]
    public void FeelingsTurnAtOnceAndStayWithinTheirRange()
    {
        var form = world.Player(Other).Concerns.PlayerForm;
        form.Concern = -2;
        form.IncreaseConcern(player);
        Assert.Equal(1, form.Concern);
        for (int i = 0; i < 5; i++)
            form.IncreaseConcern(player);
        Assert.Equal(3, form.Concern);
        form.IncreaseHappiness(player);
        Assert.Equal(-1, form.Concern);
    }

    [Fact]
    public void MoraleIsTheSumOfConcernsAndThenOfMemories()
    {
        Game.ChosenCountries = [1];
        player.Concerns.ColourCode.Concern = -1;
        player.Concerns.ContractWage.Concern = -1;
        Assert.Equal(5 + 1 + 2, player.Morale);
        AtClub.ManagerRelationship.Concern = 1;
        AtClub.PlayerGameTime.Concern = 2;
        AtClub.AddMoraleModifier(new(EventMoraleModifier.MoraleModifierID.None, "", 3, Game.CurrentDate));
        Assert.Equal(1 + 3, player.Morale);
        Assert.Equal(ConcernType.GameTime, PlayerConcernsManager.GetSeriousConcernIfExists(player)!.PlayerConcernType);
        player.ResetConcerns();
        Assert.Equal((5 + 3, false), (player.Morale, PlayerConcernsManager.HasSeriousConcern(player)));
    }

    /// <summary>The length of the new contract is drawn each time, and its wage depends on it.</summary>
    [Theory]
    [InlineData(1.3, -1)]
    [InlineData(1, 0)]
    [InlineData(0.7, 1)]
    public void WagesAreHeldAgainstANewContract(double part, int level)
    {
        var other = world.Player(Other);
        other.Contract.Wage = (int)(PlayerConcernContractWage.GetExpectedWage(other) * part);
        other.Concerns.ContractWage.Process(other);
        Assert.Equal(level, other.Concerns.ContractWage.Concern);
    }

    /// <summary>Not even when the user has refused to sell him meanwhile, or has broken off other talks with him.</summary>
    [Theory]
    [InlineData(170, 0)]
    [InlineData(190, 1)]
    public void WhoHasSignedAsksForNothingNewWithinHalfAYear(int days, int level)
    {
        var bid = world.Bid(Own, player, 0);
        (bid.Type, bid.ContractInfo) = (eType.NewContract, ContractInfo.GetDefaultNewContractDemands(player));
        bid.AcceptContractOffer();
        (player.Contract.Wage, player.Contract.ExpiryDate) = (1, Game.CurrentDate.AddMonths(18));
        world.Market.TransferBidManager.RemoveUnprocessedTransferBids(player.Id);
        ContractTalks.Open(player)!.BreakOff();
        Game.CurrentDate = Game.CurrentDate.AddDays(days);
        world.Market.TransferBidManager.DeleteExpiredBids();
        player.Concerns.ContractWage.Process(player);
        Assert.Equal(
            (level, level == 0),
            (player.Concerns.ContractWage.Concern, PlayerConcernContractWage.HasRecentlySignedContract(player))
        );
    }

    [Theory]
    [InlineData(9, 20, 0)]
    [InlineData(20, 1, -1)]
    [InlineData(20, 7, 0)]
    [InlineData(20, 20, 1)]
    public void ResultsAreHeldAgainstThePrediction(int games, int place, int level)
    {
        var results = player.Concerns.ClubResults;
        var data = new ClubResultsConcernData(Own)
        {
            NumGamesPlayed = games,
            PredictedLeaguePos = 5,
            ActualLeaguePosition = place,
            RecentPointsPerGame = 1,
        };
        results.Process(player, data);
        // The concern does not grow within a week.
        results.Process(player, data);
        Assert.Equal(level, results.Concern);
    }

    [Theory]
    [InlineData(ePlayerSquadStatus.NotNeeded, ConcernReasonType.SquadStatusNotNeeded, -5)]
    [InlineData(ePlayerSquadStatus.Backup, ConcernReasonType.SquadStatusLowForAge, -3)]
    public void AnUnwantedStatusHurtsUntilItIsBetter(ePlayerSquadStatus status, ConcernReasonType reason, int morale)
    {
        player.DateOfBirth = PlainWorld.Start.AddYears(-player.PotentialAge);
        player.FindStatusInfo()!.ExpectedSquadStatus = ePlayerSquadStatus.FirstTeam;
        player.SquadStatus = status;
        var concern = AtClub.ContractSquadStatusExtra;
        concern.Process(player);
        Assert.Equal((reason, morale), (concern.ConcernReason, concern.GetMoraleEffect(player)));
        player.SquadStatus = ePlayerSquadStatus.KeyPlayer;
        concern.Process(player);
        Assert.False(concern.IsConcerned);
    }

    [Theory]
    [InlineData(EventTypes.PlayNextGame, true)]
    [InlineData(EventTypes.ConcernTransferRequest, false)]
    public void WhoIsForSaleAtHisOwnWishDoesNotComplain(EventTypes hasComeWith, bool complains)
    {
        player.SquadStatus = ePlayerSquadStatus.KeyPlayer;
        AtClub.PlayerMemory.PastEvents.Enqueue((int)hasComeWith);
        Assert.True(player.AddToTransferList());
        AtClub.ContractSquadStatusExtra.Process(player);
        Assert.Equal(complains, AtClub.ContractSquadStatusExtra.IsConcerned);
    }

    [Fact]
    public void TheClubsTakeTurnsAndUrgentOnesComeFirst()
    {
        List<short> asked = [];
        var trigger = new Recorder(asked, [1, 2, 3, 4, 5], days: 2);
        trigger.IfTriggerPointThenProcess();
        Assert.Equal(3, trigger.queueDailyProcessNum);
        short urgent = trigger.clubIdQueue[0];
        trigger.AddToPriorityQueue(urgent, default);
        trigger.AddToPriorityQueue(urgent, default);
        trigger.AddToPriorityQueue(9, Game.CurrentDate.AddDays(1));
        Day();
        Assert.Equal((urgent, 4), (asked[0], asked.Count));
        Day();
        Assert.Equal(5, asked.Count);
        Game.CurrentDate = Game.CurrentDate.AddDays(1);
        Day();
        Assert.Equal([1, 2, 3, 4, 5, 9], asked.Order().ToList());

        void Day()
        {
            trigger.ProcessPriorityQueue();
            trigger.ProcessQueue();
        }
    }

    [Fact]
    public void OnlyTwoOfTheUsersPlayersComeToHimOnOneDay()
    {
        var squad = Game.g_ClubData[Own].squad.playerData;
        foreach (var one in squad)
            one.SquadStatus = ePlayerSquadStatus.NotNeeded;
        var scheduler = PlayerConcernsScheduler.Instance;
        scheduler.ForceConcernCheckForClubs(ConcernType.SquadStatus, [Own]);
        Assert.Equal(0, Worried());
        Game.CurrentDate = Game.StartDate.AddDays(21);
        scheduler.ForceConcernCheckForClubs(ConcernType.SquadStatus, [Own]);
        Assert.Equal(2, Worried());
        Assert.Throws<ArgumentException>(() => scheduler.AddToPriorityQueue(ConcernType.PlayerPromise, Own));

        int Worried() => squad.Count(one => one.ConcernsManagedClub!.ContractSquadStatusExtra.IsConcerned);
    }

    [Fact]
    public void AWorryNeedsNothingButItsClass()
    {
        byte[] queues,
            moods;
        ConcernKinds.Unnamed.Add(typeof(Homesickness));
        try
        {
            Game.playerConcernsScheduler = new PlayerConcernsScheduler();
            player.FindStatusInfo()!.Concerns = new PlayerConcernsManagedClub();
            Game.playerConcernsScheduler.AskAfterMatch(Own);
            queues = Saved(Game.playerConcernsScheduler);
            Game.playerConcernsScheduler = Opened<PlayerConcernsScheduler>(queues);
            Game.playerConcernsScheduler.Process();
            moods = Saved(AtClub);
            player.FindStatusInfo()!.Concerns = Opened<PlayerConcernsManagedClub>(moods);
            Assert.Equal(-2, PlayerConcernsManager.GetSeriousConcernIfExists(player)?.GetMoraleEffect(player));
            Assert.Contains((false, Translation.GetText("concern-notneeded")), PlayerConcernsManager.GetReasons(player));
        }
        finally
        {
            ConcernKinds.Unnamed.Remove(typeof(Homesickness));
        }
        // A version without this concern can still open the career.
        Assert.Equal(ConcernKinds.Unnamed.Count, Opened<PlayerConcernsScheduler>(queues).Others.Length);
        Assert.DoesNotContain(Opened<PlayerConcernsManagedClub>(moods).Others, concern => concern is Homesickness);

        static byte[] Saved<T>(T record)
        {
            var writer = new SaveWriter();
            writer.Write(record);
            return writer.Written.ToArray();
        }

        static T Opened<T>(byte[] file)
        {
            var reader = new SaveReader(file);
            var record = reader.Read<T>();
            Assert.True(reader.IsAtEnd);
            return record;
        }
    }

    [Concern((ConcernType)200, OnlyAtUserClub = true, AfterMatch = true)]
    private sealed class Homesickness : PlayerConcern
    {
        public override sbyte MinValue => 0;

        public override sbyte MaxValue => 1;

        public override TextKey GetReasonTextID(PlayerData player) => "concern-notneeded";

        public override void Process(PlayerData player) => IncreaseConcern(player);

        protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => -2;
    }

    private sealed class Recorder(List<short> asked, List<short> clubs, int days) : ConcernsTrigger(typeof(PlayerConcernClubStatus))
    {
        protected override bool IsTriggerPoint => IsFirstTime;

        public override void RunConcernChecks(short clubID) => asked.Add(clubID);

        protected override void ProcessTriggerPoint() => AddToQueue(clubs, days);
    }
}
