namespace ME;

/// <summary>The ball as it comes to him: a ricochet of a tackle, or a touch that takes the pace off it.</summary>
public sealed class FirstTouch(cPlayer player) : PlayerPart(player)
{
    /// <summary>A ball that takes less effort than this to control needs no touch of its own.</summary>
    private const float LeastTouch = 0.45f;
    private const float HardestTouch = 25f;

    /// <summary>Just outside the posts, in metres from the middle of the goal.</summary>
    private const float OwnGoalWidth = 4.5f;

    /// <summary>Which way the ball breaks when two men have just challenged for it.</summary>
    public cPlan? checkTackle(cDecisionResult decisionResult, cFoul foul, float interval)
    {
        decisionResult.SetAsConsidered();
        if (!foul.tackler.onPitch || !foul.tackledPlayer.onPitch)
        {
            decisionResult.Reject(cDecisionConstants.REASON_TACKLE_PLAYER_NOT_ON_PITCH);
            return null;
        }
        v3d ballPos = match.ball.getPosition(interval),
            myVel = man.getVelocity(interval);
        v3d relVel = match.ball.getVelocity(interval) - myVel;
        float relSpeed = v3d.length(relVel);

        cPlan plan;
        if (foul.type == tackleTypes.HEADER || (foul.type == tackleTypes.FIFTY_FIFTY && ballPos.vz > 1.3f))
        {
            if (!man.IsGoalkeeper)
                return man.makeControlHeaderPlan(relSpeed, interval);
            plan = new cPlan(subPlan.PUNCH_BALL);
            plan.actions.Add(new cActionPunchBall(man.getPunchVelocity()));
        }
        else
        {
            float t = MathF.Min(interval > 0f ? interval : match.time - match.prevStateTime, 1f);
            float restitution = (2f - man.attributes.control.value) * MathF.Min(relSpeed / 20f, 1f) * (1.5f - t) - 0.2f;
            if (restitution <= 0f)
            {
                decisionResult.Reject(cDecisionConstants.REASON_TACKLE_RESTITUTION_LOW);
                return null;
            }
            plan = new cPlan(subPlan.TACKLE);
            plan.actions.Add(new cActionTackle(Ricochet(ballPos, myVel, foul.tackler.getVelocity(interval))));
        }
        decisionResult.Complete(plan, 1f);
        return plan;
    }

    private v3d Ricochet(v3d ballPos, v3d myVel, v3d tacklerVel)
    {
        const float eightyDegrees = 1.3962634f;
        v3d vel = v3d.rotateXY(v3d.normalize(myVel), eightyDegrees) * rand.minMax(7f, 15f);
        vel.vz = rand.minMax(2f, 4f);
        vel += myVel * setup.RICOCHET_PACE;
        if (ballPos.vx * team.goalDirection < -37f && rand.Float() < 0.9f)
            vel = AwayFromOwnLine(vel, ballPos, cSoccerEngine.pitchHalfWidth);
        if (v3d.dist(ballPos, OwnGoal) < 25f)
            vel = AwayFromOwnLine(vel, ballPos, OwnGoalWidth);
        return vel + tacklerVel * (Trig.Pow(rand.Float(), 1.2f) * 1.2f);
    }

    /// <summary>How the ball comes to him; null when it needs no first touch.</summary>
    public cControlInfo? getControlInfo(float interval)
    {
        v3d ballPos = match.ball.getPosition(interval);
        bool chestHigh = ballPos.vz is >= cPlayer.maxHeightKnee and <= cPlayer.maxHeightChest;
        if (!chestHigh && PlaysFirstTime(ballPos))
            return null;

        v3d myVel = man.getVelocity(interval),
            relVel = match.ball.getVelocity(interval) - myVel;
        bool receivedPass = match.prevActionTemp == actions.PASS && match.teamInPlay == match.nextTeamInPlay;
        return new cControlInfo
        {
            relSpeed = v3d.length(relVel),
            myGoalDist = v3d.dist(ballPos, OwnGoal),
            ballTime = receivedPass || interval > 1f ? 1f : interval,
            skillControlAdj = 1f - man.attributes.control.value,
            restFactor = team.otherTeam.CountPlayersInCircle(man.getPosition(interval), 6f, interval) == 0 ? 2f : 1f,
            receivedPass = receivedPass,
            myVel = myVel,
            relVel = relVel,
            height =
                ballPos.vz < cPlayer.maxHeightFoot ? controlHeight.FOOT
                : ballPos.vz < cPlayer.maxHeightKnee ? controlHeight.KNEE
                : ballPos.vz < cPlayer.maxHeightChest ? controlHeight.CHEST
                : controlHeight.HEAD,
        };
    }

    private bool PlaysFirstTime(v3d ballPos)
    {
        if (
            match.prevActionTemp is not (actions.PASS or actions.INTERCEPT or actions.SHOOT or actions.LONG_BALL or actions.CONTROL)
            || (match.prevActionTemp == actions.CONTROL && man.isPOB())
        )
            return true;
        if (match.prevEngineStateTemp == engineStates.KEEPER_KICK && ballPos.vx * team.goalDirection < 45f)
            return true;
        return v3d.dist(ballPos, OpponentsGoal) < 14f
            && rand.Float() < Trig.Pow(man.attributes.composure.value * (1f + 0.2f * (1f - man.confidence.get(0f))), 2.5f);
    }

    /// <summary>The touch that takes the pace off the ball, when it needs one.</summary>
    public cPlan? checkBallControl(cDecisionResult decisionResult, cControlInfo info, float interval)
    {
        float skill = info.skillControlAdj * 0.5f + 1f;
        v3d away = v3d.normalize(new v3d(-info.relVel.vx, -info.relVel.vy)),
            ballPos = match.ball.getPosition(interval),
            vel;
        float flatSpeed = v3d.getLengthXY(info.relVel);
        if (info.height >= controlHeight.CHEST && man.IsGoalkeeper)
        {
            decisionResult.Reject(cDecisionConstants.REASON_CONTROL_GOALKEEPER_AIR);
            return null;
        }
        if (info.height == controlHeight.HEAD)
            return man.makeControlHeaderPlan(info.relSpeed, interval);

        // Near his own goal he takes a low ball more softly.
        float speed = info.height == controlHeight.FOOT && info.myGoalDist < 18f ? info.relSpeed * 0.25f : info.relSpeed;
        float effort = speed / 20f * (1.5f - info.ballTime) * skill - 0.2f;
        if (info.height == controlHeight.CHEST)
        {
            vel = away * (info.restFactor * 0.2f * MathF.Min(effort, 0.3f) * flatSpeed) + info.myVel;
        }
        else if (effort <= LeastTouch)
        {
            decisionResult.Reject(cDecisionConstants.REASON_CONTROL_GROUND);
            return null;
        }
        else if (info.height == controlHeight.FOOT)
        {
            float touch = effort * 0.2f * info.restFactor;
            if (info.receivedPass)
            {
                v3d direction = man.findBestControl(interval) + rand.randXY(touch * rand.Float());
                vel = direction * (MathF.Min(speed, 3f) * touch) + info.myVel;
            }
            else
            {
                vel = BounceOff(away, MathF.Min(touch, 0.5f), flatSpeed) + info.myVel;
                if (ballPos.vx * team.goalDirection < -34f && vel.vx * team.goalDirection < -4f)
                    vel.vx = -vel.vx;
            }
        }
        else
        {
            float touch = effort * 0.3f * info.restFactor;
            if (info.receivedPass)
            {
                v3d direction = man.findBestControl(interval) + rand.randXY(effort * rand.Float());
                vel = direction * (touch * MathF.Min(info.relSpeed, 3f) * 1.5f) + info.myVel;
            }
            else
            {
                vel = BounceOff(away, MathF.Min(touch * 1.25f, 0.75f), flatSpeed) + info.myVel;
            }
        }
        if (info.myGoalDist < 25f)
            vel = AwayFromOwnLine(vel, ballPos, OwnGoalWidth);
        if (v3d.length(vel) > HardestTouch)
            vel = v3d.normScale(vel, HardestTouch);
        var plan = new cPlan(subPlan.DEFLECTION);
        plan.actions.Add(
            new cActionDeflection
            {
                velocity = vel,
                height = info.height,
                ballPosY = ballPos.vz,
            }
        );
        return plan;
    }

    /// <summary>A ball that springs off him, up and more or less back where it came from.</summary>
    private v3d BounceOff(v3d away, float share, float flatSpeed)
    {
        v3d vel = away * (share * MathF.Min(flatSpeed, 20f));
        vel.vz = share * rand.minMax(6f, 12f);
        return v3d.rotateXY(vel, (rand.Float() * 90f - 45f) * meConst.DEG_TO_RAD);
    }

    /// <summary>Turns a ball round that would cross his own goal line within a distance of the goal's centre.</summary>
    private v3d AwayFromOwnLine(v3d vel, v3d ballPos, float halfWidth)
    {
        int g = team.goalDirection;
        v3d from = OwnGoal - new v3d(0f, halfWidth * g) - ballPos,
            to = OwnGoal + new v3d(0f, halfWidth * g) - ballPos;
        return v3d.xyDirectionTo(vel, from) > 0f && v3d.xyDirectionTo(vel, to) < 0f ? new(-vel.vx, vel.vy, vel.vz) : vel;
    }
}
