using Xunit;

namespace ME.Tests;

/// <summary>What a team carries from state to state: its patience with the ball and the lines of its shape.</summary>
public class UpkeepTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    private cTeam Team => match.teams[0];

    [Theory]
    [InlineData(subPlan.PASS, 5f, 2, 0.4f)]
    [InlineData(subPlan.PASS, 25f, 2, 0.424f)]
    [InlineData(subPlan.PASS, -15f, 2, 0.32f)]
    [InlineData(subPlan.SHOOT, 0f, 2, 0.9f)]
    [InlineData(subPlan.SHOOT, 0f, 3, 0.875f)]
    [InlineData(subPlan.SHOOT, 0f, 1, 0.925f)]
    [InlineData(subPlan.HOLD_BALL, 0f, 2, 0.38f)]
    public void Getting_forward_gives_patience_back(subPlan intent, float gain, byte tempo, float patience)
    {
        Team.currentStateTactics!.inst!.tempoid.value = tempo;
        var target = match.ball.startPosition + new v3d(gain * Team.goalDirection, 0f);
        var plan = new cPlan(intent);
        plan.actions.Add(
            new cActionPass(Team.players[9], target, match.seSetup.kick.place, Foot.RIGHT, true, PlayerAnimation.NONE, false, false)
        );
        Assert.Equal(patience, After(plan, 0f), 0.0001f);
    }

    [Theory]
    [InlineData(0, 0, 6f)]
    [InlineData(1, 0, 6f)]
    [InlineData(2, 0, 7f)]
    [InlineData(0, 1, 6f)]
    [InlineData(0, 4, 4.5f)]
    public void Who_leads_has_more_of_it(int own, int others, float minutes)
    {
        (match.score[0], match.score[1]) = (own, others);
        Assert.Equal(0.4f - 1f / minutes, After(new cPlan(subPlan.DRIBBLE), 60f), 0.0001f);
        Team.RegenPatience(60f);
        Assert.Equal(0.9f - 1f / minutes, Team.patience, 0.0001f);
    }

    [Theory]
    [InlineData(20f, 12f)]
    [InlineData(37f, 7f)]
    [InlineData(80f, 1f)]
    public void Forwards_without_the_ball_stay_behind_it(float ball, float distance)
    {
        Team.otherTeam.formationReport.formationEdges.backline = 104f;
        Team.DefendingFrontline(FromOwnGoal(ball));
        Assert.Equal(ball - distance, Team.formationReport.formationEdges.frontline, 0.001f);
    }

    [Theory]
    [InlineData(eSetPieceKickType.SHORT, 17f, 50f)]
    [InlineData(eSetPieceKickType.LONG, 42f, 24f)]
    public void A_goalkeeper_s_kick_places_both_back_lines(eSetPieceKickType kick, float attackers, float defenders)
    {
        match.currentSetPiece = eFormationSetPiece.KEEPER_KICK;
        match.engineStateInfo = new StateInfo { kickType = kick };
        Team.AttackingBackline(default);
        Assert.Equal(attackers, Team.formationReport.formationEdges.backline);
        Team.DefendingBackline(default);
        Assert.Equal(defenders, Team.formationReport.formationEdges.backline);
    }

    [Fact]
    public void Defenders_who_are_outplayed_sprint_and_pull_together()
    {
        Team.DefendingBackline(FromOwnGoal(100f));
        Assert.False(Team.formationReport.factors.defendersSprint);
        Team.DefendingBackline(FromOwnGoal(1f));
        Assert.Equal((true, 1f), (Team.formationReport.factors.defendersSprint, Team.formationReport.factors.defensiveSqueeze));
    }

    private v3d FromOwnGoal(float metres) => new((metres - 52f) * Team.goalDirection, 0f);

    private float After(cPlan plan, float interval)
    {
        Team.patience = 0.4f;
        Team.energy = Team.otherTeam.structure = 1f;
        Team.UpdatePatience(plan, interval);
        return Team.patience;
    }
}
