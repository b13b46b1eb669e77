/*
 * Scores kicking the ball away when he is deep in his own part of the pitch. getClearanceScore
 * checks the position and the nearest opponent, then chooses between a hurried kick over the
 * touchline and a planned one up the pitch. Both build a long-ball plan through Clearance and hand
 * it in with Complete, then offer the score to planData. Where no suitable kick is found, they
 * return early and the option stays without a plan.
 */
namespace ME;

/// <content>What it is worth to get the ball away from the own goal.</content>
public sealed partial class cPlayer
{
    /// <summary>How far a cleared ball may miss.</summary>
    private const float ClearanceError = 10f;

    public void getClearanceScore(
        cDecisionResult decisionResult,
        specialShotTypes shotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval
    )
    {
        // pitchPos is the real place, used for aiming; pos is the same place seen in his side's
        // direction of play, so low vx means near his own goal for both teams.
        v3d pitchPos = getPosition(interval),
            pos = v3d.pitchPos(team.goalDirection, pitchPos);
        if (shotType == specialShotTypes.FREE_KICK || !cDecisionData.AddPitchPosCheck(pos.vx, cDecisionOperator.LESS_THAN, -34f, false))
            return;
        // Within this deeper zone an opponent closer than 3 forces the panic kick. Elsewhere it
        // takes an opponent closer than 5 and a lucky draw against CLEAR_PANIC_CHANCE.
        bool beforeGoal = cDecisionData.AddPitchPosCheck(pos.vx, cDecisionOperator.LESS_THAN, -46f, false);
        v3d ballPos = match.ball.getPosition(interval);
        var opponents = team.otherTeam;
        float nearest = v3d.dist(ballPos, opponents.players[opponents.getClosePlayer(ballPos, interval, null)].getPosition(interval));
        float x = rand.Float();
        if ((beforeGoal && nearest < 3f) || (x < setup.CLEAR_PANIC_CHANCE && nearest < 5f))
            PanicClearance(decisionResult, planData, pos, interval);
        else
            PlannedClearance(decisionResult, planData, controlInfo, pitchPos, nearest, interceptTime, interval);
    }

    /// <summary>Over the nearest touchline that he faces.</summary>
    private void PanicClearance(cDecisionResult decisionResult, cPlanData planData, v3d pos, float interval)
    {
        // The factor of 10000 lifts a panic kick far above the planned one, whose weight is
        // multiplied by at most 101 before a small bonus.
        float weight = match.weights.MODDED_CLEAR_PANIC_WEIGHT * 10000f;
        if (IsGoalkeeper)
            weight *= 1.5f;
        // The angle is put in the same team view as pos, because ClearOverTouchline works with
        // both.
        float facing = cRot.pitchAngle(rot.angle(interval), team.goalDirection);
        if (ClearOverTouchline(pos, facing, out bool right) is not { } target)
            return;
        if (right)
            target.vx = MathF.Min(target.vx, 55f);
        // Back from the team view to real pitch coordinates, which Clearance expects.
        target = v3d.pitchPos(team.goalDirection, target);

        var plan = new cPlan(subPlan.LONG_BALL);
        plan.actions.Add(Clearance(target));
        Complete(decisionResult, plan, weight);
        planData.Offer(weight, right ? eHighestScorer.CLEARANCE_1 : eHighestScorer.CLEARANCE_2);
    }

    /// <summary>Up the pitch, as far as he can turn that way in time.</summary>
    private void PlannedClearance(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        v3d from,
        float nearest,
        float interceptTime,
        float interval
    )
    {
        float weight = match.weights.MODDED_CLEAR_WEIGHT;
        // Pressure makes the weight 101 times as large: 2 becomes 202, and passing style 3 or 4
        // then adds 10 to give 212.
        if (nearest < 3f || team.otherTeam.GetPlayersInCircleQuick(startPosition, 5f, -1, true).Count >= 3)
            weight += 100f * match.weights.MODDED_CLEAR_WEIGHT;
        if (Inst.passingstyleid.value is 3 or 4)
            weight += 10f;

        int g = team.goalDirection;
        // The directions he can reach before the opponent arrives, with 0.1 kept in hand. The time
        // is held at zero or more, so a very early opponent leaves no negative turning time.
        var arc = cRot.turnDistArc(
            rot.angle(interval),
            rot.angvel(interval),
            MathF.Max(interceptTime - 0.1f, 0f),
            cRot.maxSpeed,
            cRot.maxAcc
        );
        // If he cannot turn into the wide forward arc in time, there is no planned clearance.
        if (!cRot.arcIntersection(ref arc, cRot.getKickArc(Trig.PI / 4f, g)))
            return;
        // The result is ignored on purpose of control flow: missing this tighter arc does not end
        // the option, unlike the one above.
        cRot.arcIntersection(ref arc, cRot.getKickArc(FifteenDegrees, g));
        float angle = arc.from + rand.bellCurve(4) * cRot.clamp(arc.to - arc.from);
        // The kick goes 30 to 45 far; a draw of 0.5 gives 37.5.
        v3d target = from + cRot.angleToVector(angle) * (30f + 15f * rand.Float());
        float toGoal = v3d.dist(target, OwnGoal);
        // The target must be at least 20 from his own goal and no nearer to it than he is. From 25
        // away, a target 22 away passes the first test but fails the second.
        if (toGoal < 20f || toGoal < v3d.dist(from, OwnGoal))
            return;

        if (StartClearance(target, controlInfo, interval) is not { } start)
            return;
        var plan = new cPlan(subPlan.LONG_BALL);
        // The preparation goes into the plan ahead of the kick, and the kick takes its position
        // from that same start.
        start.AddTo(plan);
        var kick = Clearance(target);
        kick.playerKickPos = start.PlayerKickPos;
        kick.pruneUp = TeamID.BOTH;
        plan.actions.Add(kick);
        Complete(decisionResult, plan, weight);
        planData.Offer(weight, eHighestScorer.CLEARANCE_3);
    }

    /// <summary>There is no time to lay a ball ready that is cleared: he turns and hits it.</summary>
    private KickStart? StartClearance(v3d target, cControlInfo? controlInfo, float interval)
    {
        // When the ball needs a touch first, the ordinary long-kick start is used with either
        // foot. Otherwise he turns and hits it where it is, and a turn that fails gives null,
        // which drops the option.
        if (NeedsTouch(controlInfo))
            return StartLongKick(target, controlInfo, Foot.BOTH, Foot.BOTH, interval);
        v3d ballPos = match.ball.getPosition(interval);
        var turn = chooseFootAndTurn(ballPos, target, new cArc(1.134464f, FifteenDegrees), interval, PlayerAnimation.PASS_LONG);
        return turn.turn.success ? new(null, null, turn, turn.turn.time, ballPos) : null;
    }

    private cActionLongball Clearance(v3d target) => new(target, ClearanceError) { curl = getCrossCurl(target, 0f), clearance = true };
}
