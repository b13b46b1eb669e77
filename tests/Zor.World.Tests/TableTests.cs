namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class TableTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly ChosenLeague league;

    public TableTests()
    {
        world.AddLeague(1);
        // The alphabet must decide by names, not by ids.
        foreach (var (id, name) in new[] { ((short)1, "Delta"), ((short)2, "Alpha"), ((short)3, "Beta"), ((short)4, "Gamma") })
            world.Club(id).Name = name;
        world.Game.g_LeagueData[1].ClubIDs = [1, 2, 3, 4];
        world.Game.g_LeagueData[1].NumTeams = 4;
        league = world.PlayLeague(1);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void PointsThenDifferenceThenGoalsThenNamesDecide()
    {
        Helpers.calculateTableEntries();
        Assert.Equal(["Alpha", "Beta", "Delta", "Gamma"], Table());
        // Gamma and Beta win once, Beta by more goals. Delta and Alpha have the same goal difference, but Delta has scored more.
        Play(4, 1, 3, 2);
        Play(3, 2, 2, 0);
        Play(2, 1, 1, 1);
        Play(3, 4, 0, 0, isPlayed: false);
        Helpers.calculateTableEntries();
        Helpers.calculateTableEntries();
        Assert.Equal(["Beta", "Gamma", "Delta", "Alpha"], Table());
        Assert.Equal((2, "LD"), (league.GamesPld[0], league.GetClubForm(1)));
        Assert.Equal(3, LeagueList.GetLeaguePosition(1));
    }

    /// <summary>
    /// Each club by four digits: wins, draws, goals for and against. Clubs that are equal in all of them are listed in reverse alphabetical
    /// order.
    /// </summary>
    [Theory]
    [InlineData("1054 1031 1042 2029", "3 2 1 0")]
    [InlineData("0111 0111 1010", "2 1 0")]
    public void GroupsGoByPointsThenDifferenceThenGoals(string clubs, string order)
    {
        string[] rows = clubs.Split(' ');
        var group = new CupGroup
        {
            NumClubs = (byte)rows.Length,
            TeamIDs = [.. new short[] { 2, 3, 4, 1 }.Take(rows.Length)],
            ClubIndex = [.. rows.Select((_, place) => (byte)place)],
            GamesWon = [.. Column(0)],
            GamesDrawn = [.. Column(1)],
            GoalsFor = [.. Column(2)],
            GoalsAgainst = [.. Column(3)],
        };
        Helpers.SortGroupTables(group);
        Assert.Equal(order, string.Join(' ', group.ClubIndex));

        IEnumerable<byte> Column(int digit) => rows.Select(row => (byte)(row[digit] - '0'));
    }

    [Theory]
    [InlineData("WWWDLWW", "WWDLWW")]
    [InlineData("WD", "WD")]
    [InlineData("", "")]
    public void FormIsThatOfTheLastSixMatches(string form, string shown)
    {
        league.Form[2] = form;
        Assert.Equal(shown, Helpers.GetLastSixFormData(3, league));
        Assert.Equal(
            shown.Sum(result =>
                result == 'W' ? 3
                : result == 'D' ? 1
                : 0
            ),
            Helpers.GetLeagueFormStats(league).Find(entry => entry[0] == 3)![1]
        );
    }

    [Theory]
    [InlineData(-4, false, 3, 0)]
    [InlineData(1, false, 3, 0)]
    [InlineData(2, true, 1, 3)]
    [InlineData(99, false, 6, 5)]
    [InlineData(100, false, 5, 4)]
    public void ShootOutsFollowTheRoll(int roll, bool awayWon, byte home, byte away) =>
        Assert.Equal([home, away], Helpers.GetPenScore(roll, awayWon));

    [Fact]
    public void PlacesLeadToCompetitionsOneAfterAnother()
    {
        foreach (var (id, places) in new[] { (0, 4), (1, 2), (9, 1) })
            world.Game.g_competitions[id] = new Competition
            {
                ID = id,
                Continents = [1],
                Associations = [new() { associd = 1, minteams = places }],
            };
        world.Game.g_CountryData[1].ContinentId = 1;
        Assert.Equal([4, 5, 6], Helpers.GetContinentalPromoted(league));
        world.Game.g_LeagueData[1].Division = 2;
        Assert.Empty(Helpers.GetContinentalPromoted(league));
    }

    /// <summary>The table is Alpha (2), Beta (3), Delta (1), Gamma (4), and three places lead abroad.</summary>
    [Theory]
    [InlineData(0, true, 2)]
    [InlineData(1, true, 3)]
    [InlineData(1, false, 2)]
    [InlineData(4, true, 2)]
    public void ThePlaceThatATitleHolderMayTakeIsNotPromised(short holder, bool isLeagueOver, int places)
    {
        const int id = (int)CompetitionID.AfcChampionsLeague;
        (world.Game.g_CountryData[1].Code, world.Game.g_CountryData[1].ContinentId) = ("KSA", (int)Continent.Asia);
        world.Game.g_competitions[id] = new Competition
        {
            ID = id,
            Continents = [(int)Continent.Asia],
            Associations = [new() { associd = 1, minteams = 3 }],
            Cup = new Cup { InCup = holder == 0 ? [2, 3] : [holder] },
        };
        Helpers.calculateTableEntries();
        if (!isLeagueOver)
            Play(1, 2, 0, 0, isPlayed: false);
        Assert.Equal([places], Helpers.GetContinentalPromoted(league));
    }

    [Fact]
    public void AClubSeesItsOwnSeason()
    {
        world.Game.g_season.SeasonID = "2023/2024";
        world.Club(1).AssociationID = 1;
        var club = Game.clubData(1)!;
        club.Rivals.Add(3);
        Play(1, 2, 9, 9, new DateTime(2023, 7, 7));
        Play(1, 3, 1, 5, new DateTime(2023, 8, 5, 15, 0, 0));
        Play(2, 1, 0, 0, new DateTime(2023, 8, 12, 15, 0, 0), isPlayed: false);
        world.Game.CurrentDate = new DateTime(2023, 8, 6);
        Assert.Equal([3, 2], club.Schedule.Select(day => (int)day.OpponentID));
        Assert.False(club.NextMatchAgainstRival);
        // A match at the rival's ground counts as well.
        club.Rivals.Add(2);
        Assert.True(club.NextMatchAgainstRival);
        Assert.Empty(club.GetPlayedFixturesSince(new DateTime(2023, 8, 5, 15, 0, 0)));
    }

    private IEnumerable<string> Table() => league.ClubIX.Select(club => Game.clubData(league.ClubID[club])!.Name);

    private void Play(short home, short away, byte goals, byte conceded, DateTime? date = null, bool isPlayed = true) =>
        world.Game.g_season.Schedule.AddFixture(
            new Fixture
            {
                TeamIDs = [home, away],
                score = [goals, conceded],
                isPlayed = isPlayed,
                competitiontype = (int)CompetitionType.League,
                CompetitionID = 1,
                countryid = 1,
            },
            date ?? PlainWorld.Start.AddHours(isPlayed ? 15 : 999)
        );
}
