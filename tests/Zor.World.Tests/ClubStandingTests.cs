namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class ClubStandingTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void TheRatingOfAClubIsThatOfItsElevenBestRoundedToEven()
    {
        var club = world.ClubWithSquad(1, 30);
        club.squad.playerData[0].CacheRating = 99;
        Assert.Equal(73, club.AverageRating);
        foreach (var (place, player) in club.squad.playerData.Index())
            player.CacheRating = (byte)(place < 2 ? 74 + place : 0);
        Assert.Equal(0, world.Club(9).AverageRatingPrecise);
        Assert.Equal(60, world.Club(9).AverageRating);
        var two = world.ClubWithSquad(2, 2);
        two.squad.playerData[0].CacheRating = 75;
        two.squad.playerData[1].CacheRating = 74;
        Assert.Equal(74, two.AverageRating);
        two.squad.playerData[1].CacheRating = 76;
        Assert.Equal(76, two.AverageRating);
    }

    [Fact]
    public void PredictedPlacesFollowTheBestPlayersAndTheSquad()
    {
        for (short id = 1; id <= 5; id++)
            world.ClubWithSquad(id, 20, (byte)(90 - 3 * id));
        world.PlayLeague(1);
        Assert.Equal([0, 1, 2, 3, 4], Enumerable.Range(1, 5).Select(id => (int)Game.clubData((short)id)!.PredictedLeaguePosition));
        var last = Game.clubData(5)!;
        foreach (var player in last.squad.playerData)
        {
            player.StartRating = 95;
            player.CacheRating = 95;
        }
        Assert.Equal(0, last.PredictedLeaguePosition);
        // The forecast has the club first, but the table, in which nobody has played yet, has it last.
        Assert.Equal(-1, last.ClubPerformanceInLeague);
    }

    /// <summary>Clubs of neighbouring strength stand four places apart in the table.</summary>
    [Theory]
    [InlineData(10, 3, false)]
    [InlineData(20, 2, true)]
    [InlineData(20, 4, false)]
    [InlineData(31, 5, true)]
    [InlineData(31, 7, false)]
    public void KeyGamesAreThoseOfClubsThatAreExpectedCloseTogether(int games, int opponent, bool isKey)
    {
        byte[] ratings = [90, 82, 88, 80, 86, 78, 84, 76];
        for (short id = 1; id <= ratings.Length; id++)
            world.ClubWithSquad(id, 11, ratings[id - 1]);
        Array.Fill(world.PlayLeague(1).GamesPld, (byte)games);
        Assert.Equal(isKey, Club.IsKeyGame(1, (short)opponent));
    }

    [Theory]
    [InlineData(80, 1, 1)]
    [InlineData(75, 2, 2)]
    [InlineData(70, 4, 4)]
    public void EquallyRatedClubsAreExpectedAtTheSamePlace(byte rating, int clubId, int place)
    {
        foreach (var (id, other) in new[] { ((short)1, (byte)80), ((short)2, (byte)75), ((short)3, (byte)75), ((short)4, (byte)70) })
            world.ClubWithSquad(id, 11, other);
        world.PlayLeague(1).GeneratePredictedLeagueStandings();
        Assert.Equal(rating, Game.clubData((short)clubId)!.AverageRating);
        Assert.Equal(place, ClubAmbition.GetBestPlaceInReach((short)clubId));
    }

    /// <summary>Of twenty clubs, each is clearly weaker than the one before. In this league nobody goes down, and in the second three go up.</summary>
    [Theory]
    [InlineData(2, "club-obj-promoted", "club-obj-promoted", 2)]
    [InlineData(2, "objective-title-challenge", "club-obj-winleague")]
    [InlineData(4, "objective-top-half", "club-obj-top-num")]
    [InlineData(9, "objective-mid-table", "club-obj-quiet-season")]
    [InlineData(16, "objective-mid-table", "club-obj-quiet-season")]
    [InlineData(17, "objective-avoid-relegation", "club-obj-clear-of-bottom")]
    public void ABoardHopesForTheSameBeforeAndAfterTheUserHasSigned(short id, string before, string after, byte division = 1)
    {
        for (short other = 1; other <= 20; other++)
            world.ClubWithSquad(other, 11, (byte)(98 - 3 * other));
        if (division > 1)
        {
            world.AddLeague(2);
            world.PlayLeague(2);
            (world.Game.g_LeagueData[1].Division, world.Game.g_LeagueData[1].NumPromoted) = (division, 3);
        }
        world.PlayLeague(1).GeneratePredictedLeagueStandings();
        var club = Game.clubData(id)!;
        Assert.Equal(Translation.GetText(before), ClubAmbition.GetExpectedLeagueObjective(club.League, club.PredictedLeaguePosition + 1));
        world.ManageClub(id);
        var objective = world.Game.ManagedClubProfile.SeasonObjective = ClubObjectives.SetSeasonObjective();
        var aim = Assert.Single(ClubObjectives.PopulateMidSeasonObjectives(objective).ClubObjectives);
        string asked = Translation.GetText(after, ("number", $"{Math.Min(id, (short)16)}"));
        Assert.Equal(asked, aim.GetTitle());
        // The review of the season and the board's reasons still name it when the board hopes for something else.
        foreach (var next in Enum.GetValues<SeasonObjective>())
        {
            world.Game.ManagedClubProfile.SeasonObjective = next;
            Assert.Equal(asked, aim.GetTitle());
        }
    }

    /// <summary>From the ninth on, all twenty clubs are equally good. None is asked for one of the last places.</summary>
    [Theory]
    [InlineData(12, 12)]
    [InlineData(20, 16)]
    public void HalfwayABoardIsContentWithThePlaceThatItHasAskedFor(short id, int place)
    {
        for (short other = 1; other <= 20; other++)
            world.ClubWithSquad(other, 25, (byte)(other < 9 ? 80 : 70));
        var league = world.PlayLeague(1);
        league.GeneratePredictedLeagueStandings();
        world.ManageClub(id);
        Game.CurrentUserClub!.Init(id, null, takeover: false);
        var aims = ClubObjectives.PopulateMidSeasonObjectives(ClubObjectives.SetSeasonObjective()).ClubObjectives;
        Assert.Equal(place, Assert.IsType<CompClubObjective>(Assert.Single(aims)).PositionRequired);
        byte own = (byte)(id - 1);
        var table = league.ClubIX.Where(club => club != own).ToList();
        table.Insert(place - 1, own);
        league.ClubIX = [.. table];
        world.Game.sendUserProgressMessage();
        Assert.Equal(Translation.GetText("msg-board-statement-title-5"), Assert.Single(Game.CurrentUserClub!.messages).title);
    }

    [Fact]
    public void ClubsThatNobodyBeatsAreExpectedWhereTheyStand()
    {
        foreach (var (id, rating) in new[] { ((short)1, (byte)80), ((short)2, (byte)80), ((short)3, (byte)70) })
            world.ClubWithSquad(id, 11, rating);
        world.PlayLeague(1).GeneratePredictedLeagueStandings();
        Assert.Equal([1, 2, 3], Enumerable.Range(1, 3).Select(id => ClubAmbition.GetBestPlaceInReach((short)id)).Order());
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(4, 4)]
    [InlineData(8, 3)]
    [InlineData(16, 2)]
    [InlineData(17, 1)]
    public void TheBestClubsShouldGetFarInACup(int rank, int round)
    {
        for (short id = 1; id <= 18; id++)
            world.ClubWithSquad(id, 11, (byte)(90 - id));
        var cup = new Cup { NumRounds = 5, InCup = [.. Enumerable.Range(1, 18).Select(id => (short)id)] };
        Assert.Equal(round, Game.clubData((short)rank)!.GetExpectedCupPosition(cup));
    }

    [Fact]
    public void ClubsThatEarnFarMoreSetNoMeasure()
    {
        world.AddLeague(1);
        world.Game.g_LeagueFinances[1] = new LeagueFinances
        {
            keyValues = new()
            {
                [1] = 100,
                [2] = 40,
                [3] = 10,
                [4] = 5,
            },
        };
        Assert.Equal(
            [6, 6, 10, 3, 6],
            Enumerable
                .Range(1, 5)
                .Select(id =>
                {
                    var club = world.Club((short)id);
                    club.LeagueID = 1;
                    return (int)club.GetFinancialDifficulty();
                })
        );
        Assert.Equal(4, world.Game.g_LeagueFinances[1].keyValues.Count);
    }

    [Fact]
    public void FansStayWithAClubThatStaysAsItWas()
    {
        var club = world.ClubWithSquad(1, 22, 80);
        world.Game.g_StadiumData[5] = new StadiumData { Size = 20_000 };
        (club.StadiumDataID, club.OrigAverageRating, club.OrigFanbase) = (5, 80, 12_345);
        LeagueData.Init(1);
        Assert.Equal(12_345, club.CalculateNewFanBase(20_000));
        // Twice the seats bring more spectators, but not twice as many.
        Assert.InRange(club.CalculateNewFanBase(40_000), 12_345 * 1.2, 12_345 * 1.9);
    }

    /// <summary>New seats must not reduce the attendance, however many people wanted to come before.</summary>
    [Theory]
    [InlineData(9_000)]
    [InlineData(18_500)]
    [InlineData(24_000)]
    public void NewSeatsNeverEmptyAGround(int fans)
    {
        var club = world.ClubWithSquad(1, 22, 80);
        world.Game.g_StadiumData[5] = new StadiumData { Size = 20_000 };
        (club.StadiumDataID, club.OrigAverageRating, club.OrigFanbase) = (5, 80, fans);
        LeagueData.Init(1);
        world.ManageClub(1);
        int[] crowds = [.. Enumerable.Range(0, 12).Select(step => Economy.GetCrowdWith(club, 2_500 * step))];
        Assert.Equal(crowds.Order(), crowds);
        Assert.True(crowds[^1] > crowds[0]);
    }

    [Fact]
    public void OutcomesOfASeasonChangeMoneyTierAndLeague()
    {
        var club = world.ClubWithSquad(1, 25, tier: 1);
        world.AddLeague(2);
        var boosts = world.Game.transfersControllerInstance.Boosts;
        int share = (int)(club.squad.Top25Value / 100);
        club.Promoted(2);
        Assert.Equal((1, 2, share), (club.BaseTier, club.LeagueID, club.TransferBudget));
        club.Relegated(1);
        club.Relegated(1);
        // Relegation can't take the budget below 0.
        Assert.Equal((3, 1, 0), (club.BaseTier, club.LeagueID, club.TransferBudget));
        Assert.Equal([(2, 0), (0, 2), (0, 2)], boosts.Boosts.Select(boost => (boost.PlayersToSign, boost.PlayersToRelease)));
        world.Game.CurrentDate = PlainWorld.Start.AddMonths(ClubTransferTierBoost.ActivePeriod).AddHours(1);
        boosts.Process();
        Assert.Equal(0, boosts.Count);
        world.ManageClub(1);
        club.WonDomesticCup(3);
        Assert.Equal((0, 1), (boosts.Count, world.Game.NumCupsWonThisSave));
    }

    [Fact]
    public void ARisenClubSignsWhoHasNoClub()
    {
        world.ClubWithSquad(1, 25, 70, tier: 8);
        PlayerPosition[] places = [PlayerPosition.GK, PlayerPosition.DC, PlayerPosition.MC, PlayerPosition.FC];
        var free = places.Select((place, i) => world.Player(place, rating: 76, id: 900 + i)).ToList();
        free.ForEach(player => TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager.Add(player, 0));
        // After three months a free agent no longer waits for a better club.
        world.Game.CurrentDate = PlainWorld.Start.AddMonths(3);
        Assert.True(new ClubTransferTierBoost(1).SignTopPlayer());
        Assert.Single(free, player => player.ClubId == 1);
    }

    [Theory]
    [InlineData(70, 0, true, true)]
    [InlineData(73, 0, false, true)]
    [InlineData(73, 8, true, true)]
    [InlineData(75, 8, true, false)]
    public void AManWithoutAClubWaitsForAGoodOneButTalksToTheUserAtOnce(byte rating, int weeks, bool joins, bool talks)
    {
        var club = world.ClubWithSquad(1, 25, 70);
        var player = world.Player(PlayerPosition.MC, rating: rating, id: 900);
        TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager.Add(player, 0);
        world.Game.CurrentDate = PlainWorld.Start.AddDays(7 * weeks);
        Assert.Equal(joins, ClubFit.Joins(player, club));
        world.ManageClub(1);
        Assert.Equal(talks, player.RatingForClub(1) >= PlayerData.PlayerTalkToClubRequiredScore);
    }

    [Theory]
    // Draws against a club two tiers richer, one richer and one poorer; a win and a defeat.
    [InlineData(5, 3, 1, 1, 52)]
    [InlineData(4, 3, 1, 1, 50)]
    [InlineData(3, 4, 1, 1, 48)]
    [InlineData(4, 3, 2, 1, 54)]
    [InlineData(3, 4, 0, 1, 46)]
    [InlineData(3, 3, 0, 1, 48)]
    public void ConfidenceInAManagerFollowsResultsAndTiers(byte own, byte other, byte goals, byte conceded, int confidence)
    {
        var manager = Manager(own);
        world.Club(2, other);
        Game.clubData(1)!.UpdateManagerConfidence(goals, conceded, 2);
        Assert.Equal(confidence, manager.BoardConfidence);
    }

    [Theory]
    [InlineData(-1, ManagerStatus.Unemployed, -1)]
    [InlineData(0, ManagerStatus.EmployedTrouble, 7)]
    public void AManagerInTroubleMustNotFallFurther(int change, ManagerStatus status, int managerId)
    {
        var manager = Manager(3);
        var club = Game.clubData(1)!;
        manager.BoardConfidence = 35;
        for (int match = 0; match <= 5; match++)
        {
            club.CheckManagerConfidence(manager);
            if (match == 3)
                manager.AdjustConfindence(change);
        }
        Assert.Equal((status, managerId), (manager.Status, club.ManagerID));
    }

    [Theory]
    [InlineData(1, 1, Sponsor.PaymentType.Annual, 0.9)]
    [InlineData(2, 1, Sponsor.PaymentType.Monthly, 1)]
    [InlineData(3, 2, Sponsor.PaymentType.Annual, 0.9)]
    [InlineData(4, 2, Sponsor.PaymentType.Monthly, 1)]
    public void WhoPaysAtOncePaysLess(int id, int seasons, Sponsor.PaymentType method, double share)
    {
        var club = world.ClubWithSquad(1, 11, 90);
        world.ManageClub(1);
        int hundreds = Economy.CalcSponsorshipMoney(club) / 100;
        var offer = new Sponsor();
        offer.GenerateSponsor(id);
        Assert.Equal((id, seasons, method), (offer.ID, offer.Seasons, offer.PaymentMethod));
        Assert.InRange(
            offer.PerSeasonAmount,
            (int)(hundreds * (seasons == 1 ? 75 : 80) * share) - 1,
            (int)(hundreds * (seasons == 1 ? 80 : 85) * share) + 1
        );
    }

    private ManagerData Manager(byte tier)
    {
        world.AddLeague(1);
        var manager = new ManagerData { Id = 7, Rating = 5 };
        world.Game.g_ManagerController.g_ManagerData[7] = manager;
        world.Club(1, tier).ManagerID = 7;
        manager.StartJob(1);
        return manager;
    }
}
