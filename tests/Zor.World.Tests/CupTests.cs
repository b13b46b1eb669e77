namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class CupTests : IDisposable
{
    private const int CupId = 5;

    private readonly PlainWorld world = new();
    private readonly Cup cup = new()
    {
        AssocID = 1,
        CupDataID = CupId,
        CupOrderIndex = 1,
    };

    public CupTests()
    {
        world.AddLeague(1);
        for (short club = 1; club <= 24; club++)
            world.Club(club);
        var data = new CupData
        {
            CupDataID = CupId,
            Name = "Abecian Cup",
            CountryCode = "ABC",
            CupOrderIndex = 1,
        };
        world.Game.g_CupData[CupId] = data;
        cup.Honours = data.Honours;
        world.Game.g_season.Cups.Add(cup);
    }

    public void Dispose() => world.Dispose();

    /// <summary>Rounds as the data name them, and as older careers have saved them.</summary>
    [Theory]
    [InlineData("2", "2nd round")]
    [InlineData("semi-final", "Semi-final")]
    [InlineData("12th round", "12th round")]
    [InlineData("Quarter-final", "Quarter-final")]
    public void ARoundIsToldInTheLanguageOfTheDay(string kept, string told)
    {
        cup.RoundNames[1] = kept;
        Assert.Equal(told, cup.GetRoundName(1));
    }

    [Fact]
    public void FinalsArePlayedOnTheLargestGroundAlsoTheUsers()
    {
        for (short ground = 1; ground <= 3; ground++)
        {
            world.Game.g_StadiumData[ground] = new StadiumData { CountryDataID = 1, Size = 90_000 - ground };
            world.Game.g_ClubData[ground].StadiumDataID = ground;
        }
        world.ManageClub(1);
        Assert.Equal(1, Cup.GetCupFinalStadiumID(CupId));
    }

    /// <summary>
    /// Club 20 has ball 1. Among many balls it watches those of its rivals, or else the others of the first three; among few, all others.
    /// </summary>
    [Theory]
    [InlineData(12, "9 11", "9 11")]
    [InlineData(12, "", "2 3")]
    [InlineData(8, "7", "2 3 4 5 6 7 8")]
    public void EachClubKnowsTheBallsToLookOutFor(int balls, string rivals, string expected)
    {
        const short Own = 20;
        cup.InCup = [Own, .. Enumerable.Range(2, balls - 1).Select(club => (short)club)];
        world.Game.g_ClubData[Own].Rivals = [.. rivals.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(short.Parse)];
        string words = Cup.GetImportantBallNumbersString(Cup.GetBallNumbers(cup), Own);
        Assert.Equal(
            expected.Split(' ').Select(ball => $"{Club.GetLink(short.Parse(ball))}: ball {ball}"),
            words.Split('\n', StringSplitOptions.RemoveEmptyEntries)
        );
        // The user also reads which ball is his, and not the first three, which mean nothing to him.
        bool knowsThem = balls == 8 || rivals != "";
        Assert.Equal(
            $"{Club.GetLink(Own)}: ball 1\n{(knowsThem ? words : "")}".TrimEnd(),
            Cup.GetBallNumbersForUser(Cup.GetBallNumbers(cup), Own)
        );
    }

    /// <summary>Each round as four numbers: its clubs, those that enter in it, those without a match, and the legs.</summary>
    [Theory]
    [InlineData("8 8 0 1", "4 0 0 1", "2 0 0 1")]
    [InlineData("4 4 0 1", "8 6 0 1", "4 0 0 2", "2 0 0 1")]
    [InlineData("4 4 0 1", "6 4 2 1", "4 0 0 1", "2 0 0 2")]
    [InlineData("16 16 0 1", "8 0 0 2", "8 4 0 1", "4 0 0 2", "2 0 0 1")]
    public void EachRoundHasItsClubsUntilOneIsLeft(params string[] rounds)
    {
        LayOut(rounds);
        for (byte round = 0; round < cup.NumRounds; round++)
        {
            Assert.Equal(round, cup.CurrentRound);
            Assert.Equal(cup.NumTeamsPerRound[round], cup.InCup.Distinct().Count());
            int legs = cup.LegsForRound[round],
                last = cup.CurrentTurnIx + legs - 1;
            var matches = cup.Turn[cup.CurrentTurnIx].Fixture;
            Assert.Equal((cup.NumTeamsPerRound[round] - cup.ByesForRound[round]) / 2, matches.Count);
            Assert.Equal(matches.Count * 2, matches.SelectMany(match => match.TeamIDs).Distinct().Count());
            for (int turn = cup.CurrentTurnIx; turn <= last; turn++)
            {
                Assert.False(cup.DrawIsDue);
                Assert.Equal(turn, cup.CurrentTurnIx);
                Assert.Equal(turn == last, Cup.IsCurrentRoundSecondLeg(cup));
                foreach (var match in cup.Turn[turn].Fixture)
                    Play(match, 1, 0);
            }
            Assert.Equal(round < cup.NumRounds - 1, cup.DrawIsDue);
            Cup.DrawNextRoundIfDue();
        }
        Assert.Equal(cup.Honours[2023], Assert.Single(cup.InCup));
        Assert.Empty(cup.TeamsLeftToJoin);
        Assert.DoesNotContain(cup.InCup[0], Season.CreateOrGetSeasonLog(1, "2023/2024").CupRunnersUp.Values);
    }

    /// <summary>He sees the draws of his country even when his own club is out. Who meets in a final needs no draw.</summary>
    [Fact]
    public void TheCalendarStopsForEveryDrawInTheUsersCountry()
    {
        LayOut("8 8 0 1", "4 0 0 1", "2 0 0 1");
        var calendar = GameLoopController.Instance;
        short beaten = cup.Turn[0].Fixture[0].AwayTeamID;
        foreach (bool stops in new[] { true, false })
        {
            cup.Turn[cup.CurrentTurnIx].Fixture.ForEach(match => Play(match, 1, 0));
            world.ManageClub(beaten);
            calendar.Reset();
            Cup.DrawNextRoundIfDue();
            Assert.Equal(stops, calendar.IsPaused);
        }
    }

    /// <summary>The last value says whether the home club of the deciding match goes through.</summary>
    [Theory]
    [InlineData(1, 0, 0, 2, 1, -1, -1, true)]
    [InlineData(1, 0, 0, 1, 1, 3, 4, false)]
    [InlineData(1, 0, 0, 1, 1, 5, 4, true)]
    [InlineData(2, 1, 0, 2, 0, -1, -1, true)]
    [InlineData(2, 2, 0, 1, 0, -1, -1, false)]
    [InlineData(2, 2, 1, 1, 0, 4, 2, true)]
    [InlineData(2, 2, 1, 1, 0, 2, 4, false)]
    [InlineData(2, 1, 1, 0, 0, -1, -1, false)]
    public void ATieGoesToTheBetterSide(
        byte legs,
        byte home1,
        byte away1,
        byte home2,
        byte away2,
        sbyte penaltiesHome,
        sbyte penaltiesAway,
        bool homeWins
    )
    {
        LayOut("4 4 0 1", $"4 2 0 {legs}", "2 0 0 1");
        cup.Turn[0].Fixture.ForEach(match => Play(match, 1, 0));
        Cup.DrawNextRoundIfDue();
        if (legs == 2)
            cup.Turn[1].Fixture.ForEach(match => Play(match, home1, away1));
        var deciding = cup.Turn[legs].Fixture;
        deciding.ForEach(match => Play(match, home2, away2, penaltiesHome, penaltiesAway));
        Assert.Equal(deciding.Select(match => homeWins ? match.HomeTeamID : match.AwayTeamID).Order(), cup.InCup.Order());
        Assert.True(cup.DrawIsDue);
    }

    /// <summary>The club keeps the title, but a manager who was sacked before the final gets no part in it.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void ACupIsWonByWhoeverLeadsTheClub(bool isSacked, int titles)
    {
        LayOut("2 2 0 1");
        short winner = cup.Turn[0].Fixture[0].HomeTeamID;
        world.Club(winner).LeagueID = 1;
        var user = new ManagedClub
        {
            ClubID = winner,
            AssociationID = 1,
            BalanceSheet = [new BalanceSheet()],
        };
        world.Game.managedClub = [user];
        world.Game.ManagedClubProfile = new ManagedClubProfile(winner);
        user.sacked = isSacked;
        Play(cup.Turn[0].Fixture[0], 1, 0);
        Assert.Equal(winner, cup.Honours[2023]);
        Assert.Equal(titles, world.Game.ManagedClubProfile.GetSeasonTrophyCount(winner, "2023/2024"));
    }

    [Fact]
    public void ADrawThatCannotBeMadeIsMadeLater()
    {
        LayOut("4 4 0 1", "4 2 0 1", "2 0 0 1");
        cup.Turn[0].Fixture.ForEach(match => Play(match, 1, 0));
        var waiting = cup.TeamsLeftToJoin;
        var others = world.Game.g_LeagueData[1].ClubIDs;
        (cup.TeamsLeftToJoin, world.Game.g_LeagueData[1].ClubIDs) = ([], []);
        Assert.Equal(DateTime.MinValue, Cup.DrawNextRound(cup));
        Assert.Equal((0, 0, true, 2), (cup.CurrentRound, cup.CurrentTurnIx, cup.DrawIsDue, cup.InCup.Count));

        (cup.TeamsLeftToJoin, world.Game.g_LeagueData[1].ClubIDs) = (waiting, others);
        Assert.Equal(cup.Turn[1].Date, Cup.DrawNextRound(cup));
        Assert.Equal((1, 1, false, 4), (cup.CurrentRound, cup.CurrentTurnIx, cup.DrawIsDue, cup.InCup.Count));
    }

    /// <summary>If one club has won both league and cup, it meets the second of the league.</summary>
    [Theory]
    [InlineData(2, 1, new short[] { 1, 2 })]
    [InlineData(2, 3, new short[] { 1, 3 })]
    [InlineData(4, 3, new short[] { 1, 3, 2, 7 })]
    [InlineData(4, 1, new short[] { 1, 2, 7, 3 })]
    public void TheBestOfLastSeasonPlayForTheSuperCup(byte places, short cupWinner, short[] expected)
    {
        world.Game.CurrentDate = PlainWorld.Start.AddYears(1);
        var log = Season.CreateOrGetSeasonLog(1, "2023/2024");
        log.Leagues = [new PromotionLog { AllLeaguePositions = [1, 2, 3, 4, 5] }];
        log.CupWinners = [cupWinner];
        log.CupRunnersUp[CupId] = 7;
        cup.LeagueTeamsForRound[0] = places;
        Cup.CreateClubListForShield(cup);
        Assert.Equal(expected, cup.TeamsLeftToJoin.Select(entrant => entrant.ClubId));
    }

    /// <summary>
    /// The weakest of each division come first: by last season's tables, or by the forecast before there are any. Club 5 has been
    /// relegated.
    /// </summary>
    [Theory]
    [InlineData(0, new short[] { 3, 5, 1, 4, 2 })]
    [InlineData(1, new short[] { 1, 2, 3, 4, 5 })]
    public void TheBestClubsEnterLast(int seasonsBefore, short[] expected)
    {
        world.Game.g_LeagueData[1].ClubIDs = [1, 2, 3, 4, 5];
        world.Game.g_LeagueData[1].NumTeams = 5;
        var league = world.PlayLeague(1);
        league.PredictedStandings = [.. new short[] { 2, 4, 1, 5, 3 }.Select(id => new ClubRating { ClubID = id })];
        var log = Season.CreateOrGetSeasonLog(1, "2023/2024");
        log.Leagues = [new PromotionLog { AllLeaguePositions = [5] }, new PromotionLog { AllLeaguePositions = [4, 3, 2, 1] }];
        world.Game.CurrentDate = PlainWorld.Start.AddYears(seasonsBefore);
        cup.LeagueTeamsForRound[0] = 5;
        Cup.CreateClubListForKnockoutCup(cup);
        Assert.Equal(expected, cup.TeamsLeftToJoin.Select(entrant => entrant.ClubId));
    }

    /// <summary>Lays out the rounds as the plan would: the first one drawn, the others waiting.</summary>
    private void LayOut(params string[] rounds)
    {
        short next = 1;
        var day = PlainWorld.Start.AddHours(15);
        foreach (var (round, plan) in rounds.Select(round => round.Split(' ').Select(byte.Parse).ToArray()).Index())
        {
            byte key = cup.NumRounds++;
            cup.NumTeamsPerRound.Add(plan[0]);
            (cup.LeagueTeamsForRound[key], cup.ByesForRound[key], cup.LegsForRound[key]) = (plan[1], plan[2], plan[3]);
            for (int i = 0; i < plan[1]; i++, next++)
                if (round == 0)
                    cup.InCup.Add(next);
                else
                    cup.TeamsLeftToJoin.Add(new CupTeamsInfo { ClubId = next });
            for (int leg = 0; leg < plan[3]; leg++, day = day.AddDays(14))
                cup.Turn.Add(
                    new Turn
                    {
                        Date = day,
                        Fixture =
                        [
                            .. Enumerable
                                .Range(0, (plan[0] - plan[2]) / 2)
                                .Select(_ => new Fixture
                                {
                                    countryid = 1,
                                    competitiontype = (int)CompetitionType.Cup,
                                    CompetitionID = CupId,
                                }),
                        ],
                    }
                );
        }
        foreach (var (place, match) in cup.Turn[0].Fixture.Index())
        {
            match.SetTeamsAndStadium(cup.InCup[2 * place], cup.InCup[2 * place + 1]);
            world.Game.g_season.Schedule.AddFixture(match, cup.Turn[0].Date);
        }
    }

    private void Play(Fixture match, byte home, byte away, sbyte penaltiesHome = -1, sbyte penaltiesAway = -1)
    {
        world.Game.CurrentDate = match.Time;
        match.InitPreMatch();
        match.score = [home, away];
        match.setPenalties(penaltiesHome, penaltiesAway);
        match.isPlayed = true;
        Cup.PostFixture(match, match.Time);
    }
}
