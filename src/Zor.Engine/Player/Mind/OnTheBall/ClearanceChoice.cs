namespace ME;

/// <summary>What a clearance is worth, and where it goes.</summary>
public sealed class ClearanceChoice(cPlayer player, KickPlanner kicks) : PlayerPart(player)
{
    /// <summary>How far to either side of where he faces he can still hook the ball away.</summary>
    private const float HookArc = Trig.PI / 3f;

    /// <summary>Further up nobody has to clear the ball, in metres from the middle.</summary>
    public const float FurthestUp = -34f;

    /// <summary>How far a cleared ball may miss.</summary>
    public const float ClearanceError = 10f;

    public void getClearanceScore(
        cDecisionResult decisionResult,
        specialShotTypes shotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval
    )
    {
        v3d pitchPos = man.getPosition(interval),
            pos = v3d.pitchPos(team.goalDirection, pitchPos);
        if (
            shotType == specialShotTypes.FREE_KICK
            || !cDecisionData.AddPitchPosCheck(pos.vx, cDecisionOperator.LESS_THAN, FurthestUp, false)
        )
            return;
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

    /// <summary>Scores a clearance over the nearest touchline that he faces.</summary>
    private void PanicClearance(cDecisionResult decisionResult, cPlanData planData, v3d pos, float interval)
    {
        float weight = match.weights.MODDED_CLEAR_PANIC_WEIGHT * 10000f;
        if (man.IsGoalkeeper)
            weight *= 1.5f;
        float facing = cRot.pitchAngle(man.rot.angle(interval), team.goalDirection);
        if (ClearOverTouchline(pos, facing, out bool right) is not { } target)
            return;
        if (right)
            target.vx = MathF.Min(target.vx, 55f);
        target = v3d.pitchPos(team.goalDirection, target);

        var plan = new cPlan(subPlan.LONG_BALL);
        plan.actions.Add(Clearance(target));
        decisionResult.Complete(plan, weight);
        planData.Offer(weight, right ? eHighestScorer.CLEARANCE_1 : eHighestScorer.CLEARANCE_2);
    }

    /// <summary>Scores a clearance up the pitch, as far as he can turn that way in time.</summary>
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
        if (nearest < 3f || team.otherTeam.GetPlayersInCircleQuick(man.startPosition, 5f, -1, true).Count >= 3)
            weight += 100f * match.weights.MODDED_CLEAR_WEIGHT;
        if (Inst.LooksUpfield || Inst.ClearsOwnHalf)
            weight += 10f;

        int g = team.goalDirection;
        var arc = cRot.turnDistArc(
            man.rot.angle(interval),
            man.rot.angvel(interval),
            MathF.Max(interceptTime - 0.1f, 0f),
            cRot.maxSpeed,
            cRot.maxAcc
        );
        if (!cRot.arcIntersection(ref arc, cRot.getKickArc(Trig.PI / 4f, g)))
            return;
        cRot.arcIntersection(ref arc, cRot.getKickArc(Trig.FifteenDegrees, g));
        float angle = arc.from + rand.bellCurve(4) * cRot.clamp(arc.to - arc.from);
        v3d target = from + cRot.angleToVector(angle) * (30f + 15f * rand.Float());
        float toGoal = v3d.dist(target, OwnGoal);
        if (toGoal < 20f || toGoal < v3d.dist(from, OwnGoal))
            return;

        if (StartClearance(target, controlInfo, interval) is not { } start)
            return;
        var plan = new cPlan(subPlan.LONG_BALL);
        start.AddTo(plan);
        var kick = Clearance(target);
        kick.playerKickPos = start.PlayerKickPos;
        kick.pruneUp = TeamID.BOTH;
        plan.actions.Add(kick);
        decisionResult.Complete(plan, weight);
        planData.Offer(weight, eHighestScorer.CLEARANCE_3);
    }

    /// <summary>Prepares a clearance. There is no time to lay the ball ready: he turns and hits it.</summary>
    private KickStart? StartClearance(v3d target, cControlInfo? controlInfo, float interval)
    {
        if (cPlayer.NeedsTouch(controlInfo))
            return kicks.StartLongKick(target, controlInfo, Foot.BOTH, Foot.BOTH, interval);
        v3d ballPos = match.ball.getPosition(interval);
        var turn = man.chooseFootAndTurn(ballPos, target, new cArc(1.134464f, Trig.FifteenDegrees), interval, PlayerAnimation.PASS_LONG);
        return turn.turn.success ? new(null, null, turn, turn.turn.time, ballPos) : null;
    }

    private cActionLongball Clearance(v3d target) => new(target, ClearanceError) { curl = man.getCrossCurl(target, 0f), clearance = true };

    /// <summary>Clears the ball over the nearer touchline if he faces it, else upfield; null when he can turn to neither.</summary>
    public cActionLongball? controlClearance()
    {
        int direction = team.goalDirection;
        v3d pos = v3d.pitchPos(direction, man.getPosition(0f));
        float facing = cRot.pitchAngle(man.rot.angle(0f), direction);
        if (ClearOverTouchline(pos, facing, out _) is { } target)
        {
            if (MathF.Abs(pos.vy) < 5f && pos.vx > 48f)
                target.vx += 10f * rand.Float();
        }
        else if (ClearUpfield(pos, facing) is { } ahead)
        {
            target = ahead;
        }
        else
        {
            return null;
        }
        target = v3d.pitchPos(direction, target);
        return new cActionLongball(target, ClearanceError)
        {
            curl = man.getCrossCurl(target, 0f),
            pruneUp = TeamID.BOTH,
            clearance = true,
        };
    }

    /// <param name="toFar">whether the ball goes over the touchline at negative y</param>
    private v3d? ClearOverTouchline(v3d pos, float facing, out bool toFar)
    {
        const float goalLine = -cSoccerEngine.pitchHalfLength,
            farEnd = -22f,
            touchline = cSoccerEngine.pitchHalfWidth,
            beyond = 40f;
        var reach = new cArc(facing - HookArc, facing + HookArc);
        var near = new cArc(cRot.vectorToAngle(pos, new(farEnd, touchline)), cRot.vectorToAngle(pos, new(goalLine, touchline)));
        var far = new cArc(cRot.vectorToAngle(pos, new(goalLine, -touchline)), cRot.vectorToAngle(pos, new(farEnd, -touchline)));
        bool canNear = pos.vy > -10f && cRot.arcOverlap(near, reach),
            canFar = pos.vy < 10f && cRot.arcOverlap(far, reach);
        toFar = canFar && (!canNear || MathF.Abs(facing) < Trig.PI / 2f);
        if (!canNear && !canFar)
            return null;
        float line = toFar ? -beyond : beyond;
        float angle = cRot.clampToArc(cRot.vectorToAngle(pos, new(-40f, line)), toFar ? far : near);
        float x = pos.vx + Trig.Sin(angle) * (line - pos.vy) + 10f * rand.Float();
        return new v3d(x, line + 10f * rand.Float());
    }

    private v3d? ClearUpfield(v3d pos, float facing)
    {
        const float ahead = Trig.PI / 2f,
            wide = 0.7853982f,
            narrow = Trig.FifteenDegrees,
            aMoment = 0.1f;
        var arc = cRot.turnDistArc(facing, man.rot.angvel(0f), aMoment, cRot.maxSpeed, cRot.maxAcc);
        if (!cRot.arcIntersection(ref arc, new cArc(ahead - wide, ahead + wide)))
            return null;
        cRot.arcIntersection(ref arc, new cArc(ahead - narrow, ahead + narrow));
        float angle = arc.from + rand.bellCurve(4) * cRot.clamp(arc.to - arc.from);
        v3d target = pos + cRot.angleToVector(angle) * (10f + 7f * rand.Float());
        var stance = man.chooseFootAndTurn(
            match.ball.getPosition(0f),
            v3d.pitchPos(team.goalDirection, target),
            new cArc(1.134464f, Trig.FifteenDegrees),
            0f,
            PlayerAnimation.PASS_LONG
        );
        return stance.turn.success ? target : null;
    }
}
