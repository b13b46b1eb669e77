namespace ME;

/// <summary>Whether to shoot, and how good the chance is.</summary>
public sealed class ShotChoice(cPlayer player) : PlayerPart(player)
{
    /// <summary>A goal that nobody covers is worth more than anything else he could do.</summary>
    private const float OpenGoalScore = 10000f;

    public void getShotScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval)
    {
        var kind = man.selectShotType(interval);
        var foot = man.shootChooseFoot(man.getPosition(interval), OpponentsGoal);
        var plan = new cPlan(subPlan.SHOOT);
        float time = PrepareShot(plan, kind, foot, controlInfo, interval);
        if (time < 0f)
        {
            decisionResult.Reject(cDecisionConstants.REASON_SHOOT_FAILED_PRE_KICK);
            return;
        }
        float score = CheckShoot(kind, time + interval);
        plan.actions.Add(new cActionShoot(null) { foot = foot });
        decisionResult.Complete(plan, score);
        if (score < planData.highScore)
            decisionResult.Reject(cDecisionConstants.REASON_SHOOT_FAILED_HIGHSCORE);
        else
            planData.Offer(score, eHighestScorer.SHOOT);
    }

    /// <summary>Puts into the plan what comes before the strike and returns how long that takes; below 0 when he does not get to shoot.</summary>
    private float PrepareShot(cPlan plan, shotTypes kind, Foot foot, cControlInfo? controlInfo, float interval)
    {
        if (PlayerTables.firstTimeShotTypes.Contains(kind))
            return CanShootFirstTime(interval) ? 0f : -1f;
        if (!PlayerTables.controlShotTypes.Contains(kind))
            return -1f;
        if (cPlayer.NeedsTouch(controlInfo))
        {
            var control = man.handleKickControl(OpponentsGoal, controlInfo, interval, PlayerAnimation.SHOOT, foot, null);
            plan.actions.Add(control);
            return man.getControlInterceptTime(control, meConst.gTimeStep, interval);
        }
        if (CanShootFirstTime(interval))
            return 0f;
        var position = man.getLongKickOffsetInfo(foot, OpponentsGoal, interval, PlayerAnimation.SHOOT, null);
        plan.actions.Add(position);
        return man.checkPositionBallIntercept(position, interval);
    }

    /// <summary>What a chance is worth: the goal as he sees it, his range, and how much his side needs one.</summary>
    public float CheckShoot(shotTypes shotType, float interval)
    {
        int direction = team.goalDirection;
        v3d ballPos = match.ball.getPosition(interval),
            goal = OpponentsGoal;
        float distance = v3d.dist(goal, ballPos);
        if (distance > 15f && ballPos.vz > setup.aiDefines.maxHeightDivingHeader)
            return 0f;
        v3d right = goal - new v3d(0f, ShotAim.HalfGoal * direction) - ballPos,
            left = goal + new v3d(0f, ShotAim.HalfGoal * direction) - ballPos;
        float across = Trig.Atan2(right.vx, right.vy) - Trig.Atan2(left.vx, left.vy),
            up = Trig.Atan2(cSoccerEngine.goalZ, distance);
        float view = Trig.Pow(MathF.Max(up * across * 17f, 0f), 1.35f);

        // The aim is not used here, but without its random draws the match would take another course. A man who holds the ball puts it
        // down.
        man.GetShotAim(direction, goal - ballPos, distance, shotType, interval);
        if (interval == 0f)
            man.DropHeldBall();

        float longer = 2f + 3f * Math.Clamp(man.attributes.longshots.value, 0f, 1f),
            near = 11f + longer,
            far = 27f + longer;
        float range = Trig.Pow(1f - Math.Clamp((distance - near) / (far - near), 0f, 1f), 1.2f);
        float score = view * range * cGameutil.scoreFromArray(distance, PlayerTables.shotScoreBooster) * match.weights.MODDED_SHOOT_WEIGHT;
        if (man.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_AM_AMLR_FC_FLR))
            score *= ForwardsEagerness(distance);
        score *= team.getGoalDifference() switch
        {
            < 2 => 1f,
            2 => 0.9f,
            3 => 0.7f,
            4 => 0.5f,
            _ => 0.3f,
        };
        var defenders = team.otherTeam.GetPlayersInCircle(v3d.Lerp(ballPos, goal, 0.5f), distance + cSoccerEngine.goalY, interval);
        float cone = Trig.PI / 2f - 1.1780972f * Math.Clamp(distance / 16.5f, 0f, 1f);
        return cGameutil.GetDistinationVisibility(ballPos, goal, defenders, cone, interval) == 1f ? OpenGoalScore : score;
    }

    /// <summary>How readily a forward shoots from a distance, by what forwards are told.</summary>
    private float ForwardsEagerness(float distance) =>
        Inst.attforwards.value switch
        {
            ForwardsWorkIntoBox when distance > setup.dimensions.penaltyarea.x => 0.15f,
            ForwardsShootOnSight => 2.5f,
            _ => 1f,
        };

    /// <summary>Whether he comes to a ball on its way so that he can shoot without a touch.</summary>
    public bool CanShootFirstTime(float interval)
    {
        if (interval <= 0.25f)
            return false;
        int direction = team.goalDirection;
        float half = setup.SHOOT_FIRST_TIME_FACING_ANGLE * meConst.DEG_TO_RAD,
            post = setup.dimensions.goal.vy / 2f;
        v3d pos = v3d.pitchPos(direction, man.getPosition(interval));
        v3d toGoal = v3d.normalize(new v3d(cSoccerEngine.pitchHalfLength, 0f) - pos);
        if (v3d.angleTo(toGoal, pos - toGoal) > half)
            return false;
        float facing = cRot.pitchAngle(man.rot.angle(interval), direction);
        v3d ballPos = v3d.pitchPos(direction, match.ball.getPosition(interval));
        var goal = new cArc(
            cRot.vectorToAngle(ballPos, new(cSoccerEngine.pitchHalfLength, -post)),
            cRot.vectorToAngle(ballPos, new(cSoccerEngine.pitchHalfLength, post))
        );
        return cRot.arcOverlap(new cArc(facing - half, facing + half), goal);
    }

    /// <param name="vGoal">the way from there to the goal</param>
    public bool inShootingRange(v3d vPos, v3d vGoal)
    {
        var limits = setup.aiDefines;
        float ahead = MathF.Abs(vGoal.vx),
            across = MathF.Abs(vGoal.vy);
        if (
            (ahead <= limits.narrowShotDist && across > limits.narrowShotAllowedWidth)
            || (ahead <= limits.neverShootNarrowDist && across > setup.dimensions.goal.vy / 2f)
        )
            return false;
        bool headed = vPos.vz > limits.maxHeightVolley;
        return v3d.length(vGoal) <= (headed ? limits.maxHeaderDist : limits.maxShotDist)
            && across <= (headed ? limits.maxHeaderWidth : limits.maxShotWidth);
    }
}
