using ME;

namespace Zor.World.Tests;

/// <summary>The user's match, from the calendar to the engine and back.</summary>
[Collection(ProcessWide.Name)]
public sealed class WatchedMatchTests : IClassFixture<FewCountries>, IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly Game game;
    private Fixture fixture;

    public WatchedMatchTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = new HeadlessShell();
        game = FewCountries.NewCareer();
        fixture = game.g_season.Schedule.Index.OfTeam(game.CurrentManagedClub.ClubID, GameMode.Club)[0];
        new ContinueRun(game).To(fixture.Time.Date);
        TacticsController.AutoPickTeam();
    }

    public void Dispose()
    {
        TacticsController.MatchTactics = null;
        Shell.Current = new HeadlessShell();
    }

    [Fact]
    public void TheResultOfAMatchThatTheEngineHasPlayedStandsInTheCareer()
    {
        int[] fitness = FitnessOfTheEleven();

        for (int presses = 0; presses < 10 && !fixture.IsPlayed; presses++)
        {
            // A player may have been hurt in training that morning.
            TacticsController.AutoPickTeam();
            game.Continue();
        }

        Assert.True(fixture.IsPlayed);
        Assert.Equal(fixture.homeScore + fixture.awayScore, fixture.goal.Count);
        Assert.Equal(100, fixture.fixtureClubs!.Sum(side => side.possession));
        Assert.All(
            fixture.fixtureClubs!,
            side => Assert.All(side.playerFixtureData.Take(Team.Starters), line => Assert.Equal(0, line.timeStarted))
        );
        var lines = fixture.fixtureClubs!.SelectMany(side => side.playerFixtureData).ToList();
        Assert.All(fixture.goal, goal => Assert.Contains(lines, line => line.Id == goal.playerid && line.timeStarted <= goal.time));
        Assert.Contains(lines, line => line.Id == fixture.manofmatch && line.TimePlayed >= 30);
        var opponents = fixture.fixtureClubs!.Single(side => side.clubId != game.CurrentManagedClub.ClubID);
        Assert.Contains(opponents.playerFixtureData.Skip(Team.Starters), line => line.timeStarted > 45);
        Assert.True(FitnessOfTheEleven().Sum() < fitness.Sum());
        Assert.All(opponents.playerFixtureData, line => Assert.InRange(Game.playerData(line.Id).Fitness, 90, 100));
        Assert.False(game.App.ReturningFromMatchday);
        Assert.False(GlobalStats.Instance.hasFromCurrentMatch, "The next match would count the figures of this one");

        int[] FitnessOfTheEleven() =>
            [.. game.CurrentManagedClub.currentTactics.lineUp.Take(Team.Starters).Select(id => Game.playerData(id).Fitness)];
    }

    [Fact]
    public void AFinalOutsideTheCalendarHasAWinnerAndLeavesTheCareerAsItWas()
    {
        short[] clubs = [.. Game.CurrentUserClubData!.League.ClubIDs.Take(2).Select(id => (short)id)];
        string before = CareerFingerprint.Of(game);
        int seed = game.Random.GetSeed();

        var match = new MatchStandalone(clubs[0], clubs[1]);
        Assert.Equal(before, CareerFingerprint.Of(game));
        byte formation = FormationData.UserFormations.First(id => id != match.Side(TeamID.AWAY).formationID);
        match.SetFormation(TeamID.AWAY, formation);
        match.KickOff();

        var final = match.Fixture;
        Assert.True(final.IsPlayed);
        Assert.NotEqual(final.homeScore * 100 + final.homePenalty, final.awayScore * 100 + final.awayPenalty);
        Assert.Equal(before, CareerFingerprint.Of(game));
        Assert.Equal(seed, game.Random.GetSeed());
        Assert.False(game.App.ReturningFromMatchday);
        Assert.False(GlobalStats.Instance.hasFromCurrentMatch, "The next match would count the figures of this one");
    }

    [Fact]
    public void TheNextMatchCanBeTriedBeforeItsDay()
    {
        var next = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)!.fixture;
        string before = CareerFingerprint.Of(game);

        var match = MatchStandalone.OfNext()!;
        match.KickOff();

        Assert.Equal(next.TeamIDs, match.Fixture.TeamIDs);
        Assert.Equal((next.CompetitionID, next.Time), (match.Fixture.CompetitionID, match.Fixture.Time));
        Assert.Equal((true, false), (match.Fixture.IsPlayed, next.IsPlayed));
        Assert.Equal(before, CareerFingerprint.Of(game));
    }

    [Fact]
    public void AWatchedMatchEndsLikeTheSameMatchUnseen()
    {
        var unseen = Begin();
        unseen.PlayToEnd();

        var watched = Begin();
        List<MatchBreak> breaks = [];
        int frames = 0;
        for (; !watched.HasFinishedMatch; frames++)
        {
            float clock = watched.Clock;
            watched.Update(Frame);
            if (watched.Break == MatchBreak.None)
                continue;
            Assert.True(watched.Clock >= clock, "The clock stands in a break");
            Assert.True(
                watched.Break != MatchBreak.HalfTime || float.IsInteger(watched.Clock),
                $"A whistle at {watched.ClockText} is told as one of the next minute"
            );
            breaks.Add(watched.Break);
            float held = watched.time;
            watched.Update(Frame);
            Assert.Equal(held, watched.time);
            watched.EndBreak();
        }

        Assert.Contains(MatchBreak.HalfTime, breaks);
        Assert.True(frames > 600, "What is worth watching takes its time");
        Assert.Equal(Story(unseen), Story(watched));
    }

    [Fact]
    public void NobodyLooksAtAnEmptyPitchUntilHalfTimeIsThere()
    {
        var match = Begin(20f);
        match.SetSpeed(0);
        double alone = 0;
        while (match.Break != MatchBreak.HalfTime)
        {
            match.EndBreak();
            match.Update(Frame);
            if (match is { CutScene: eCutScene.None, match.Shown.engineState: engineStates.HALF_END_DEPART })
                alone += Frame;
        }
        Assert.InRange(alone, 0, 5);
    }

    [Fact]
    public void AfterTheLastWhistleTheMatchLivesOnAndItsRecordStands()
    {
        var match = Begin(20f);
        var scenes = new List<eCutScene>();
        while (!match.IsResultShown)
        {
            match.Update(Frame);
            if (match.Break != MatchBreak.None)
                match.EndBreak();
            if (match.CutScene != scenes.LastOrDefault())
                scenes.Add(match.CutScene);
        }
        Assert.Equal(
            [eCutScene.TeamMatchDetails, eCutScene.GameEntrance, eCutScene.PrematchLineup, eCutScene.HalfTime],
            scenes.Where(scene => scene != eCutScene.None).Take(4)
        );
        string story = Story(match),
            clock = match.ClockText;
        float end = match.time;
        for (int frame = 0; frame < 900; frame++)
            match.Update(Frame);
        Assert.InRange(match.time, end + 29, end + 31);
        Assert.Equal((story, clock), (Story(match), match.ClockText));
    }

    [Fact]
    public void WhoeverLeadsTheTableAfterTheLastMatchOfALeagueLiftsItsTrophy()
    {
        fixture = game
            .g_season.Schedule.Index.OfTeam(game.CurrentManagedClub.ClubID, GameMode.Club)
            .Last(one => one.competitiontype == (int)CompetitionType.League);
        var match = Begin(20f);
        Assert.True(match.MatchdayData.matchFixture.HasTable);
        var sides = match.MatchdayData.matchFixture.SeFixture;
        short other = (short)(sides.home.clubDataID + sides.away.clubDataID);

        Assert.Equal(TeamID.AWAY, TrophyWith(sides.away.clubDataID, sides.home.clubDataID, other));
        Assert.Equal(TeamID.UNDEFINED, TrophyWith(other, sides.home.clubDataID, sides.away.clubDataID));

        TeamID TrophyWith(params short[] table)
        {
            match.LiveDay.Table.Clear();
            match.LiveDay.Table.AddRange(table.Select(id => new LiveTableOutput { clubID = id }));
            return match.GetTrophyCutSceneTeam();
        }
    }

    [Fact]
    public void EveryPartOfTheEntranceAndAGoalsCelebrationCanBePassedOver()
    {
        var match = Begin(half: 2700f, seed: 8);
        match.picture.In3D = true;
        match.Update(Frame);
        for (int presses = 0; presses < 4 && match.AreTeamsComingOut; presses++)
            match.Skip();
        Assert.False(match.AreTeamsComingOut);
        // Own goals are not celebrated.
        while (match.CurrentSkip != SkipReason.GOAL_CELEBRATION)
        {
            Assert.False(match.HasFinishedMatch, "nobody celebrated");
            match.Update(Frame);
            if (match.Break != MatchBreak.None)
                match.EndBreak();
        }
        match.Skip();
        Assert.InRange(match.match.Shown.nextStateTime - match.time, 2.9f, 3.1f);
        Assert.Equal(SkipReason.NONE, match.CurrentSkip);

        // While the replay stands still, the user can only let it go on.
        for (int frame = 0; frame < 300 && !match.IsInReplay; frame++)
            match.Update(Frame);
        Assert.Equal(SkipReason.REPLAY_1, match.CurrentSkip);
        match.PauseGame();
        Assert.Equal(SkipReason.NONE, match.CurrentSkip);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void QuickPlayShowsGoalsAndNothingElseAndOneKeyLeavesEach(bool isLeft)
    {
        var match = Begin(half: 2700f, seed: 8);
        match.picture.In3D = true;
        match.SetHighlightMode(SeController.HIGHLIGHT_NONE);
        float unseen = 0,
            seen = 0;
        for (; !match.HasFinishedMatch; match.Update(Frame))
        {
            if (match.Break != MatchBreak.None)
                match.EndBreak();
            if (match.InFastMode)
                unseen += Frame;
            else
                seen += Frame;
            if (match.InFastMode || !isLeft)
                continue;
            match.Skip();
            Assert.True(match.InFastMode);
        }

        int goals = match.matchStats.teams.Sum(team => team.score);
        Assert.True(goals > 0);
        Assert.InRange(unseen, 1, 6);
        Assert.InRange(seen / goals, isLeft ? 0 : 15, isLeft ? .1f : 40);
    }

    [Fact]
    public void WhatTheUserDoesWithAMatchIsWrittenDownForWhoeverWantsToKnow()
    {
        var match = Begin();
        var notes = new Notes();
        OnlineServices.Analytics = notes;
        try
        {
            match.SetSpeed(1);
            for (; !match.HasFinishedMatch; match.Update(.2f))
                if (match.Break != MatchBreak.None)
                    match.EndBreak();
        }
        finally
        {
            OnlineServices.Analytics = null;
        }

        Assert.Equal(["matchSpeedChange speed_4x", "matchHalfTime ", "matchSecondHalf "], notes.All);
    }

    [Fact]
    public void AShootOutIsSeenKickByKick()
    {
        var match = Begin(20f);
        match.MatchdayData.matchFixture.SeFixture.penalties = true;
        int seen = 0;
        for (; !match.HasFinishedMatch; match.Update(.2f))
        {
            if (match.Break != MatchBreak.None)
                match.EndBreak();
            seen = Math.Max(seen, match.ShootoutKicks?.Count ?? 0);
        }

        var (home, away) = (match.matchStats.teams[0], match.matchStats.teams[1]);
        Assert.Equal(home.score, away.score);
        Assert.InRange(seen, 6, 60);
        Assert.NotEqual(home.shootout, away.shootout);
        Assert.Equal(home.shootout + away.shootout, match.ShootoutStory.Count(kick => kick.goal));
        Assert.All(match.ShootoutStory, kick => Assert.NotEqual(0, match.IdOf(kick.teamID, kick.playerNum)));
    }

    [Fact]
    public void ChangesDoNotWaitForeverWhenPenaltiesComeFirst()
    {
        var match = Begin();
        while (!match.AreTacticsOpen)
            match.Update(Frame);
        var side = new MatchTactics(match);
        side.Edited.inst!.tempoid.value = (byte)(side.Edited.inst.tempoid.value == 1 ? 2 : 1);
        Assert.True(side.Submit() && side.IsPending);
        Assert.False(match.DropLateChanges());

        match.debug.debugTriggerShootout = true;
        while (!match.AreTacticsOver)
            match.Update(Frame);

        Assert.True(match.DropLateChanges());
        Assert.False(side.IsPending || match.DropLateChanges());
    }

    [Fact]
    public void AMatchThatBreaksOffHasAResultAllTheSame()
    {
        game.g_matchday_nextfix = fixture;
        game.CurrentDate = fixture.Time;
        game.Matchday.SaveSeed = game.Random.GetSeed();
        var match = Begin();
        match.Update(Frame);
        Array.Clear(match.match.squads);

        match.Finish();

        Assert.True(fixture.IsPlayed && fixture.isProcessed);
        Assert.Equal(fixture.homeScore + fixture.awayScore, fixture.goal.Count);
        Assert.False(game.App.ReturningFromMatchday);
    }

    [Fact]
    public void AManWhoIsSentOnDuringTheMatchHasPlayedInIt()
    {
        var match = Begin();
        while (match.Break != MatchBreak.HalfTime)
        {
            match.EndBreak();
            match.Update(.25);
        }
        var side = TacticsController.MatchTactics = new MatchTactics(match);
        int off = side.Edited.lineUp[9],
            on = side.Edited.lineUp[14];
        int left = side.SubsLeft;
        Assert.True(TacticsController.SwapPlayer(9, 14));
        Assert.Equal(left - 1, side.SubsLeft);
        Assert.True(side.Submit());
        TacticsController.MatchTactics = null;
        match.EndBreak();
        match.PlayToEnd();

        MatchResultWriter.Write(fixture, match.MatchdayData.matchFixture, match.matchStats);

        var change = Assert.Single(fixture.sub, change => change.playeronid == on);
        Assert.Equal((off, true), (change.playeroffid, change.IsByUser));
        var lines = fixture.fixtureClubs![(int)match.homeAway].playerFixtureData;
        Assert.Equal(lines.Single(line => line.Id == off).timeFinished, lines.Single(line => line.Id == on).timeStarted);
        Assert.DoesNotContain(on, game.CurrentManagedClub.currentTactics.lineUp.Take(Team.Starters));
    }

    /// <summary>He cannot say that the user has kept the promised match from him.</summary>
    [Fact]
    public void WhoeverOnlyComesOnInAddedTimeHasPlayed()
    {
        var match = Begin();
        match.PlayToEnd();
        var changes = match.matchStats.teams[(int)match.homeAway].sub;
        changes.Clear();
        changes.Add(new cSubStats(5400f, playerOn: 15, playerOff: 10));

        MatchResultWriter.Write(fixture, match.MatchdayData.matchFixture, match.matchStats);

        var lines = fixture.fixtureClubs![(int)match.homeAway].playerFixtureData;
        Assert.Equal((90, 1, 0), (lines[9].TimePlayed, lines[14].TimePlayed, lines[15].TimePlayed));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheUserHearsThatHisChangesAreGoneWithAManSentOff(bool hasOrdered)
    {
        var match = Begin(2700f);
        match.debug.debugForceFouls[(int)match.homeAway] = DebugFouls.Red;
        var side = new MatchTactics(match);
        while (match.Break != MatchBreak.SendingOff)
        {
            match.EndBreak();
            if (hasOrdered && !side.IsPending)
            {
                side.Reset();
                side.Edited.inst!.tempoid.value = (byte)(side.Edited.inst.tempoid.value == 1 ? 2 : 1);
                Assert.True(side.Submit());
            }
            match.Update(Frame);
        }
        Assert.False(side.IsPending);
        Assert.Equal(hasOrdered, match.AreChangesDropped);
    }

    [Fact]
    public void TheUsersChangesOutlastAKnockButNotTheLossOfAMan()
    {
        var seen = new HashSet<bool>();
        for (int seed = 1; seen.Count < 2; seed++)
        {
            var match = Begin(2700f, seed);
            match.debug.debugForceInjuries = DebugInjuries.Lots;
            var side = new MatchTactics(match);
            for (; !match.HasFinishedMatch && seen.Count < 2; match.Update(.25))
            {
                if (match.Break == MatchBreak.Injury)
                {
                    seen.Add(match.IsBreakForKnock);
                    Assert.Equal((match.IsBreakForKnock, !match.IsBreakForKnock), (side.IsPending, match.AreChangesDropped));
                }
                match.EndBreak();
                if (side.IsPending)
                    continue;
                side.Reset();
                side.Edited.inst!.tempoid.value = (byte)(side.Edited.inst.tempoid.value == 1 ? 2 : 1);
                Assert.True(side.Submit());
            }
        }
    }

    /// <summary>Somebody else has been hurt since his first knock.</summary>
    [Fact]
    public void TheMatchStopsForWhoeverIsHurtAgain()
    {
        var match = UntilHurt();
        int hurt = match.matchStats.teams[(int)match.homeAway].injIDs[0];

        Assert.Equal(match.BreakName, UntilHurt(hurt, hurt == 5 ? 6 : 5).BreakName);

        SeController UntilHurt(params int[] before)
        {
            var match = Begin(2700f);
            match.debug.debugForceInjuries = DebugInjuries.Lots;
            foreach (int number in before)
                match.matchStats.registerInjury(match.homeAway, number, cInjuries.data.Keys.First(), 0, 0f);
            for (; match.Break != MatchBreak.Injury; match.Update(.25))
                match.EndBreak();
            return match;
        }
    }

    [Fact]
    public void WhoeverCannotGoOnIsReplacedAlthoughTheUserHasLeft()
    {
        const float AtOnce = 180f;
        bool isStrained = false;
        for (int seed = 4; !isStrained && seed < 40; seed++)
        {
            var match = Begin(2700f, seed);
            match.debug.debugForceInjuries = DebugInjuries.Lots;
            match.PlayToEnd(isLeftAlone: true);
            var own = match.matchStats.teams[(int)match.homeAway];
            // A strain takes weeks, and more of them if the player stays on.
            var hurt = own.injIDs.ToLookup(man => cInjuries.data[own.injInfo[man]![^1].injType]);
            isStrained = hurt.Any(men => cInjuries.needsPhysio(men.Key) && !cInjuries.isMatchEnding(men.Key));
            Assert.All(
                hurt.Where(men => cInjuries.needsPhysio(men.Key)).SelectMany(men => men),
                man => Assert.Contains(own.sub, change => change.playerOff == man && change.time - own.injInfo[man]![^1].time < AtOnce)
            );
        }
        Assert.True(isStrained);
    }

    [Fact]
    public void TheAssistantSendsOnFreshMenInTheSecondHalfWhenTheUserHasLeft()
    {
        var match = Begin(2700f, 4);
        match.PlayToEnd(isLeftAlone: true);
        var changes = match.matchStats.teams[(int)match.homeAway].sub;
        Assert.InRange(changes.Count, 2, 5);
        Assert.All(changes, change => Assert.True(change.time > 3600f));
        MatchResultWriter.Write(fixture, match.MatchdayData.matchFixture, match.matchStats);
        Assert.DoesNotContain(fixture.sub, change => change.IsByUser);
    }

    [Fact]
    public void TheAssistantKeepsWhatTheUserHasPromised()
    {
        var pool = game.eventSystemController.PooledEvents;
        var usual = Changes(4);
        pool.Add(
            new NeedRestEvent
            {
                EventID = (int)EventTypes.NeedRest,
                Int1 = usual[0].On,
                CurrentNodeID = 1,
            }
        );
        pool.Add(
            new SubbedOffAngryEvent
            {
                EventID = (int)EventTypes.SubbedOffAngry,
                Int1 = usual[1].Off,
                CurrentNodeID = 1,
            }
        );
        var careful = Changes(4);
        pool.Clear();
        Assert.NotEmpty(careful);
        Assert.DoesNotContain(careful, change => change.On == usual[0].On || change.Off == usual[1].Off);
    }

    /// <summary>Whoever was promised a rest comes on before a keeper has to play in the field.</summary>
    [Fact]
    public void ARestedManReplacesAnInjuredOneRatherThanTheSecondKeeper()
    {
        var pool = game.eventSystemController.PooledEvents;
        int[] lineUp = game.CurrentManagedClub.currentTactics.lineUp;
        foreach (int id in lineUp.Skip(Team.Starters).Where(id => id > 0 && !Game.playerData(id).IsGoalKeeper))
            pool.Add(
                new NeedRestEvent
                {
                    EventID = (int)EventTypes.NeedRest,
                    Int1 = id,
                    CurrentNodeID = 1,
                }
            );
        List<(int Off, int On)> changes = [];
        for (int seed = 4; changes.Count == 0 && seed < 40; seed++)
            changes = Changes(seed, DebugInjuries.Lots);
        pool.Clear();
        Assert.NotEmpty(changes);
        Assert.All(changes, change => Assert.Equal(Game.playerData(change.Off).IsGoalKeeper, Game.playerData(change.On).IsGoalKeeper));
    }

    [Fact]
    public void AFinalIsWrittenDownForTheGroundOnWhichItWasPlayed()
    {
        var match = Begin();
        int neutral = fixture.stadiumid = Club.GetStadiumDataID(fixture.HomeTeamID) + 1;
        match.PlayToEnd();
        MatchResultWriter.Write(fixture, match.MatchdayData.matchFixture, match.matchStats);
        Assert.Equal(neutral, fixture.stadiumid);
    }

    /// <summary>The user changes the formation twice in one match, which he starts with a formation of his own.</summary>
    [Fact]
    public void AFormationOfTheUsersOwnIsPlayedWhenHeConfirmsItAndChangesNothingElse()
    {
        TacticsController.SetFormationID(0);
        Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 6)));
        string atHome = Places(FormationData.Formations[game.CurrentManagedClub.currentTactics.inst!.formationid].PosData);
        var match = Begin();
        string start = Places(Played());
        Assert.Equal(atHome, start);

        foreach (int row in (int[])[5, 4])
        {
            var board = TacticsController.MatchTactics = new MatchTactics(match);
            string before = Places(Played());
            Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, row)));
            board.Reset();
            Assert.Equal(before, Places(CustomFormationController.CurrentFormation));

            Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, row)));
            string wanted = Places(CustomFormationController.CurrentFormation);
            Assert.True(board.Submit());
            TacticsController.MatchTactics = null;
            for (int frames = 0; frames < 20_000 && Places(Played()) != wanted; frames++)
            {
                match.EndBreak();
                match.Update(Frame);
            }
            Assert.Equal(wanted, Places(Played()));
        }
        match.PlayToEnd();
        MatchResultWriter.Write(fixture, match.MatchdayData.matchFixture, match.matchStats);
        PlayedFormations.ForgetTrials();

        var club = game.CurrentManagedClub.currentTactics.inst!;
        Assert.Equal(atHome, Places(FormationData.Formations[club.formationid].PosData));
        // The match report keeps the old formation when the user changes it later.
        Assert.Null(CustomFormationController.Move(9, new FormationPosData(2, 7)));
        CustomFormationController.Keep(FormationData.CustomFormationID2);
        FormationData.Formations.Skip(FormationData.CustomFormationID1).ToList().ForEach(formation => formation.PosData = []);
        CustomFormationController.LoadSavedFormations(game.ManagedClubProfile);
        Assert.Equal(start, Places(FormationData.Formations[fixture.fixtureClubs![(int)match.homeAway].formationId].PosData));

        FormationPosData[] Played()
        {
            var team = match.match.teams[(int)match.homeAway];
            return team.GetFormation(match.match.squads[(int)match.homeAway].currentInst.formationid);
        }

        static string Places(FormationPosData[] cells) => string.Join(' ', cells.Select(cell => $"{cell.pos[0]},{cell.pos[1]}"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void GoalsAreShownAgainOnlyWhereThereAreCameras(bool in3D)
    {
        float longestStop = 0;
        int goals = 0;
        // Some matches have no goal.
        for (int seed = 7; goals == 0 && seed < 12; seed++)
        {
            var match = Begin(1500f, seed);
            match.picture.In3D = in3D;
            match.SetSpeed(0);
            float stood = 0;
            for (float last = -1; !match.HasFinishedMatch && goals < 3; last = match.time)
            {
                match.Update(Frame);
                if (match.Break != MatchBreak.None)
                    match.EndBreak();
                stood = match.time == last ? stood + (float)Frame : 0;
                longestStop = MathF.Max(longestStop, stood);
                goals = match.matchStats.teams.Sum(team => team.score);
            }
        }
        Assert.True(goals > 0);
        Assert.Equal(in3D, longestStop > 5);
    }

    [Fact]
    public void NobodyComesBackAndNobodyComesOnAfterTheLastChange()
    {
        var match = Begin();
        var side = TacticsController.MatchTactics = new MatchTactics(match);

        for (int change = 0; change < NumberOfSubs.GetMaxSubsInGame(); change++)
            Assert.True(TacticsController.SwapPlayer(1 + change, SubstituteInTheField(change)));

        Assert.Equal(0, side.SubsLeft);
        Assert.False(TacticsController.SwapPlayer(9, SubstituteInTheField(NumberOfSubs.GetMaxSubsInGame())));
        // The user can still choose another substitute for the same player.
        Assert.True(TacticsController.SwapPlayer(1, SubstituteInTheField(0)));

        int SubstituteInTheField(int index) =>
            Enumerable.Range(Team.Starters, 7).Where(place => !Game.playerData(side.Edited.lineUp[place]).IsGoalKeeper).ElementAt(index);
    }

    [Fact]
    public void GoalsElsewhereReachTheTableAtTheirMinute()
    {
        var day = new MatchdayData
        {
            g_allGames = [Game(3, 4)],
            g_LiveScores = [Goal(3, 4, 12, 1, 0), Goal(3, 4, 70, 1, 1)],
            g_LiveTable = [Row(1, 1), Row(2, 2), Row(3, 3), Row(4, 4)],
        };
        var own = new MatchdayFixture { competitionType = CompetitionType.League };
        (own.SeFixture.home.clubDataID, own.SeFixture.away.clubDataID) = (1, 2);
        day.SetFixture(own);
        var live = new LiveDay(day);

        Assert.Equal([(1, 11), (2, 11), (3, 11), (4, 11)], Table());
        live.Update(11);
        Assert.Equal([(1, 11), (2, 11), (3, 11), (4, 11)], Table());
        // The clock of a match that is not shown skips minutes.
        live.Update(40);
        Assert.Equal([(3, 13), (1, 11), (2, 11), (4, 10)], Table());
        var stats = new cMatchStats();
        stats.teams[1].score = 2;
        live.UpdateOwn(stats);
        live.Update(90);
        Assert.Equal([(2, 13), (3, 11), (4, 11), (1, 10)], Table());
        Assert.Equal((1, 1), (live.Scores[0].homeScore, live.Scores[0].awayScore));

        List<(short, int)> Table() => live.Table.ConvertAll(row => (row.clubID, row.currentPoints));
        static LiveScoresOutput Game(short home, short away) => new() { homeClubID = home, awayClubID = away };
        static LiveScoresOutput Goal(short home, short away, int minute, int homeScore, int awayScore) =>
            new()
            {
                homeClubID = home,
                awayClubID = away,
                eventTime = minute,
                goalEvent = true,
                homeScore = homeScore,
                awayScore = awayScore,
            };
        static LiveTableOutput Row(short club, int place) =>
            new()
            {
                clubID = club,
                StartPosition = place,
                startingPoints = 10,
                currentPoints = 10,
            };
    }

    /// <summary>
    /// He is one of the winners, unless a player of the other team was far better, and must have played for half an hour.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 0, 0, 7, 9, 90, 2)]
    [InlineData(2, 1, 0, 0, 7, 8, 90, 1)]
    [InlineData(1, 1, 4, 3, 6, 7, 90, 1)]
    [InlineData(1, 1, 0, 0, 6, 7, 90, 2)]
    [InlineData(2, 1, 0, 0, 7, 9, 29, 1)]
    public void TheManOfTheMatchIsFoundAmongTheWinners(
        byte home,
        byte away,
        sbyte homePenalties,
        sbyte awayPenalties,
        byte best,
        byte bestAway,
        short awayMinutes,
        int expected
    )
    {
        var played = new Fixture { score = [home, away], penalty = [homePenalties, awayPenalties] };
        played.InitPreMatch();
        played.tm1[3].Update(1, 0, 90, best);
        played.tm2[5].Update(2, 0, awayMinutes, bestAway);

        Assert.Equal(expected, MatchResultWriter.FindSeDuV(played));
    }

    private static string Story(SeController match) =>
        string.Join(
            '\n',
            match.matchStats.teams.Select(team =>
                $"{team.score} {team.shot} {team.cpass} {team.corner} "
                + string.Join(' ', team.scorerIDs.Concat(team.ycIDs))
                + " "
                + string.Join(' ', team.sub)
                + " "
                + string.Join(' ', team.playerStats.Select(player => player.performance))
            )
        );

    /// <summary>In fast forward, lines on throw-ins and free kicks are skipped, but not those on what decides the match.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void WhatAMatchIsRememberedForIsReadAtAnyPace(int speed)
    {
        var match = Begin(2700f);
        match.SetSpeed(speed);
        var commentary = new cCommentary(match.match);
        var feed = new CommentaryFeed();
        var read = new HashSet<CommenteryData>();
        while (!match.HasFinishedMatch)
        {
            match.Update(Frame);
            match.EndBreak();
            cCommentaryRes? said;
            do
            {
                said = commentary.updateCommentary();
                feed.Update(said == null ? Frame : 0, said, (int)match.Clock / 60 + 1, match.timeScale);
            } while (said != null);
            if (feed.Shown is { } now)
                read.Add(now);
            Assert.True(
                match.timeScale <= 2f || feed.Shown is null or { line: { rank: CommentaryRank.Event, isAttempt: false } },
                feed.Shown?.message
            );
        }
        // A shot that is shown has a line of its own; in fast forward its outcome is enough.
        var events = feed.allCommenteryData.Where(line => line.line is { rank: CommentaryRank.Event, isAttempt: false }).ToList();
        // A goal or the final whistle replaces the lines before it at once. A line with the same text as the one shown counts as read.
        Assert.All(
            events.SkipLast(2).Index(),
            told =>
                Assert.True(
                    read.Contains(told.Item)
                        || events.Skip(told.Index).Take(5).Any(line => line.line.flashing)
                        || told.Index > 0 && events[told.Index - 1].message == told.Item.message,
                    told.Item.message
                )
        );
        Assert.Equal(
            match.matchStats.teams.Sum(team => team.yc + team.playerStats.Count(man => man is { redCards: > 0, yellowCards: < 2 })),
            events.Count(line => line.line.card != IncidentType.None)
        );
    }

    /// <summary>
    /// Changes made in an emergency during a match must not come back when the user chooses his own tactics a week later.
    /// </summary>
    [Fact]
    public void WhatIsSetByHandInAMatchStaysInIt()
    {
        var club = game.CurrentManagedClub;
        TacticsController.KeepOwnWay();
        string atHome = Describe(club.OwnWay!);
        var match = Begin();
        while (match.Break != MatchBreak.HalfTime)
        {
            match.EndBreak();
            match.Update(.25);
        }
        var side = TacticsController.MatchTactics = new MatchTactics(match);
        side.Edited.inst!.tempoid.value = (byte)(side.Edited.inst.tempoid.value == 1 ? 2 : 1);
        TacticsController.KeepOwnWay();
        string inTheMatch = Describe(TacticsController.OwnWay);
        Assert.True(side.Submit());
        // His changes stay available for as long as the match lasts.
        TacticsController.MatchTactics = new MatchTactics(match);
        Assert.Equal(inTheMatch, Describe(TacticsController.OwnWay));
        TacticsController.MatchTactics = null;
        Assert.NotEqual(inTheMatch, atHome);
        Assert.Equal(atHome, Describe(TacticsController.OwnWay));

        static string Describe(cInstructions way) => $"{way.tempoid.value}";
    }

    [Theory]
    [InlineData(false, 3, 9)]
    [InlineData(true, 45, 70)]
    public void OnlyWhoSeesTheTeamsComeOutWaitsForThem(bool in3D, int shortest, int longest)
    {
        var match = Begin();
        match.picture.In3D = in3D;
        match.SetSpeed(0);
        double waited = 0;
        for (; match.AreTeamsComingOut; waited += Frame)
            match.Update(Frame);
        Assert.InRange(waited, shortest, longest);
    }

    /// <summary>A team-mate can take over his position, but no substitute can come on for him.</summary>
    [Fact]
    public void ATeamMateTakesThePlaceOfAManSentOff()
    {
        var match = Begin();
        match.Update(Frame);
        var tactics = new MatchTactics(match);
        const int gone = 5;
        tactics.Squad.sendOff(tactics.IndexOf(tactics.Edited.lineUp[gone]), match.time);
        Assert.All(
            Enumerable.Range(1, Team.Starters - 1).Where(place => place != gone),
            place => Assert.Null(tactics.Refusal(place, gone))
        );
        Assert.All(Enumerable.Range(Team.Starters, 5), place => Assert.NotNull(tactics.Refusal(place, gone)));
    }

    private sealed class Notes : IAnalytics
    {
        public List<string> All { get; } = [];

        public void Log(string eventName, ReadOnlySpan<(string Name, object? Value)> parameters) =>
            All.Add($"{eventName} {string.Join(' ', parameters.ToArray().Select(parameter => parameter.Value))}");
    }

    private SeController Begin(float half = 600f, int seed = 7)
    {
        (game.g_tm, game.g_tm_aim, game.g_tacticinfo, game.g_tacticaction) = ([new(), new()], new int[2], new(), new());
        fixture.PreFixture(fixture.Time);
        game.Random.SetSeed(seed);
        var setup = new cMatchSetup();
        (setup.periods.halfTime, setup.periods.fullTime) = (half, 2 * half);
        (setup.periods.etHalfTime, setup.periods.etFullTime) = (2.5f * half, 3 * half);
        return new SeController(new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, seed, game.g_tm[0], game.g_tm[1]), setup);
    }

    /// <summary>Whom the assistant takes off and brings on in a match that the user has left.</summary>
    private List<(int Off, int On)> Changes(int seed, DebugInjuries injuries = DebugInjuries.Auto)
    {
        var match = Begin(2700f, seed);
        match.debug.debugForceInjuries = injuries;
        match.PlayToEnd(isLeftAlone: true);
        var men = match.MatchdayData.matchFixture.SeFixture.Side(match.homeAway).players;
        return match.matchStats.teams[(int)match.homeAway].sub.ConvertAll(change => (men[change.playerOff]!.id, men[change.playerOn]!.id));
    }
}
