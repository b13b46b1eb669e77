using TriggerPoint = Zor.World.RandomGameEvent.TriggerPoint;

namespace Zor.World.Tests;

/// <summary>What players ask of the user around matches, in training and at home, and whether he keeps his promises.</summary>
[Collection(ProcessWide.Name)]
public sealed class PlayerRequestTests : IDisposable
{
    private static readonly DateTime FirstDay = PlainWorld.Start.AddDays(14);

    private readonly MarketWorld world = new();
    private readonly PlayerData player;

    public PlayerRequestTests()
    {
        Game.ChosenCountries = [1];
        Game.g_season.Schedule.schedule = new FixtureSetList();
        Game.CurrentDate = FirstDay;
        Game.g_season.seasonIdStringManager.AddEntry("2023/2024");
        player = world.Player(MarketWorld.Own);
        player.RGYBCode = (RGYBCode)1;
        player.SquadStatus = ePlayerSquadStatus.Rotation;
        // He can still improve, and has no ambition: his feelings don't depend on chance then.
        player.GeneratedPotential = 90;
        Character(loyalty: 1, ambition: 1);
    }

    private Game Game => world.Game;

    private List<RandomGameEvent> Pool => Game.eventSystemController.PooledEvents;

    private PlayerConcernsManagedClub AtClub => player.ConcernsManagedClub!;

    private (int Mood, int Refusals, int Broken) Memory =>
        (
            AtClub.MoraleModifiers.Sum(memory => memory.MoraleModifier),
            AtClub.PlayerMemory.RefusalCount,
            AtClub.PlayerMemory.BrokenPromiseCount
        );

    public void Dispose()
    {
        Shell.Mode = GameMode.Club;
        world.Dispose();
    }

    /// <summary>Every question and every answer has its texts, whatever the outcome.</summary>
    [Theory]
    [InlineData(EventTypes.PlayNextGame)]
    [InlineData(EventTypes.NeedRest)]
    [InlineData(EventTypes.SubbedOffAngry)]
    [InlineData(EventTypes.DroppedLastMatch)]
    [InlineData(EventTypes.FansTurnOnPlayer)]
    [InlineData(EventTypes.NewChallenge)]
    [InlineData(EventTypes.WantsTransfer)]
    [InlineData(EventTypes.PaternityLeave)]
    [InlineData(EventTypes.SquadIllness)]
    [InlineData(EventTypes.PreSeasonUnfitPlayer)]
    [InlineData(EventTypes.TrainingBustUp)]
    [InlineData(EventTypes.TrainingPerformance)]
    public void NobodyIsLostForWords(EventTypes type)
    {
        Play(Plan(1), 90);
        Plan(4);
        for (int option = 0; option < 3; option++)
        {
            // Several times, since the texts are drawn.
            for (int i = 0; i < 8; i++)
            {
                var running = Begin(type);
                EventSystemController.Answer(running, option);
                EventSystemController.ForgetEvents();
            }
        }
        Assert.All(world.User.messages, message => Assert.DoesNotMatch(@"\{|###", message.title + message.Text));
        Assert.Equal(
            type != EventTypes.SquadIllness,
            world.User.messages.Exists(message =>
                MessageChain.Read(message.Text).Exists(line => line.Speaker == MessageChain.Speaker.Manager)
            )
        );
    }

    [Theory]
    // He is promised the next match, and plays or not.
    [InlineData(0, 10, 1, 0, 0)]
    [InlineData(0, 0, 1 - 2, 0, 1)]
    // The user refuses, but lets him play after all.
    [InlineData(2, 10, -1, 1, 0)]
    // The user never answers, which is a no, whoever plays.
    [InlineData(-1, 0, -1, 1, 0)]
    [InlineData(-1, 10, -1, 1, 0)]
    public void WhoWantsToPlayWaitsForTheNextMatch(int option, int minutes, int mood, int refusals, int broken)
    {
        var match = Plan(3);
        Game.CurrentDate = match.Time.Date.AddHours(11);
        var running = Begin(EventTypes.PlayNextGame);
        if (option >= 0)
            EventSystemController.Answer(running, option);
        Play(match, minutes);
        Assert.Equal((0, (mood, refusals, broken)), (Pool.Count, Memory));
    }

    /// <summary>Another letter may have come after his.</summary>
    [Fact]
    public void TheCalendarStopsForWhoAsksOnTheMorningOfAMatch()
    {
        var match = Plan(3);
        Game.CurrentDate = match.Time.Date.AddHours(11);
        Begin(EventTypes.PlayNextGame);
        MessageManager.PlayersLowFitness([player.Id]);
        Assert.True(Game.Matchday.BuildUpProcess());
    }

    [Fact]
    public void WhoIsHurtBeforeThePromisedMatchWaitsForTheNextOne()
    {
        var missed = Plan(3);
        Game.CurrentDate = missed.Time.Date.AddHours(11);
        EventSystemController.Answer(Begin(EventTypes.PlayNextGame), 0);
        Game.g_injuredPlayers.InjuriesThisSeason[player.Id] = [new() { Start = missed.Time.AddDays(-1), End = missed.Time.AddDays(1) }];
        Play(missed, 0);
        Assert.Equal((1, 0), (Pool.Count, Memory.Broken));
        Play(Plan(6), 0);
        Assert.Equal((0, 1), (Pool.Count, Memory.Broken));
    }

    [Theory]
    [InlineData(EventTypes.PlayNextGame, 0, true)]
    [InlineData(EventTypes.PlayNextGame, 2, null)]
    [InlineData(EventTypes.SubbedOffAngry, 0, true)]
    // He may stay on the bench, and training is left to the others.
    [InlineData(EventTypes.NeedRest, 1, false)]
    [InlineData(EventTypes.NeedRest, 2, null)]
    public void TheAssistantKnowsWhatTheUserHasPromised(EventTypes type, int option, bool? starts)
    {
        Play(Plan(1), 70);
        Game.CurrentDate = Plan(4).Time.Date;
        EventSystemController.Answer(Begin(type), option);
        Assert.Equal(starts, EventSystemController.PromiseOfNextMatch(player.Id));
        Shell.Mode = GameMode.International;
        Assert.Null(EventSystemController.PromiseOfNextMatch(player.Id));
    }

    /// <summary>The user cannot pick him, whatever he has promised.</summary>
    [Theory]
    [InlineData(EventTypes.PlayNextGame, false)]
    [InlineData(EventTypes.PlayNextGame, true)]
    [InlineData(EventTypes.SubbedOffAngry, false)]
    [InlineData(EventTypes.SubbedOffAngry, true)]
    public void WhoLiesIllOrIsWithHisCountryWaitsForTheNextMatch(EventTypes type, bool isWithCountry)
    {
        Play(Plan(1), 70);
        var missed = Plan(4);
        Game.CurrentDate = missed.Time.Date;
        EventSystemController.Answer(Begin(type), 0);
        var country = Game.g_InternationalTeam[player.CountryDataID] = new InternationalTeam { AssociationID = player.CountryDataID };
        country.Squad.players.Add(player.Id);
        if (isWithCountry)
            country.InternationalDutyEnd = missed.Time.AddDays(1);
        player.StatusInfo!.AbsentFromSquad = !isWithCountry;
        Play(missed, 0);
        Assert.Equal((1, 0), (Pool.Count, Memory.Broken));
        player.StatusInfo!.AbsentFromSquad = false;
        Play(Plan(7), 0);
        Assert.Equal(1, Memory.Broken);
    }

    [Fact]
    public void WhoIsSentOffBlamesNobodyElse()
    {
        Play(Plan(1), 70);
        EventSystemController.Answer(Begin(EventTypes.SubbedOffAngry), 0);
        var next = Plan(4);
        next.red.Add(new GameEvent { playerid = player.Id, time = 30 });
        Play(next, 30);
        Assert.Equal((0, 0), (Pool.Count, Memory.Broken));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-9, false)]
    public void AMoodThatCannotFallIsNotToldOf(int before, bool isTold)
    {
        Plan(3);
        AtClub.AddMoraleModifier(new(EventMoraleModifier.MoraleModifierID.None, "", before, Game.CurrentDate.AddMonths(1)));
        EventSystemController.Answer(Begin(EventTypes.PlayNextGame), 2);
        Assert.Equal(
            isTold,
            world.User.messages.Exists(message =>
                MessageChain.Read(message.Text).Exists(line => line.Speaker == MessageChain.Speaker.WorseMood)
            )
        );
    }

    [Fact]
    public void SoonIsNotForEver()
    {
        Plan(3);
        EventSystemController.Answer(Begin(EventTypes.PlayNextGame), 1);
        int matches = 0;
        while (Pool.Count > 0)
            Play(Plan(3 + 3 * ++matches), 0);
        Assert.InRange(matches, 2, 4);
        Assert.Equal((-2, 0, 1), Memory);
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, -2, 1)]
    public void APromiseOfMatchesIsKeptWhenHeWorriesNoMore(sbyte worry, int mood, int broken)
    {
        EventSystemController.Answer(Begin(EventTypes.ConcernGameTime), 0);
        AtClub.PlayerGameTime.Concern = worry;
        Game.CurrentDate = Game.CurrentDate.AddMonths(2);
        EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        Assert.Equal((mood, 0, broken), Memory);
    }

    [Theory]
    // On leave at home he can't be picked; on the bench he must not be brought on.
    [InlineData(0, true, 0, 2, 0)]
    [InlineData(1, false, 0, 2, 0)]
    [InlineData(1, false, 20, 2 - 2, 1)]
    public void ARestIsARest(int option, bool isAway, int minutes, int mood, int broken)
    {
        Play(Plan(1), 90);
        var next = Plan(4);
        player.SetFitness(70);
        var running = Begin(EventTypes.NeedRest);
        // The match after which he asks is not the one for which he wants the rest.
        EventSystemController.UpdateMatchSpecificEvents(Game.CurrentUserClubData!.LastFixture!);
        EventSystemController.Answer(running, option);
        Assert.Equal((1, isAway), (Pool.Count, player.IsAbsentFromSquad));
        Play(next, minutes);
        Assert.Equal((0, false, broken == 0 ? 80 : 70, (mood, 0, broken)), (Pool.Count, player.IsAbsentFromSquad, player.Fitness, Memory));
    }

    [Fact]
    public void NobodyIsHeldToAMatchThatIsCalledOff()
    {
        Play(Plan(1), 90);
        Plan(4);
        player.SetFitness(70);
        EventSystemController.Answer(Begin(EventTypes.NeedRest), 0);
        Assert.True(player.IsAbsentFromSquad);
        EventSystemController.CallOffNextMatch();
        Assert.Equal((0, false, 0), (Pool.Count, player.IsAbsentFromSquad, AtClub.PlayerMemory.BrokenPromiseCount));
    }

    [Theory]
    [InlineData(EventTypes.DroppedLastMatch, ePlayerSquadStatus.FirstTeam, 1, 5, 0, true)]
    [InlineData(EventTypes.DroppedLastMatch, ePlayerSquadStatus.FirstTeam, 5, 5, 0, false)]
    [InlineData(EventTypes.DroppedLastMatch, ePlayerSquadStatus.FirstTeam, 1, 1, 0, false)]
    [InlineData(EventTypes.DroppedLastMatch, ePlayerSquadStatus.Rotation, 1, 5, 0, false)]
    [InlineData(EventTypes.DroppedLastMatch, ePlayerSquadStatus.FirstTeam, 1, 5, 1, false)]
    [InlineData(EventTypes.SubbedOffAngry, ePlayerSquadStatus.FirstTeam, 1, 5, 60, true)]
    [InlineData(EventTypes.SubbedOffAngry, ePlayerSquadStatus.FirstTeam, 1, 5, 60, false, false)]
    [InlineData(EventTypes.SubbedOffAngry, ePlayerSquadStatus.FirstTeam, 1, 5, 90, false)]
    public void OnlyTouchyStarsComplain(
        EventTypes type,
        ePlayerSquadStatus status,
        int loyalty,
        int ambition,
        int minutes,
        bool complains,
        bool isByUser = true
    )
    {
        var match = Plan(1);
        player.SquadStatus = status;
        player.SetFitness(96);
        Character(loyalty, ambition);
        foreach (var other in Game.CurrentUserClubData!.squad.playerData.Where(other => other != player))
            other.SquadStatus = ePlayerSquadStatus.Backup;
        if (minutes is > 0 and < 90)
            match.addSub(player.Id, 0, minutes, isByUser);
        Play(match, minutes, isLost: true);
        Assert.Equal(complains, Pool.Exists(running => running.EventID == (int)type));
        Assert.All(Pool, running => Assert.Equal(player.Id, running.Int1));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoWasBannedKnowsWhyHeDidNotPlay(int matches)
    {
        var match = Plan(1);
        player.SquadStatus = ePlayerSquadStatus.FirstTeam;
        player.SetFitness(96);
        Character(loyalty: 1, ambition: 5);
        match.countryid = 1;
        Game.g_association[1].MatchBan[player.Id] = matches;
        match.ReduceMatchBans();
        Play(match, 0, isLost: true);
        Assert.DoesNotContain(Pool, running => running.EventID == (int)EventTypes.DroppedLastMatch);
    }

    [Theory]
    // A player left out of a big match wants any minute of the next one; a player taken off wants to stay on. Both then want an hour in all.
    [InlineData(EventTypes.DroppedLastMatch, 60, 2, 0)]
    [InlineData(EventTypes.DroppedLastMatch, 1, 2 - 2, 1)]
    [InlineData(EventTypes.DroppedLastMatch, 0, -2 - 2, 2)]
    [InlineData(EventTypes.SubbedOffAngry, 76, 2 + 1, 0)]
    [InlineData(EventTypes.SubbedOffAngry, 75, -2 + 1, 1)]
    public void WhoeverIsPromisedTheNextMatchCountsHisMinutesInAllThree(EventTypes type, int minutes, int mood, int broken)
    {
        Play(Plan(1), type == EventTypes.SubbedOffAngry ? 70 : 0);
        EventSystemController.Answer(Begin(type), 0);
        AtClub.MoraleModifiers.Clear();
        // A match that he misses through injury does not count.
        var missed = Plan(4);
        Game.g_injuredPlayers.InjuriesThisSeason[player.Id] = [new() { Start = missed.Time.AddDays(-1), End = missed.Time.AddDays(1) }];
        Play(missed, 0);
        Assert.Single(Pool);
        Play(Plan(7), minutes);
        Play(Plan(10), 0);
        Assert.Equal((0, (mood, 0, broken)), (Pool.Count, Memory));
    }

    [Theory]
    [InlineData(0, 6, true, true)]
    [InlineData(0, 7, true, false)]
    [InlineData(0, 6, false, false)]
    [InlineData(1, 6, true, false)]
    public void FansLookForSomebodyToBlame(int ownGoals, int performance, bool isTroubled, bool isBlamed)
    {
        AtClub.PlayerFormExtra.Concern = 1;
        player.Concerns.ClubResults.Concern = (sbyte)(isTroubled ? 1 : 0);
        var match = Plan(1);
        // Fans blame a player in seven of ten cases, so it happens at least once in so many defeats.
        for (int i = 0; i < 20 && Pool.Count == 0; i++)
            Play(match, 46, isLost: ownGoals == 0, performance);
        Assert.Equal(isBlamed, Pool.Exists(running => running.EventID == (int)EventTypes.FansTurnOnPlayer));
    }

    [Fact]
    public void WhoHasJustSignedLooksForNoNewChallenge()
    {
        StayForYears();
        var contract = world.Bid(MarketWorld.Own, player, 0);
        (contract.Type, contract.Processed) = (eType.NewContract, eBidStatus.AcceptedFinalised);
        Assert.Null(EventSystemFactory.Start(EventTypes.NewChallenge));
        world.Bids.Remove(contract);
        Assert.NotNull(EventSystemFactory.Start(EventTypes.NewChallenge));
    }

    [Theory]
    // He stays on the transfer list until the end, is taken off at once, or later.
    [InlineData(99, 1 + 1, 0)]
    [InlineData(1, 1 - 2 - 5, 2)]
    [InlineData(20, 1 + 1 - 5, 1)]
    public void WhoMayGoStaysOnTheList(int daysOnTheList, int mood, int broken)
    {
        StayForYears();
        EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        var running = Assert.Single(Pool, one => one.EventID == (int)EventTypes.NewChallenge);
        Assert.Equal(player.Id, running.Int1);
        int total = 0;
        EventSystemController.Answer(running, 0);
        Assert.True(player.IsTransferListed);
        var seen = new HashSet<EventMoraleModifier>();
        for (int day = 0; day <= 60; day++)
        {
            if (day == daysOnTheList)
                Game.transfersControllerInstance.TransferListManager.RemovePlayerFromTransferList(player.Id);
            total += AtClub.MoraleModifiers.Where(seen.Add).Sum(memory => memory.MoraleModifier);
            Assert.Equal(day < 60 && (day <= daysOnTheList || day <= 3), Pool.Contains(running));
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        }
        Assert.Equal(
            (mood, broken),
            (total + AtClub.MoraleModifiers.Where(seen.Add).Sum(memory => memory.MoraleModifier), AtClub.PlayerMemory.BrokenPromiseCount)
        );
    }

    [Theory]
    [InlineData(EventTypes.PaternityLeave, 0, 14)]
    [InlineData(EventTypes.PaternityLeave, 1, 5)]
    [InlineData(EventTypes.PaternityLeave, 2, 0)]
    [InlineData(EventTypes.SquadIllness, -1, 7)]
    public void WhoIsAwayComesBack(EventTypes type, int option, int days)
    {
        var running = Begin(type);
        if (option >= 0)
            EventSystemController.Answer(running, option);
        int away = 0;
        for (; player.IsAbsentFromSquad; away++)
        {
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        }
        Assert.Equal((days, false), (away, Pool.Contains(running)));
    }

    /// <summary>He can fall ill while he is excused from training, or waits for leave. Neither brings him back before the other ends.</summary>
    [Theory]
    [InlineData(EventTypes.NeedRest, 1, 7)]
    [InlineData(EventTypes.PaternityLeave, 0, 14)]
    [InlineData(EventTypes.PaternityLeave, 1, 7)]
    public void WhoIsIllStaysInBedWhateverElseEnds(EventTypes other, int option, int days)
    {
        Play(Plan(1), 90);
        var next = Plan(4);
        player.SetFitness(70);
        var asked = Begin(other);
        Begin(EventTypes.SquadIllness);
        var start = Game.CurrentDate;
        Assert.Equal(start.AddDays(7), player.AbsenceFrom(null)!.Value.ReturnDate);
        EventSystemController.Answer(asked, option);
        Play(next, 0);
        Game.CurrentDate = start;
        for (int day = 1; day <= days; day++)
        {
            Assert.Equal(start.AddDays(days), player.AbsenceFrom(null)!.Value.ReturnDate);
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        }
        Assert.False(player.IsAbsentFromSquad);
    }

    [Fact]
    public void ALongSummerShows()
    {
        Character(loyalty: 5, ambition: 5);
        foreach (var other in Game.CurrentUserClubData!.squad.playerData.Where(other => other != player))
            other.HiddenAttributes._loyaltyValue = other.HiddenAttributes._ambitionValue = 5;
        EventSystemController.TriggerEvents(TriggerPoint.SeasonStart);
        Assert.DoesNotContain(Pool, IsUnfit);
        Character(loyalty: 5, ambition: 1);
        var contractEnd = player.Contract.ExpiryDate;
        player.Contract.ExpiryDate = Game.GetInstance().CurrentDate.Date;
        EventSystemController.TriggerEvents(TriggerPoint.SeasonStart);
        Assert.DoesNotContain(Pool, IsUnfit);
        player.Contract.ExpiryDate = contractEnd;
        EventSystemController.TriggerEvents(TriggerPoint.SeasonStart);
        Assert.Equal((player.Id, 40), (Assert.Single(Pool, IsUnfit).Int1, player.Fitness));

        static bool IsUnfit(RandomGameEvent running) => running.EventID == (int)EventTypes.PreSeasonUnfitPlayer;
    }

    [Fact]
    public void ANewcomerTakesNobodysPlaceUnnoticed()
    {
        foreach (var other in Game.CurrentUserClubData!.squad.playerData)
            (other.SquadStatus, other.HiddenAttributes._handlingPressureValue) = (ePlayerSquadStatus.Rotation, 9);
        Assert.Null(EventSystemFactory.Start(EventTypes.NewSigningConcern, player.Id));
        var rival = Game.CurrentUserClubData!.squad.playerData.First(other =>
            other != player && other.PreferredPosition == player.PreferredPosition
        );
        rival.HiddenAttributes._handlingPressureValue = 1;
        var running = EventSystemFactory.Start(EventTypes.NewSigningConcern, player.Id)!;
        Assert.Equal(rival.Id, running.Int1);
        Assert.Contains(
            rival.ConcernsManagedClub!.MoraleModifiers,
            memory => memory is { EventID: EventMoraleModifier.MoraleModifierID.ConcernedAtSigning, MoraleModifier: -2 }
        );
        // "The better man plays" is looked at after three months, too.
        EventSystemController.Answer(running, 1);
        rival.ConcernsManagedClub.PlayerGameTime.Concern = 1;
        foreach (int days in new[] { 89, 1 })
        {
            Assert.Contains(running, Pool);
            Game.CurrentDate = Game.CurrentDate.AddDays(days);
            EventSystemController.TriggerEvents(TriggerPoint.NewDay);
        }
        Assert.DoesNotContain(running, Pool);
        Assert.Equal(1, rival.ConcernsManagedClub.PlayerMemory.BrokenPromiseCount);
    }

    [Theory]
    [InlineData(50, true)]
    [InlineData(49, false)]
    public void AStarComesForCreditsOnly(int credits, bool comes)
    {
        var star = world.Player(MarketWorld.Seller);
        world.Market.BigPlayers.PlayersList.Add(star.Id, false);
        CustomerDataController.SetCreditAmount(credits, "");
        var shell = new HeadlessShell();
        List<string> toasts = [];
        Shell.Current = shell;
        shell.ToastShown += toasts.Add;
        try
        {
            EventSystemController.Answer(EventSystemFactory.Start(EventTypes.SpotlightPlayer)!, 0);
            Assert.Equal((comes, comes ? 0 : credits, 0), (star.IsAtUserClub, CustomerDataController.Credits, Pool.Count));
            // The first team is full.
            Assert.Equal(comes ? [Translation.GetText("waits-in-reserves", ("Player Name", star.ShortName))] : [], toasts);
        }
        finally
        {
            CustomerDataController.SetCreditAmount(0, "");
        }
    }

    private void Character(int loyalty, int ambition) =>
        (player.HiddenAttributes._loyaltyValue, player.HiddenAttributes._ambitionValue, player.HiddenAttributes._handlingPressureValue) = (
            (byte)loyalty,
            (byte)ambition,
            1
        );

    /// <summary>Makes him the only one who has been at the club long enough to want a new challenge, near the end of the season.</summary>
    private void StayForYears()
    {
        Plan(60);
        player.LastTransferDate = Game.CurrentDate.AddDays(-1000);
        player.GeneratedPotential = player.CacheRating;
        foreach (var other in Game.CurrentUserClubData!.squad.playerData.Where(other => other != player))
            other.LastTransferDate = Game.CurrentDate.AddDays(-999);
    }

    /// <summary>Tries until the event begins, since some begin only now and then.</summary>
    private RandomGameEvent Begin(EventTypes type)
    {
        for (int i = 0; i < 100; i++)
            if (EventSystemFactory.Start(type, player.Id) is { } running)
                return running;
        throw new InvalidOperationException($"{type} does not begin.");
    }

    private Fixture Plan(int day)
    {
        var match = new Fixture
        {
            TeamIDs = [MarketWorld.Own, MarketWorld.Rival],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 1,
        };
        Game.g_season.Schedule.AddFixture(match, FirstDay.AddDays(day).AddHours(15));
        return match;
    }

    private void Play(Fixture match, int minutes, bool isLost = false, int performance = 7)
    {
        Game.g_ClubData[MarketWorld.Own].Rivals = [MarketWorld.Rival];
        Game.CurrentDate = match.Time;
        match.isPlayed = true;
        match.Score(isLost ? 1 : 0, 1);
        if (minutes > 0)
            world.User.PerformanceManager.AddPlayerPerformance(
                player.Id,
                new PlayerPerformanceItem
                {
                    MinutesPlayed = minutes,
                    Performance = performance,
                    Date = match.Time,
                    CompetitionType = match.competitiontype,
                }
            );
        EventSystemController.TriggerEvents(TriggerPoint.PostMatch);
        EventSystemController.UpdateMatchSpecificEvents(match);
    }
}
