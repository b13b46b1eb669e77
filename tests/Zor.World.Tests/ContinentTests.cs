namespace Zor.World.Tests;

/// <summary>Continental competitions: which clubs enter, who meets whom, and who goes through.</summary>
[Collection(ProcessWide.Name)]
public sealed class ContinentTests : IDisposable
{
    private const string LastSeason = "2023/2024";
    private const int ClubsOfCountry = 12;
    private const int First = (int)CompetitionID.UefaChampionsLeague,
        Second = (int)CompetitionID.UefaEuropaLeague,
        Third = (int)CompetitionID.UefaConferenceLeague;

    private readonly PlainWorld world = new();
    private readonly Game game;

    public ContinentTests()
    {
        game = world.Game;
        game.g_season.SeasonID = LastSeason;
        foreach (int id in new[] { First, Second, Third })
            AddCompetition(id);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void ClubsRoundsAndContinentsAreLookedUp()
    {
        foreach (short id in (short[])[3, 12, 13])
            world.Club(id);
        game.g_ClubDataLastClubIndex = 13;
        Assert.Equal(["CLUB 12"], Helpers.SearchForClub("club 1"));
        Assert.Equal(
            ["Round of 16", "Quarter-final", "Semi-final", "Third-place play-off", "Final", ""],
            Enumerable.Range(0, 6).Select(Helpers.GetInternationalCupRoundText)
        );
        Assert.Equal([1, 2, 3, 4, 5, 6], Helpers.GetAllContinents());
        Assert.Equal(["First team", "Squad", "Youth"], Enumerable.Range(0, 3).Select(Helpers.GetScoutForString));
    }

    /// <summary>Last season's two winners by country and final place, and how many of them had qualified already.</summary>
    [Theory]
    [InlineData("ESP 1", "GER 2", ContinentalWinnersQualifyStatus.Both)]
    [InlineData("ESP 1", "ITA 6", ContinentalWinnersQualifyStatus.One)]
    [InlineData("NED 5", "ENG 2", ContinentalWinnersQualifyStatus.One)]
    [InlineData("GRE 1", "BEL 8", ContinentalWinnersQualifyStatus.None)]
    public void EveryPlaceInEuropeHasAClubOfItsOwn(string champion, string second, ContinentalWinnersQualifyStatus expected)
    {
        AddCountries(
            Constants.ChampionsLeagueQualifiers.Values,
            Constants.ChampionsLeagueGroupQualifiers.Values,
            Constants.EuropaLeagueQualifiers.Values,
            Constants.EuropaLeagueGroupStageQualifiers.Values,
            Constants.EuropaConferenceLeagueQualifiers.Values,
            Constants.EuropaConferenceLeagueGroupStageQualifiers.Values
        );
        SetHolder(First, ClubOf(champion));
        SetHolder(Second, ClubOf(second));
        game.g_competitions[Third].Honours[2024] = ClubOf("DEN 7");
        string season = game.g_season.SeasonID;
        var (one, two, three) = (game.g_competitions[First], game.g_competitions[Second], game.g_competitions[Third]);
        one.PopulateChampionsLeagueGroupStageAutomaticClubs(season);
        one.PopulateChampionsLeagueQualifierClubs(season);
        two.PopulateEuropaLeagueGroupStageAutomaticClubs(season);
        two.PopulateEuropaLeagueQualifierClubs(season, Constants.EuropaLeagueQualifiers);
        three.PopulateEuropaConferenceLeagueGroupStageAutomaticClubs(season);
        three.PopulateEuropaLeagueQualifierClubs(season, Constants.EuropaConferenceLeagueQualifiers);

        Assert.Equal(expected, one.WinnerQualifyStatus);
        Assert.Contains(ClubOf(champion), one.ClubIDs);
        Assert.Contains(ClubOf(second), one.ClubIDs);
        Assert.Contains(ClubOf("DEN 7"), two.ClubIDs);
        Assert.Equal(
            [26, 24, 20, 24, 20, 24],
            new[] { one, two, three }.SelectMany(competition => new[] { competition.ClubIDs.Count, competition.Qualifiers.InCup.Count })
        );
        var all = new[] { one, two, three }.SelectMany(competition => competition.ClubIDs.Concat(competition.Qualifiers.InCup)).ToList();
        Assert.Equal(all.Count, all.Distinct().Count());
        Assert.DoesNotContain((short)0, all);
    }

    /// <summary>If one club holds both titles, the champion of another country gets the second place.</summary>
    [Theory]
    [InlineData("BRA 3", "COL 9")]
    [InlineData("BRA 12", "BRA 12")]
    [InlineData("URU 1", "URU 1")]
    public void SouthAmericaSendsItsBestAndItsTitleHolders(string champion, string second)
    {
        AddCountries([Constants.CONST_COPA_LIB_GROUPS.Keys]);
        SetHolder((int)CompetitionID.CopaLibertadores, ClubOf(champion));
        SetHolder((int)CompetitionID.CopaSudamerica, ClubOf(second));
        var competition = AddCompetition((int)CompetitionID.CopaLibertadores);
        competition.PopulateCopaLibGroupClubs(game.g_season.SeasonID);
        Assert.Equal(32, competition.ClubIDs.Distinct().Count());
        Assert.Equal(32, competition.ClubIDs.Count);
        Assert.Contains(ClubOf(champion), competition.ClubIDs);
    }

    [Fact]
    public void WhoeverIsInTheGroupsWaitsForThemWhileOthersQualify()
    {
        var competition = game.g_competitions[First];
        competition.Status = ContinentalCompStatus.Qualifiers;
        (competition.ClubIDs, competition.Qualifiers.InCup) = ([1, 2], [3]);
        Assert.Equal(Translation.GetText("group-stage"), competition.GetRoundName(1));
        Assert.Equal(Translation.GetText("qualifiers"), competition.GetRoundName(3));
        Assert.Equal(Translation.GetText("qualifiers"), competition.GetRoundName());
    }

    [Fact]
    public void GroupsKeepCountriesApartAndAreDrawnTheSameAgain()
    {
        var competition = game.g_competitions[First];
        competition.ClubIDs = [.. Enumerable.Range(1, 32).Select(id => (short)id)];
        foreach (short club in competition.ClubIDs)
            world.Club(club).AssociationID = (short)(club % 7);
        (competition.NumClubs, competition.NumGroups) = (32, 8);
        int chance = game.Random.GetSeed();
        Competition.CreateGroups(competition, "2023/2024");
        var groups = competition.Groups;
        Assert.Equal((8, 32), (groups.Count, groups.SelectMany(group => group.TeamIDs).Distinct().Count()));
        Assert.All(groups, group => Assert.Equal(4, group.TeamIDs.Select(Club.GetAssociationID).Distinct().Count()));
        Assert.All(
            groups.SelectMany(group => group.TeamIDs),
            club =>
            {
                var matches = game.g_season.Schedule.Index.OfTeam(club, GameMode.Club);
                Assert.Equal(
                    (6, 3, 6),
                    (
                        matches.Count,
                        matches.Count(match => match.HomeTeamID == club),
                        matches.Select(match => match.Time.Date).Distinct().Count()
                    )
                );
            }
        );
        Assert.Equal(chance, game.Random.GetSeed());

        game.Random.SetSeed(99);
        Competition.CreateGroups(competition, "2023/2024");
        Assert.Equal(groups.SelectMany(group => group.TeamIDs), competition.Groups.SelectMany(group => group.TeamIDs));
        for (int draw = 0; draw < 100; draw++)
            Assert.All(
                competition.DrawGroups(competition.ClubIDs),
                group => Assert.Equal(4, group.Select(Club.GetAssociationID).Distinct().Count())
            );
    }

    /// <summary>The goals of both legs, home side first, and the shoot-out after the second.</summary>
    [Theory]
    [InlineData(2, 0, 1, 0, -1, -1, true)]
    [InlineData(1, 0, 3, 1, -1, -1, false)]
    [InlineData(2, 1, 1, 0, 4, 3, false)]
    [InlineData(2, 1, 1, 0, 3, 4, true)]
    [InlineData(0, 0, 1, 1, 5, 4, false)]
    public void ATieOfTwoLegsGoesToTheBetterSide(
        byte home1,
        byte away1,
        byte home2,
        byte away2,
        sbyte penaltiesHome,
        sbyte penaltiesAway,
        bool doFirstHostsGoOn
    )
    {
        var competition = game.g_competitions[First];
        competition.Status = ContinentalCompStatus.AwaitingCupDraw;
        competition.Cup.InCup = [1, 2, 3, 4];
        competition.Cup.InCup.ForEach(club => world.Club(club));
        competition.Cup.Turn = [new Turn(), new Turn()];
        Competition.DrawNextRound(First, 1);
        var (first, second) = (competition.Cup.Turn[2].Fixture, competition.Cup.Turn[3].Fixture);
        Assert.Equal(
            first.Select(match => (match.HomeTeamID, match.AwayTeamID)),
            second.Select(match => (match.AwayTeamID, match.HomeTeamID))
        );
        first.ForEach(match => Play(match, home1, away1));
        Assert.Equal(4, competition.Cup.InCup.Count);
        second.ForEach(match => Play(match, home2, away2, penaltiesHome, penaltiesAway));
        Assert.Equal(first.Select(match => doFirstHostsGoOn ? match.HomeTeamID : match.AwayTeamID).Order(), competition.Cup.InCup.Order());
        Assert.Equal(ContinentalCompStatus.AwaitingCupDraw, competition.Status);

        Competition.DrawNextRound(First, competition.CurrentCupTurnID);
        var final = Assert.Single(competition.Cup.Turn[4].Fixture);
        Assert.True(final.finalCompetitionFixture && competition.IsFixtureFinal(final));
        Play(final, 1, 1, 2, 4);
        Assert.Equal([final.AwayTeamID], competition.Cup.InCup);
        Assert.Equal(final.AwayTeamID, Competition.GetLastWinnerClubID(First));
        Assert.Equal(final.AwayTeamID, game.g_continental_seasonlog[First][competition.SeasonID]);
    }

    /// <summary>The loser of a play-off drops to the next competition; from the last one he is out.</summary>
    [Theory]
    [InlineData(First, Second)]
    [InlineData(Second, Third)]
    [InlineData(Third, -1)]
    public void LosersOfThePlayoffsPlayOneCompetitionBelow(int id, int below)
    {
        var competition = game.g_competitions[id];
        competition.Status = ContinentalCompStatus.AwaitingPlayoffDraw;
        competition.QualifiersConfig = [Round(4, 1), Round(4, 2)];
        competition.Qualifiers.Turn = [new Turn(), new Turn()];
        competition.Qualifiers.InCup = [1, 2, 3, 4];
        competition.ClubIDs = [.. Enumerable.Range(5, 30).Select(club => (short)club)];
        for (short club = 1; club <= 34; club++)
            world.Club(club).AssociationID = club;
        (competition.NumClubs, competition.NumGroups) = (32, 8);
        competition.DrawPlayoffRound();
        var hosts = competition.Qualifiers.Turn[2].Fixture.ConvertAll(match => match.HomeTeamID);
        foreach (var match in competition.Qualifiers.Turn.Skip(2).SelectMany(turn => turn.Fixture).ToList())
            Play(match, (byte)(hosts.Contains(match.HomeTeamID) ? 2 : 0), (byte)(hosts.Contains(match.AwayTeamID) ? 1 : 0));
        Assert.Equal(ContinentalCompStatus.GroupStage, competition.Status);
        Assert.Equal(8, competition.Groups.Count);
        Assert.Equal(hosts.Order(), competition.Groups.SelectMany(group => group.TeamIDs).Where(club => club <= 4).Order());
        short[] losers = [.. new short[] { 1, 2, 3, 4 }.Except(hosts)];
        Assert.Equal(
            below < 0 ? [] : losers,
            game.g_competitions.Values.Where(other => other.ID != id).SelectMany(other => other.ClubIDs).Order()
        );
        Assert.True(below < 0 || game.g_competitions[below].ClubIDs.Count == 2);
    }

    /// <summary>
    /// In the second competition the runners-up first meet the third-placed clubs of the first one. The winners play the group winners, who
    /// are at home in the first leg.
    /// </summary>
    [Fact]
    public void GroupWinnersOfTheSecondCompetitionWaitForARound()
    {
        FinishGroups(First, 1);
        FinishGroups(Second, 101);
        var competition = game.g_competitions[Second];
        Competition.DrawCupFromGroups(Second);
        var winners = competition.Groups.ConvertAll(group => group.ClubAt(0));
        Assert.Equal(winners, competition.Cup.GroupWinners);
        foreach (var (group, match) in competition.Cup.Turn[0].Fixture.Index())
            Assert.Equal(
                (competition.Groups[group].ClubAt(1), game.g_competitions[First].Groups[group ^ 1].ClubAt(2)),
                (match.HomeTeamID, match.AwayTeamID)
            );
        foreach (var match in competition.Cup.Turn.SelectMany(turn => turn.Fixture).ToList())
            Play(match, 1, 0, 4, 2);
        Competition.DrawNextRound(Second, competition.CurrentCupTurnID);
        Assert.Equal(winners.Order(), competition.Cup.Turn[2].Fixture.Select(match => match.HomeTeamID).Order());
        Assert.Equal((16, 0), (competition.Cup.InCup.Count, competition.Cup.GroupWinners.Count));
    }

    /// <summary>The final is played at the ground of the first semi-final; a draw leads to a shoot-out.</summary>
    [Fact]
    public void TheWorldCupOfClubsHasTwoSemiFinalsAndAFinal()
    {
        var competition = AddCompetition((int)CompetitionID.ClubWorldCup);
        competition.Status = ContinentalCompStatus.WorldSemiStage;
        competition.Cup.InCup = [1, 2, 3, 4];
        competition.Cup.InCup.ForEach(club => world.Club(club));
        var day = PlainWorld.Start.AddMonths(5).AddHours(20);
        competition.Cup.Turn =
        [
            new Turn { Date = day, Fixture = [Match(competition.ID, 1, 2, day, 15), Match(competition.ID, 3, 4, day, 651)] },
        ];
        Assert.All(competition.Cup.Turn[0].Fixture, match => Assert.True(match.GetFixtureHelper().GoesToPenaltiesIfTied));
        Play(competition.Cup.Turn[0].Fixture[0], 1, 1, 3, 5);
        Assert.Single(competition.Cup.Turn);
        Play(competition.Cup.Turn[0].Fixture[1], 2, 0);
        var final = Assert.Single(competition.Cup.Turn[1].Fixture);
        Assert.Equal((2, 3, 15, day.AddDays(2)), (final.HomeTeamID, final.AwayTeamID, final.stadiumid, final.Time));
    }

    /// <summary>The save holds each match twice, in the calendar and in its competition; after loading, both must be one object.</summary>
    [Fact]
    public void AfterALoadCompetitionsAndTheCalendarShareTheirMatches()
    {
        var day = PlainWorld.Start.AddDays(50).AddHours(20);
        for (short club = 1; club <= 6; club++)
            world.Club(club);
        Fixture[] copies = [Match(First, 1, 2, day), Match(First, 3, 4, day), Match(First, 5, 6, day)];
        var competition = game.g_competitions[First];
        competition.Groups = [new CupGroup { Turns = [new Turn { Fixture = [copies[0]] }] }];
        competition.Cup.Turn = [new Turn { Fixture = [copies[1]] }];
        competition.Qualifiers.Turn = [new Turn { Fixture = [copies[2]] }];
        game.g_season.Schedule.AddFixture(Match(First, 1, 2, day), day);
        game.g_season.Schedule.AddFixture(Match(First, 3, 4, day), day);
        Competition.RefreshScheduleAfterGameLoad();
        Fixture[] shared =
        [
            competition.Groups[0].Turns[0].Fixture[0],
            competition.Cup.Turn[0].Fixture[0],
            competition.Qualifiers.Turn[0].Fixture[0],
        ];
        Assert.Equal(3, game.g_season.Schedule.DEBUG_GetScheduledGamesCount());
        Assert.All(
            shared,
            match =>
                Assert.Contains(
                    game.g_season.Schedule.Index.OfTeam(match.HomeTeamID, GameMode.Club),
                    other => ReferenceEquals(other, match)
                )
        );
    }

    private static ContinentalRound Round(byte teams, int legs) =>
        new()
        {
            NumTeams = teams,
            NumLegs = (byte)legs,
            FixtureWeekNums = [.. Enumerable.Range(0, legs).Select(leg => PlainWorld.Start.AddDays(40 + 7 * leg))],
        };

    private static Fixture Match(int competition, short home, short away, DateTime time, int stadium = 0)
    {
        var match = new Fixture
        {
            competitiontype = (int)CompetitionType.Continental,
            CompetitionID = competition,
            Time = time,
        };
        match.SetTeamsAndStadium(home, away);
        match.stadiumid = stadium;
        return match;
    }

    private static void Play(Fixture match, byte home, byte away, sbyte penaltiesHome = -1, sbyte penaltiesAway = -1)
    {
        match.InitPreMatch();
        match.score = [home, away];
        match.setPenalties(penaltiesHome, penaltiesAway);
        match.isPlayed = true;
        Competition.PostFixture(match, match.Time);
    }

    private Competition AddCompetition(int id) =>
        game.g_competitions[id] = new Competition
        {
            ID = id,
            Name = $"Competition {id}",
            SeasonID = LastSeason,
            GroupStageConfig =
            [
                new ContinentalRound
                {
                    NumTeams = 32,
                    FixtureWeekNums = [.. Enumerable.Range(0, 6).Select(day => PlainWorld.Start.AddDays(70 + 14 * day))],
                },
            ],
            QualifiersConfig = [Round(24, 2), Round(12, 2)],
        };

    /// <summary>Ends eight groups, with the clubs in the order of their ids.</summary>
    private void FinishGroups(int id, short firstClub)
    {
        var competition = game.g_competitions[id];
        competition.Status = ContinentalCompStatus.GroupStageComplete;
        for (int number = 0; number < 8; number++)
        {
            short[] clubs = [.. Enumerable.Range(firstClub + 4 * number, 4).Select(club => (short)club)];
            Array.ForEach(clubs, club => world.Club(club));
            var group = new CupGroup
            {
                TeamIDs = [.. clubs],
                ClubIndex = [3, 1, 0, 2],
                NumClubs = 4,
            };
            foreach (short home in clubs)
            foreach (short away in clubs.Where(other => other != home))
            {
                var match = Match(id, home, away, PlainWorld.Start.AddDays(80));
                match.score = [(byte)(home < away ? 1 : 0), (byte)(home < away ? 0 : 1)];
                match.isPlayed = true;
                group.Turns[0].Fixture.Add(match);
            }
            competition.Groups.Add(group);
        }
    }

    /// <summary>
    /// Adds countries with one past season. The clubs of a country are numbered from the country's id on, in the order of its table.
    /// </summary>
    private void AddCountries(params IEnumerable<IEnumerable<string>>[] tables)
    {
        game.g_season.SeasonID = "2024/2025";
        game.CurrentDate = PlainWorld.Start.AddYears(1);
        foreach (var (place, code) in tables.SelectMany(table => table).SelectMany(codes => codes).Append("ESP").Distinct().Index())
        {
            short country = (short)(100 * (place + 1));
            game.g_CountryData[country] = new CountryData
            {
                Code = code,
                Name = code,
                ContinentId = (int)Continent.Europe,
            };
            List<short> clubs = [.. Enumerable.Range(country, ClubsOfCountry).Select(club => (short)club)];
            clubs.ForEach(club => world.Club(club).AssociationID = country);
            game.g_LeagueData[country] = new LeagueData
            {
                Id = country,
                AssociationID = country,
                Division = 1,
                SeasonOneStart = 7,
                SeasonOneEnd = 6,
                ClubIDs = clubs,
                NumTeams = ClubsOfCountry,
            };
            game.ChosenCountries.Add(country);
            var log = Season.CreateOrGetSeasonLog(country, LastSeason);
            log.Leagues = [new PromotionLog { AllLeaguePositions = clubs, PromotedClubs = [.. clubs.Take(8)] }];
        }
        world.ManageClub(100);
    }

    private void SetHolder(int competition, short club)
    {
        game.g_continental_seasonlog[competition] = new ContinentalSeasonLogDictionary();
        game.g_continental_seasonlog[competition].Add(LastSeason, club);
    }

    /// <summary>The club at a place such as "ESP 1".</summary>
    private short ClubOf(string place) =>
        (short)(
            game.g_CountryData.First(country => country.Value.Code == place[..3]).Key
            + int.Parse(place[4..], System.Globalization.CultureInfo.InvariantCulture)
            - 1
        );
}
