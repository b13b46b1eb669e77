/*
 * Covers two moments of a goalkeeper's play. getKeeperActionScore offers a catch or a punch as one
 * option among others, and selectKeeperAction chooses and carries out a kick once he holds the
 * ball. The second scores its options afresh through BallChoice and ends in either a space ball or
 * a long ball.
 */
namespace ME;

/// <summary>What a goalkeeper does with a ball that he can handle.</summary>
public sealed class KeeperChoice(cPlayer player, BallChoice ball) : PlayerPart(player)
{
    public void getKeeperActionScore(cDecisionResult decisionResult, bool preselect, float interval)
    {
        int lastPlayer = preselect ? match.playerOnBall : match.prevPlayerOnBall;
        var lastTeam = preselect ? match.teamInPlay : match.prevTeamInPlay;
        // When a teammate played the ball last, the option is left uncompleted and so cannot be
        // chosen; his own last touch does not stop him.
        if (lastTeam == team.homeAway && lastPlayer != man.playerNum)
            return;
        var nearest = team.otherTeam.getClosePlayer2(man.getPosition(interval), interval, null);
        // Both must hold: with an opponent 1 m away he still catches a ball at a height of 1.4.
        bool punches = nearest.dist < 2f && match.ball.getPosition(interval).vz > 1.5f;
        var plan = new cPlan(punches ? subPlan.PUNCH_BALL : subPlan.CATCH_BALL);
        plan.actions.Add(punches ? new cActionPunchBall(man.getPunchVelocity()) : new cActionCatchBall());
        // The huge factor lifts handling the ball far above ordinary scores, unless the weight is
        // close to zero.
        decisionResult.Complete(plan, match.weights.MODDED_CATCH_WEIGHT * 4000000f);
    }

    /// <summary>Decides how to play a ball that he holds, and plays it.</summary>
    public cPlayResult selectKeeperAction()
    {
        const float noHurry = 100f;
        var planData = new cPlanData();
        var decisions = ball.StartOnBallDecision();
        man.getCrossScore(ball.Option(eOnBallDecisions.CROSS), planData, null, 0f);
        // A clearance is scored only if the long ball reports failure.
        if (!man.getLongBallScore(ball.Option(eOnBallDecisions.LONG_BALL), specialShotTypes.OPEN_PLAY, planData, null, 0f))
            man.getClearanceScore(ball.Option(eOnBallDecisions.CLEARANCE), specialShotTypes.OPEN_PLAY, planData, null, noHurry, 0f);
        man.getSpaceBallScore(ball.Option(eOnBallDecisions.SPACE_BALL), planData, null, match.spaceBall, noHurry, 0f);

        // Without noise the best plain score wins; the plan is null if no completed option scored
        // above 0.
        var plan = decisions.GetHighestScoringResult(0f)?.plan;
        if (plan?.intent == subPlan.SPACE_BALL)
        {
            var action = (cActionSpaceball)plan.findLastActionOfType(cAction.Type.SPACE_BALL)!;
            var result = man.spaceBall(action);
            // Fills only the gaps, so whatever spaceBall has already set stays.
            var info = result.engineStateInfo ??= new StateInfo();
            info.PassTypeVal ??= 2;
            info.PassStart ??= action.playerKickPos;
            info.PassEnd ??= action.passPos;
            return result;
        }
        // A plan without a long-ball action, or no plan, leads to a default kick aimed at x = 5
        // times goalDirection, y = 0, so he does kick in either case.
        var kick =
            plan?.findLastActionOfType(cAction.Type.LONG_BALL) as cActionLongball
            ?? new cActionLongball(new v3d(5f * team.goalDirection, 0f), ClearanceChoice.ClearanceError);
        kick.pruneUp = TeamID.BOTH;
        return man.longBall(kick);
    }
}
