using Xunit;
using Zor.Core;

namespace ME.Tests;

/// <summary>The computer's managers: which players they take off and when, and how they change formation.</summary>
public class ManagerTests
{
    [Fact]
    public void Tired_men_are_replaced_one_after_the_other_in_the_second_half()
    {
        var input = TestMatch.Create(8, ClipTable.BuiltIn);
        input.manager = new PlainManager(input);
        // Most of the side tires, and a substitute who is not quite fit must not be taken off again.
        foreach (var side in new[] { input.fixture.home, input.fixture.away })
        foreach (var (number, man) in side.players.Index())
            man?.fitness.value = number > cTeam.numStarting ? 60 : 85;
        var runner = new MatchRunner();
        runner.debug.debugForceInjuries = DebugInjuries.None;
        var report = runner.Play(input);
        Assert.Empty(report.findings);
        foreach (var subs in report.subs)
        {
            Assert.InRange(subs.Count, 2, input.subsPermitted);
            Assert.All(subs, sub => Assert.True(sub.time > 48 * 60 && sub.playerOff is > 5 and < 12 && sub.playerOn > 11));
            Assert.Distinct(subs.Select(sub => sub.playerOn));
            Assert.Distinct(subs.Select(sub => sub.playerOff));
        }
    }

    /// <summary>The first leg was so one-sided that the second cannot turn the tie.</summary>
    [Theory]
    [InlineData(20, 0)]
    [InlineData(0, 20)]
    public void In_the_second_leg_who_is_behind_over_both_brings_on_men_early_and_attacks_late(int leg1HomeScore, int leg1AwayScore)
    {
        var input = TestMatch.Create(7, ClipTable.BuiltIn);
        input.manager = new PlainManager(input);
        (input.fixture.isLeg2, input.fixture.leg1HomeScore, input.fixture.leg1AwayScore) = (true, leg1HomeScore, leg1AwayScore);
        int[] mentality = new int[2];
        var report = new MatchRunner
        {
            Trace = match => mentality = Array.ConvertAll(match.squads, squad => (int)squad.currentInst.mentality.value),
        }.Play(input);
        // Who was at home in the first leg is away now.
        int behind = leg1HomeScore > leg1AwayScore ? 0 : 1;
        Assert.True(mentality[behind] > InstructionValues.MentalityNormal && mentality[1 - behind] < InstructionValues.MentalityNormal);
        Assert.True(report.subs[behind][0].time < 55 * 60);
    }

    [Fact]
    public void A_new_formation_gets_the_best_man_for_every_place()
    {
        var match = new WatchedMatch().Match;
        var team = match.teams[0];
        var manager = new PlainManager(match.soccerEngine.input);
        int[] chosen = team.SelectBestPlayersForNewFormation(manager, TestFormations.f433);
        Assert.Distinct(chosen);
        Assert.Equal(PlayerPosition.GK, PositionOf(chosen[0]));
        Assert.All(chosen[1..cInstructions.SLOTS], id => Assert.NotEqual(PlayerPosition.GK, PositionOf(id)));

        // The player sent off leaves a gap in attack, not in defence.
        team.squad.sendOff(3, 0f);
        int sentOff = team.teamInfo.players[4]!.id;
        chosen = team.SelectBestPlayersForNewFormation(manager, TestFormations.f442);
        Assert.Distinct(chosen);
        int place = Array.IndexOf(chosen, sentOff);
        Assert.InRange(place, 2, 10);
        Assert.Equal((int)PlayerPosition.AnyFwd, manager.GetFormationPositions(TestFormations.f442)[place]);

        // A side with one striker keeps him, and has another if he is sent off himself.
        int striker = Array.IndexOf([.. manager.GetFormationPositions(TestFormations.f4231)], (int)PlayerPosition.AnyFwd);
        for (int lost = 1; lost <= 2; lost++)
        {
            chosen = team.SelectBestPlayersForNewFormation(manager, TestFormations.f4231);
            Assert.Distinct(chosen);
            Assert.NotEqual(PlayerPosition.NONE, PositionOf(chosen[striker]) & PlayerPosition.AnyFwd);
            Assert.False(team.squad.isSentOff(IndexOf(chosen[striker])));
            team.squad.sendOff(IndexOf(chosen[striker]), 0f);
        }

        // Whoever has been taken off cannot come back, however good he is.
        int first = chosen[1];
        team.squad.starting[IndexOf(first)]!.subbedOffTime = 0f;
        chosen = team.SelectBestPlayersForNewFormation(manager, TestFormations.f4231);
        Assert.Distinct(chosen);
        Assert.InRange(Array.IndexOf(chosen, first), cInstructions.SLOTS, cTactics.SQUAD_SIZE - 1);

        int IndexOf(int id) => Array.FindIndex(team.teamInfo.players, player => player?.id == id) - 1;

        PlayerPosition PositionOf(int id) => (PlayerPosition)team.teamInfo.players.First(player => player?.id == id)!.pos;
    }

    /// <summary>The second manager would answer with a formation for which he lacks men on the pitch.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_side_that_loses_a_man_is_set_up_anew_at_once_with_few_new_men(bool wantsForwards)
    {
        var input = WatchedMatch.CreateInput(7, 300f);
        input.manager = wantsForwards ? new ForwardsOnly(new PlainManager(input)) : new PlainManager(input);
        var watched = new WatchedMatch(input);
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL, match => match.nextTeamInPlay == TeamID.HOME);
        match.nextEngineState = engineStates.RED_CARD;
        match.nextEngineStateInfo = new StateInfo
        {
            type = "card",
            t = 0f,
            foulPos = new v3d(10f, 5f),
            kickState = engineStates.FREE_KICK_PREPARE,
            team = TeamID.AWAY,
            playerNum = 3,
        };
        match.plan = null;
        watched.PlayUntil(engineStates.SUB_START);
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        var team = match.teams[1];
        Assert.Equal(10, team.players.Count);
        Assert.InRange(match.matchStats.teams[1].sub.Count, 1, 2);
        Assert.Equal(
            (int)PlayerPosition.AnyFwd,
            new PlainManager(input).GetFormationPositions((byte)team.formationID)[team.squad.currentLineUp[2]]
        );
        Assert.Empty(watched.Checks.Findings);
    }

    [Fact]
    public void Tactics_come_back_as_they_went_out()
    {
        var match = new WatchedMatch().Match;
        var team = match.teams[1];
        var tactics = match.getTeamTactics(TeamID.AWAY, false);
        (tactics.lineUp[7], tactics.lineUp[12]) = (12, 7);
        tactics.inst!.mentality.value = 4;
        var info = team.fillTacticObjectFromSETactics(new TacticInfo(), tactics);
        Assert.Equal((12, 7, 4), (info.plyix[7], info.plyix[12], info.mentality));

        var action = new TacticAction
        {
            formationid = TestFormations.f352,
            mentality = 5,
            plyix = [.. info.plyix],
        };
        var changed = team.fillSETacticsFromTacticObject(new cTactics(0f, new cInstructions(), null, false), action);
        Assert.Equal(tactics.lineUp, changed.lineUp);
        Assert.Equal((TestFormations.f352, 5), (changed.inst!.formationid, changed.inst.mentality.value));
    }

    /// <summary>Answers every formation with one that has ten forwards.</summary>
    private sealed class ForwardsOnly(PlainManager usual) : ISideManager
    {
        public TacticInfo info => usual.info;

        public TacticAction action => usual.action;

        public bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore) =>
            usual.ChangeTactics(side, minute, homeScore, awayScore);

        public int GetBestSub(TeamID side, int place) => usual.GetBestSub(side, place);

        public byte GetFormationToCounter(byte formationid) => TestFormations.f352;

        public IReadOnlyList<int> GetFormationPositions(byte formationid) =>
            formationid == TestFormations.f352
                ? [(int)PlayerPosition.GK, .. Enumerable.Repeat((int)PlayerPosition.AnyFwd, 10)]
                : usual.GetFormationPositions(formationid);

        public ManagedPlayer Rate(SePlayerInfo player) => usual.Rate(player);
    }
}
