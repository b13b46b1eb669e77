namespace Zor.World.Tests;

/// <summary>Tournaments of national teams, played by the plans of the real world: in each group the team drawn first wins all its matches, and so on down.</summary>
[Collection(ProcessWide.Name)]
public sealed class TournamentTests : IDisposable
{
    private static readonly (Continent Continent, int Teams)[] nations =
    [
        (Continent.Europe, 24),
        (Continent.Asia, 16),
        (Continent.Africa, 5),
        (Continent.SouthAmerica, 5),
        (Continent.NorthAmerica, 3),
        (Continent.Australia, 1),
    ];

    private readonly string? filesBefore = Assets.World;
    private readonly PlainWorld world = new();
    private readonly Game game;

    public TournamentTests(RealWorld real)
    {
        Assets.World = real.Files;
        game = world.Game;
        short id = 300;
        foreach (var (continent, teams) in nations)
            for (int team = 0; team < teams; team++)
                AddTeam(id++, continent, rating: (byte)(90 - team));
        AddHost(Germany, Continent.Europe);
        AddHost(SaudiArabia, Continent.Asia);
        AddHost(UnitedStates, Continent.NorthAmerica);
    }

    private const short Germany = 81,
        SaudiArabia = 120,
        UnitedStates = 233;

    public void Dispose()
    {
        world.Dispose();
        Assets.World = filesBefore;
    }

    [Theory]
    [InlineData(CompetitionID.FifaWorldCup, 2026, UnitedStates, 32, 8, 64, "A1-B2 A2-B1 C1-D2 C2-D1 E1-F2 E2-F1 G1-H2 G2-H1")]
    [InlineData(CompetitionID.Euros, 2024, Germany, 24, 6, 51, "A1-C2 A2-B2 A3-B1 B3-C1 C3-F1 D1-F2 D2-E2 D3-E1")]
    [InlineData(CompetitionID.AfcAsianCup, 2027, SaudiArabia, 16, 4, 31, "A1-B2 A2-B1 C1-D2 C2-D1")]
    public void TheBestOfTheGroupsPlayForTheTitle(
        CompetitionID id,
        int year,
        short host,
        int teams,
        int groups,
        int matches,
        string firstRound
    )
    {
        var tournament = Begin(id, year, teams, groups);
        Assert.Equal(host, tournament.Groups[0].TeamIDs[0]);
        Assert.Equal(teams, tournament.ClubIDs.Distinct().Count());
        var calendar = game.g_season.Schedule.Index.OfCompetition(CompetitionType.International, (int)id).ToList();
        Assert.Equal(matches, calendar.Count);

        foreach (short team in tournament.ClubIDs)
            game.g_InternationalTeam[team].InternationalDutyEnd = tournament.EndDate.AddDays(1);
        foreach (var match in calendar.Where(match => match.StageName == InternationalConfig.GroupStage))
            Play(match, isHomeWinner: PlaceOf(tournament, match.HomeTeamID)[1] < PlaceOf(tournament, match.AwayTeamID)[1]);
        Assert.Equal(ContinentalCompStatus.CupStage, tournament.Status);
        var stage = calendar.Find(match => match.StageName != InternationalConfig.GroupStage)!.StageName;
        Assert.Equal(
            firstRound,
            string.Join(
                ' ',
                calendar
                    .Where(match => match.StageName == stage)
                    .Select(match => string.Join('-', match.TeamIDs.Select(team => PlaceOf(tournament, team)).Order()))
                    .Order()
            )
        );
        Assert.All(
            tournament.ClubIDs,
            team =>
                Assert.Equal(
                    tournament.Cup.InCup.Contains(team),
                    game.g_InternationalTeam[team].InternationalDutyEnd > game.CurrentDate.AddDays(2)
                )
        );

        short beaten = tournament.ClubIDs.First(team => !tournament.Cup.InCup.Contains(team));
        Assert.Null(game.g_InternationalTeam[beaten].CurrentOrNextCompetition());

        foreach (var match in calendar.Where(match => !match.IsPlayed))
        {
            bool isForThirdPlace = match.StageName == InternationalConfig.ThirdPlace;
            Assert.All(
                match.TeamIDs.Select(id => game.g_InternationalTeam[id]),
                team =>
                    Assert.Equal(
                        (true, true, isForThirdPlace),
                        (team.InternationalDutyEnd > match.Time, team.HasMatchesLeft, team.PlaysForThirdPlace)
                    )
            );
            Play(match, isHomeWinner: true);
        }
        var final = calendar[^1];
        Assert.Equal(
            (ContinentalCompStatus.InternationalFinal, final.HomeTeamID, final.HomeTeamID),
            (tournament.Status, tournament.Winner, tournament.Honours[(short)year])
        );
        Assert.DoesNotContain(
            tournament.ClubIDs,
            team => game.g_InternationalTeam[team].InternationalDutyEnd > game.CurrentDate.Date.AddDays(2)
        );

        // In the next year its matches are removed from the calendar.
        game.CurrentDate = new DateTime(year + 1, 3, 1);
        Competition.ProgressCompetitionIfRequired();
        Assert.Equal(ContinentalCompStatus.NotInitialised, tournament.Status);
        Assert.Empty(game.g_season.Schedule.Index.OfCompetition(CompetitionType.International, (int)id));
    }

    [Fact]
    public void TournamentsNeverEndAndTheirHostsTakeTurns()
    {
        var hosts = new InternationalConfig("asia").Data!.Config.PossibleHostAssociations;
        foreach (short host in hosts.Where(host => host != SaudiArabia))
            AddHost(host, Continent.Asia);
        Assert.Equal(
            hosts.Order(),
            new[] { 2071, 2075, 2079, 2083 }.Select(year => Begin(CompetitionID.AfcAsianCup, year, 16, 4).HostAssociation).Order()
        );
        game.CurrentDate = new DateTime(2083, 7, 1);
        Assert.Equal(
            [2086, 2084, 2087],
            new[] { CompetitionID.FifaWorldCup, CompetitionID.Euros, CompetitionID.AfcAsianCup }.Select(id =>
                new Competition { ID = (int)id }
                    .GetStartDateForFutureCompetition()
                    .Year
            )
        );
    }

    [Fact]
    public void PlayersLeaveTheirClubsOnTheEve()
    {
        var tournament = Begin(CompetitionID.Euros, 2024, 24, 6);
        var team = game.g_InternationalTeam[Germany];
        foreach (var (day, isLocked, isAway) in new[] { (6, false, false), (7, true, false), (12, true, false), (13, true, true) })
        {
            game.CurrentDate = new DateTime(2024, 6, day, 9, 0, 0);
            Competition.ProcessInternationalCompSquadSelection();
            Assert.Equal((isLocked, isAway), (team.IsSquadSelectionLocked, team.IsOnInternationalDuty));
        }
        Assert.Equal(tournament.EndDate.AddDays(1), team.InternationalDutyEnd);
    }

    /// <summary>An injured keeper is called up if there is no other, but no outfield player takes his place.</summary>
    [Theory]
    [InlineData(4, 0, 25)]
    [InlineData(2, 1, 25)]
    [InlineData(2, 0, 24)]
    public void ASquadHasThreeKeepersIfTheCountryHas(int keepers, int injured, int expected)
    {
        int next = 1000;
        for (int i = 0; i < keepers + injured + 30; i++)
        {
            bool isKeeper = i < keepers + injured;
            var player = world.Player(isKeeper ? PlayerPosition.GK : PlayerPosition.MC, rating: (byte)(60 + i), id: next++);
            if (isKeeper && i >= keepers)
                game.g_injuredPlayers.AddPlayerInjury(player.Id, game.CurrentDate.AddDays(-1), game.CurrentDate.AddDays(20), 1);
        }
        game.g_CountryData[1].ContinentId = (int)Continent.Europe;
        var team = game.g_InternationalTeam[1] = new InternationalTeam { AssociationID = 1 };
        team.BuildSquad();
        Assert.Equal(
            (expected, Math.Min(keepers + injured, 3)),
            (team.Squad.Count, team.Squad.playerData.Count(player => player.IsGoalKeeper))
        );
    }

    /// <summary>Of 21 teams, the best two should win, the third should reach the final, and so on down.</summary>
    [Fact]
    public void TheBetterTheSquadTheMoreIsExpected()
    {
        game.g_InternationalTeam.Clear();
        for (short place = 0; place <= 20; place++)
            AddTeam((short)(500 + place), Continent.Europe, rating: (byte)(95 - place));
        InternationalExpectations.SetInitialExpectations();
        Assert.Equal(
            "WIN 2, FINAL 1, SEMI 1, QUARTER 5, R16 3, GROUP 9",
            string.Join(
                ", ",
                game.g_InternationalTeam.Values.CountBy(team => team.CurrentExpectation).Select(line => $"{line.Key} {line.Value}")
            )
        );
    }

    [Fact]
    public void TheHostInTheNameOfATournamentIsToldInTheLanguageOfTheDay()
    {
        var tournament = new Competition { PackName = "Cup", Name = "Cup (Deutschland)" };
        Assert.Equal("Cup (Deutschland)", tournament.Name);
        tournament.HostAssociation = Germany;
        Assert.Equal($"Cup ({CountryData.GetName(Germany)})", tournament.Name);
        tournament.Name = "Cup";
        Assert.Equal("Cup", tournament.Name);
    }

    [Fact]
    public void AThirdWaitsForTheOtherGroups()
    {
        var tournament = Begin(CompetitionID.Euros, 2024, 24, 6);
        var matches = game
            .g_season.Schedule.Index.OfCompetition(CompetitionType.International, (int)CompetitionID.Euros)
            .Where(match => match.StageName == InternationalConfig.GroupStage)
            .ToList();
        short third = tournament.Groups[0].TeamIDs[2];
        var user = new ManagedClub();
        (game.managedClub, game.InternationalController.ManagedAssociation.AssociationID) = ([user], third);
        foreach (var group in tournament.Groups)
        {
            foreach (var match in matches.Where(match => group.TeamIDs.Contains(match.HomeTeamID)))
                Play(match, isHomeWinner: PlaceOf(tournament, match.HomeTeamID)[1] < PlaceOf(tournament, match.AwayTeamID)[1]);
            Assert.Equal(group != tournament.Groups[^1], tournament.IsThirdForNow(third));
            Assert.Equal(group != tournament.Groups[^1], user.messages.Count == 0);
        }
        // After the last group matches he reads that third place was enough.
        Assert.StartsWith("Third in Group A", user.messages[0].Text, StringComparison.Ordinal);
    }

    /// <summary>He may have confirmed the same squad for years, but what he could call up counts.</summary>
    [Theory]
    [InlineData(false, "miss the Cup")]
    [InlineData(true, "are in Group")]
    public void WhoLeadsTheWeakestCountryIsLeftOutAndReadsSo(bool hasBetterPlayers, string expected)
    {
        const short weakest = 323;
        var user = new ManagedClub();
        (game.managedClub, game.InternationalController.ManagedAssociation.AssociationID) = ([user], weakest);
        if (hasBetterPlayers)
            world.Player(PlayerPosition.MC, rating: 80, id: 5000).CountryDataID = weakest;
        Begin(CompetitionID.Euros, 2024, 24, 6);
        Assert.Contains(expected, Assert.Single(user.messages).title, StringComparison.Ordinal);
    }

    /// <summary>Only the losers of some tournaments play for third place.</summary>
    [Theory]
    [InlineData(CompetitionID.FifaWorldCup, 2026, 32, 8, "miss the final")]
    [InlineData(CompetitionID.Euros, 2024, 24, 6, "are out")]
    public void WhoLosesTheSemiFinalReadsWhetherAMatchIsLeft(CompetitionID id, int year, int teams, int groups, string expected)
    {
        var semiFinal = PlayToSemiFinal(Begin(id, year, teams, groups));
        var user = new ManagedClub();
        (game.managedClub, game.InternationalController.ManagedAssociation.AssociationID) = ([user], semiFinal.AwayTeamID);
        Play(semiFinal, isHomeWinner: true);
        Assert.Contains(user.messages, message => message.title.EndsWith(expected, StringComparison.Ordinal));
    }

    /// <summary>His country still plays for third place, but without him. On a match day he is told of it in the evening.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoIsDismissedForALostSemiFinalReadsOfNoFurtherMatch(bool isMatchDay)
    {
        var semiFinal = PlayToSemiFinal(Begin(CompetitionID.FifaWorldCup, 2026, 32, 8));
        var user = new ManagedClub();
        game.managedClub = [user];
        game.g_ManagerController.g_ManagerData[ManagerController.UserManagerID] = new ManagerData();
        game.InternationalController.UserTakeInternationalJob(semiFinal.AwayTeamID);
        var country = game.g_InternationalTeam[semiFinal.AwayTeamID];
        country.CurrentExpectation = InternationalTeam.CompetitionResult.WIN;
        if (isMatchDay)
            game.Matchday.FlowPosition = FlowPosition.Play;
        Play(semiFinal, isHomeWinner: true);
        Assert.Equal(isMatchDay, country.Manager is { IsToBeTold: true });
        Assert.DoesNotContain(user.messages, message => message.TemplateID == MessageID.InternationalYouGotKnockedOut);
    }

    private Fixture PlayToSemiFinal(Competition tournament)
    {
        var calendar = game.g_season.Schedule.Index.OfCompetition(CompetitionType.International, tournament.ID).ToList();
        int next = 0;
        while (tournament.Status != ContinentalCompStatus.InternationalSemiFinal)
            Play(calendar[next++], isHomeWinner: true);
        return calendar[next];
    }

    private Competition Begin(CompetitionID id, int year, int teams, int groups)
    {
        game.CurrentDate = new DateTime(year - 1, 9, 1, 20, 0, 0);
        var tournament = game.g_competitions[(int)id] = new Competition
        {
            ID = (int)id,
            Name = "Cup",
            PackName = "Cup",
            Mode = GameMode.International,
            NumClubs = teams,
            NumGroups = groups,
        };
        Competition.ProgressCompetitionIfRequired();
        Assert.Equal((ContinentalCompStatus.GroupStage, year), (tournament.Status, tournament.StartDate.Year));
        return tournament;
    }

    private static string PlaceOf(Competition tournament, short team)
    {
        var group = tournament.Groups.Find(group => group.TeamIDs.Contains(team))!;
        return $"{(char)('A' + group.GroupNumber)}{group.TeamIDs.IndexOf(team) + 1}";
    }

    private void Play(Fixture match, bool isHomeWinner)
    {
        game.CurrentDate = match.Time.AddHours(2);
        match.score = isHomeWinner ? [1, 0] : [0, 1];
        match.isPlayed = true;
        Competition.ProcessInternationalCompetitionFixture(match);
    }

    private void AddTeam(short id, Continent continent, byte rating)
    {
        game.g_CountryData[id] = new CountryData
        {
            Code = $"N{id}",
            Name = $"Nation {id}",
            ContinentId = (int)continent,
        };
        var team = game.g_InternationalTeam[id] = new InternationalTeam { AssociationID = id };
        team.Squad.AddPlayer(world.Player(PlayerPosition.MC, rating: rating, id: id).Id, eSquadAction.Ignore);
    }

    private void AddHost(short id, Continent continent)
    {
        AddTeam(id, continent, rating: 95);
        for (int ground = 0; ground < 10; ground++)
            game.g_StadiumData[id * 10 + ground] = new StadiumData { CountryDataID = id, Size = 40_000 + ground };
    }
}
