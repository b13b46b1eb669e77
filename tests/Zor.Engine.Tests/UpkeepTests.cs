using Xunit;

namespace ME.Tests;

/// <summary>What a team keeps from state to state: its patience with the ball and the lines of its shape.</summary>
public class UpkeepTests
{
    private const byte AllOver = 3;

    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    private cTeam Team => match.teams[0];

    private cInstructions Instructions => Team.currentStateTactics!.inst!;

    [Fact]
    public void Getting_forward_gives_patience_back_and_a_shot_most_of_all()
    {
        float[] patience = [Pass(-15f), After(new cPlan(subPlan.HOLD_BALL), 0f), Pass(5f), Pass(25f), After(new cPlan(subPlan.SHOOT), 0f)];
        AssertRises(patience);

        float Pass(float gain)
        {
            var target = match.ball.startPosition + new v3d(gain * Team.goalDirection, 0f);
            var plan = new cPlan(subPlan.PASS);
            plan.actions.Add(
                new cActionPass(Team.players[9], target, match.seSetup.kick.place, Foot.RIGHT, true, PlayerAnimation.NONE, false, false)
            );
            return After(plan, 0f);
        }
    }

    [Fact]
    public void Who_leads_clearly_has_more_of_it_and_who_is_far_behind_less()
    {
        AssertRises([Dribble(0, 4), Dribble(0, 0), Dribble(2, 0), Dribble(4, 0)]);
        // A lead of one goal changes nothing.
        Assert.Equal(Dribble(0, 0), Dribble(1, 0));
        Assert.Equal(Dribble(0, 0), Dribble(0, 1));
        float before = Team.patience;
        Team.RegenPatience(60f);
        Assert.True(Team.patience > before);

        float Dribble(int own, int others)
        {
            (match.score[0], match.score[1]) = (own, others);
            return After(new cPlan(subPlan.DRIBBLE), 60f);
        }
    }

    [Fact]
    public void Forwards_without_the_ball_stay_behind_it_and_nearer_the_further_it_is_away()
    {
        Instructions.pressingid.value = AllOver;
        Team.otherTeam.formationReport.formationEdges.backline = 104f;
        AssertRises([.. new[] { 20f, 37f, 80f }.Select(ball => -Distance(ball))]);
        Assert.True(Distance(80f) > 0f);

        float Distance(float ball)
        {
            Team.DefendingFrontline(FromOwnGoal(ball));
            return ball - Team.formationReport.formationEdges.frontline;
        }
    }

    [Fact]
    public void Who_presses_his_own_half_lets_the_opponents_backs_have_the_ball()
    {
        Assert.InRange(Front(2), 52f, 65f);
        Assert.InRange(Front(AllOver), 80f, 90f);

        float Front(byte pressing)
        {
            Instructions.pressingid.value = pressing;
            Team.otherTeam.formationReport.formationEdges.backline = 20f;
            Team.DefendingFrontline(FromOwnGoal(85f));
            return Team.formationReport.formationEdges.frontline;
        }
    }

    [Fact]
    public void Shot_after_shot_of_the_opponents_brings_the_forwards_back()
    {
        Assert.Equal(Front(0), Front(1));
        Assert.True(Front(10) < Front(0) - 10f);

        float Front(int shots)
        {
            Instructions.pressingid.value = AllOver;
            Team.shotsFaced = shots;
            Team.otherTeam.formationReport.formationEdges.backline = 20f;
            Team.DefendingFrontline(FromOwnGoal(50f));
            return Team.formationReport.formationEdges.frontline;
        }
    }

    [Fact]
    public void Shot_after_shot_of_the_opponents_keeps_the_central_midfield_back_while_the_side_attacks()
    {
        const int centralMidfielder = 5,
            wideMidfielder = 6,
            forward = 10;
        Team.setFormation(0);
        v2d[] calm = [.. Attack(0)],
            underFire = [.. Attack(10)];
        Assert.True(underFire[centralMidfielder].x < calm[centralMidfielder].x - 10f);
        Assert.Equal(calm[wideMidfielder].x, underFire[wideMidfielder].x);
        Assert.Equal(calm[forward].x, underFire[forward].x);

        // Who trails late needs a goal more than cover.
        Assert.True(HeldBack(0.8f, 1) > 10f);
        Assert.True(HeldBack(0.9f, 0) > 10f);
        Assert.Equal(0f, HeldBack(0.9f, 1));

        // In the second leg, whom the first has put behind does so too, and who leads over both does not.
        (match.fixtureInfo.isLeg2, match.fixtureInfo.leg1HomeScore) = (true, 1);
        Assert.Equal(0f, HeldBack(0.9f, 0));
        (match.fixtureInfo.leg1HomeScore, match.fixtureInfo.leg1AwayScore) = (0, 2);
        Assert.True(HeldBack(0.9f, 1) > 10f);

        float HeldBack(float played, int othersScore)
        {
            match.time += played * match.seSetup.periods.fullTime - match.simTimeToMatchTime(match.time);
            match.score[1] = othersScore;
            return Attack(0)[centralMidfielder].x - Attack(25)[centralMidfielder].x;
        }

        v2d[] Attack(int shots)
        {
            Team.shotsFaced = shots;
            Team.formationReport.formationEdges.backline = 30f;
            Team.formationReport.formationEdges.frontline = 85f;
            Team.BuildDefaultFormation(Team.homeAway);
            return Team.formationReport.formationPositions;
        }
    }

    [Fact]
    public void The_midfield_joins_a_lone_forward_and_stays_behind_two()
    {
        Assert.True(MidfieldOf(TestFormations.f4231) > 5f);
        Assert.True(MidfieldOf(TestFormations.f442) < -5f);

        float MidfieldOf(int formation)
        {
            Team.setFormation(formation);
            return Enumerable
                .Range(0, cTeam.numStarting)
                .Where(slot => Team.formation[slot].x is > 0f and < 100f)
                .Average(slot => Team.placesWithBall[slot].x - Team.formationMetres[slot].x);
        }
    }

    [Fact]
    public void A_high_back_line_comes_up_sooner_behind_a_side_that_presses_all_over()
    {
        const byte highLine = 3;
        Instructions.backline.value = highLine;
        Team.PopulateMissingFormationStateData();
        Assert.True(Line(AllOver) > Line(2));

        float Line(byte pressing)
        {
            Instructions.pressingid.value = pressing;
            Team.DefendingBackline(FromOwnGoal(85f));
            return Team.formationReport.formationEdges.backline;
        }
    }

    [Fact]
    public void A_long_kick_of_the_goalkeeper_sends_his_side_forward_and_the_others_back()
    {
        var (near, press) = Lines(eSetPieceKickType.SHORT);
        var (far, retreat) = Lines(eSetPieceKickType.LONG);
        Assert.True(near < far && press > retreat);

        (float Attackers, float Defenders) Lines(eSetPieceKickType kick)
        {
            match.currentSetPiece = eFormationSetPiece.KEEPER_KICK;
            match.engineStateInfo = new StateInfo { kickType = kick };
            Team.AttackingBackline(default);
            float attackers = Team.formationReport.formationEdges.backline;
            Team.DefendingBackline(default);
            return (attackers, Team.formationReport.formationEdges.backline);
        }
    }

    [Fact]
    public void Defenders_who_are_outplayed_sprint_and_pull_together()
    {
        Team.DefendingBackline(FromOwnGoal(100f));
        Assert.False(Team.formationReport.factors.defendersSprint);
        Team.DefendingBackline(FromOwnGoal(1f));
        Assert.Equal((true, 1f), (Team.formationReport.factors.defendersSprint, Team.formationReport.factors.defensiveSqueeze));
    }

    private static void AssertRises(float[] values) =>
        Assert.True(values.Zip(values.Skip(1)).All(pair => pair.First < pair.Second), string.Join(' ', values));

    private v3d FromOwnGoal(float metres) => new((metres - 52f) * Team.goalDirection, 0f);

    private float After(cPlan plan, float interval)
    {
        Team.patience = 0.4f;
        Team.energy = Team.otherTeam.structure = 1f;
        Team.UpdatePatience(plan, interval);
        return Team.patience;
    }
}
