using static Zor.World.InternationalTeam;

namespace Zor.World.Tests;

/// <summary>National managers: who gets the job, for how long, and what the user may do in it.</summary>
[Collection(ProcessWide.Name)]
public sealed class NationalManagerTests : IDisposable
{
    private const short Own = 1,
        Other = 2,
        Third = 3;

    private readonly PlainWorld world = new();

    public NationalManagerTests()
    {
        world.Game.g_season.SeasonID = "2023/2024";
        world.Game.ManagedClubCountryID = 1;
        world.AddLeague(1);
        foreach (short id in new[] { Own, Other, Third })
        {
            world.Game.g_CountryData[id] = new CountryData { Code = $"C{id}", Name = $"Country {id}" };
            world.Game.g_InternationalTeam[id] = new InternationalTeam
            {
                AssociationID = id,
                CurrentExpectation = CompetitionResult.SEMI,
                ManagerID = id + 5000,
            };
        }
        for (int id = 0; id <= Third; id++)
            Manager(id, rating: 7).ManagerDataID = id + 5000;
        InternationalManagerController.InitManagers();
    }

    private static InternationalController Countries => InternationalController.Instance;

    private static InternationalManagerController Managers => Countries.ManagerController;

    public void Dispose()
    {
        Shell.Mode = GameMode.Club;
        world.Dispose();
    }

    [Theory]
    [InlineData(2, 0, CompetitionResult.SEMI, 55, 56)]
    [InlineData(2, 0, CompetitionResult.WIN, 75, 60)] // a win against a better team
    [InlineData(0, 0, CompetitionResult.WIN, 55, 50)]
    [InlineData(0, 0, CompetitionResult.GROUP, 50, 50)]
    [InlineData(0, 1, CompetitionResult.WIN, 45, 44)]
    [InlineData(0, 1, CompetitionResult.GROUP, 25, 40)]
    public void AMatchIsMeasuredByTheOpponent(byte goals, byte against, CompetitionResult expectedOfOther, int confidence, int fans)
    {
        Team(Other).CurrentExpectation = expectedOfOther;
        var match = new Fixture { MatchType = (int)GameMode.International, score = [goals, against] };
        match.SetTeams(Own, Other);
        InternationalManagerController.AdjustIntManagerConfidence(match);
        Assert.Equal((confidence, fans), (Team(Own).Manager!.BoardConfidence, Team(Own).FanConfidence));
        Assert.Equal(confidence < 45 ? ManagerStatus.EmployedTrouble : ManagerStatus.EmployedSafe, Team(Own).Manager!.Status);
    }

    [Theory]
    [InlineData(CompetitionResult.GROUP, false)]
    [InlineData(CompetitionResult.QUARTER, true)]
    [InlineData(CompetitionResult.WIN, true)]
    public void ATournamentDecidesWhoStays(CompetitionResult reached, bool stays)
    {
        Team(Own).ProcessCompRemoval(reached);
        Assert.Equal(stays ? 1 : ManagerList.Vacant, Team(Own).ManagerID);
        Assert.Equal(!stays, Managers.HiringScheduler.GetCountryHiring(Own) != null);
    }

    /// <summary>In Asia the groups lead to the quarter-finals: nobody is asked to reach a last 16 there, and nobody misses it.</summary>
    [Theory]
    [InlineData(CompetitionID.FifaWorldCup, CompetitionResult.R16, CompetitionResult.R16, -1)]
    [InlineData(CompetitionID.AfcAsianCup, CompetitionResult.R16, CompetitionResult.GROUP, 0)]
    [InlineData(CompetitionID.AfcAsianCup, CompetitionResult.QUARTER, CompetitionResult.QUARTER, -1)]
    public void OnlyRoundsOfTheTournamentCount(CompetitionID id, CompetitionResult expected, CompetitionResult aim, int roundsAfterTheGroup)
    {
        Take(Own);
        Team(Own).CurrentExpectation = expected;
        world.Game.g_competitions[(int)id] = new Competition
        {
            ID = (int)id,
            Mode = GameMode.International,
            ClubIDs = [Own],
            StartDate = PlainWorld.Start,
            EndDate = PlainWorld.Start.AddDays(30),
        };
        Assert.Equal(aim, TournamentRules.Of((int)id)!.AimFor(expected));
        Team(Own).ProcessCompRemoval(CompetitionResult.GROUP);
        Assert.Equal(roundsAfterTheGroup, Team(Own).Manager!.TrustChanges[0].Rounds);
    }

    /// <summary>A compatriot without a job comes after a week; if there is none, a newcomer after four.</summary>
    [Theory]
    [InlineData(7, 7, 9)]
    [InlineData(2, 28, 10)]
    public void AVacantPostIsFilled(byte rating, int days, int expected)
    {
        Manager(9, rating);
        world.Player(PlayerPosition.DC);
        Team(Own).Manager!.Sacked();
        for (int day = 0; day <= days; day++)
        {
            Assert.Equal(ManagerList.Vacant, Team(Own).ManagerID);
            world.Game.CurrentDate = PlainWorld.Start.AddDays(day);
            Managers.HiringScheduler.Run();
        }
        Assert.Equal(expected, Team(Own).ManagerID);
        Assert.Empty(Managers.HiringScheduler.CountriesLookingForManager);
    }

    /// <summary>The manager in office leaves at once, and the user's old country looks for a new one.</summary>
    [Fact]
    public void TheUserGoesFromCountryToCountry()
    {
        Take(Own);
        Assert.Equal((0, 0), (Team(Own).ManagerID, Managers.InternationalManagers[1].TeamID));
        Assert.Empty(Managers.HiringScheduler.CountriesLookingForManager);
        Assert.DoesNotContain(Team(Own), Managers.CurrentJobOffers);

        Take(Other);
        Assert.Equal((ManagerList.Vacant, 0, Other), (Team(Own).ManagerID, Team(Other).ManagerID, Countries.CurrentManagedAssociationId));
        Assert.Equal(Own, Assert.Single(Managers.HiringScheduler.CountriesLookingForManager).CountryID);

        Team(Other).Manager!.Sacked();
        Assert.Equal((0, ManagerList.Vacant), (Countries.CurrentManagedAssociationId, Team(Other).ManagerID));
        Assert.Equal([Own, Other], world.Game.ManagedInternationalTeamProfile.CareerHistory.Keys);
    }

    /// <summary>Nobody has to reach the semi-final here, so the country that costs credits is one that wants to be in the final.</summary>
    [Fact]
    public void WhatTheUserPaysForIsBetterThanWhatIsFree()
    {
        world.Game.g_ManagerController.UserManager.Rating = 5;
        (Team(Own).CurrentExpectation, Team(Other).CurrentExpectation, Team(Third).CurrentExpectation) = (
            CompetitionResult.GROUP,
            CompetitionResult.QUARTER,
            CompetitionResult.FINAL
        );
        for (int draw = 0; draw < 20; draw++)
        {
            Managers.RefreshJobOffers();
            Assert.Equal(
                (Other, Third),
                (Assert.Single(Managers.CurrentJobOffers).AssociationID, Managers.CurrentPremiumJobOffer.AssociationID)
            );
        }
    }

    /// <summary>Messages from his old country stay with it, even if he joins the new one within the same hour.</summary>
    [Fact]
    public void TheHourOfADismissalBelongsToTheOldCountry()
    {
        Take(Own);
        var hour = world.Game.CurrentDate = PlainWorld.Start.AddDays(10);
        Team(Own).Manager!.Sacked();
        Take(Other);
        var posts = world.Game.ManagedInternationalTeamProfile;
        Assert.Equal([Own, Own, Other], new[] { -1, 0, 1 }.Select(hours => posts.LedOn(hour.AddHours(hours))));
    }

    /// <summary>Clubs begin a new season during the tournament.</summary>
    [Fact]
    public void ATournamentBelongsToOneYearOfHisRecord()
    {
        world.Game.CurrentDate = new DateTime(2024, 6, 20);
        Take(Own);
        world.Game.CurrentDate = new DateTime(2024, 7, 2);
        world.Game.ManagedInternationalTeamProfile.InitNewSeason();
        Assert.Equal(["2024"], world.Game.ManagedInternationalTeamProfile.CareerHistory[Own].seasonHistory.Keys);
    }

    /// <summary>In older careers all tournaments are one trophy. Wins that the honours do not know stay with the first tournament.</summary>
    [Fact]
    public void EachTournamentIsATrophyOfItsOwn()
    {
        const int first = 11,
            second = 10;
        Take(Own);
        var record = world.Game.ManagedInternationalTeamProfile;
        foreach (var (id, year) in new[] { (second, 2026), (first, 2024) })
            world.Game.g_competitions[id] = new Competition
            {
                ID = id,
                Mode = GameMode.International,
                Honours = { [(short)year] = Own },
            };
        foreach (var (id, year) in new[] { (first, 2024), (second, 2026) })
        {
            world.Game.CurrentDate = new DateTime(year, 7, 10);
            record.AddTrophy(id);
        }
        Assert.Equal([(first, "2024", 1), (second, "2026", 1)], Cabinet());

        var shared = new Trophy(Trophy.TrophyType.Continental, first, "IntCup0", "", "2024");
        shared.SeasonsWon.AddRange(["2026", "2028", "2030/2031"]);
        record.WonTrophies[Own] = new TrophyList(shared);
        record.PartTrophies();
        Assert.Equal([(first, "2024 2028 2030/2031", 3), (second, "2026", 1)], Cabinet());

        IEnumerable<(int, string, int)> Cabinet() =>
            record.WonTrophies[Own].Trophies.Select(trophy => (trophy.CompID, string.Join(' ', trophy.SeasonsWon), trophy.TimesWon));
    }

    /// <summary>The squad has 25 players, three of them keepers; a country with fewer takes all of them.</summary>
    [Theory]
    [InlineData(30, 4, 25, 3)]
    [InlineData(20, 1, 20, 1)]
    public void TheSquadIsCompleteOrAllThereIs(int players, int keepers, int called, int calledKeepers)
    {
        for (int id = 1; id <= players; id++)
            world.Player(id <= keepers ? PlayerPosition.GK : PlayerPosition.DC, id: id);
        Take(Own);
        Countries.ManagedAssociation.RequiresSquadSelection = true;
        Assert.False(Countries.ManagedAssociation.ConfirmSquadSelection());
        Countries.AutoPickSquad();
        var squad = Team(Own).Squad.playerData;
        Assert.Equal((called, calledKeepers), (squad.Count, squad.Count(player => player.IsGoalKeeper)));
        Assert.Equal(squad.Select(player => player.Id).Order(), Countries.ManagedAssociation.PlayerStatus.Keys.Order());
        Assert.True(Countries.ManagedAssociation.ConfirmSquadSelection());
        Assert.False(Countries.ManagedAssociation.RequiresSquadSelection);
        Assert.Equal(
            called == 25 ? SquadErrorCode.TooManyPlayers : SquadErrorCode.OK,
            Countries.TryAddPlayerToTeam(Game.playerData(players))
        );
    }

    /// <summary>After a tournament the team still has its players, on their way home, but no next match.</summary>
    [Fact]
    public void ANewCountryHasASideAtOnce()
    {
        Team(Other)
            .Squad.players.AddRange(
                Enumerable.Range(1, 18).Select(id => world.Player(id <= 2 ? PlayerPosition.GK : PlayerPosition.DC, id: id)).Select(Join)
            );
        Team(Other).InternationalDutyEnd = PlainWorld.Start.AddDays(1);
        Take(Other);
        Assert.DoesNotContain(0, Countries.ManagedAssociation.CurrentTactics.lineUp.Take(World.Team.Starters));

        static int Join(PlayerData player)
        {
            player.CountryDataID = Other;
            return player.Id;
        }
    }

    /// <summary>
    /// A ban follows a red card, a second yellow card in the match or a second one in the tournament, but not a single one. A team that is
    /// out gets no message, unless it still plays for third place.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, true, false, "msg-player-banned-from-last-match-single-a")]
    [InlineData(0, 1, 1, true, false, "msg-player-banned-from-last-match-single-a")]
    [InlineData(1, 0, 1, true, false, "msg-player-banned-from-last-match-tournament-a")]
    [InlineData(0, 0, 1, true, false, null)]
    [InlineData(0, 1, 0, false, false, null)]
    [InlineData(0, 1, 0, false, true, "msg-player-banned-from-last-match-single-a")]
    public void TheUserHearsWhoMissesHisCountrysNextMatch(
        int before,
        int reds,
        int yellows,
        bool goesOn,
        bool playsForThirdPlace,
        string? told
    )
    {
        Take(Own);
        world.Club(5);
        world.ManageClub(5);
        var player = world.Player(PlayerPosition.DC);
        player.CountryDataID = Own;
        var tournament = world.Game.g_competitions[(int)CompetitionID.FifaWorldCup] = new Competition
        {
            ID = (int)CompetitionID.FifaWorldCup,
            Mode = GameMode.International,
            ClubIDs = [Own, Other],
            StartDate = PlainWorld.Start.AddDays(-5),
            EndDate = PlainWorld.Start.AddDays(5),
        };
        tournament.Suspensions.Configure(
            new PlayerSuspensionsConfig
            {
                RedCardBanLength = 1,
                TwoYellowCardInMatchBanLength = 1,
                NumYellowCardsForBan = 2,
                YellowCardsBanLength = 1,
            }
        );
        Team(Own).InternationalDutyEnd = PlainWorld.Start.AddDays(goesOn ? 6 : 1);
        if (playsForThirdPlace)
            tournament.Cup.Turn.Add(
                new() { RoundName = InternationalConfig.ThirdPlace, Fixture = [new Fixture { TeamIDs = [Own, Third] }] }
            );
        for (int card = 0; card < before; card++)
            tournament.Suspensions.AddYellowCard(player.Id);
        var match = new Fixture
        {
            MatchType = (int)GameMode.International,
            competitiontype = (int)CompetitionType.International,
            CompetitionID = tournament.ID,
            Time = PlainWorld.Start,
            score = [0, 0],
        };
        match.SetTeams(Own, Other);
        for (int card = 0; card < reds; card++)
            match.addRed(player.Id, 70);
        for (int card = 0; card < yellows; card++)
            match.addYellow(player.Id, 30);
        match.PostMatchInternational();
        Assert.Equal(told, world.Game.CurrentManagedClub.messages.SingleOrDefault()?.Words[0]);
    }

    [Fact]
    public void CompatriotsCanBeCalledUpOnce()
    {
        world.Club(5);
        world.ManageClub(5);
        var player = world.Player(PlayerPosition.DC);
        Assert.DoesNotContain(PlayerActions.InternationalCallUp, PlayerActionRules.Of(player));
        Take(Other);
        Assert.DoesNotContain(PlayerActions.InternationalCallUp, PlayerActionRules.Of(player));
        player.CountryDataID = Other;
        Assert.Contains(PlayerActions.InternationalCallUp, PlayerActionRules.Of(player));
        Countries.AddPlayerToTeam(player);
        Assert.DoesNotContain(PlayerActions.InternationalCallUp, PlayerActionRules.Of(player));
    }

    private static InternationalTeam Team(short id) => Game.GetInternationalTeam(id)!;

    private static void Take(short country) => Countries.UserTakeInternationalJob(country);

    private ManagerData Manager(int id, byte rating)
    {
        var manager = new ManagerData
        {
            Id = id,
            Rating = rating,
            CountryDataID = 1,
            DateOfBirth = PlainWorld.Start.AddYears(-50),
        };
        world.Game.g_ManagerController.g_ManagerData[id] = manager;
        world.Game.g_ManagerController.g_NextManagerID = id + 1;
        return manager;
    }
}
