namespace Zor.World.Tests;

/// <summary>
/// Two conferences of seven clubs. While nobody has played, the names decide the tables: 11 to 17 in the east, 21 to 27 in the west.
/// </summary>
[Collection(ProcessWide.Name)]
public sealed class ConferencePlayoffTests : IDisposable
{
    private const int Ground = 5;

    private static readonly DateTime LastDay = new(2023, 11, 4, 17, 0, 0);

    private readonly PlainWorld world = new();

    public ConferencePlayoffTests()
    {
        const short country = Association.UnitedStatesID,
            league = ChosenLeague.ConferenceLeague;
        world.Game.g_CountryData[country] = new CountryData
        {
            Code = "USA",
            Name = "United States",
            ContinentId = (int)Continent.NorthAmerica,
        };
        world.Game.g_association[country] = new Association { ID = country };
        var data = world.Game.g_LeagueData[league] = new LeagueData
        {
            Id = league,
            AssociationID = country,
            Division = 1,
            SeasonOneStart = 1,
            SeasonOneEnd = 11,
            NumTeams = 14,
        };
        for (short seed = 1; seed <= 7; seed++)
            foreach (var conference in new[] { LeagueConference.Eastern, LeagueConference.Western })
            {
                var club = world.Club((short)((conference == LeagueConference.Eastern ? 10 : 20) + seed));
                (club.Conference, club.LeagueID, club.AssociationID, club.StadiumDataID) = (conference, league, country, club.ID);
                data.ClubIDs.Add(club.ID);
            }
        world.Game.g_StadiumData[Ground] = new StadiumData { CountryDataID = country, Size = 70_000 };
        world.PlayLeague(league);
        world.Game.g_season.CreateSeasonID("2023");
        world.Game.ChosenCountries = [country];
        world.Game.CurrentDate = LastDay;
        Playoffs.StartMLSPlayOffs();
    }

    private static MLSPlayoffs Playoffs => MLSPlayoffs.Instance;

    public void Dispose() => world.Dispose();

    /// <summary>The scores of all single matches and first legs, then of all second legs and shoot-outs.</summary>
    [Theory]
    [InlineData(1, 0, 0, 0, -1, -1, "11-12 13-14 21-22 23-24", "11-13 21-23", 21)]
    [InlineData(0, 1, 1, 0, -1, -1, "11-15 16-17 21-25 26-27", "15-17 25-27", 17)]
    [InlineData(2, 1, 1, 0, 4, 2, "11-12 13-14 21-22 23-24", "12-14 22-24", 24)]
    public void TheWinnersMeetUntilOneIsLeft(
        byte home1,
        byte away1,
        byte home2,
        byte away2,
        sbyte penaltiesHome,
        sbyte penaltiesAway,
        string secondRound,
        string thirdRound,
        short champion
    )
    {
        var schedule = world.Game.g_season.Schedule;
        Assert.Equal("12-17 13-16 14-15 22-27 23-26 24-25", Pairs(0));
        int played = 0;
        for (; Playoffs.isMLSPlayoffsActive; played++)
        {
            var next = schedule
                .Index.OfCompetition(CompetitionType.PromotionPlayoff, ChosenLeague.ConferenceLeague)
                .First(match => !match.IsPlayed);
            if (next.leg1Score[0] < 0)
                Play(next, home1, away1);
            else
                Play(next, home2, away2, penaltiesHome, penaltiesAway);
        }
        Assert.Equal((19, secondRound, thirdRound), (played, Pairs(1), Pairs(2)));
        var final = Playoffs.RoundTurnsDictionary[3].turnList[0].Fixture[0];
        Assert.Equal((LastDay.Date.AddDays(44).AddHours(12), Ground), (final.Time, final.stadiumid));
        Assert.Equal((champion, champion), (Playoffs.clubsInPlayoffsList.Single(), Playoffs.Honours[2023]));

        // A second call must not start the play-offs again.
        Playoffs.StartMLSPlayOffs();
        Assert.False(Playoffs.isMLSPlayoffsActive);
    }

    /// <summary>The best club of a conference has no match in the first round, but is still in the competition.</summary>
    [Fact]
    public void WhoIsStillInWaitsForTheNextRound()
    {
        var match = Playoffs.RoundTurnsDictionary[0].turnList[0].Fixture[0];
        Play(match, 1, 0);
        Assert.Equal(LastDay.AddDays(14), Playoffs.GetNextRoundOf(11)!.Dates[0]);
        Assert.NotNull(Playoffs.GetNextRoundOf(match.HomeTeamID));
        Assert.Null(Playoffs.GetNextRoundOf(match.AwayTeamID));
        Assert.Equal([LastDay.AddDays(44)], Playoffs.GetPlaceholders().Last().Dates);
    }

    /// <summary>With an odd number of clubs one rests each week, also in the last.</summary>
    [Fact]
    public void TheCalendarKnowsTheDaysOfThePlayOffsAlthoughOneClubHasFinishedEarlier()
    {
        Playoffs.ResetPlayoffsInstance();
        foreach (var (home, away, day) in new (short, short, DateTime)[] { (11, 12, LastDay.AddDays(-3)), (12, 13, LastDay) })
        {
            var match = new Fixture { competitiontype = (int)CompetitionType.League, CompetitionID = ChosenLeague.ConferenceLeague };
            match.SetTeams(home, away);
            world.Game.g_season.Schedule.AddFixture(match, day);
        }
        Playoffs.SetMLSPlayoffDatesForStartOfSeason();
        var planned = Playoffs.GetPlaceholders().ToList();
        Playoffs.StartMLSPlayOffs();
        Assert.Equal(Playoffs.RoundTurnsDictionary[0].turnList[0].Date, planned[0].Dates[0]);
        Assert.Equal(Playoffs.MLSPlayoffsEndDate, planned[^1].Dates[0]);
    }

    /// <summary>
    /// Whoever has reached the final has been told its day when that of the clubs' world cup, some days before it, is planned.
    /// </summary>
    [Theory]
    [InlineData(-2, 0)]
    [InlineData(-1, 2)]
    public void TheFinalStaysOnItsDayUnlessAClubPlaysNextToIt(int other, int moved)
    {
        while (Playoffs.CurrentRound < 3)
            Play(
                Playoffs
                    .RoundTurnsDictionary[Playoffs.CurrentRound]
                    .turnList[Playoffs.CurrentTurnIx]
                    .Fixture.First(match => !match.IsPlayed),
                1,
                0
            );
        var final = Playoffs.RoundTurnsDictionary[3].turnList[0].Fixture[0];
        var day = Playoffs.MLSPlayoffsEndDate.Date;
        var cup = new Fixture { competitiontype = (int)CompetitionType.Continental, CompetitionID = (int)CompetitionID.ClubWorldCup };
        cup.SetTeams(final.HomeTeamID, 13);
        world.Game.g_season.Schedule.AddFixtureWithReschedule(cup, day.AddDays(other).AddHours(20));
        Assert.Equal(day.AddDays(moved), final.Time.Date);
    }

    private static string Pairs(byte round) =>
        string.Join(' ', Playoffs.RoundTurnsDictionary[round].turnList[0].Fixture.Select(match => string.Join('-', match.TeamIDs)).Order());

    private void Play(Fixture match, byte home, byte away, sbyte penaltiesHome = -1, sbyte penaltiesAway = -1)
    {
        world.Game.CurrentDate = match.Time.AddHours(2);
        match.score = [home, away];
        match.setPenalties(penaltiesHome, penaltiesAway);
        match.isPlayed = true;
        Playoffs.PostFixture(match);
    }
}
