using Xunit;

namespace ME.Tests;

/// <summary>What attackers do without the ball, and which of their options are ruled out.</summary>
public class OffBallTests
{
    private const float Interval = 0.6f;

    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    private readonly cTeam attackers;

    public OffBallTests()
    {
        attackers = match.teams[(int)match.teamInPlay];
        match.CalculateAttackers(TeamID.UNDEFINED);
        attackers.formationReport.formationEdges.backline = 30f;
        foreach (var player in attackers.teamPos.Values)
            Put(player, 0f, -10f);
        foreach (var player in attackers.otherTeam.teamPos.Values)
            Put(player, 35f, 30f);
    }

    [Theory]
    [InlineData(TacticalPos.FC, 4.9f, true)]
    [InlineData(TacticalPos.FC, 5f, false)]
    [InlineData(TacticalPos.MC, 4.9f, false)]
    public void Only_a_forward_near_a_defender_leaves_him_behind(TacticalPos position, float distance, bool runs)
    {
        var runner = Find(position);
        var back = attackers.otherTeam.teamPos.Values.First(player => player.currentTacticalPos == TacticalPos.DC);
        Put(runner, 20f, 5f);
        Put(back, 20f + distance, 5f);
        var decisions = DecideOften(runner);
        Assert.Equal(runs, decisions.Any(decision => decision.index is eAttackingDecisions.FORWARD_RUN_PEEL_AWAY));
        Assert.Equal(runs, decisions.Any(decision => decision.index is eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES));
        Assert.All(
            decisions.Where(decision => decision.index is eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES),
            decision => Assert.InRange(decision.target.x * attackers.goalDirection, 27f, 32f)
        );
    }

    [Theory]
    [InlineData(31f, 15f, true)]
    [InlineData(19.5f, 15f, false)]
    [InlineData(40f, 10.15f, false)]
    public void When_a_cross_can_come_the_box_is_filled(float x, float y, bool runs)
    {
        var runner = Find(TacticalPos.FC);
        Put(runner, 20f, 5f);
        match.ball.stateEndPosition = v3d.pitchPos(attackers.goalDirection, new(x, y));
        var decisions = DecideOften(runner);
        Assert.Equal(runs, decisions.Any(decision => decision.index == eAttackingDecisions.RUN_INTO_BOX));
        Assert.All(
            decisions.Where(decision => decision.index == eAttackingDecisions.RUN_INTO_BOX),
            decision => Assert.InRange(decision.target.x * attackers.goalDirection, 34.5f, 45.5f)
        );
    }

    [Theory]
    [InlineData(2, 15f, 25f, true)]
    [InlineData(2, 15f, -25f, false)]
    [InlineData(2, 15f, 10f, false)]
    [InlineData(2, -5f, 25f, false)]
    [InlineData(1, 15f, 25f, false)]
    public void Told_to_overlap_a_wide_back_runs_past_the_winger_on_his_side(byte wingers, float x, float y, bool runs)
    {
        attackers.currentStateTactics!.inst!.attwingers.value = wingers;
        Put(match.playerWithBall!, x, y);
        var back = Find(TacticalPos.DLR);
        Put(back, x - 10f, 30f);
        var decisions = DecideOften(back);
        Assert.Equal(runs, decisions.Any(decision => decision.index == eAttackingDecisions.OVERLAPPING_RUN));
        Assert.All(
            decisions.Where(decision => decision.index == eAttackingDecisions.OVERLAPPING_RUN),
            decision => Assert.True(decision.target.x * attackers.goalDirection > x && decision.target.y * attackers.goalDirection > y)
        );
    }

    [Fact]
    public void Somebody_comes_to_a_lonely_man_on_the_ball()
    {
        var carrier = match.playerWithBall!;
        Put(carrier, 10f, 15f);
        var supporter = attackers.teamPos.Values.First(player => player.currentTacticalPos == TacticalPos.MC && player != carrier);
        Put(supporter, 5f, -6f);
        var decision = DecideOften(supporter).First(decision => decision.index == eAttackingDecisions.SUPPORT_PLAYER_ON_BALL);
        Assert.InRange(v3d.dist(new(decision.target.x, decision.target.y), v3d.pitchPos(attackers.goalDirection, new(7.5f, 4.5f))), 0f, 4f);
        Assert.DoesNotContain(DecideOften(Find(TacticalPos.FC)), other => other.index == eAttackingDecisions.SUPPORT_PLAYER_ON_BALL);
    }

    [Fact]
    public void A_defender_holds_his_place_and_decides_again_next_time()
    {
        var back = attackers.otherTeam.teamPos[3];
        back.playerDecisions = back.defendingPlayerDecisions;
        back.playerDecisions.Reset();
        back.SelectOffBallDecision(Interval);
        Assert.Equal(
            (-1, 0f, true),
            (back.playerDecisions.bestDecisionIndex, back.playerDecisions.decisionDuration, back.playerDecisions.decisionMade)
        );
        Assert.False(back.currentFormationData.IsSet);
    }

    private cPlayer Find(TacticalPos position) =>
        attackers.teamPos.Values.First(player => player.currentTacticalPos == position && player != match.playerWithBall);

    private List<(eAttackingDecisions index, v2d target)> DecideOften(cPlayer player)
    {
        player.attributes.concentration.value = player.attributes.movement.value = 1f;
        var decisions = new List<(eAttackingDecisions, v2d)>();
        for (int i = 0; i < 60; i++)
        {
            player.playerDecisions = player.attackingPlayerDecisions;
            player.playerDecisions.Reset();
            player.SelectOffBallDecision(Interval);
            int best = player.playerDecisions.bestDecisionIndex;
            decisions.Add(((eAttackingDecisions)best, best < 0 ? default : player.playerDecisions.results[best].positionData!.runTarget));
        }
        return decisions;
    }

    /// <summary>Keeps a player at one place for the whole state, in the attackers' frame.</summary>
    private void Put(cPlayer player, float x, float y)
    {
        player.setIndependent(indyTypes.NONE, 0f, 0f);
        v3d place =
            player.startPosition =
            player.stateEndPosition =
            player.formationPitchPos =
                v3d.pitchPos(attackers.goalDirection, new(x, y));
        player.newRun.Reset(place, match.time);
        player.run.used = false;
        player.currentFormationData.Clear();
    }
}
