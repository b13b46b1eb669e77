namespace Zor.World.Tests;

/// <summary>A user who manages a club and a country at the same time.</summary>
[Collection(ProcessWide.Name)]
public sealed class TwoPostsTests : IClassFixture<FewCountries>, IDisposable
{
    private const short Own = Association.EnglandID,
        Other = Association.NetherlandsID;

    private readonly Game game;
    private readonly HeadlessShell shell = new();

    /// <summary>The team of each match report that the user has seen, in their order.</summary>
    private readonly List<GameMode> reports = [];

    public TwoPostsTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = shell;
        game = FewCountries.NewCareer();
        foreach (short id in new[] { Own, Other })
            (game.g_InternationalTeam[id] = new InternationalTeam { AssociationID = id, ManagerID = ManagerList.Vacant }).BuildSquad();
        Countries.UserTakeInternationalJob(Own);
        shell.ScreenChanged += screen =>
        {
            if (screen == Constants.MATCH_REPORT_SCREEN)
                reports.Add(Shell.Mode);
        };
    }

    private static InternationalController Countries => InternationalController.Instance;

    private static ManagedClub Club => Game.LastUserClub!;

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
        Shell.Mode = GameMode.Club;
    }

    /// <summary>At the same hour the club's match comes first, and the user plays both.</summary>
    [Theory]
    [InlineData(0, GameMode.Club)]
    [InlineData(1, GameMode.Club)]
    [InlineData(3, GameMode.Club)]
    [InlineData(-1, GameMode.International)]
    public void OnOneDayHePlaysWithBoth(int hoursLater, GameMode first)
    {
        var ofClub = FixtureListHelpers.GetNextFixtureForTeam(Club.ClubID, GameMode.Club)!.fixture;
        var ofCountry = Friendly(ofClub.Time.AddHours(hoursLater));
        PressUntil(() => game.CurrentDate.Date > ofClub.Time.Date);
        Assert.Equal((true, true), (ofClub.IsPlayed, ofCountry.IsPlayed));
        Assert.Equal([first, 1 - first], reports);
    }

    [Fact]
    public void WhoLosesHisClubKeepsHisCountry()
    {
        PressUntil(() => game.CurrentDate.Month == 8);
        reports.Clear();
        game.LeaveManagedClub();
        var match = Friendly(game.CurrentDate.Date.AddDays(5).AddHours(20));
        PressUntil(() => game.CurrentDate > match.Time.AddDays(1));
        Assert.True(match.IsPlayed);
        Assert.Equal([GameMode.International], reports);
        MessageManager.InternationalYouWin((int)CompetitionID.FifaWorldCup);
        Assert.Equal(MessageID.InternationalYouWin, Club.messages[^1].TemplateID);

        short next = Association.GetTopDivision(Other)!.ClubIDs[2];
        game.jobApplicationManager.TakeJob(next);
        Assert.Contains(Club.messages, message => message.TemplateID == MessageID.InternationalYouWin);
        Assert.Equal((next, Own), (Club.ClubID, Countries.CurrentManagedAssociationId));

        game.g_InternationalTeam[Own].Manager!.Sacked();
        Assert.Equal((next, false, 0), (Club.ClubID, Club.sacked, Countries.CurrentManagedAssociationId));
        Assert.Contains(Club.messages, message => message.TemplateID == MessageID.InternationalManagerSacked);
    }

    /// <summary>Its preview lies open, and his side plays without him.</summary>
    [Theory]
    [InlineData(GameMode.Club)]
    [InlineData(GameMode.International)]
    public void WhoLeavesATeamOnItsMatchDayIsNotAskedToLeadIt(GameMode team)
    {
        var match =
            team == GameMode.Club
                ? FixtureListHelpers.GetNextFixtureForTeam(Club.ClubID, GameMode.Club)!.fixture
                : Friendly(game.CurrentDate.Date.AddDays(9).AddHours(20));
        PressUntil(() => game.CurrentDate == match.Time && game.LoopController.Page == Constants.MATCH_PREVIEW_SCREEEN);
        reports.Clear();
        List<CalendarFault> faults = [];
        game.StepFailed += faults.Add;
        if (team == GameMode.Club)
            game.LeaveManagedClub();
        else
            game.g_InternationalTeam[Own].Manager!.LeaveTeam();
        PressUntil(() => game.CurrentDate >= match.Time.AddHours(12));
        Assert.True(match.IsPlayed);
        Assert.Empty(reports);
        Assert.Empty(faults);
    }

    [Fact]
    public void WhoIsWithHisCountryIsNotHurtAtHisClub()
    {
        var (team, squad) = (game.g_InternationalTeam[Own], Game.CurrentUserClubData!.squad.playerData);
        var home = squad.Find(player => player.GetFirstTeam())!;
        foreach (var player in squad)
            player.CountryDataID = player == home ? Other : Own;
        team.Squad.players.AddRange(squad.Where(player => player != home).Select(player => player.Id).Except(team.Squad.players).ToList());
        team.InternationalDutyEnd = game.CurrentDate.AddDays(10);
        game.g_InternationalTeam[Other].InternationalDutyEnd = DateTime.MinValue;
        int victim = 0;
        for (int day = 0; day < 100_000 && victim == 0; day++)
            victim = PlayerSquad.ProcessDailyInjuries();
        Assert.Equal(home.Id, victim);

        int away = squad.Find(player => player != home)!.Id;
        Club.messages.Clear();
        MessageManager.PlayerInjuredFromTraining(home.Id, 10, 1);
        MessageManager.PlayerInjuredWithCountry(away, new Injury { length = 10, type = 1 }, Other);
        Assert.Equal([false, true], Club.messages.ConvertAll(Messages.ConcernsCountry));
        Assert.Contains(InternationalTeam.GetName(Other), Club.messages[^1].title, StringComparison.Ordinal);
    }

    [Fact]
    public void OneLetterNamesWhoLeavesForHisCountry()
    {
        PressUntil(() => game.CurrentDate.Month == 8);
        var player = Game.CurrentUserClubData!.squad.playerData.Find(player =>
            player is { CountryDataID: Own, IsInInternationalSquad: false, IsInjured: false }
        )!;
        Countries.AddPlayerToTeam(player);
        var match = Friendly(game.CurrentDate.Date.AddDays(5).AddHours(20));
        PressUntil(() => match.IsPlayed);
        var letter = Assert.Single(Club.messages, message => message.TemplateID == MessageID.Players_With_Countries);
        Assert.Contains(player.Id, letter.Players.Select(named => named.PlayerId));
        Assert.Equal(match.Time.Date.AddDays(-1), letter.Date.Date);
    }

    /// <summary>Continuing from a page of his club stops at the same hour as from a page of his country.</summary>
    [Fact]
    public void HisCountryDoesNotCallHimAtMidnight()
    {
        var match = Friendly(game.CurrentDate.Date.AddDays(9).AddHours(20));
        Shell.Mode = GameMode.Club;
        PressUntil(() => game.CurrentDate.Date == match.Time.Date);
        Assert.NotEqual(match.Time.Date, game.CurrentDate);
    }

    /// <summary>Afterwards he must not appear at another club.</summary>
    [Fact]
    public void WhoHasToldTheUserThatHeRetiresDoesSo()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.Find(player => player is { IsOnLoan: false, StatusInfo: not null })!;
        player.StatusInfo!.RetirementWarned = true;
        Assert.True(player.SignsNowhere);
        player.Contract.ExpiryDate = game.CurrentDate;
        player.CheckIfContractExpired();
        Assert.True(player.IsRetired);
    }

    [Fact]
    public void TheWorldReadsWhoHasWonATournament()
    {
        var final = FixtureListHelpers.GetNextFixtureForTeam(Club.ClubID, GameMode.Club)!.fixture;
        MessageManager.InternationalTournamentWon(final, InternationalTeam.GetName(Other));
        Assert.StartsWith(InternationalTeam.GetName(Other), Club.newsMessages[^1].title, StringComparison.Ordinal);
        // A national manager gets this news in his inbox, and it names the players of his club.
        Assert.Same(Club.newsMessages[^1], Club.messages[^1]);
        Assert.True(Messages.ConcernsCountry(Club.messages[^1]));
        var own = Game.CurrentUserClubData!.squad.playerData[0];
        final.fixtureClubs = [new FixtureClub(), new FixtureClub()];
        final.fixtureClubs[0].playerFixtureData[0] = new FixturePlayer { Id = own.Id, timeFinished = 90 };
        MessageManager.InternationalTournamentWon(final, InternationalTeam.GetName(Other));
        Assert.Contains(own.GetSurname(true), Club.messages[^1].Text, StringComparison.Ordinal);
    }

    [Fact]
    public void NamesakesOfHisTwoTeamsAreToldApart()
    {
        var (ofClub, ofCountry) = (Game.CurrentUserClubData!.squad.playerData[0], game.g_InternationalTeam[Own].Squad.playerData[0]);
        (ofClub.Forename, ofClub.Surname, ofCountry.Forename, ofCountry.Surname) = ("Ann", "Bell", "Beth", "Bell");
        foreach (var mode in new[] { GameMode.Club, GameMode.International })
        {
            Shell.Mode = mode;
            Assert.Equal((ofClub.ShortName, ofCountry.ShortName), (ofClub.GetSurname(true), ofCountry.GetSurname(true)));
        }
    }

    /// <summary>Runs of whole careers rely on these checks.</summary>
    [Fact]
    public void ALostLetterAndAnInjuryAtTheClubOfAManWhoIsAwayAreFound()
    {
        List<string> findings = [];
        var letters = new InboxWatch(game, text => findings.Add(FormattableString.Invariant(text)));
        var duty = new DutyWatch(game, text => findings.Add(FormattableString.Invariant(text)));
        var team = game.g_InternationalTeam[Own];
        team.InternationalDutyEnd = game.CurrentDate.AddDays(10);
        MessageManager.InternationalYouWin((int)CompetitionID.FifaWorldCup);
        letters.Check();
        duty.Check();
        Assert.Empty(findings);

        game.CurrentDate = game.CurrentDate.AddHours(20);
        Club.messages.Clear();
        int away = team.Squad.players[0];
        game.g_injuredPlayers.AddPlayerInjury(away, game.CurrentDate, game.CurrentDate.AddDays(5), 1);
        letters.Check();
        duty.Check();
        Assert.Equal(2, findings.Count);
        Assert.Contains(nameof(MessageID.InternationalYouWin), findings[0], StringComparison.Ordinal);
        Assert.Contains(Game.playerData(away).Name, findings[1], StringComparison.Ordinal);
    }

    [Fact]
    public void NobodyOfAnotherCountryIsCalledUpOrNamed()
    {
        var (country, squad) = (Countries.ManagedAssociation, game.g_InternationalTeam[Own].Squad);
        var stranger = game.g_InternationalTeam[Other].Squad.playerData[0];
        Assert.True(country.IsValidSquadSelection());
        squad.players.RemoveAt(squad.Count - 1);
        Assert.Equal(SquadErrorCode.OtherCountry, Countries.TryAddPlayerToTeam(stranger));

        // Older careers may have such a player in the squad.
        squad.AddPlayer(stranger.Id, eSquadAction.Ignore);
        Assert.False(country.ConfirmSquadSelection());
        country.Validate();
        Assert.DoesNotContain(stranger.Id, squad.players);
    }

    /// <summary>Otherwise the user would notice the gap only before the match.</summary>
    [Fact]
    public void WhoStaysAtHomeIsInNoSideOnceTheSquadIsNamed()
    {
        Shell.Mode = GameMode.International;
        var (country, squad) = (Countries.ManagedAssociation, game.g_InternationalTeam[Own].Squad);
        int left = country.CurrentTactics.lineUp[5];
        var other = game.g_PlayerData.Values.First(player =>
            player is { CountryDataID: Own, IsGoalKeeper: false, IsRetired: false } && !squad.players.Contains(player.Id)
        );
        squad.players[squad.players.IndexOf(left)] = other.Id;
        country.Validate();
        Assert.True(country.ConfirmSquadSelection());
        Assert.All(country.CurrentTactics.lineUp, id => Assert.Contains(id, squad.players));
    }

    /// <summary>Both teams take their formations from the same list.</summary>
    [Theory]
    [InlineData("moves a man")]
    [InlineData("moves a man and back")]
    [InlineData("saves")]
    [InlineData("saves over it")]
    public void WhatHeDoesWithOneTeamLeavesTheOtherItsFormation(string what)
    {
        foreach (
            var (mode, other) in (ReadOnlySpan<(GameMode, GameMode)>)
                [(GameMode.Club, GameMode.International), (GameMode.International, GameMode.Club)]
        )
        {
            Shell.Mode = mode;
            TacticsController.SetFormationID(0);
            Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 5)));
            if (what == "saves over it")
                CustomFormationController.Keep(FormationData.CustomFormationID1);
            string before = Places();

            Shell.Mode = other;
            TacticsController.SetFormationID(0);
            Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 6)));
            if (what == "moves a man and back")
                Assert.Null(CustomFormationController.Move(10, FormationData.Formations[0].PosData[10]));
            else if (what != "moves a man")
                CustomFormationController.Keep(FormationData.CustomFormationID1);
            Assert.NotEqual(before, Places());

            Shell.Mode = mode;
            // As after a save.
            FormationData.Formations.Skip(FormationData.CustomFormationID1).ToList().ForEach(formation => formation.PosData = []);
            CustomFormationController.LoadSavedFormations(game.ManagedClubProfile);
            TacticsController.AutoPickIfInvalid();
            Assert.Equal(before, Places());
        }
    }

    /// <summary>In older careers, the formation of one team could be gone after a change to the other.</summary>
    [Fact]
    public void ALostFormationComesBackFromTheLastMatch()
    {
        Shell.Mode = GameMode.Club;
        TacticsController.SetFormationID(0);
        Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 5)));
        string before = Places();
        var match = FixtureListHelpers.GetNextFixtureForTeam(Club.ClubID, GameMode.Club)!.fixture;
        PressUntil(() => match.IsPlayed && game.CurrentDate.Date > match.Time.Date);
        Assert.Equal(before, Places());
        FormationData.Formations[FormationData.CustomFormationIDSoftSave].PosData = [];
        TacticsController.AutoPickIfInvalid();
        Assert.Equal(before, Places());
    }

    /// <summary>A user who has lost his club may be looking at his country when he signs for the next one.</summary>
    [Theory]
    [InlineData(GameMode.Club)]
    [InlineData(GameMode.International)]
    public void ANewTeamIsLedByItsBestMenWhicheverTheUserLooksAt(GameMode shown)
    {
        Shell.Mode = shown;
        game.jobApplicationManager.TakeJob(Association.GetTopDivision(Other)!.ClubIDs[2]);
        Countries.UserTakeInternationalJob(Other);
        foreach (var team in Enum.GetValues<GameMode>())
        {
            Shell.Mode = team;
            var side = TacticsController.MainSceneTactics;
            Assert.Equal((side.captain, side.captain), (side.inst!.captainid, side.lineUp[side.inst.captain.value]));
            foreach (var duty in new[] { TacticsInstructionRole.CAPTAIN, TacticsInstructionRole.PEN_TAKER, TacticsInstructionRole.FK_LEFT })
                Assert.Equal(
                    Enumerable.Range(1, 10).Max(place => TacticsController.GetDutyRating(duty, place)),
                    TacticsController.GetDutyRating(duty, TacticsController.GetPlayerInstructionIndex(duty))
                );
        }
    }

    [Fact]
    public void TheBestSideOfHisCountryPlaysAsHeHasTold()
    {
        Shell.Mode = GameMode.International;
        var side = Countries.ManagedAssociation.CurrentTactics;
        int hurt = side.lineUp[10];
        game.g_injuredPlayers.AddPlayerInjury(hurt, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        side.inst!.mentality.value = 5;
        side.inst.counterattack = !side.inst.counterattack;
        var told = (side.inst.mentality.value, side.inst.counterattack);

        TacticsController.AutoPickTeam();

        Assert.DoesNotContain(hurt, side.lineUp);
        Assert.Equal(told, (side.inst.mentality.value, side.inst.counterattack));
        for (int place = 1; place < Team.Starters; place++)
            foreach (int id in side.lineUp[Team.Starters..])
                Assert.True(Game.playerData(id).IsGoalKeeper || Worth(id, place) <= Worth(side.lineUp[place], place));

        static int Worth(int id, int place) =>
            Game.playerData(id).DisplayRating - TacticsController.GetOutOfPosition(Game.playerData(id), place);
    }

    [Fact]
    public void HeKnowsWhenHisCountryWantsItsSquad()
    {
        PressUntil(() => game.CurrentDate.Month == 8);
        Friendly(game.CurrentDate.Date.AddDays(12).AddHours(20));
        var due = Countries.ManagedAssociation.SquadDue;
        PressUntil(() => Countries.ManagedAssociation.RequiresSquadSelection);
        Assert.Equal(due, game.CurrentDate);
        Assert.Null(Countries.ManagedAssociation.SquadDue);
        Assert.True(Countries.ManagedAssociation.ConfirmSquadSelection());
        Assert.Equal(MessageID.InternationalSquadConfirmed, Club.messages[^1].TemplateID);
    }

    [Fact]
    public void WhomAMatchCostsHisCountryReadsSoWhenItsDayIsOver()
    {
        PressUntil(() => game.CurrentDate.Month == 8);
        var match = Friendly(game.CurrentDate.Date.AddDays(5).AddHours(20));
        PressUntil(() => match.IsPlayed);
        game.g_InternationalTeam[Own].Manager!.Sacked();
        PressUntil(() => game.LoopController.Page == Constants.MATCHDAY_RESULTS_SCREEN);
        Assert.Equal((Own, GameMode.International), (Countries.CurrentManagedAssociationId, Shell.Mode));
        PressUntil(() => game.LoopController.Page == Constants.INBOX_SCREEN || game.CurrentDate > match.Time.AddDays(1));
        Assert.Equal((0, GameMode.Club), (Countries.CurrentManagedAssociationId, Shell.Mode));
        Assert.Equal((Constants.INBOX_SCREEN, match.Time.AddHours(2)), (game.LoopController.Page, game.CurrentDate));
    }

    [Fact]
    public void ATitleWonBetweenTwoClubsIsHis()
    {
        const int id = (int)CompetitionID.Euros;
        game.LeaveManagedClub();
        game.g_competitions[id] = new Competition
        {
            ID = id,
            PackName = "Cup",
            Mode = GameMode.International,
            Status = ContinentalCompStatus.InternationalFinal,
            ClubIDs = [Own, Other],
        };
        var final = new Fixture
        {
            MatchType = (int)GameMode.International,
            competitiontype = (int)CompetitionType.International,
            CompetitionID = id,
            Time = game.CurrentDate,
            finalCompetitionFixture = true,
            isPlayed = true,
            score = [2, 1],
        };
        final.SetTeams(Own, Other);
        Competition.ProcessInternationalCompetitionFixture(final);
        game.jobApplicationManager.TakeJob(Association.GetTopDivision(Other)!.ClubIDs[2]);
        Assert.Equal(id, Assert.Single(game.ManagedInternationalTeamProfile.WonTrophies[Own].Trophies).CompID);
        Assert.Empty(game.ManagedClubProfile.WonTrophies.SelectMany(cabinet => cabinet.Value.Trophies));
        Assert.Equal(Own, Countries.CurrentManagedAssociationId);
    }

    /// <summary>Just before a match, a country can call up nobody else.</summary>
    [Fact]
    public void ACountryWithTooFewMenHasAShorterBench()
    {
        Shell.Mode = GameMode.International;
        Friendly(game.CurrentDate.AddDays(2));
        TacticsController.AutoPickTeam();
        int[] lineUp = TacticsController.MainSceneTactics.lineUp;
        int others = Countries.ManagedAssociation.Data!.Squad.Count - lineUp.Length;
        foreach (int id in lineUp.Skip(2).Take(others + 2).ToList())
            game.g_injuredPlayers.AddPlayerInjury(id, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        TacticsController.ReplaceAbsent();
        Assert.True(Matchday.ValidateTactics(Own, GameMode.International, lineUp).success);
        Assert.Equal(lineUp.Length - 2, lineUp.Count(id => id > 0));
    }

    private static string Places() =>
        string.Join(' ', CustomFormationController.CurrentFormation.Select(cell => $"{cell.pos[0]},{cell.pos[1]}"));

    private Fixture Friendly(DateTime date)
    {
        var match = new Fixture
        {
            MatchType = (int)GameMode.International,
            competitiontype = (int)CompetitionType.InternationalFriendly,
            CompetitionID = -1,
            countryid = Own,
            stadiumid = StadiumData.LargestOf(Own),
            Time = date,
        };
        match.SetTeams(Own, Other);
        game.g_season.Schedule.AddFixture(match, date);
        return match;
    }

    /// <summary>Continues until the condition holds, and lets the assistant pick every squad and team.</summary>
    private void PressUntil(Func<bool> isOver)
    {
        for (int presses = 0; presses < 200 && !isOver(); presses++)
        {
            if (Countries.ManagedAssociation.RequiresSquadSelection)
                Assert.True(Countries.ManagedAssociation.ConfirmSquadSelection());
            if (game.LoopController.Page == Constants.TACTICS_SCREEN)
                TacticsController.AutoPickTeam();
            game.Continue();
        }
        Assert.True(isOver());
    }
}
