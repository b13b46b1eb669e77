namespace Zor.World.Tests;

/// <summary>Real leagues of two countries, from their first season to the next ones.</summary>
[Collection(ProcessWide.Name)]
public sealed class SeasonTests : IClassFixture<FewCountries>
{
    private const int Seed = 7;

    private readonly Game game = FewCountries.Load();

    public SeasonTests(FewCountries world)
    {
        Assert.NotNull(world);
        game.ChosenCountries = [Association.EnglandID, Association.NetherlandsID];
        game.ManagedClubCountryID = Association.EnglandID;
        game.InitialiseAll(0, Seed, gameLoading: false);
    }

    private Season Season => game.g_season;

    [Fact]
    public void EveryClubPlaysItsSeasonAndTheLeaguesExchangeClubs()
    {
        var before = Season.Leagues.ToDictionary(league => league.LeagueDataID, league => league.ClubID.ToHashSet());
        PlayUntil(new DateTime(2024, 6, 30, 23, 0, 0));
        Assert.Equal(game.ChosenCountries.Order(), Season.CountriesBetweenSeasons.Order());
        foreach (var league in Season.Leagues)
            Assert.All(
                Enumerable.Range(0, league.NumClubs),
                club => Assert.Equal(2 * league.LeagueData.NumHomeMatches, league.GamesPld[club])
            );
        Assert.DoesNotContain(Season.Schedule.schedule.SelectMany(set => set.Fixtures), fixture => !fixture.IsPlayed);
        game.CurrentDate = new DateTime(2024, 7, 1, 1, 0, 0);
        var hurt = Game.clubData(Season.Leagues[0].ClubID[0])!.squad.playerData[0];
        game.g_injuredPlayers.AddPlayerInjury(hurt.Id, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        game.BringSeasonsUpToDate();
        // A new season must not end an injury early.
        Assert.True(hurt.IsInjured);
        foreach (var league in Season.Leagues)
        {
            var data = league.LeagueData;
            int above = LeagueData.GetLeague(data.Division - 1, data.AssociationID, false)?.NumRelegated ?? 0;
            Assert.Equal(
                above
                    + (
                        Season.Leagues.Exists(other => other.AssocID == league.AssocID && other.Division == league.Division + 1)
                            ? data.NumRelegated
                            : 0
                    ),
                league.ClubID.Count(club => !before[league.LeagueDataID].Contains(club))
            );
            Assert.All(league.ClubID, club => Assert.Equal(league.LeagueDataID, Game.clubData(club)!.LeagueID));
        }
        Assert.Equal(Season.Leagues.Sum(league => league.NumClubs), Season.Leagues.SelectMany(league => league.ClubID).Distinct().Count());
        Assert.Equal("2024/2025", Season.SeasonID);
    }

    /// <summary>The shipped players have moved until June, but in some countries the first season begins in January.</summary>
    [Fact]
    public void NobodyJoinsHisClubAfterTheFirstDay()
    {
        var american = FewCountries.Load();
        american.ManagedClubCountryID = Association.EnglandID;
        var league = Association.GetTopDivision(Association.EnglandID)!;
        (league.SeasonOneStart, league.SeasonOneEnd) = (1, 11);
        american.Init(0, Seed);
        Assert.InRange(american.StartDate, new DateTime(2023, 1, 1), new DateTime(2023, 1, 31));
        Assert.DoesNotContain(
            american.g_PlayerData.Values,
            player =>
                player.LastTransferDate > american.StartDate
                || player.LastTransferDate > DateTime.MinValue && player.LastTransferDate < player.DateOfBirth.AddYears(14)
        );
    }

    /// <summary>A new contract can be longer than the present one, but that alone must not make half a squad feel underpaid.</summary>
    [Fact]
    public void ACareerBeginsWithPlayersWhoAreContentWithTheirWages()
    {
        var players = Season.Leagues[0].ClubID.SelectMany(club => Game.clubData(club)!.squad.playerData).ToList();
        Assert.InRange(
            players.Count(player => PlayerConcernContractWage.GetHappinessWithWage(player) == PlayerConcernSummary.Unhappy),
            0,
            players.Count / 20
        );
    }

    /// <summary>The results of his clubs change the user's reputation, but he never has to retire.</summary>
    [Fact]
    public void ASeasonMakesTheUsersName()
    {
        var user = game.g_ManagerController.UserManager;
        var league = Season.Leagues[0];
        Helpers.calculateTableEntries();
        short club = league.ClubID.MaxBy(id => league.GetPredictedLeaguePosition(id) - league.GetLeaguePositionOfClub(id));
        (user.ClubID, user.Rating, user.DateOfBirth) = (club, 5, game.CurrentDate.AddYears(-90));
        Game.clubData(club)!.ManagerID = ManagerController.UserManagerID;
        Season.ProcessEndOfSeason(league.AssocID);
        Assert.Equal((6, club, false), (user.Rating, user.ClubID, user.RetireThisSeason));
    }

    /// <summary>In July the competitions that another continent has begun in spring must stay.</summary>
    [Fact]
    public void OnlyTheCompetitionsOfAContinentThatBeginsAreCleared()
    {
        const int due = 20,
            beside = 21,
            abroad = 22;
        foreach (
            var (id, continent, startMonth) in new[]
            {
                (due, Continent.Europe, 8),
                (beside, Continent.Europe, 6),
                (abroad, Continent.SouthAmerica, 2),
            }
        )
            game.g_competitions[id] = new Competition
            {
                ID = id,
                SeasonID = "2023/2024",
                StartMonth = startMonth,
                Continents = [(int)continent],
                Status = ContinentalCompStatus.CupStage,
                ClubIDs = [1, 2],
            };
        Assert.True(game.ReInitialiseContinentalCompetitions(new DateTime(2024, 6, 30, 23, 0, 0), 7));
        Assert.Equal(["2024/2025", "2023/2024", "2023/2024"], new[] { due, beside, abroad }.Select(id => game.g_competitions[id].SeasonID));
        Assert.Equal([0, 0, 2], new[] { due, beside, abroad }.Select(id => game.g_competitions[id].ClubIDs.Count));
        Assert.False(game.ReInitialiseContinentalCompetitions(new DateTime(2024, 6, 30, 23, 0, 0), 7));
    }

    [Fact]
    public void ACountryThatFailsIsFinishedLater()
    {
        PlayUntil(new DateTime(2024, 6, 30, 23, 0, 0));
        // Without its association the season can't begin, but the clubs have changed leagues before that.
        var association = game.g_association[Association.NetherlandsID];
        game.g_association.Remove(Association.NetherlandsID);
        game.CurrentDate = new DateTime(2024, 7, 1, 1, 0, 0);
        var failure = Assert.Throws<AggregateException>(game.BringSeasonsUpToDate);
        Assert.Contains($"season of {CountryData.GetName(Association.NetherlandsID)}", failure.InnerExceptions[0].Message);
        Assert.Equal([Association.NetherlandsID], Season.CountriesBetweenSeasons);
        Assert.True(
            Season.Schedule.Index.HasOpenLeagueMatches(Association.EnglandID)
                && !Season.Schedule.Index.HasOpenLeagueMatches(Association.NetherlandsID)
        );
        var clubs = Clubs();
        int matches = MatchesThatCount();

        // A country in this state must not count as one whose new season is over.
        Season.CountriesBetweenSeasons.Clear();
        Season.ProcessEndOfSeason(Association.NetherlandsID);
        Assert.False(Season.SeasonLogExists(Association.NetherlandsID, "2024/2025"));

        game.g_association[Association.NetherlandsID] = association;
        game.CurrentDate = new DateTime(2024, 7, 1, 2, 0, 0);
        game.FinishSeasons();
        Assert.Empty(Season.CountriesBetweenSeasons);
        Assert.Empty(game.UnfinishedRollOvers);
        Assert.True(Season.Schedule.Index.HasOpenLeagueMatches(Association.NetherlandsID));
        Assert.Equal(clubs, Clubs());
        Assert.Equal(matches, MatchesThatCount());
        Assert.Equal(1, game.NumSeasonsPlayedThisSave);

        // Friendlies are arranged only when all seasons have begun.
        int MatchesThatCount() =>
            Season.Schedule.Index.OfCountry(Association.EnglandID).Count(match => match.competitiontype != (int)CompetitionType.Friendly);
    }

    [Fact]
    public void NoSeasonBeginsInACalendarThatStillHasToBeCleared()
    {
        PlayUntil(new DateTime(2024, 6, 30, 23, 0, 0));
        var calendar = Season.Schedule;
        Season.Schedule = null!;
        game.CurrentDate = new DateTime(2024, 7, 1, 1, 0, 0);
        Assert.Single(Assert.Throws<AggregateException>(game.BringSeasonsUpToDate).InnerExceptions);
        Season.Schedule = calendar;
        Assert.Equal(game.ChosenCountries.Order(), Season.CountriesBetweenSeasons.Order());
        game.FinishSeasons();
        Assert.All(game.ChosenCountries, country => Assert.True(calendar.Index.HasOpenLeagueMatches(country)));
    }

    private List<short> Clubs() => Season.Leagues.SelectMany(league => league.ClubID).ToList();

    private void PlayUntil(DateTime end)
    {
        while (Season.Schedule.UnplayedScheduleDate is var next && next != DateTime.MinValue && next < end)
        {
            game.CurrentDate = next.AddHours(2);
            Season.Schedule.EnsureUpToDate();
            Cup.DrawNextRoundIfDue();
        }
    }
}
