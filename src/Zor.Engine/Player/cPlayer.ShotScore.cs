namespace ME;

/// <content>What a shot is worth.</content>
public sealed partial class cPlayer
{
    public void getShotScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval)
    {
        var kind = selectShotType(interval);
        var foot = shootChooseFoot(getPosition(interval), OpponentsGoal);
        var plan = new cPlan(subPlan.SHOOT);
        float time = PrepareShot(plan, kind, foot, controlInfo, interval);
        if (time < 0f)
        {
            decisionResult.Reject(cDecisionConstants.REASON_SHOOT_FAILED_PRE_KICK);
            return;
        }
        float score = CheckShoot(kind, time + interval);
        plan.actions.Add(new cActionShoot(null) { foot = foot });
        Complete(decisionResult, plan, score);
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
        if (NeedsTouch(controlInfo))
        {
            var control = handleKickControl(OpponentsGoal, controlInfo, interval, PlayerAnimation.SHOOT, foot, null);
            plan.actions.Add(control);
            return getControlInterceptTime(control, meConst.gTimeStep, interval);
        }
        if (CanShootFirstTime(interval))
            return 0f;
        var position = getLongKickOffsetInfo(foot, OpponentsGoal, interval, PlayerAnimation.SHOOT, null);
        plan.actions.Add(position);
        return checkPositionBallIntercept(position, interval);
    }
}
