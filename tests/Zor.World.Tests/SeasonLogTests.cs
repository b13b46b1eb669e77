namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class SeasonLogTests : IDisposable
{
    private const string LastSeason = "2023/2024";

    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>While nobody has played, the names decide the tables: clubs 1 to 10, and 11 to 20 below them.</summary>
    [Fact]
    public void WhatAnInterruptedSeasonDidNotWriteDownComesFromTheTables()
    {
        AddLeague(1, 1, 1);
        AddLeague(2, 2, 11);
        world.Game.g_season.Cups.Add(new Cup { AssocID = 1, CupDataID = 5 });
        var log = Season.CreateOrGetSeasonLog(1, LastSeason);
        Assert.False(Season.IsSeasonLogValid(1, log));

        // The log of the lower league already has its promoted club, which stays.
        log.Leagues[1].PromotedClubs[0] = 14;
        Season.FixBrokenSeasonLog(1, log);
        Assert.True(Season.IsSeasonLogValid(1, log));
        Assert.Equal((1, 2), (Assert.Single(log.CupWinners), log.CupRunnersUp[5]));
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8], log.Leagues[0].PromotedClubs);
        Assert.Equal([10, 9, 0, 0], log.Leagues[0].RelegatedClubs);
        Assert.Equal((short)14, log.Leagues[1].PromotedClubs.Single(club => club != 0));
        Assert.Equal(Enumerable.Range(11, 10), log.Leagues[1].AllLeaguePositions.Select(club => (int)club));

        log.CupWinners[0] = 7;
        Season.FixBrokenSeasonLog(1, log);
        Assert.Equal([7], log.CupWinners);
    }

    /// <summary>The last two of ten are relegated; if there is a play-off, the ninth has to play it first.</summary>
    [Theory]
    [InlineData(8, 0, 0)]
    [InlineData(9, 0, 1)]
    [InlineData(9, 2, 0)]
    [InlineData(10, 2, 1)]
    public void WhoGoesDownHearsOfItOnTheLastEvening(short club, byte inPlayoff, int letters)
    {
        AddLeague(1, 1, 1);
        AddLeague(2, 2, 11);
        world.Game.g_season.SeasonID = "2023/2024";
        world.Game.g_LeagueData[1].NumPlayoffRelegated = inPlayoff;
        world.ManageClub(club);
        Season.TellOfRelegation(1);
        Assert.Equal(letters, world.Game.CurrentManagedClub.messages.Count(message => message.TemplateID == MessageID.Comps_Relegated));
    }

    /// <summary>Until the last cup is decided, the user may take over another club.</summary>
    [Theory]
    [InlineData(1, 2, false, 1, 1)]
    [InlineData(2, 1, false, 0, 1)]
    // An older game, which gave the title at the end, saved the career in between.
    [InlineData(1, 1, true, 1, 0)]
    public void TheTitleGoesToWhoLeadsTheChampionsOnTheLastEvening(short club, short next, bool isToldBefore, int titles, int letters)
    {
        AddLeague(1, 1, 1);
        var season = world.Game.g_season;
        season.SeasonID = LastSeason;
        var last = new Fixture
        {
            TeamIDs = [1, 2],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 1,
        };
        season.Schedule.AddFixture(last, world.Game.CurrentDate);
        world.ManageClub(club);
        Season.TellOfChampions();
        Assert.Equal(0, world.Game.NumLeaguesWonThisSave);
        last.isPlayed = true;
        if (isToldBefore)
            season.CountriesLeaguesComplete.Add(1);
        Season.TellOfChampions();
        Assert.Equal(letters, world.Game.CurrentManagedClub.messages.Count(message => message.TemplateID == MessageID.Comps_Won_League));
        world.ManageClub(next);
        world.Game.CurrentManagedClub.BalanceSheet = [new BalanceSheet()];
        Season.TellOfChampions();
        Season.EndOfSeasonMessaging(1, LastSeason);
        Assert.Equal(titles, world.Game.NumLeaguesWonThisSave);
    }

    /// <summary>The first two of ten go up; if there are play-offs, the first and the winner of the final.</summary>
    [Theory]
    [InlineData(11, 0, true)]
    [InlineData(12, 0, true)]
    [InlineData(12, 4, false)]
    public void WhoGoesUpHearsOfItOnceOnTheEveningThatDecidesIt(short club, byte inPlayoffs, bool isByTable)
    {
        AddLeague(1, 1, 1);
        AddLeague(2, 2, 11);
        world.Game.g_LeagueData[2].NumPlayoffPromoted = inPlayoffs;
        var season = world.Game.g_season;
        season.SeasonID = LastSeason;
        var last = new Fixture
        {
            TeamIDs = [club, 15],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 2,
            isPlayed = true,
        };
        season.Schedule.AddFixture(last, world.Game.CurrentDate);
        world.ManageClub(club);
        Assert.Equal(isByTable, Season.TellOfChampions());
        Assert.False(Season.TellOfChampions());
        Assert.Equal(isByTable ? 1 : 2, Season.GetNextLeague(club, LastSeason));
        if (!isByTable)
            new Fixture
            {
                TeamIDs = [club, 13],
                score = [1, 0],
                countryid = 1,
                competitiontype = (int)CompetitionType.PromotionPlayoff,
                CompetitionID = 2,
            }.PromotionPlayOffPostFixture();
        Assert.Single(world.Game.CurrentManagedClub.messages, message => message.TemplateID == MessageID.Comps_Promoted);
        Assert.Equal(1, Season.GetNextLeague(club, LastSeason));
    }

    private void AddLeague(short id, byte division, short firstClub)
    {
        world.AddLeague(id);
        var league = world.Game.g_LeagueData[id];
        (league.Division, league.NumTeams, league.NumRelegated, league.NumPromoted) = (division, 10, 2, 2);
        for (short club = firstClub; club < firstClub + 10; club++)
        {
            world.Club(club).LeagueID = id;
            league.ClubIDs.Add(club);
        }
        world.PlayLeague(id);
    }
}
