namespace ME;

/// <summary>What a long ball or a ball into space is worth.</summary>
public sealed class LongBallChoice(cPlayer player) : PlayerPart(player)
{
    /// <summary>Nobody hits the ball further than this, in metres.</summary>
    private const float LongestKick = 55f;

    /// <summary>Scores a long ball. Returns whether there is anybody to play it to.</summary>
    public bool getLongBallScore(
        cDecisionResult decisionResult,
        specialShotTypes shotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interval
    )
    {
        if (team.longBallScore(man, shotType, controlInfo, interval) is not { } answer)
            return false;
        v3d target = answer.player.getPosition(interval + 0.6f);
        float toGoal = cSoccerEngine.pitchHalfLength - target.vx * team.goalDirection;
        if (toGoal is > 5f and < 50f)
            target.vx += MathF.Min((toGoal - 5f) * 0.75f, 10f) * team.goalDirection;

        var plan = new cPlan(subPlan.LONG_BALL);
        answer.start.AddTo(plan);
        plan.actions.Add(
            new cActionLongball(target, answer.errorRadius)
            {
                curl = man.getCrossCurl(target, interval),
                distLimit = LongestKick,
                foot = answer.foot,
                receiver = answer.player,
            }
        );
        decisionResult.Complete(plan, answer.score);
        planData.Offer(answer.score, eHighestScorer.LONG_BALL);
        return true;
    }

    public void getSpaceBallScore(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        DecisionConfig config,
        float interceptTime,
        float interval
    )
    {
        decisionResult.SetAsConsidered();
        // The search scores from 0 to 1, before the weight; what cannot win on the scale of the other options is not worth looking at.
        var options = team.spaceBallScore(man, planData.MinimumValidScore / config.weight, controlInfo, config, interceptTime, interval);
        if (options.Count == 0)
        {
            decisionResult.Reject(cDecisionConstants.REASON_NO_VALID_SPACE_BALL_OPTIONS);
            return;
        }
        // Each option is better than the one before, so the last is the best.
        var best = options[^1];
        var plan = new cPlan(subPlan.SPACE_BALL);
        best.start.AddTo(plan);
        var action = new cActionSpaceball(best.target, best.start.PlayerKickPos, best.error)
        {
            curl = man.getCrossCurl(best.target, interval),
            distLimit = LongestKick,
            alongGround = best.alongGround,
            speedRange = best.speedRange,
            receiver = best.targetPlayer,
        };
        if (v3d.dist(man.getPosition(interval), best.target) < 25f)
            action.angle = -1f;
        plan.actions.Add(action);

        float score =
            best.score
            * cGameutil.ApplyWeight(config.confidenceInfluence, man.confidence.get(0f))
            * cGameutil.ApplyWeight(config.flairInfluence, man.attributes.flair.value)
            * cGameutil.ApplyWeight(config.patienceInfluence, 1f - team.patience);
        decisionResult.Complete(plan, score * config.weight);
        planData.Offer(score, eHighestScorer.SPACE_BALL);
    }
}
