namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class PlayoffTests : IDisposable
{
    private const short Upper = 1,
        Lower = 2;

    /// <summary>The Saturday on which both leagues end.</summary>
    private static readonly DateTime LastDay = new(2024, 5, 18);

    private readonly PlainWorld world = new();

    public PlayoffTests()
    {
        // While nobody has played, the names decide the tables: clubs 1 to 6, and 11 to 18 below them.
        var upper = AddLeague(Upper, 1, 6);
        upper.NumRelegated = 3;
        upper.NumPlayoffRelegated = 2;
        var lower = AddLeague(Lower, 11, 8);
        lower.Division = 2;
        lower.NumPromoted = 3;
        lower.NumPlayoffPromoted = 4;
        world.Game.ChosenCountries = [1];
        world.Game.CurrentDate = LastDay.AddHours(20);
        ChosenLeague.CreateRelegationPlayoffGames(upper, 0, LastDay);
        ChosenLeague.CreatePromotionPlayoffGames(lower, 0, LastDay);
    }

    private Season Season => world.Game.g_season;

    public void Dispose() => world.Dispose();

    /// <summary>All ties have the same scores. The better-placed club is away in the first leg and at home in the second.</summary>
    [Theory]
    [InlineData(0, 1, 1, 1, -1, -1, true)]
    [InlineData(2, 0, 1, 0, -1, -1, false)]
    [InlineData(1, 2, 0, 3, -1, -1, false)]
    [InlineData(1, 0, 1, 0, 4, 3, true)]
    [InlineData(1, 0, 1, 0, 4, 5, false)]
    [InlineData(2, 2, 1, 1, 3, 1, true)]
    public void TheWinnerOfThePlayoffsGoesUpAndTheLoserDown(
        byte home1,
        byte away1,
        byte home2,
        byte away2,
        sbyte penaltiesHome,
        sbyte penaltiesAway,
        bool betterClubWins
    )
    {
        Season.Schedule.BringUpToDate();
        Assert.Equal([1], Season.CountriesLeaguesComplete);
        foreach (var set in Season.Schedule.schedule.ToList())
        foreach (var match in set.Fixtures.Where(match => !match.finalCompetitionFixture).ToList())
        {
            if (match.leg1Score[0] < 0)
                Play(match, home1, away1);
            else
                Play(match, home2, away2, penaltiesHome, penaltiesAway);
        }
        Assert.Empty(Season.CountriesBetweenSeasons);
        var final = Season.Schedule.GetAllPromotionPlayoffUnplayedFixtures(Lower).Single();
        Assert.Equal(betterClubWins ? [13, 14] : [16, 15], final.TeamIDs);
        Assert.Equal(new DateTime(2024, 5, 29, 20, 0, 0), final.Time);
        Play(final, 0, 2);
        Season.Schedule.BringUpToDate();
        Assert.Equal([1], Season.CountriesBetweenSeasons);

        short promoted = (short)(betterClubWins ? 14 : 15),
            relegated = (short)(betterClubWins ? 4 : 3);
        // Clubs that reach the play-offs may strengthen their teams, and the winner once more.
        Assert.Equal(
            new short[] { 13, 14, 15, 16, promoted }.Order(),
            world
                .Game.transfersControllerInstance.Boosts.Boosts.Select(boost => boost.ClubId)
                .Where(club => club is >= 13 and <= 16)
                .Order()
        );
        var log = Season.CreateOrGetSeasonLog(1, "2023/2024");
        Assert.Equal([11, 12, promoted, 0], log.Leagues[1].PromotedClubs.Take(4));
        Assert.Equal([relegated, 5, 6, 0], log.Leagues[0].RelegatedClubs);
        Season.ProcessSeasonLog(1, log);
        short safe = (short)(7 - relegated);
        Assert.Equal(new short[] { 1, 2, safe, 11, 12, promoted }, world.Game.g_LeagueData[Upper].ClubIDs.Order());
        Assert.Equal([relegated, 5, 6], world.Game.g_LeagueData[Lower].ClubIDs.Order().Take(3));
        Assert.Equal(Upper, Game.clubData(promoted)!.LeagueID);
        Assert.Equal(11, LeagueData.GetLastWinnerClubID(Lower));
    }

    /// <summary>Clubs 13 and 14 reach the final, and 14 wins it. Club 4 loses the play-off against relegation.</summary>
    [Theory]
    [InlineData(13, MessageID.Playoffs_Round_Complete_Win, MessageID.Cup_Final_Lost)]
    [InlineData(14, MessageID.Playoffs_Round_Complete_Win, MessageID.Comps_Promoted)]
    [InlineData(16, MessageID.Playoffs_Round_Complete_Lost)]
    [InlineData(4, MessageID.Comps_Relegated)]
    public void TheUserIsToldHowHisPlayoffsEnd(short club, params MessageID[] letters)
    {
        Season.Schedule.BringUpToDate();
        world.ManageClub(club);
        Season.SeasonID = "2023/2024";
        foreach (var set in Season.Schedule.schedule.ToList())
        foreach (var match in set.Fixtures.Where(match => !match.finalCompetitionFixture).ToList())
            Play(match, (byte)(match.leg1Score[0] < 0 ? 0 : 1), 1);
        Play(Season.Schedule.GetAllPromotionPlayoffUnplayedFixtures(Lower).Single(), 0, 2);
        Assert.Equal(letters, Game.CurrentUserClub!.messages.ConvertAll(letter => letter.TemplateID));
    }

    private LeagueData AddLeague(short id, short firstClub, byte clubs)
    {
        world.AddLeague(id);
        var league = world.Game.g_LeagueData[id];
        for (short club = firstClub; club < firstClub + clubs; club++)
        {
            world.Club(club).LeagueID = id;
            league.ClubIDs.Add(club);
        }
        league.NumTeams = clubs;
        world.PlayLeague(id);
        return league;
    }

    private void Play(Fixture match, byte home, byte away, sbyte penaltiesHome = -1, sbyte penaltiesAway = -1)
    {
        world.Game.CurrentDate = match.Time;
        match.InitPreMatch();
        match.score = [home, away];
        match.setPenalties(penaltiesHome, penaltiesAway);
        match.isPlayed = true;
        match.PostMatch(match.Time);
    }
}
