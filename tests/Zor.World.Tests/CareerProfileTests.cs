namespace Zor.World.Tests;

/// <summary>What matches, trophies and jobs add to the user's record.</summary>
[Collection(ProcessWide.Name)]
public sealed class CareerProfileTests : IDisposable
{
    private const short Own = 1;
    private const short Other = 2;
    private const string Season = "2023/2024";

    private readonly PlainWorld world = new();
    private readonly ManagedClubProfile profile;

    public CareerProfileTests()
    {
        foreach (short id in new[] { Own, Other })
            world.ClubWithSquad(id, 11);
        world.ManageClub(Own);
        world.PlayLeague(1);
        profile = world.Game.ManagedClubProfile = new ManagedClubProfile(Own);
    }

    public void Dispose()
    {
        Save.CurrentSlot = -1;
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    /// <summary>The score always has the home side first, and only more goals than in the old record make a new one.</summary>
    [Fact]
    public void ResultsMakeRecordsAndRuns()
    {
        Play("2-1");
        Play("3-0");
        Play("0-3", isHome: false);
        Play("1-1");
        Assert.Equal(
            (3, 3, 0, 4),
            (profile.HighestWinStreak, profile.RecordWinScore[0], profile.CurrentWinStreak, profile.CurrentUnbeatenStreak)
        );
        Play("4-0", isHome: false);
        Play("2-4");
        Assert.Equal([3, 0, 4, 0], profile.RecordWinScore.Concat(profile.RecordLossScore));
        Assert.Equal(
            (Other, Other, 0, 4),
            (profile.RecordWinOppositionID, profile.RecordLossOppositionID, profile.CurrentUnbeatenStreak, profile.HighestUnbeatenStreak)
        );

        var season = profile.GetCurrentSeasonHistory()!;
        Assert.Equal((6, 3, 1, 2, 50f), (season.GamesPlayed, season.Wins, season.Draws, season.Loses, season.WinPercentage));
        Assert.Equal((11, 10, 2), (profile.GoalsScoredSeason, profile.GoalsConcededSeason, profile.CleanSheetsSeason));
    }

    [Fact]
    public void TheBoardJudgesResultsFromTheTenthMatchAndTheFansAtOnce()
    {
        for (int match = 1; match <= 9; match++)
            Play("0-1");
        Assert.Equal((50, 50 - 18), (profile.CurrentClubConfidence.BoardConfidence, profile.CurrentClubConfidence.FanConfidence));
        Play("0-1");
        Assert.Equal(48, profile.CurrentClubConfidence.BoardConfidence);
    }

    [Fact]
    public void CrowdsAreCountedInThousands()
    {
        Assert.Equal(0, profile.GetAverageAttendance());
        profile.PlayedHomeMatch(new Fixture { TeamIDs = [Own, Other], attendance = 41_999 });
        profile.PlayedHomeMatch(new Fixture { TeamIDs = [Own, 3], attendance = 30_500 });
        Assert.Equal((35_500, 41_999, (int)Other), (profile.GetAverageAttendance(), profile.RecordAttendance, profile.RecordAttendanceID));
    }

    /// <summary>The sum must not overflow after many seasons.</summary>
    [Fact]
    public void MatchesOfManySeasonsAddUp()
    {
        for (int year = 0; year < 6; year++)
            profile.GetCurrentCareerEntry()!.seasonHistory[$"{2010 + year}"] = new SeasonHistory { GamesPlayed = 50 };
        Assert.Equal(300, profile.GetGamesPlayedCurrentClub());
    }

    [Fact]
    public void ATrophyWonTwiceStandsOnceInTheCabinet()
    {
        profile.AddLeagueTrophy(1);
        world.Game.CurrentDate = PlainWorld.Start.AddYears(1);
        profile.InitNewSeason(Own);
        profile.AddLeagueTrophy(1);
        profile.AddContinentalTrophy(1);
        var cabinet = profile.WonTrophies[Own].Trophies;
        Assert.Equal(["League - 1", "Cont - 1"], cabinet.Select(trophy => trophy.TrophyID));
        Assert.Equal((2, Season, "2024/2025"), (cabinet[0].TimesWon, cabinet[0].SeasonsWon[0], cabinet[0].SeasonsWon[1]));
        Assert.Equal(
            (1, 2, 2),
            (
                profile.GetSeasonTrophyCount(Own, Season),
                profile.GetSeasonTrophyCount(Own, "2024/2025"),
                profile.GetCurrentSeasonHistory()!.TrophiesWon
            )
        );
    }

    /// <summary>A manager who returns to a club finds his old results there, and sets new records.</summary>
    [Fact]
    public void ANewClubKnowsNothingOfTheLastOne()
    {
        Play("5-0");
        profile.CheckRecordSigning(9, 1);
        Move(Other);
        Assert.Equal(
            (0, 0, 0, 0, 0),
            (
                profile.RecordWinScore[0],
                profile.RecordWinOppositionID,
                profile.RecordSigningAmount,
                profile.HighestWinStreak,
                profile.GoalsScoredSeason
            )
        );
        Assert.Equal((0, world.Game.CurrentDate), (profile.GetGamesPlayedCurrentClub(), profile.CareerHistory[Own].EndDate));
        Move(Own);
        Assert.Equal(
            (1, default, 2),
            (profile.GetGamesPlayedCurrentClub(), profile.CareerHistory[Own].EndDate, profile.CareerHistory.Count)
        );
    }

    /// <summary>The account keeps the last fifteen careers, each from its tenth match on.</summary>
    [Fact]
    public void TheAccountRemembersCareersOfOtherSaves()
    {
        DataFolder.Open(Directory.CreateTempSubdirectory("zor-career").FullName);
        UserManagerProfileData.LoadUserManagerProfile();
        var kept = UserManagerProfileData.UserManagerProfile.CareerHistory;
        for (int save = 0; save < UserManagerProfileController.MaxCareerEntries; save++)
            kept[$"save {save}"] = new CareerEntryList();
        Save.CurrentSlot = 1;
        for (int match = 1; match <= 9; match++)
            Play("1-0");
        Assert.Equal("save 0", kept.GetAt(0).Key);
        Play("1-0");
        Assert.Equal(("save 1", UserManagerProfileController.MaxCareerEntries), (kept.GetAt(0).Key, kept.Count));
        Play("1-1");
        profile.AddLeagueTrophy(1);
        profile.TellAccountOfTrophies();

        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(new CareerTotals(11, 10, 1, 0, 1), UserManagerProfileController.GetAllSeasonsStats());
        Assert.Equal(Own, Assert.Single(UserManagerProfileController.GetAllCareerEntries()).ClubID);
    }

    [Theory]
    [InlineData(ManagerBadge.Amateur, 6, true)]
    [InlineData(ManagerBadge.Amateur, 7, false)]
    [InlineData(ManagerBadge.Legend, 21, false)]
    public void ABadgeComesWithItsFirstLevel(ManagerBadge badge, int level, bool comes)
    {
        var user = UserManagerProfileData.UserManagerProfile;
        user.CurManagerBadge = badge;
        Assert.Equal(comes, UserManagerReputation.ShouldIncreaseBadgeLevel(level));
    }

    /// <summary>
    /// The user's reputation is that of his badge; retired managers are left out, and a manager without work keeps the rank of his last
    /// club.
    /// </summary>
    [Fact]
    public void ManagersAreRankedByTheirNamesAndTheirClubs()
    {
        var managers = world.Game.g_ManagerController.g_ManagerData;
        managers[ManagerController.UserManagerID] = new ManagerData { Id = ManagerController.UserManagerID, ClubID = Own };
        Add(1, 6, Other, ManagerStatus.EmployedSafe);
        Add(2, 8, 0, ManagerStatus.Unemployed);
        Add(3, 10, 0, ManagerStatus.Retired);
        UserManagerProfileData.UserManagerProfile.CurManagerBadge = ManagerBadge.Elite;
        Assert.Equal([2, ManagerController.UserManagerID, 1], HallOfFame.Rank().Select(entry => entry.Manager.Id));
        UserManagerProfileData.UserManagerProfile.CurManagerBadge = ManagerBadge.None;

        void Add(int id, byte rating, short club, ManagerStatus status) =>
            managers[id] = new ManagerData
            {
                Id = id,
                Rating = rating,
                ClubID = club,
                Status = status,
            };
    }

    [Fact]
    public void ANewBoardWaitsThreeMonthsBeforeItJudges()
    {
        Move(Other);
        var board = profile.CurrentClubConfidence;
        board.CalculateBoardConfidenceMonthly();
        Assert.Equal((50, 0), (board.BoardConfidence, board.BoardHighlights.Count));
        world.Game.CurrentDate = world.Game.CurrentDate.AddMonths(3);
        board.CalculateBoardConfidenceMonthly();
        Assert.Single(board.BoardHighlights);
    }

    private void Move(short club)
    {
        world.Game.CurrentDate = world.Game.CurrentDate.AddDays(40);
        world.ManageClub(club);
        profile.TakeJobOffer(club);
    }

    /// <param name="score">The hosts' goals first.</param>
    private void Play(string score, bool isHome = true)
    {
        byte[] goals = [.. score.Split('-').Select(byte.Parse)];
        var match = new Fixture { TeamIDs = isHome ? [Own, Other] : [Other, Own], score = goals };
        world.Game.g_matchday_nextfix = match;
        profile.PostMatch(
            (Matchday.MatchResult)(
                match.GetFixtureResultForTeam(Own) switch
                {
                    Fixture.FixtureResult.Win => 0,
                    Fixture.FixtureResult.Lose => 1,
                    _ => 2,
                }
            ),
            Own,
            Other
        );
    }
}
