namespace Zor.World.Tests;

/// <summary>Scouts leave, search, come home with a report, and forget it later.</summary>
[Collection(ProcessWide.Name)]
public sealed class ScoutingTests : IDisposable
{
    private const int Abroad = 3;

    private readonly MarketWorld world = new();

    public ScoutingTests()
    {
        world.Game.g_CountryData[1].ContinentId = (int)Continent.Europe;
        world.Game.g_CountryData[1].Popular = true;
        world.Game.CurrentDate = new DateTime(2023, 7, 1, 8, 0, 0);
        SetLevel(3);
        Scouting.Init();
    }

    private static ScoutManager Store => Game.GetInstance().g_scoutManager;

    private PlayerData Seller => world.Player(MarketWorld.Seller);

    public void Dispose() => world.Dispose();

    [Fact]
    public void AReportComesOnTheMorningOfItsDayAndGoesHalfAYearLater()
    {
        Assert.True(Scouting.CreateScoutPlayerReport(Seller.Id));
        var search = Scouting.FindCurrentPlayerSearch(Seller.Id)!;
        // A search takes eleven days at this level.
        PassTo(new DateTime(2023, 7, 11, 8, 0, 0));
        Assert.False(Scouting.Process());
        PassTo(new DateTime(2023, 7, 12, 8, 0, 0));
        Assert.True(Scouting.Process());
        Assert.False(Scouting.Process());
        Assert.Equal(Seller.Id, Assert.Single(search.results).playerid);
        Assert.True(Scouting.HasPlayerBeenScouted(Seller.Id));
        Assert.True(TasklistManager.ContainsType(TaskType.ScoutReturned));
        Assert.Single(Scouting.GetUnviewedScoutReports());
        Assert.Equal(1, Scouting.GetNumScoutingBlobs());
        Scouting.SetAllScoutReportsViewed();
        Assert.Empty(Scouting.GetUnviewedScoutReports());
        Assert.Equal(0, Scouting.GetNumScoutingBlobs());
        Assert.False(TasklistManager.ContainsType(TaskType.ScoutReturned));

        PassTo(new DateTime(2024, 1, 8, 8, 0, 0));
        Scouting.Process();
        Assert.Contains(search, Store.g_ScoutingSearch);
        // The task to read an unread report goes with the report.
        search.viewed = false;
        TasklistManager.CreateTask(TaskType.ScoutReturned, true, Constants.SCOUT_REPORTS_SCREEN);
        PassTo(new DateTime(2024, 1, 9, 8, 0, 0));
        Scouting.Process();
        Assert.DoesNotContain(search, Store.g_ScoutingSearch);
        Assert.False(TasklistManager.ContainsType(TaskType.ScoutReturned));
        Assert.False(Scouting.HasPlayerBeenScouted(Seller.Id));
    }

    [Fact]
    public void EveryScoutDoesOneThingAndReachesOnlySomeContinents()
    {
        var far = world.Player(MarketWorld.Third);
        world.Game.g_CountryData[2] = new CountryData { Code = "FAR", ContinentId = (int)Continent.Australia };
        world.Game.g_ClubData[MarketWorld.Third].CountryDataID = 2;
        Assert.False(Scouting.CreateScoutPlayerReport(far.Id));
        far.ClubId = 0;
        Assert.True(Scouting.CreateScoutPlayerReport(far.Id));
        Assert.True(Scouting.CreateScoutPlayerReport(Seller.Id));
        Assert.False(Scouting.CreateScoutPlayerReport(world.Player(MarketWorld.Rival).Id));
        // A better network has one more scout, so none has to be recalled first.
        SetLevel(4);
        Assert.True(Scouting.CreateScoutPlayerReport(world.Player(MarketWorld.Rival).Id));
        Assert.True(Store.g_Scouts.Values.First().RecallScout());
        Assert.Null(Scouting.FindCurrentPlayerSearch(far.Id));
    }

    /// <summary>His report would name nobody whom the user can still sign.</summary>
    [Fact]
    public void AScoutComesHomeWhenHisManHasJoinedTheClubOrRetired()
    {
        var (bought, retired) = (Seller, world.Player(MarketWorld.Third));
        foreach (var player in new[] { bought, retired })
            Assert.True(Scouting.CreateScoutPlayerReport(player.Id));
        Assert.Null(Scouting.GetAvailableScout());
        Assert.True(new TransferPlayer(world.Bid(MarketWorld.Own, bought, 5_000_000), new ContractInfo()).CompletePaidDeal(true));
        retired.Retire();
        Assert.Equal((null, null), (Scouting.FindCurrentPlayerSearch(bought.Id), Scouting.FindCurrentPlayerSearch(retired.Id)));
        Assert.NotNull(Scouting.GetAvailableScout());
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 2)]
    [InlineData(10, 5)]
    public void ABetterNetworkReachesFurther(int level, int continents)
    {
        SetLevel(level);
        world.Game.g_CountryData[1].ContinentId = (int)Continent.Asia;
        Assert.Equal(new[] { 4, 1, 2, 3, 6 }.Take(continents), Scouting.GetAvailableSearchNations());
    }

    public static TheoryData<string, Action<PlayerData>, ScoutingOptions> Wishes =>
        new()
        {
            {
                "position",
                player => player.Position = (int)(PlayerPosition.AML | PlayerPosition.FL),
                new() { positions = [PlayerPosition.FL, PlayerPosition.FR] }
            },
            {
                "age",
                player => player.DateOfBirth = PlainWorld.Start.AddYears(-38),
                new() { age = [33, 35] }
            },
            {
                "contract",
                player => player.Contract.ExpiryDate = PlainWorld.Start.AddDays(200),
                new() { contractLength = 6 }
            },
            {
                "listed",
                PutOnSale,
                new() { transferStatus = ScoutTransferStatus.TRANSFER_LISTED }
            },
            {
                "free",
                Release,
                new() { transferStatus = ScoutTransferStatus.FREE_AGENT }
            },
            {
                "nationality",
                player => player.CountryDataID = 77,
                new() { nationality = 77 }
            },
        };

    [Theory]
    [MemberData(nameof(Wishes))]
    public void AScoutFindsWhatHeIsSentFor(string wish, Action<PlayerData> suit, ScoutingOptions options)
    {
        var player = Seller;
        suit(player);
        Assert.Equal([player.Id], Find(options).ConvertAll(found => found.playerid));
        // Players whom the user knows already are not reported again.
        Assert.True(Find(options).Count == 0, wish);
    }

    /// <summary>A club with a lot of money and a star asks for better players than there are.</summary>
    [Fact]
    public void TheReportsWithWhichACareerBeginsNameSomebody()
    {
        var star = world.Player(MarketWorld.Own);
        star.StartRating = star.SupposedPotential = star.GeneratedPotential = 95;
        Scouting.CreateStartGameScoutReports();
        Assert.Contains(Store.g_ScoutingSearch, search => search.results.Count > 0);
    }

    [Fact]
    public void NobodyNamesAFreeAgentWhomTheUserHasLetGoOrWhoEndsHisCareer()
    {
        var (own, old, other) = (world.Player(MarketWorld.Own), Seller, world.Player(MarketWorld.Third));
        old.DateOfBirth = PlainWorld.Start.AddYears(-old.RetirementAge);
        foreach (var player in new[] { own, old, other })
            Release(player);
        Assert.Equal(other.Id, Assert.Single(Find(new ScoutingOptions { transferStatus = ScoutTransferStatus.FREE_AGENT })).playerid);
    }

    [Fact]
    public void EveryChosenCountryIsSearchedAndAHighestPriceAloneCounts()
    {
        MoveThirdAbroad();
        foreach (var player in world.Game.g_PlayerData.Values.Where(player => player.ClubId is MarketWorld.Seller or MarketWorld.Rival))
            player.Position = (int)PlayerPosition.GK;
        var found = Find(new ScoutingOptions { country = [1, Abroad], positions = [PlayerPosition.FC] });
        Assert.NotEmpty(found);
        Assert.All(found, entry => Assert.Equal(MarketWorld.Third, Game.playerData(entry.playerid).ClubId));
        Assert.Empty(Find(new ScoutingOptions { value = [0, 1] }));
    }

    [Fact]
    public void TheBestAreAlwaysNamedAndTheWorstNeverWhileThereAreOthers()
    {
        for (int seed = 1; seed < 50; seed++)
        {
            world.Game.Random.SetSeed(seed * 104729);
            var found = new ScoutRecommendations(4);
            found.AddPlayersFromRecommendedList([
                .. new[] { 71, 75, 73, 70, 74, 72 }.Select(rating => new ScoutSearchPlayer { rating = rating }),
            ]);
            Assert.Equal([75, 74], found.FinalPlayerList.Take(2).Select(player => player.rating));
            Assert.Equal(4, found.FinalPlayerList.Count);
            Assert.DoesNotContain(found.FinalPlayerList, player => player.rating == 70);
        }
    }

    [Fact]
    public void APlayerIsWeighedAgainstTheUsersOwnBestMen()
    {
        // Eleven players rated 80 and shown as 68, the others rated 72 and shown as 55.
        var squad = Game.CurrentUserClubData!.squad;
        foreach (var player in squad.playerData.Skip(11))
            player.StartRating = player.CacheRating = 72;
        squad.Sort();
        var scout = new Scout();
        scout.CalculateClubRatingBoundaries();
        Assert.Equal(
            [Scout.ForStartingLineup, Scout.ForSquad, Scout.ForSquad, Scout.ForYouthTeam, Scout.NotGoodEnough, Scout.TooGoodForClub],
            new[] { (68, 68, 28), (55, 55, 28), (67, 67, 28), (50, 66, 19), (50, 66, 28), (85, 85, 28) }.Select(man =>
                scout.GetPlayerRecommendation(man.Item1, man.Item2, man.Item3)
            )
        );
        var (_, grades) = scout.GetDetailedPlayerRecommendation(68, 73, 20);
        Assert.Equal((Scout.ReportDecent, Scout.ReportExcellent), Scouting.DecodeRatingAndPotentialDescriptions(grades));
    }

    [Theory]
    [InlineData(59, -1)]
    [InlineData(60, 5)]
    [InlineData(65, 4)]
    [InlineData(70, 3)]
    [InlineData(75, 2)]
    [InlineData(94, 1)]
    public void GradesFallWithTheDistanceFromTheBest(int estimate, int grade) =>
        Assert.Equal(grade, Scout.GetPlayerRatingRelativeStrength(estimate, 60, 80));

    [Theory]
    [InlineData(2_350_000, 17_800_000, 2_000_000, 3_600_000)]
    [InlineData(20_000, 95_000, 20_000, 15_000)]
    public void ValuesOfReportedPlayersFallIntoRoundBands(double cheapest, double dearest, double first, double step) =>
        Assert.Equal(Enumerable.Range(0, 6).Select(band => first + band * step), ScoutReportFilter.ValueBands(cheapest, dearest));

    [Fact]
    public void BetterScoutsThinkAgainAboutOwnPlayers()
    {
        int player = world.Player(MarketWorld.Own).Id;
        var first = Scouting.GetOwnPlayerPotential(player);
        Assert.Same(first, Scouting.GetOwnPlayerPotential(player));
        Assert.Null(Scouting.FindPlayerReportWithinScoutReports(player));
        SetLevel(9);
        Assert.NotSame(first, Scouting.GetOwnPlayerPotential(player));
        Assert.Single(Store.g_ScoutingSearch);
        PassTo(world.Game.CurrentDate.AddYears(1));
        Assert.False(Scouting.Process());
        Assert.Single(Store.g_ScoutingSearch);
    }

    [Fact]
    public void AReportForCreditsComesWhenItIsPaid()
    {
        var scout = Scouting.GetAvailableScout()!;
        scout.CreatePlayerScoutReport(Seller.Id);
        var search = scout.GetCurrentSearch()!;
        Assert.Equal(100, Scouting.GetScoutFinishCost(search));
        PassTo(world.Game.CurrentDate.AddDays(4));
        Assert.Equal(50, Scouting.GetScoutFinishCost(search));
        int back = 0;
        CustomerDataController.SetCreditAmount(49, "");
        Scouting.BuyFinishReport(search, () => back++);
        Assert.True(search.IsRunning);
        try
        {
            CustomerDataController.SetCreditAmount(130, "");
            AjaxRequest.Server = new RefusingServer();
            Scouting.BuyFinishReport(search, () => back++);
            Assert.Equal((true, 0, 130), (search.IsRunning, search.results.Count, CustomerDataController.Credits));
            AjaxRequest.Server = new LocalGameServer();
            Scouting.BuyFinishReport(search, () => back++);
            Assert.Equal(80, CustomerDataController.Credits);
            scout.CreateCountryScoutReport(new ScoutingOptions { nationality = 99 });
            Scouting.BuyFinishReport(scout.GetCurrentSearch()!, () => back++);
            Assert.Equal((80, 2), (CustomerDataController.Credits, back));
            // Only the first report has anything to read.
            Assert.Equal(search, Assert.Single(Scouting.GetUnviewedScoutReports()));
            CustomerDataController.CustomerDataHolder.Userdata.FreeHelp.Clear();
            scout.CreateCountryScoutReport(new ScoutingOptions { nationality = 99 });
            var last = scout.GetCurrentSearch()!;
            var due = Scouting.DueDate(last);
            Scouting.TakeFreeReturn(last, () => back++);
            Assert.Equal((due.AddDays(-7), false, 3), (Scouting.DueDate(last), FreeHelp.IsAvailable(FreeHelp.Kind.Scout), back));
        }
        finally
        {
            AjaxRequest.Server = new LocalGameServer();
            CustomerDataController.SetCreditAmount(0, "");
        }
    }

    private sealed class RefusingServer : IGameServer
    {
        public void Post(AjaxRequest.DataTitles kind, string request, int seconds, Action<ServerReply> answered) =>
            answered(new ServerReply(200, "", """{ "success": false }"""));
    }

    private static void PutOnSale(PlayerData player)
    {
        player.CacheRating = 70;
        player.ClubData!.transferlist.Add(player.Id);
    }

    private static void Release(PlayerData player)
    {
        var release = new Transfer { PlayerId = player.Id, ClubBidToId = player.ClubId };
        player.ClubData!.squad.RemovePlayer(player.Id, eSquadAction.Ignore);
        player.ClubId = 0;
        player.LastTransferDate = Game.GetInstance().CurrentDate;
        TransfersController.GetInstance().ReleasePlayer(release, addHistory: false);
    }

    private void MoveThirdAbroad()
    {
        world.Game.g_CountryData[Abroad] = new CountryData { Code = "TWO", ContinentId = (int)Continent.Europe };
        world.Game.g_LeagueData[2] = new LeagueData
        {
            Id = 2,
            AssociationID = Abroad,
            Division = 1,
            ClubIDs = [MarketWorld.Third],
        };
        world.Game.g_LeagueData[1].ClubIDs.Remove(MarketWorld.Third);
        var club = world.Game.g_ClubData[MarketWorld.Third];
        (club.LeagueID, club.AssociationID) = (2, Abroad);
    }

    private void SetLevel(int level)
    {
        world.Game.g_ClubFacilities[MarketWorld.Own] = new ClubFacilitites();
        foreach (var facility in Enum.GetValues<Facility>())
            world.Game.g_ClubFacilities[MarketWorld.Own].FacilityLevels[facility] = level;
    }

    private void PassTo(DateTime date) => world.Game.CurrentDate = date;

    private static List<ScoutSearchPlayer> Find(ScoutingOptions options)
    {
        var scout = Scouting.GetAvailableScout()!;
        Assert.True(scout.CreateCountryScoutReport(options));
        var search = scout.GetCurrentSearch()!;
        scout.ProcessAssignment();
        return search.results;
    }
}
