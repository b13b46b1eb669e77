/*
 * Tests the parts from which a player's decision is built: the scored options of cPlayerDecisions,
 * the actions inside a cPlan and the risk of a dribble kick. The objects are made by hand without
 * a match, and a cRand with seed 3 shows through its seed how many random numbers were drawn.
 */
namespace ME.Tests;

public class DecisionTests
{
    private readonly cRand rand = new(3);

    [Fact]
    public void AmongEqualsTheFirstWinsAndNoiseCostsADrawForEach()
    {
        var set = new cPlayerDecisions(eDecisionSet.ATTACKING, rand);
        Assert.Null(set.GetHighestScoringResult(0f));
        Assert.Equal(-1, set.GetHighestScoringDecision());
        foreach (int i in new[] { 2, 5, 7 })
        {
            set.results[i].SetAsCompleted();
            // Options 2 and 5 tie at 100 and option 7 is completed with 0, so the result 2 shows
            // that the earlier of two equals is kept.
            set.results[i].scoreData.score = i == 7 ? 0f : 100f;
        }
        Assert.Equal(2, set.GetHighestScoringResult(0f)?.type);
        // With a noise of 0 nothing is drawn, and the seed is still 3.
        Assert.Equal(3, rand.getSeed());
        set.GetHighestScoringResult(50f);
        // A second generator with the same seed counts the draws: two, as many as there are
        // options scoring above 0, although three are completed.
        var twice = new cRand(3);
        twice.Next();
        twice.Next();
        Assert.Equal(twice.getSeed(), rand.getSeed());
    }

    [Fact]
    public void CountsFollowTheStatesOfTheOptions()
    {
        var set = new cPlayerDecisions(eDecisionSet.ON_BALL, rand);
        set.results[0].Reject(cDecisionConstants.REASON_NOT_ENOUGH_ENERGY);
        Assert.Equal((0, 0), (set.totalConsideredResults, set.totalCompletedResults));
        set.results[1].SetAsConsidered();
        set.results[1].SetAsCompleted();
        Assert.Equal((0, 1), (set.totalConsideredResults, set.totalCompletedResults));
        // An option is in one count at a time: considering it again takes it out of the completed
        // ones, from (0, 1) to (1, 0).
        set.results[1].SetAsConsidered();
        Assert.Equal((1, 0), (set.totalConsideredResults, set.totalCompletedResults));
        Assert.Equal("Back Pass", set.results[1].Name);
        Assert.Equal("HOLD_LINE", cDecisionConstants.GetDefendingDecisionName(eDefensiveDecisions.HOLD_LINE));
    }

    [Fact]
    public void PlansFindWhomTheyArePlayedTo()
    {
        var plan = new cPlan(subPlan.PASS);
        Assert.Null(plan.findLastPlayerTargettingAction());
        var pass = new cActionPass(null, default, default, Foot.RIGHT, true, PlayerAnimation.PASS_SHORT, false, false);
        // The pass lies between two turns, so the search must step over the last action to find
        // it, and actions[2] must win over actions[0] as the last turn.
        plan.actions.AddRange([new cActionTurn(new()), pass, new cActionTurn(new() { foot = Foot.LEFT })]);
        Assert.Same(pass, plan.findLastPlayerTargettingAction());
        Assert.Null(plan.getReciever());
        Assert.Same(plan.actions[2], plan.findLastActionOfType(cAction.Type.TURN));
    }

    [Fact]
    public void AFarKnockTowardsAnOpponentIsNoSaferThanAShortOne()
    {
        var close = new DribbleKickOption(13f, DribbleKickDistance.CLOSE, 3f) { kickScore = 2f };
        close.AssessKickRisk([]);
        // On its own merit the far kick would have 9, but with an opponent in its way it is held
        // to the 2 of the close kick, which must be assessed first.
        var far = new DribbleKickOption(13f, DribbleKickDistance.FAR, 3f) { kickScore = 9f, kickTowardsOpponent = 1f };
        far.AssessKickRisk([close]);
        Assert.Equal((2f, 2f), (close.score, far.score));
    }
}
