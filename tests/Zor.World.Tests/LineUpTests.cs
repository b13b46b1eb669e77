using ME;

namespace Zor.World.Tests;

/// <summary>The user's line-up, as he changes it between two matches.</summary>
[Collection(ProcessWide.Name)]
public sealed class LineUpTests : IClassFixture<FewCountries>, IDisposable
{
    private readonly HeadlessShell shell = new();
    private readonly Game game;

    public LineUpTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = shell;
        game = FewCountries.NewCareer();
    }

    private static cTactics Tactics => TacticsController.MainSceneTactics;

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
    }

    /// <summary>This holds from the first day on, before the user has opened the tactics page.</summary>
    [Fact]
    public void EverySideIsLedAndPlaysAsItsManagerSays()
    {
        var told = Tactics.inst!;
        Assert.Equal((Tactics.lineUp[told.captain.value], Tactics.captain), (told.captainid, told.captainid));
        Assert.Equal(Tactics.lineUp[told.cornertakerleft.value], told.cornertakerleftid);
        foreach (var option in new[] { told.tempoid, told.width, told.workrateid, told.timewasting, told.attbuildupplay, told.backline })
            option.value = (byte)(option.value == 1 ? 3 : 1);
        var other = Game.clubData(Game.CurrentUserClubData!.League.ClubIDs.First(id => id != Game.GetCurrentUserClubID()))!;
        Assert.True(PaceOf(0) < PaceOf(2));

        byte PaceOf(byte tempo)
        {
            (other.TempoID, other.PressingID) = (tempo, (byte)(2 - tempo));
            var match = new MatchStandalone(Game.GetCurrentUserClubID(), other.ID);
            Assert.True(match.Side(TeamID.HOME).inst.OptionsEqual(told));
            return match.Side(TeamID.AWAY).inst.tempoid.value;
        }
    }

    [Fact]
    public void WhoeverTakesOverAClubFindsItsMenInTheirPositions()
    {
        var clubs = Game.CurrentUserClubData!.League.ClubIDs.ToList();
        int misfits = 0;
        foreach (short club in clubs)
        {
            Game.CurrentUserClub!.Init(club, null, takeover: false);
            misfits += Enumerable
                .Range(0, Team.Starters)
                .Count(place => TacticsController.GetOutOfPosition(Game.playerData(Tactics.lineUp[place]), place) > 0);
        }
        Assert.InRange(misfits, 0, clubs.Count * 3 / 4);
    }

    /// <summary>He would soon ask for his place.</summary>
    [Fact]
    public void NoFirstKeeperSitsOnTheBenchForOneWhoIsOnlyOlder()
    {
        foreach (short club in Game.CurrentUserClubData!.League.ClubIDs.ToList())
        {
            Game.CurrentUserClub!.Init(club, null, takeover: false);
            Assert.DoesNotContain(
                Tactics.lineUp.Skip(Team.Starters).Select(Game.playerData),
                player => player is { IsGoalKeeper: true, SquadStatus: ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam }
            );
        }
    }

    /// <summary>A few points more in another formation are no reason to give up what a club is used to.</summary>
    [Fact]
    public void MostClubsKeepTheirFormationUnderTheUser()
    {
        var clubs = game.g_LeagueData.Values.SelectMany(league => league.ClubIDs).Select(id => Game.clubData(id)!).ToList();
        int kept = clubs.Count(club =>
            TacticsController.GetSuitedFormation(club.ID, GameMode.Club, club.TeamFormation) == club.TeamFormation
        );
        Assert.InRange(kept, clubs.Count * 3 / 4, clubs.Count);
    }

    /// <summary>Other users cannot choose it.</summary>
    [Fact]
    public void WhoeverBeginsInHisClubsRareFormationCanGoBackToIt()
    {
        const byte rare = 9;
        Game.CurrentUserClubData!.TeamFormation = rare;
        Game.CurrentUserClub!.Init(Game.GetCurrentUserClubID(), null, takeover: false);
        Assert.Equal(rare, Tactics.inst!.formationid);
        TacticsController.SetFormationID(0);
        Assert.Contains(rare, TacticsController.OfferedFormations);
    }

    [Fact]
    public void KeepersChangePlacesOnlyWithKeepers()
    {
        int keeper = Tactics.lineUp[0];
        Assert.False(TacticsController.SwapPlayer(0, 5));
        Assert.False(TacticsController.AddPlayerToLineup(TacticsController.squadPlayers.First(player => !player.IsGoalKeeper).Id, 0));
        Assert.Equal(keeper, Tactics.lineUp[0]);
    }

    [Theory]
    [InlineData("a keeper in the field")]
    [InlineData("an empty place")]
    [InlineData("one man twice")]
    public void ASideThatCannotPlayIsPickedAnew(string fault)
    {
        int[] lineUp = Tactics.lineUp;
        if (fault == "a keeper in the field")
            (lineUp[0], lineUp[3]) = (lineUp[3], lineUp[0]);
        else
            lineUp[6] = fault == "one man twice" ? lineUp[7] : 0;
        TacticsController.AutoPickIfInvalid();
        Assert.True(Game.playerData(lineUp[0]).IsGoalKeeper);
        Assert.Equal(FixtureClub.NumPlayers, lineUp.Where(id => id > 0).Distinct().Count());
    }

    [Fact]
    public void ThePickLeavesOutWhoeverIsHurtAndGivesTheDutiesToTheBest()
    {
        int hurt = Tactics.lineUp[10];
        game.g_injuredPlayers.AddPlayerInjury(hurt, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        Tactics.inst!.mentality.value = 5;
        TacticsController.AssignInstructionRole(TacticsInstructionRole.CAPTAIN, 10);
        TacticsController.AutoPickTeam();
        Assert.DoesNotContain(hurt, Tactics.lineUp);
        Assert.Equal(5, Tactics.inst.mentality.value);
        int captain = TacticsController.GetPlayerInstructionIndex(TacticsInstructionRole.CAPTAIN);
        Assert.Equal(
            Enumerable.Range(1, 10).Max(place => TacticsController.GetDutyRating(TacticsInstructionRole.CAPTAIN, place)),
            TacticsController.GetDutyRating(TacticsInstructionRole.CAPTAIN, captain)
        );
        Assert.Equal(Tactics.lineUp[captain], Tactics.inst.captainid);

        // A captain of the user's own choice leads until he has the side picked again.
        int best = Tactics.inst.captainid;
        TacticsController.AssignInstructionRole(TacticsInstructionRole.CAPTAIN, captain == 3 ? 4 : 3);
        int other = Tactics.inst.captainid;
        TacticsController.RefreshPick();
        Assert.Equal(other, Tactics.inst.captainid);
        TacticsController.AutoPickTeam();
        Assert.Equal(best, Tactics.inst.captainid);
    }

    [Fact]
    public void TheCaptainLeadsTheSideAgainWhenHeIsBack()
    {
        TacticsInstructionRole[] duties = [TacticsInstructionRole.CAPTAIN, TacticsInstructionRole.PEN_TAKER];
        foreach (var duty in duties)
            TacticsController.AssignInstructionRole(duty, 5);
        int captain = Tactics.lineUp[5];
        game.g_injuredPlayers.AddPlayerInjury(captain, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        TacticsController.ReplaceAbsent();
        Assert.DoesNotContain(captain, Tactics.lineUp);
        // Not whoever fills his place, but the best for each duty stands in for him.
        foreach (var duty in duties)
            Assert.Equal(
                Enumerable.Range(1, 10).Max(other => TacticsController.GetDutyRating(duty, other)),
                TacticsController.GetDutyRating(duty, TacticsController.GetPlayerInstructionIndex(duty))
            );

        game.g_injuredPlayers.Recovered(captain);
        Assert.True(TacticsController.AddPlayerToLineup(captain, 7));
        Assert.Equal((7, captain), (Tactics.inst!.captain.value, Tactics.inst.captainid));
        Assert.Equal((7, captain), (Tactics.inst.penaltytaker.value, Tactics.inst.penaltytakerid));

        // The player who becomes captain after him stays captain.
        game.CurrentManagedClub.SwapDepartingPlayerFromLineup(Game.playerData(captain), false, 0);
        Game.CurrentUserClubData!.squad.RemovePlayer(captain, eSquadAction.Sold);
        Assert.True(TacticsController.SwapPlayer(3, 4));
        int heir = Tactics.inst.captainid,
            place = Tactics.inst.captain.value;
        Assert.True(TacticsController.SwapPlayer(place, place - 1));
        Assert.Equal((place - 1, heir), (Tactics.inst.captain.value, Tactics.inst.captainid));
    }

    [Fact]
    public void AFormationThatIsKeptWhileTheCaptainIsAwayDoesNotDeposeHim()
    {
        foreach (var duty in (TacticsInstructionRole[])[TacticsInstructionRole.CAPTAIN, TacticsInstructionRole.PEN_TAKER])
            TacticsController.AssignInstructionRole(duty, 5);
        int captain = Tactics.lineUp[5];
        for (int time = 1; time <= 2; time++)
        {
            game.g_injuredPlayers.AddPlayerInjury(captain, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
            TacticsController.ReplaceAbsent();
            if (time == 1)
                CustomFormationController.Keep(FormationData.CustomFormationID1);
            CustomFormationController.LoadCustomFormation(FormationData.CustomFormationID1);
            Assert.NotEqual(captain, Tactics.inst!.captainid);
            Assert.NotEqual(captain, Tactics.inst.penaltytakerid);
            game.g_injuredPlayers.Recovered(captain);
            Assert.True(TacticsController.AddPlayerToLineup(captain, 7));
            Assert.Equal((captain, captain), (Tactics.inst.captainid, Tactics.inst.penaltytakerid));
            CustomFormationController.LoadCustomFormation(FormationData.CustomFormationID1);
            Assert.Equal((captain, captain), (Tactics.inst.captainid, Tactics.inst.penaltytakerid));
        }
    }

    [Theory]
    [InlineData(5)]
    [InlineData(14)]
    public void WhoMissesTheNextMatchFillsAPlaceOnlyWhenNobodyElseIsThere(int place)
    {
        var atHome = Game.CurrentUserClubData!.squad.playerData.FindAll(player => !Tactics.lineUp.Contains(player.Id));
        var fit = atHome.Where(player => !player.IsGoalKeeper).MinBy(player => player.Rating)!;
        foreach (var player in atHome.Where(player => player != fit))
            game.g_injuredPlayers.AddPlayerInjury(player.Id, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        Leave();
        Assert.Contains(fit.Id, Tactics.lineUp);
        Assert.DoesNotContain(Tactics.lineUp, id => Game.playerData(id).IsInjured);
        Leave();
        Assert.Single(Tactics.lineUp, id => Game.playerData(id).IsInjured);
        Assert.Equal(FixtureClub.NumPlayers, Tactics.lineUp.Where(id => id > 0).Distinct().Count());

        void Leave()
        {
            int leaving = Tactics.lineUp[place];
            game.CurrentManagedClub.SwapDepartingPlayerFromLineup(Game.playerData(leaving), false, 0);
            Game.CurrentUserClubData!.squad.RemovePlayer(leaving, eSquadAction.Sold);
        }
    }

    [Fact]
    public void NoSecondKeeperComesToTheBenchForAnotherMan()
    {
        var keepers = Game.CurrentUserClubData!.squad.playerData.Where(player => player.IsGoalKeeper)
            .OrderBy(player => player.Rating)
            .ToList();
        // The best one stays at home, and is better than all others who could come to the bench.
        (Tactics.lineUp[0], Tactics.lineUp[11]) = (keepers[0].Id, keepers[1].Id);
        keepers.ForEach(keeper => keeper.SetFirstTeam());
        game.CurrentManagedClub.SwapDepartingPlayerFromLineup(Game.playerData(Tactics.lineUp[12]), false, 0);
        Assert.Single(Tactics.lineUp.Skip(Team.Starters), id => Game.playerData(id).IsGoalKeeper);
    }

    /// <summary>On the evening after a match most men are tired, and the next one may be a week away.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(6, true)]
    public void ATiredManIsPickedIfHeHasRestedByTheMatch(int days, bool plays)
    {
        TacticsController.AutoPickTeam();
        int star = Tactics.lineUp.Skip(1).Take(10).MaxBy(id => Game.playerData(id).DisplayRating);
        game.CurrentDate = TacticsController.NextMatch!.Time.AddHours(-1).AddDays(-days);
        Game.playerData(star).SetFitness(60);
        TacticsController.AutoPickTeam();
        Assert.Equal(plays, Tactics.lineUp.Take(Team.Starters).Contains(star));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(6, true)]
    public void AFreshManPlaysForATiredOneWhoIsHardlyBetter(int days, bool plays)
    {
        game.CurrentDate = TacticsController.NextMatch!.Time.AddHours(-1).AddDays(-days);
        Game.CurrentUserClubData!.squad.playerData.ForEach(player => player.SetFitness(100));
        TacticsController.AutoPickTeam();
        var (tired, fresh) = (
            from place in Enumerable.Range(1, Team.Starters - 1)
            let starter = Game.playerData(Tactics.lineUp[place])
            from substitute in Tactics.lineUp.Skip(Team.Starters).Select(Game.playerData)
            where !substitute.IsGoalKeeper && Worth(starter, place) - Worth(substitute, place) <= 1
            select (starter, substitute)
        ).First();
        tired.SetFitness(76);
        TacticsController.AutoPickTeam();
        var eleven = Tactics.lineUp.Take(Team.Starters).ToList();
        Assert.Equal((plays, !plays), (eleven.Contains(tired.Id), eleven.Contains(fresh.Id)));

        static int Worth(PlayerData player, int place) => player.DisplayRating - TacticsController.GetOutOfPosition(player, place);
    }

    /// <summary>
    /// The first keeper rests in the cup only if the user is there to read it, and has a side picked for him, and if the second one is about
    /// as good.
    /// </summary>
    [Fact]
    public void WhoeverComesToAClubBeforeACupMatchFindsTheFirstKeeperInGoal()
    {
        var first = Game.playerData(Tactics.lineUp[0]);
        Assert.Null(TacticsController.RestingKeeper);
        TacticsController.NextMatch!.competitiontype = (int)CompetitionType.Cup;
        var second = Game.playerData(Tactics.lineUp[Team.Starters]);
        BringTo(first.DisplayRating - 8);
        TacticsController.AutoPickTeam();
        Assert.Equal((first.Id, null), (Tactics.lineUp[0], TacticsController.RestingKeeper));
        BringTo(first.DisplayRating - 3);
        TacticsController.RefreshPick();
        Assert.Equal((first.Id, null), (Tactics.lineUp[0], TacticsController.RestingKeeper));
        var promise = new SubbedOffAngryEvent
        {
            EventID = (int)EventTypes.SubbedOffAngry,
            CurrentNodeID = 1,
            Int1 = second.Id,
        };
        game.eventSystemController.PooledEvents.Add(promise);
        TacticsController.RefreshPick();
        Assert.Equal(second.Id, Tactics.lineUp[0]);
        game.eventSystemController.PooledEvents.Remove(promise);
        TacticsController.AutoPickTeam();
        TacticsController.RefreshPick();
        Assert.Equal((second.Id, first), (Tactics.lineUp[0], TacticsController.RestingKeeper));
        TacticsController.NextMatch.competitiontype = (int)CompetitionType.League;
        TacticsController.RefreshPick();
        Assert.Equal(first.Id, Tactics.lineUp[0]);
        TacticsController.NextMatch.competitiontype = (int)CompetitionType.Cup;
        int banned = Tactics.lineUp[5];
        game.g_association[Game.playerData(banned).AssociationID].MatchBan[banned] = 1;
        game.CurrentManagedClub.PickTeam();
        Assert.Equal((first.Id, null), (Tactics.lineUp[0], TacticsController.RestingKeeper));
        Assert.DoesNotContain(banned, Tactics.lineUp);

        void BringTo(int rating)
        {
            for (byte value = 1; second.DisplayRating != rating; value++)
                second.StartRating = second.GeneratedPotential = value;
            second.RefreshCachedRating();
        }
    }

    [Fact]
    public void ThePickKeepsWhatTheUserHasPromised()
    {
        TacticsController.AutoPickTeam();
        int[] best = [.. Tactics.lineUp.Take(Team.Starters)];
        var substitutes = TacticsController.squadPlayers.FindAll(player => !player.IsGoalKeeper);
        var tired = new NeedRestEvent { EventID = (int)EventTypes.NeedRest, CurrentNodeID = 1 };
        var hopeful = new SubbedOffAngryEvent { EventID = (int)EventTypes.SubbedOffAngry, CurrentNodeID = 1 };
        game.eventSystemController.PooledEvents.AddRange([tired, hopeful]);
        foreach (int starter in best.Skip(1))
        foreach (var substitute in substitutes)
        {
            (tired.Int1, hopeful.Int1) = (starter, substitute.Id);
            TacticsController.AutoPickTeam();
            Assert.Equal((false, true), (Starts(tired.Int1), Starts(hopeful.Int1)));
            // Nobody plays where he is lost, and all others play as before.
            Assert.DoesNotContain(
                Enumerable.Range(1, Team.Starters - 1),
                place => TacticsController.GetOutOfPosition(Game.playerData(Tactics.lineUp[place]), place) >= TacticsController.Lost
            );
            Assert.InRange(best.Except(Tactics.lineUp.Take(Team.Starters)).Count(), 1, 2);
        }
        // Nor does the tired man come back when the one in his place is absent.
        Game.playerData(Tactics.lineUp[Team.Starters - 1]).FindStatusInfo()!.AbsentFromSquad = true;
        TacticsController.ReplaceAbsent();
        Assert.False(Starts(tired.Int1));

        bool Starts(int player) => Tactics.lineUp.Take(Team.Starters).Contains(player);
    }

    [Fact]
    public void WhoeverWasPromisedAPlaceGetsTheOneOfAnAbsentMan()
    {
        TacticsController.AutoPickTeam();
        Assert.True(TacticsController.SwapPlayer(14, 15));
        var (hopeful, place) = (
            from player in Tactics.lineUp.Skip(Team.Starters).Select(Game.playerData)
            from free in Enumerable.Range(1, Team.Starters - 1)
            where !player.IsGoalKeeper && TacticsController.GetOutOfPosition(player, free) < TacticsController.Lost
            // Others suit this place better.
            orderby TacticsController.GetOutOfPosition(player, free) descending
            select (player, free)
        ).First();
        var promise = new SubbedOffAngryEvent
        {
            EventID = (int)EventTypes.SubbedOffAngry,
            CurrentNodeID = 1,
            Int1 = hopeful.Id,
        };
        game.eventSystemController.PooledEvents.Add(promise);
        game.g_injuredPlayers.AddPlayerInjury(Tactics.lineUp[place], game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        TacticsController.ReplaceAbsent();
        Assert.Equal(hopeful.Id, Tactics.lineUp[place]);
    }

    /// <summary>He would be the best for either place, but he loses nothing only in his own.</summary>
    [Fact]
    public void WhenTwoMenAreAbsentTheBestSubstitutePlaysInHisPosition()
    {
        const int Side = 5,
            Centre = 6;
        TacticsController.SetFormationID(0);
        TacticsController.AutoPickTeam();
        var star = Game.playerData(Tactics.lineUp.Skip(1).Take(10).MaxBy(id => Game.playerData(id).DisplayRating));
        Assert.True(TacticsController.SwapPlayer(Array.IndexOf(Tactics.lineUp, star.Id), Team.Starters + 1));
        star.Description = (byte)star.GetDescription();
        star.Position = star.PreferredPosition = (int)PlayerPosition.MC;
        Assert.True(TacticsController.GetOutOfPosition(star, Side) > TacticsController.GetOutOfPosition(star, Centre));
        foreach (int place in (int[])[Side, Centre])
            game.g_injuredPlayers.AddPlayerInjury(Tactics.lineUp[place], game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        TacticsController.ReplaceAbsent();
        Assert.Equal(star.Id, Tactics.lineUp[Centre]);
    }

    [Fact]
    public void OnlyThePlacesOfAbsentMenAreGivenToOthersInASideOfTheUsersOwn()
    {
        Assert.True(TacticsController.SwapPlayer(14, 15));
        int[] before = [.. Tactics.lineUp];
        foreach (int place in (int[])[0, 4, 12])
            game.g_injuredPlayers.AddPlayerInjury(before[place], game.CurrentDate, game.CurrentDate.AddDays(20), 100);
        Assert.False(Matchday.ValidateTactics(game.CurrentManagedClubId, GameMode.Club, Tactics.lineUp).success);
        TacticsController.ReplaceAbsent();
        Assert.True(Matchday.ValidateTactics(game.CurrentManagedClubId, GameMode.Club, Tactics.lineUp).success);
        Assert.True(Game.playerData(Tactics.lineUp[0]).IsGoalKeeper);
        Assert.Equal(before.Length, Tactics.lineUp.Distinct().Count());
        Assert.All(Enumerable.Range(1, 10).Where(place => place != 4), place => Assert.Equal(before[place], Tactics.lineUp[place]));
    }

    /// <summary>Only the user himself moves men between the first team and the reserves.</summary>
    [Fact]
    public void WhoStandsInFromTheReservesStaysOneOfThem()
    {
        Assert.True(TacticsController.SwapPlayer(14, 15));
        var reserves = Game.CurrentUserClubData!.squad.playerData.FindAll(player => !Tactics.lineUp.Contains(player.Id));
        reserves.ForEach(player => player.IsFirstTeam = false);
        game.g_injuredPlayers.AddPlayerInjury(Tactics.lineUp[^1], game.CurrentDate, game.CurrentDate.AddDays(20), 1);
        TacticsController.ReplaceAbsent();
        Assert.Single(reserves, player => Tactics.lineUp.Contains(player.Id));
        Assert.All(reserves, player => Assert.False(player.IsFirstTeam));
    }

    /// <summary>Whoever only says who takes the penalties does not pick the side himself.</summary>
    [Fact]
    public void InASideThatIsLeftToTheAssistantMenReturnToTheirPlacesAndDuties()
    {
        int[] best = [.. Tactics.lineUp.Take(Team.Starters).Order()];
        int taker = Tactics.lineUp[4];
        TacticsController.AssignInstructionRole(TacticsInstructionRole.PEN_TAKER, 4);
        Hurt(taker);
        TacticsController.ReplaceAbsent();
        Assert.DoesNotContain(taker, Tactics.lineUp);
        Assert.NotEqual(taker, Tactics.inst!.penaltytakerid);
        game.g_injuredPlayers.Recovered(taker);
        Hurt(Tactics.lineUp[^1]);
        TacticsController.ReplaceAbsent();
        Assert.Equal(best, Tactics.lineUp.Take(Team.Starters).Order());
        Assert.Equal(taker, Tactics.inst.penaltytakerid);

        void Hurt(int id) => game.g_injuredPlayers.AddPlayerInjury(id, game.CurrentDate, game.CurrentDate.AddDays(20), 1);
    }

    [Fact]
    public void AManWhomTheUserHasMovedOnThePitchPlaysThere()
    {
        TacticsController.SetFormationID(0);
        TacticsController.AutoPickTeam();
        int[] before = [.. Tactics.lineUp];
        // A striker plays far behind the other one, where others would do better.
        Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 4)));
        TacticsController.RefreshPick();
        Assert.Equal(before, Tactics.lineUp);
    }

    [Fact]
    public void AFormationOfTheUsersOwnIsKeptUntilItIsAKnownOneAgain()
    {
        // He has changed another one before, whose name the new one does not take over.
        TacticsController.SetFormationID(4);
        Assert.Null(CustomFormationController.Move(5, new FormationPosData(1, 8)));
        TacticsController.SetFormationID(0);
        var before = Where();
        var home = CustomFormationController.CurrentFormation[10];
        Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 6)));
        Assert.Equal(FormationData.CustomFormationIDSoftSave, Tactics.inst!.formationid);
        Assert.Equal("4-4-2", FormationData.Formations[FormationData.CustomFormationIDSoftSave].Name);

        // The other striker moves to the free place, and the first one to the other's old place: the formation is the same, with the two
        // exchanged.
        var partner = CustomFormationController.CurrentFormation[9];
        Assert.Null(CustomFormationController.Move(9, home));
        Assert.Null(CustomFormationController.Move(10, partner));
        Assert.Equal(0, Tactics.inst.formationid);
        (before[9], before[10]) = (before[10] with { Cell = before[9].Cell }, before[9] with { Cell = before[10].Cell });
        Assert.Equal(before.OrderBy(man => man.Id), Where().OrderBy(man => man.Id));
        Assert.Empty(game.ManagedClubProfile.CustomFormations);

        static List<(int Id, string Cell)> Where() =>
            [.. CustomFormationController.CurrentFormation.Select((cell, place) => (Tactics.lineUp[place], string.Join(',', cell.pos)))];
    }

    [Fact]
    public void ThePickLeavesNobodyOnTheBenchOrAtHomeWhoWouldPlayBetter()
    {
        Game.CurrentUserClubData!.squad.playerData.ForEach(player => player.SetFitness(100));
        foreach (int formation in FormationData.UserFormations)
        {
            TacticsController.SetFormationID(formation);
            TacticsController.AutoPickTeam();
            for (int place = 1; place < Team.Starters; place++)
                foreach (int id in Tactics.lineUp.Skip(Team.Starters))
                    if (Game.playerData(id) is { IsGoalKeeper: false, Fitness: > 69 } waiting)
                        for (int other = 1; other < Team.Starters; other++)
                        {
                            // He would come in for one starter, who would move to the place of another.
                            var (here, there) = (Game.playerData(Tactics.lineUp[place]), Game.playerData(Tactics.lineUp[other]));
                            int gain = Worth(waiting, place) - Worth(here, place);
                            Assert.True(gain + (other == place ? 0 : Worth(here, other) - Worth(there, other)) <= 0);
                        }
            var atHome = Game.CurrentUserClubData!.squad.playerData.FindAll(player =>
                player is { IsInjured: false, Fitness: > 69 } && player.GetFirstTeam() && !Tactics.lineUp.Contains(player.Id)
            );
            foreach (var substitute in Tactics.lineUp.Skip(Team.Starters).Select(Game.playerData))
                Assert.DoesNotContain(atHome, one => (one.Position & substitute.Position) != 0 && one.Rating > substitute.Rating);
        }

        // Of two elevens that are equally good, the one with more men in their positions plays.
        static int Worth(PlayerData player, int place) =>
            TacticsController.GetOutOfPosition(player, place) is > 0 and var lost
                ? 4 * (player.DisplayRating - lost) - 1
                : 4 * player.DisplayRating;
    }

    [Fact]
    public void WhoeverMakesRoomLeavesItToTheManWhoWaits()
    {
        var atHome = Game.CurrentUserClubData!.squad.playerData.FindAll(player =>
            !player.IsGoalKeeper && !Tactics.lineUp.Contains(player.Id)
        );
        var reserves = atHome[4..];
        reserves.ForEach(player => player.IsFirstTeam = false);

        Assert.True(Player.MoveToReserveTeamNewPlayer(Tactics.lineUp[^1], reserves[^1].Id));

        Assert.All(reserves, player => Assert.False(player.IsFirstTeam));
        Assert.Equal(FixtureClub.NumPlayers, Tactics.lineUp.Where(id => id > 0).Distinct().Count());
    }

    [Fact]
    public void AKeptFormationIsNamedInTheLanguageOfTheDay()
    {
        TacticsController.SetFormationID(FormationData.Formations.Find(known => known.NameToKeep == "4-4-2 {Diamond}")!.Id);
        CustomFormationController.Keep(FormationData.CustomFormationID1);
        Assert.Equal("4-4-2 {Diamond}", game.ManagedClubProfile.CustomFormations[FormationData.CustomFormationID1].Name);
        Assert.Equal("4-4-2 Diamond", FormationData.Formations[FormationData.CustomFormationID1].Name);
        Assert.Equal("Empty", FormationData.Formations[FormationData.CustomFormationID2].Name);
    }

    [Fact]
    public void WhoHadADutyInAKeptFormationHasItWhereverHePlaysNow()
    {
        TacticsController.AssignInstructionRole(TacticsInstructionRole.CAPTAIN, 5);
        TacticsController.AssignInstructionRole(TacticsInstructionRole.PEN_TAKER, 9);
        TacticsController.AssignInstructionRole(TacticsInstructionRole.CORNER_LEFT, 7);
        int captain = Tactics.inst!.captainid,
            corners = Tactics.inst.cornertakerleftid,
            gone = Tactics.inst.penaltytakerid;
        CustomFormationController.Keep(FormationData.CustomFormationID1);
        Assert.True(TacticsController.SwapPlayer(5, 6));
        Assert.True(TacticsController.AddPlayerToLineup(TacticsController.squadPlayers.First(player => !player.IsGoalKeeper).Id, 9));

        CustomFormationController.LoadCustomFormation(FormationData.CustomFormationID1);

        Assert.Equal((6, captain), (Tactics.inst.captain.value, Tactics.inst.captainid));
        Assert.Equal((7, corners), (Tactics.inst.cornertakerleft.value, Tactics.inst.cornertakerleftid));
        Assert.NotEqual(gone, Tactics.inst.penaltytakerid);
        int best = Enumerable.Range(1, 10).Max(place => TacticsController.GetDutyRating(TacticsInstructionRole.PEN_TAKER, place));
        Assert.Equal(best, TacticsController.GetDutyRating(TacticsInstructionRole.PEN_TAKER, Tactics.inst.penaltytaker.value));
    }

    [Fact]
    public void TheDutiesOfAManWhoLeavesGoToTheBestForEach()
    {
        var duties = Enum.GetValues<TacticsInstructionRole>().Where(duty => duty != TacticsInstructionRole.NONE).ToList();
        foreach (var duty in duties)
            TacticsController.AssignInstructionRole(duty, duty == TacticsInstructionRole.FK_RIGHT ? 3 : 9);

        game.CurrentManagedClub.SwapDepartingPlayerFromLineup(Game.playerData(Tactics.lineUp[9]), false, 0);

        foreach (var duty in duties)
        {
            int place = TacticsController.GetPlayerInstructionIndex(duty);
            if (duty == TacticsInstructionRole.FK_RIGHT)
                Assert.Equal(3, place);
            else
                Assert.Equal(
                    Enumerable.Range(1, 10).Max(other => TacticsController.GetDutyRating(duty, other)),
                    TacticsController.GetDutyRating(duty, place)
                );
        }
        Assert.Equal(Tactics.lineUp[Tactics.inst!.penaltytaker.value], Tactics.inst.penaltytakerid);
    }

    /// <summary>He plays in a place with fewer roles meanwhile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AManHasHisRoleAgainWhenHeIsBackInHisPlace(bool byHand)
    {
        TacticsController.SetFormationID(0);
        int role = TacticsController.GetPlayerRoles(10).Count - 1,
            man = Tactics.lineUp[10];
        TacticsController.SetPlayerRole(10, role);
        var home = CustomFormationController.CurrentFormation[10];
        if (byHand)
            Assert.Null(CustomFormationController.Move(10, new FormationPosData(3, 6)));
        else
            TacticsController.SetFormationID(FormationData.UserFormations.First(id => World.Tactics.RolesIn(id, 10).Count <= role));
        int meanwhile = TacticsController.GetPlayerRoleIndex(10);
        Assert.True(meanwhile < role && meanwhile == TacticsController.GetPlayerRoles(10).Count - 1);
        var side = new Team();
        Team.LoadManagedTeamTactics(side, Tactics);
        Assert.Equal(meanwhile, side.playerRoles[10]);

        if (byHand)
            Assert.Null(CustomFormationController.Move(10, home));
        else
            TacticsController.SetFormationID(0);
        Assert.Equal((0, role), (Tactics.inst!.formationid, TacticsController.GetPlayerRoleIndex(Array.IndexOf(Tactics.lineUp, man))));
    }

    [Theory]
    [InlineData(1, 3, 6, "cust-tactics-defence")]
    [InlineData(5, 1, 8, null)]
    [InlineData(0, 3, 2, "cust-tactics-keeper")]
    public void SomePlacesMustStayManned(int man, int column, int row, string? refusal)
    {
        // Three at the back.
        TacticsController.SetFormationID(4);
        string? said = CustomFormationController.Move(man, new FormationPosData(column, row));
        Assert.Equal(refusal == null ? null : Translation.GetText(refusal, ("x", "3")), said);
    }

    [Fact]
    public void AWayToPlayKeepsWhatItDoesNotSay()
    {
        var inst = new cInstructions();
        inst.workrateid.value = 3;
        var hold = TacticsPresetController.InitPresetInstructions(inst).First(preset => preset.PresetNameKey == "strat-holdball");
        inst.workrateid.value = 1;
        hold.Change(inst);
        Assert.Equal((1, 3, 4), (inst.tempoid.value, inst.workrateid.value, inst.tacklingstyle.value));
    }
}
