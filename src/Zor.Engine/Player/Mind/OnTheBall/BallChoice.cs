namespace ME;

/// <summary>What to do with the ball: every option is scored, and the best as he sees it is taken.</summary>
public sealed class BallChoice(cPlayer player) : PlayerPart(player)
{
    /// <summary>Above this the ball cannot be hit long, and shots lose half their range.</summary>
    private const float MaxHeightLongBall = 1.25f;
    private const float MaxHeightSpaceBall = 0.5f;

    /// <summary>Decides what to do with a ball that he gets after an interval.</summary>
    public cPlan selectPlan(specialShotTypes specialShotType, float interval)
    {
        match.prevActionTemp = match.action;
        match.prevEngineStateTemp = match.engineState;
        match.engineStateInfoTemp = match.nextEngineStateInfo;
        v3d vToGoal = man.getVecToGoal(interval),
            ballPos = match.ball.getPosition(interval);

        var decisions = StartOnBallDecision();
        match.weights.ModDecisionWeights(man.currentTacticalRole, man.attributes, man.attributes.rating);
        match.weights.FollowInstructions(Inst);
        bool isInOwnThird = ballPos.vx * team.goalDirection < OwnThird;
        if (isInOwnThird)
            match.weights.BuildUp(Inst.attbuildupplay);
        if (team.IsBreaking)
        {
            match.weights.Break();
            if (isInOwnThird && Inst.ClearsOwnHalf)
                match.weights.GoLong();
        }
        float rating = Math.Clamp(man.attributes.rating * 0.01f, 0f, 1f);
        float mostFuzz = cGameutil.Lerp(setup.PLAN_SCORE_FUZZ_LOW_RATED_MAX, setup.PLAN_SCORE_FUZZ_HIGH_RATED_MAX, rating);
        var planData = new cPlanData { scoreVariance = mostFuzz };

        if (
            match.engineStateInfoTemp?.checkFoul is { } foul
            && man.checkTackle(Option(eOnBallDecisions.TACKLE), foul, interval) is { } ricochet
        )
            return ricochet;
        var controlInfo = man.getControlInfo(interval);
        if (
            controlInfo is not null
            && !man.IsGoalkeeper
            && man.checkBallControl(Option(eOnBallDecisions.CONTROL), controlInfo, interval) is { } touch
        )
            return touch;

        ScoreOptions(specialShotType, planData, controlInfo, vToGoal, ballPos, interval);

        float bestScore = decisions.GetHighestScoringResult(0f)?.scoreData.score ?? -1f;
        float leastFuzz = cGameutil.Lerp(setup.PLAN_SCORE_FUZZ_LOW_RATED_MIN, setup.PLAN_SCORE_FUZZ_HIGH_RATED_MIN, rating);
        float fuzz = cGameutil.Lerp(leastFuzz, mostFuzz, Math.Clamp((bestScore - 200f) / 1200f, 0f, 1f));
        return SettleOn(decisions.GetHighestScoringResult(fuzz));
    }

    /// <summary>Weighs a pass, a cross and a long ball. In the opponents' half a short pass is seldom thought of.</summary>
    public cPlan selectFreekickAction(specialShotTypes specialShotType)
    {
        const float noTimeLimit = 100f,
            farUp = 5f;
        match.prevActionTemp = match.prevAction;
        match.prevEngineStateTemp = match.prevEngineState;
        match.engineStateInfoTemp = match.engineStateInfo;
        var decisions = StartOnBallDecision();
        var planData = new cPlanData();

        var forwards = Option(eOnBallDecisions.PASS_FORWARDS);
        if (match.ball.getPosition(0f).vx * team.goalDirection < farUp || rand.Float() < 0.2f)
            man.getBestPassScore(forwards, planData, null, true, specialShotType, noTimeLimit, 0f);
        else
            forwards.Reject(cDecisionConstants.REASON_FK_FWD_PASS_DENIED);
        if (match.engineState != engineStates.KICK_OFF_DECISION || decisions.totalCompletedResults == 0)
        {
            man.getCrossScore(Option(eOnBallDecisions.CROSS), planData, null, 0f);
            man.getLongBallScore(Option(eOnBallDecisions.LONG_BALL), specialShotType, planData, null, 0f);
        }
        return SettleOn(decisions.GetHighestScoringResult(3f - 3f * man.attributes.concentration.value));
    }

    /// <summary>From how far a man thinks of a shot.</summary>
    public static float RangeOf(cPlayer man) => 33f + 7f * Math.Clamp(man.attributes.longshots.value, 0f, 1f);

    /// <summary>Opens the set of options on the ball for a new decision.</summary>
    public cPlayerDecisions StartOnBallDecision()
    {
        man.playerDecisions = man.onBallPlayerDecisions;
        man.playerDecisions.Reset();
        man.playerDecisions.decisionTime = match.time;
        man.prevDecisionSet = eDecisionSet.ON_BALL;
        return man.playerDecisions;
    }

    /// <summary>Makes an option his decision; if none is worth it, he dribbles.</summary>
    private cPlan SettleOn(cDecisionResult? winner)
    {
        if (winner?.plan is { } chosen)
        {
            man.onBallPlayerDecisions.bestDecisionIndex = winner.type;
            return chosen;
        }
        var plan = new cPlan(subPlan.DRIBBLE);
        plan.actions.Add(new cActionDribble(man.findBestDribble(out _, 0f)));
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
        float interceptTime = team.otherTeam.firstToPoint(ballPos, null, interval).time;
        var debug = man.soccerEngine.host.debug;
        bool mayPass = team.homeAway == TeamID.HOME || man.IsGoalkeeper || !(debug.debugNoBotPass || debug.debugKnobbleBots);
        if (mayPass)
        {
            man.getBestPassScore(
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

        man.getDribbleScore(Option(eOnBallDecisions.DRIBBLE_FORWARDS), planData, controlInfo, interval);

        float range = RangeOf(man);
        if (ballPos.vz > MaxHeightLongBall)
            range *= 0.5f;
        if (v3d.length(vToGoal) < range)
            man.getShotScore(Option(eOnBallDecisions.SHOOT), planData, controlInfo, interval);
        else
            Option(eOnBallDecisions.SHOOT).Reject(cDecisionConstants.REASON_SHOOT_TOO_FAR_AWAY);

        if (man.IsGoalkeeper)
            man.getKeeperActionScore(Option(eOnBallDecisions.KEEPER_ACTION), true, interval);
        if (!mayPass)
            return;

        if (ballPos.vz < MaxHeightSpaceBall && match.teamInPlay == team.homeAway)
        {
            if (man.onBallPlayerDecisions.GetHighestScoringDecision() != (int)eOnBallDecisions.SHOOT)
                man.getSpaceBallScore(Option(eOnBallDecisions.SPACE_BALL), planData, controlInfo, match.spaceBall, interceptTime, interval);
            if (ballPos.vx * team.goalDirection > FinalThird)
                man.getSpaceBallScore(
                    Option(eOnBallDecisions.THROUGH_BALL),
                    planData,
                    controlInfo,
                    match.throughBall,
                    interceptTime,
                    interval
                );
        }
        man.getBackPassScore(Option(eOnBallDecisions.PASS_BACKWARDS), planData, controlInfo, interceptTime, interval);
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
        if (ballHeight > MaxHeightLongBall)
        {
            cross.Reject(cDecisionConstants.REASON_LONG_BALL_TOO_HIGH);
            longBall.Reject(cDecisionConstants.REASON_LONG_BALL_TOO_HIGH);
            clearance.Reject(cDecisionConstants.REASON_LONG_BALL_TOO_HIGH);
            return;
        }
        man.getCrossScore(cross, planData, controlInfo, interval);
        if (!man.getLongBallScore(longBall, specialShotType, planData, controlInfo, interval))
            man.getClearanceScore(clearance, specialShotType, planData, controlInfo, interceptTime, interval);
    }

    public cDecisionResult Option(eOnBallDecisions decision) => man.onBallPlayerDecisions.results[(int)decision];
}
