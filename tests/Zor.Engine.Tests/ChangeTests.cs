using Xunit;

namespace ME.Tests;

/// <summary>Changes during a match: when they take effect, and that the match is the same however it is watched.</summary>
public class ChangeTests
{
    private static readonly TacticsOrder[] orders =
    [
        new(1, TeamID.HOME, tactics => tactics.inst!.mentality.value = 5),
        new(2, TeamID.AWAY, tactics => (tactics.lineUp[8], tactics.lineUp[14]) = (tactics.lineUp[14], tactics.lineUp[8])),
        new(2, TeamID.HOME, tactics => tactics.inst!.formationid = TestFormations.f433),
        // Asked for at half-time.
        new(5, TeamID.AWAY, tactics => (tactics.lineUp[7], tactics.lineUp[12]) = (tactics.lineUp[12], tactics.lineUp[7])),
        new(6, TeamID.HOME, tactics => (tactics.lineUp[9], tactics.lineUp[13]) = (tactics.lineUp[13], tactics.lineUp[9])),
    ];

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void A_match_is_the_same_however_often_it_is_made_anew(bool changed, bool managed)
    {
        var expected = Play(1f, 0, changed, managed);
        Assert.Empty(expected.findings);
        (float step, int rollBacks)[] ways = [(0.0333f, 0), (79f, 0), (0.5f, 40), (79f, 25)];
        Assert.All(
            ways.AsParallel().Select(way => Play(way.step, way.rollBacks, changed, managed)),
            report =>
            {
                Assert.Equal(expected.fingerprint, report.fingerprint);
                Assert.Equal(expected.subs, report.subs);
                Assert.Equal(expected.passes, report.passes);
            }
        );
        Assert.Equal(changed, expected.subs.Any(subs => subs.Count > 0));
    }

    /// <summary>The engine had made the dead ball before the user asked, and makes it again with his change.</summary>
    [Theory]
    [InlineData(8, 900f, 70f)]
    // In added time.
    [InlineData(4, 200f, 251f)]
    public void A_change_is_carried_out_at_the_next_dead_ball_that_is_shown(int seed, float halfTime, float from)
    {
        var watched = new WatchedMatch(seed, halfTime);
        var match = watched.Match;
        cState? next = null;
        for (float asked = from; next is null; asked++)
        {
            match.update(asked);
            next = match.stateHistory.Find(state => state.time > asked + 2f && state.engineState == engineStates.TACTICS_CHANCE);
        }
        float deadBall = next.time;

        int formation = match.teams[0].formationID;
        var tactics = match.getTeamTactics(TeamID.HOME, false);
        tactics.inst!.formationid = TestFormations.f352;
        Assert.True(match.setTeamTactics(tactics, TeamID.HOME).success);
        Assert.True(match.getTeamTactics(TeamID.HOME, false) is { pending: true, inst.formationid: TestFormations.f352 });
        Assert.True(match.getTeamTactics(TeamID.HOME, true) is { pending: false, inst.formationid: var kept } && kept == formation);

        match.update(deadBall - 0.01f);
        Assert.DoesNotContain(engineStates.INST_START, watched.Road);
        match.update(deadBall + 0.01f);
        Assert.Equal((deadBall, engineStates.TACTICS_PREPARE), (match.Shown.time, match.Shown.engineState));
        match.update(deadBall + 15f);
        Assert.Equal(TestFormations.f352, match.teams[0].formationID);
        Assert.True(match.getTeamTactics(TeamID.HOME, false) is { pending: false, inst.formationid: TestFormations.f352 });
        Assert.Empty(watched.Checks.Findings);
    }

    /// <summary>The home side plays another formation after a goal.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void A_kick_off_waits_until_everybody_is_at_the_place_that_the_user_has_given_him(int seed)
    {
        var watched = new WatchedMatch(seed, 2700f);
        var match = watched.PlayUntil(engineStates.GOAL);
        var tactics = match.getTeamTactics(TeamID.HOME, false);
        tactics.inst!.formationid = TestFormations.f352;
        match.isUserWaiting = true;
        Assert.True(match.setTeamTactics(tactics, TeamID.HOME).success);

        watched.PlayUntil(engineStates.KICK_OFF_DECISION);

        Assert.Contains(engineStates.INST_END, watched.Road);
        Assert.All(
            match.teams[0].players.Values,
            man =>
                Assert.InRange(v3d.distXY(man.newRun.positionAbs(match.time - 0.01f), man.newRun.positionAbs(match.time + 0.01f)), 0f, 0.5f)
        );
    }

    [Fact]
    public void A_wish_that_is_taken_back_in_time_changes_nothing()
    {
        TacticsOrder[] wish =
        [
            new(1, TeamID.HOME, tactics => tactics.inst!.mentality.value = 5),
            new(1, TeamID.HOME, tactics => tactics.inst!.mentality.value = 3),
        ];
        var plain = new MatchRunner().Play(WatchedMatch.CreateInput(8, 300f));
        Assert.Equal(
            plain.fingerprint,
            new MatchRunner { Orders = wish }
                .Play(WatchedMatch.CreateInput(8, 300f))
                .fingerprint
        );
    }

    [Fact]
    public void A_sending_off_drops_a_side_s_wishes_and_asks_the_user_for_another()
    {
        var input = WatchedMatch.CreateInput(8, 300f);
        input.fixture.away.isAI = false;
        var watched = new WatchedMatch(input);
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL, match => match.nextTeamInPlay == TeamID.HOME);
        var tactics = match.getTeamTactics(TeamID.AWAY, false);
        tactics.inst!.mentality.value = 5;
        match.setTeamTactics(tactics, TeamID.UNDEFINED);
        Assert.True(match.squads[1].hasPendingInstructions());
        match.nextEngineState = engineStates.RED_CARD;
        match.nextEngineStateInfo = new StateInfo
        {
            type = "card",
            t = 0f,
            foulPos = new v3d(10f, 5f),
            kickState = engineStates.FREE_KICK_PREPARE,
            team = TeamID.AWAY,
            playerNum = 6,
        };
        match.plan = null;
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        Assert.Equal("sendingOff", match.isTacticsChangeSuggested());
        Assert.False(match.squads[1].hasPendingInstructions());
    }

    private static MatchReport Play(float step, int rollBacks, bool changed, bool managed)
    {
        var input = WatchedMatch.CreateInput(8, 300f);
        if (managed)
            input.manager = new PlainManager(input);
        var runner = new MatchRunner
        {
            Step = step,
            Orders = changed ? orders : [],
            Trace = match => match.isUserWaiting = changed,
        };
        runner.debug.debugRollBacks = rollBacks;
        return runner.Play(input);
    }
}
