/*
 * Picks one plan for the man on the ball. selectPlan first opens the on-ball option set and
 * adjusts the decision weights held on match, then gives a tackle and a difficult touch the chance
 * to end the decision early. Otherwise ScoreOptions lets the scoring methods fill or reject their
 * entries in the shared set, and SettleOn turns the winner into a plan. The set must be reset
 * before scoring and the weights adjusted before they are read, because both are shared state and
 * not passed along as arguments.
 */
namespace ME;

/// <content>What to do with the ball: every option is scored, and the best as he sees it is taken.</content>
public sealed partial class cPlayer
{
    /// <summary>Above this the ball cannot be hit long, and shots lose half their range.</summary>
    private const float MaxHeightLongBall = 1.25f;
    private const float MaxHeightSpaceBall = 0.5f;
    private const float FinalThird = cSoccerEngine.pitchHalfMinusThird;

    /// <summary>Decides what to do with a ball that he gets after an interval.</summary>
    public cPlan selectPlan(specialShotTypes specialShotType, float interval)
    {
        // The foul check below reads engineStateInfoTemp, so these copies must come first. That
        // one is taken from nextEngineStateInfo, not from the current info.
        match.prevActionTemp = match.action;
        match.prevEngineStateTemp = match.engineState;
        match.engineStateInfoTemp = match.nextEngineStateInfo;
        v3d vToGoal = getVecToGoal(interval),
            ballPos = match.ball.getPosition(interval);

        // Must run before the first call of Option, which reads the same set that is reset here.
        var decisions = StartOnBallDecision();
        // The clearance scores read their MODDED weights from this same object, so it has to be
        // adjusted before ScoreOptions runs. The build-up instruction only counts while the ball
        // will be in his own half.
        match.weights.ModDecisionWeights(currentTacticalRole, attributes, attributes.rating);
        match.weights.FollowInstructions(Inst);
        if (ballPos.vx * team.goalDirection < 0f)
            match.weights.BuildUp(Inst.attbuildupplay);
        float rating = Math.Clamp(attributes.rating * 0.01f, 0f, 1f);
        // The top of the fuzz range depends on rating alone: a rating of 70 lies 0.7 of the way
        // from the low-rated to the high-rated value. Scorers get this upper bound, since the best
        // score is not known yet.
        float mostFuzz = Lerp(setup.PLAN_SCORE_FUZZ_LOW_RATED_MAX, setup.PLAN_SCORE_FUZZ_HIGH_RATED_MAX, rating);
        var planData = new cPlanData { scoreVariance = mostFuzz };

        // A plan from the tackle check ends the decision here, before anything else is scored.
        // SettleOn is then skipped, so bestDecisionIndex is not set by this path.
        if (
            match.engineStateInfoTemp?.checkFoul is { } foul
            && checkTackle(Option(eOnBallDecisions.TACKLE), foul, interval) is { } ricochet
        )
            return ricochet;
        var controlInfo = getControlInfo(interval);
        // Goalkeepers skip this early way out, but controlInfo is still handed to the scorers for
        // them.
        if (
            controlInfo is not null
            && !IsGoalkeeper
            && checkBallControl(Option(eOnBallDecisions.CONTROL), controlInfo, interval) is { } touch
        )
            return touch;

        ScoreOptions(specialShotType, planData, controlInfo, vToGoal, ballPos, interval);

        // The first pick, with zero fuzz, only measures how good the best option is. With no
        // result, -1 stands in and clamps to the least fuzz.
        float bestScore = decisions.GetHighestScoringResult(0f)?.scoreData.score ?? -1f;
        float leastFuzz = Lerp(setup.PLAN_SCORE_FUZZ_LOW_RATED_MIN, setup.PLAN_SCORE_FUZZ_HIGH_RATED_MIN, rating);
        // Fuzz grows with the best score: 200 or less gives the least, 800 half way, 1400 or more
        // the most.
        float fuzz = Lerp(leastFuzz, mostFuzz, Math.Clamp((bestScore - 200f) / 1200f, 0f, 1f));
        return SettleOn(decisions.GetHighestScoringResult(fuzz));
    }

    /// <summary>Opens the set of options on the ball for a new decision.</summary>
    private cPlayerDecisions StartOnBallDecision()
    {
        playerDecisions = onBallPlayerDecisions;
        playerDecisions.Reset();
        playerDecisions.decisionTime = match.time;
        prevDecisionSet = eDecisionSet.ON_BALL;
        return playerDecisions;
    }

    /// <summary>Takes an option for his decision; with none worth it he dribbles.</summary>
    private cPlan SettleOn(cDecisionResult? winner)
    {
        // A winner without a plan counts as no winner, and then bestDecisionIndex keeps the value
        // it had.
        if (winner?.plan is { } chosen)
        {
            onBallPlayerDecisions.bestDecisionIndex = winner.type;
            return chosen;
        }
        var plan = new cPlan(subPlan.DRIBBLE);
        plan.actions.Add(new cActionDribble(findBestDribble(out _, 0f)));
        return plan;
    }

    private void ScoreOptions(
        specialShotTypes specialShotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        v3d vToGoal,
        v3d ballPos,
        float interval
    )
    {
        // The earliest time at which an opponent gets to the ball; the pass and clearance scorers
        // use it as their time limit.
        float interceptTime = team.otherTeam.firstToPoint(ballPos, null, interval).time;
        var debug = soccerEngine.host.debug;
        // The debug flags only silence passing for outfield players of the side that is not HOME.
        // Dribbling, shooting and keeper actions are still scored.
        bool mayPass = team.homeAway == TeamID.HOME || IsGoalkeeper || !(debug.debugNoBotPass || debug.debugKnobbleBots);
        if (mayPass)
        {
            getBestPassScore(
                Option(eOnBallDecisions.PASS_FORWARDS),
                planData,
                controlInfo,
                true,
                specialShotTypes.OPEN_PLAY,
                interceptTime,
                interval
            );
            ScoreLongKicks(specialShotType, planData, controlInfo, ballPos.vz, interceptTime, interval);
        }
        else
        {
            Option(eOnBallDecisions.PASS_FORWARDS).Reject(cDecisionConstants.REASON_NO_FWD_PASSES_ALLOWED);
            Option(eOnBallDecisions.LONG_BALL).Reject(cDecisionConstants.REASON_NO_FWD_PASSES_ALLOWED);
        }

        getDribbleScore(Option(eOnBallDecisions.DRIBBLE_FORWARDS), planData, controlInfo, interval);

        // Shooting range runs from 33 to 40 with the longshots attribute. At 0.5 it is 36.5, or
        // 18.25 when the ball is higher than MaxHeightLongBall.
        float range = 33f + 7f * Math.Clamp(attributes.longshots.value, 0f, 1f);
        if (ballPos.vz > MaxHeightLongBall)
            range *= 0.5f;
        if (v3d.length(vToGoal) < range)
            getShotScore(Option(eOnBallDecisions.SHOOT), planData, controlInfo, interval);
        else
            Option(eOnBallDecisions.SHOOT).Reject(cDecisionConstants.REASON_SHOOT_TOO_FAR_AWAY);

        if (IsGoalkeeper)
            getKeeperActionScore(Option(eOnBallDecisions.KEEPER_ACTION), true, interval);
        if (!mayPass)
            return;

        if (ballPos.vz < MaxHeightSpaceBall && match.teamInPlay == team.homeAway)
        {
            // Looks at the scores handed in so far, so the shot has to be scored before this line.
            // If shooting leads, the space ball is not scored, while the through ball below does
            // not depend on it.
            if (onBallPlayerDecisions.GetHighestScoringDecision() != (int)eOnBallDecisions.SHOOT)
                getSpaceBallScore(Option(eOnBallDecisions.SPACE_BALL), planData, controlInfo, match.spaceBall, interceptTime, interval);
            if (ballPos.vx * team.goalDirection > FinalThird)
                getSpaceBallScore(Option(eOnBallDecisions.THROUGH_BALL), planData, controlInfo, match.throughBall, interceptTime, interval);
        }
        getBackPassScore(Option(eOnBallDecisions.PASS_BACKWARDS), planData, controlInfo, interceptTime, interval);
    }

    private void ScoreLongKicks(
        specialShotTypes specialShotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        float ballHeight,
        float interceptTime,
        float interval
    )
    {
        cDecisionResult cross = Option(eOnBallDecisions.CROSS),
            longBall = Option(eOnBallDecisions.LONG_BALL),
            clearance = Option(eOnBallDecisions.CLEARANCE);
        // A ball at exactly the limit may still be hit. Above it all three long kicks are rejected
        // together.
        if (ballHeight > MaxHeightLongBall)
        {
            cross.Reject(cDecisionConstants.REASON_LONG_BALL_TOO_HIGH);
            longBall.Reject(cDecisionConstants.REASON_LONG_BALL_TOO_HIGH);
            clearance.Reject(cDecisionConstants.REASON_LONG_BALL_TOO_HIGH);
            return;
        }
        getCrossScore(cross, planData, controlInfo, interval);
        // Clearance is a fallback: it is only scored when the long ball scorer returns false.
        if (!getLongBallScore(longBall, specialShotType, planData, controlInfo, interval))
            getClearanceScore(clearance, specialShotType, planData, controlInfo, interceptTime, interval);
    }

    /// <summary>
    /// The enum value is the index, so results needs an entry at the number of each option asked
    /// for.
    /// </summary>
    private cDecisionResult Option(eOnBallDecisions decision) => onBallPlayerDecisions.results[(int)decision];

    /// <summary>Hands in an option with its plan and its score.</summary>
    private static void Complete(cDecisionResult result, cPlan plan, float score)
    {
        // Plan and score go in before the result is marked as completed; SettleOn needs the plan
        // to accept a winner.
        result.plan = plan;
        result.scoreData.score = score;
        result.SetAsCompleted();
    }
}
