using static ME.cDecisionConstants;

namespace ME;

/// <summary>What he does without the ball: he weighs the options, and the winner's target becomes his place in the shape.</summary>
public sealed class OffBallChoice(cPlayer player) : PlayerPart(player)
{
    /// <summary>By how much a man without any concentration misjudges an option.</summary>
    private const float MostOffBallNoise = 50f;

    private readonly ForwardRuns forwardRuns = new(player);
    private readonly PassOptions passOptions = new(player);
    private readonly OverlappingRuns overlappingRuns = new(player);
    private readonly BoxRuns boxRuns = new(player);

    /// <summary>Decides for the time until the next state.</summary>
    public void SelectOffBallDecision(float interval)
    {
        if (man.isPOB())
            return;
        if (team.IsAttacking())
            SelectAttackingPlan(interval);
        else
            GetFollowFormationScore();
        var decisions = man.playerDecisions!;
        man.bestDecisionResult = decisions.GetHighestScoringResult(
            MostOffBallNoise - MostOffBallNoise * man.attributes.concentration.value
        );
        int best = man.bestDecisionResult?.type ?? CONST_UNKNOWN_DECISION_INDEX;
        if (decisions.decisionSet == eDecisionSet.ATTACKING && best > (int)eAttackingDecisions.FOLLOW_FORMATION)
            man.currentFormationData.formationAction = formationActions.MAKE_RUN;
        decisions.bestDecisionIndex = best;
        decisions.decisionTime = match.time;
        decisions.decisionMade = true;
        decisions.decisionDuration = man.bestDecisionResult?.duration ?? 0f;
        man.makeNewDecision = false;
    }

    private void SelectAttackingPlan(float interval)
    {
        GetFollowFormationScore();
        if (match.engineState != engineStates.PLAYER_IN_CONTROL)
            return;
        forwardRuns.GetPeelAwayScore(interval);
        forwardRuns.GetBetweenLinesScore(interval);
        passOptions.GetShowForPassScore(interval);
        passOptions.GetLookForSpaceScore(interval);
        passOptions.GetSupportScore(interval);
        overlappingRuns.GetOverlappingRunScore(interval);
        forwardRuns.GetMidfieldRunScore(interval);
        boxRuns.GetRunIntoBoxScore();
        passOptions.GetReceiveBallScore();
    }

    /// <summary>Scores holding his place, which is left when nothing else is worth it. Both sets of options have it first.</summary>
    private void GetFollowFormationScore()
    {
        var result = man.playerDecisions!.results[0];
        result.SetAsConsidered();
        result.scoreData.score = SCORE_MAX_FORMATION_RUN;
        result.duration = 2f + rand.Float();
        result.SetAsCompleted();
    }
}
