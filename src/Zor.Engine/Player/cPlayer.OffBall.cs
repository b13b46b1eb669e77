using static ME.cDecisionConstants;

namespace ME;

/// <content>What he does without the ball: he weighs the options, and the winner's target becomes his place in the shape.</content>
public sealed partial class cPlayer
{
    /// <summary>By how much a man without any concentration misjudges an option.</summary>
    private const float MostOffBallNoise = 50f;

    /// <summary>Where those are who matter to the option that he weighs.</summary>
    private readonly List<v3d> nearby = [];

    /// <summary>Decides for the time until the next state.</summary>
    public void SelectOffBallDecision(float interval)
    {
        if (isPOB())
            return;
        if (team.IsAttacking())
            SelectAttackingPlan(interval);
        else
            GetFollowFormationScore();
        var decisions = playerDecisions!;
        bestDecisionResult = decisions.GetHighestScoringResult(MostOffBallNoise - MostOffBallNoise * attributes.concentration.value);
        int best = bestDecisionResult?.type ?? CONST_UNKNOWN_DECISION_INDEX;
        if (decisions.decisionSet == eDecisionSet.ATTACKING && best > (int)eAttackingDecisions.FOLLOW_FORMATION)
            currentFormationData.formationAction = formationActions.MAKE_RUN;
        decisions.bestDecisionIndex = best;
        decisions.decisionTime = match.time;
        decisions.decisionMade = true;
        decisions.decisionDuration = bestDecisionResult?.duration ?? 0f;
        makeNewDecision = false;
    }

    /// <summary>How closely the defenders should mark him.</summary>
    public void DetermineMarkingPriority() =>
        markingRequirement = threat switch
        {
            > 0.6f => MarkingType.TIGHT,
            > 0.1f => MarkingType.LOOSE,
            _ => MarkingType.NONE,
        };

    private void SelectAttackingPlan(float interval)
    {
        GetFollowFormationScore();
        if (match.engineState != engineStates.PLAYER_IN_CONTROL)
            return;
        GetPeelAwayScore(interval);
        GetBetweenLinesScore(interval);
        GetShowForPassScore(interval);
        GetLookForSpaceScore(interval);
        GetSupportScore(interval);
        GetOverlappingRunScore(interval);
        GetMidfieldRunScore(interval);
        GetRunIntoBoxScore();
        GetReceiveBallScore();
    }

    /// <summary>Holding his place is what is left when nothing else is worth it. Both sets have it in their first slot.</summary>
    private void GetFollowFormationScore()
    {
        var result = playerDecisions!.results[0];
        result.SetAsConsidered();
        result.scoreData.score = SCORE_MAX_FORMATION_RUN;
        result.duration = 2f + rand.Float();
        result.SetAsCompleted();
    }

    private cDecisionResult Weigh(eAttackingDecisions option) => currentDecisionResult = playerDecisions!.results[(int)option];

    private static void CompleteRun(cDecisionResult result, float score, float duration, v3d target)
    {
        var positions = result.positionData ??= new();
        positions.runTarget = new v2d(target.vx, target.vy);
        positions.pitchSpace = true;
        result.scoreData.score = score;
        result.duration = duration;
        result.SetAsCompleted();
    }

    /// <summary>The better he moves, the seldomer he fails to see an option.</summary>
    private bool MissesOption(float most, float gained) => rand.Float() < most - gained * Math.Clamp(attributes.movement.value, 0f, 1f);

    private void FindOpponentsNearby(cMatchGatheredData data, float radius)
    {
        nearby.Clear();
        foreach (var opponent in team.otherTeam.QuickTeam)
        {
            if (data.Distance(this, opponent) < radius)
                nearby.Add(data.Of(opponent).stateIntervalPos);
        }
    }

    /// <summary>How far forward the opponents' last outfield player stands, along his attack.</summary>
    private float OpponentsLastLine(cMatchGatheredData data, bool startOfState)
    {
        float line = 0f;
        foreach (var opponent in team.otherTeam.QuickTeam)
        {
            if (opponent.currentTacticalPos == TacticalPos.GK)
                continue;
            ref readonly var places = ref data.Of(opponent);
            float x = (startOfState ? places.stateStartPos : places.stateIntervalPos).vx * team.goalDirection;
            if (line == 0f || x > line)
                line = x;
        }
        return line;
    }

    /// <summary>How much somebody nearby stands in the way from one point to another: 0 with nobody about, 1 right on it.</summary>
    private float Obstruction(v3d from, v3d to)
    {
        float most = 0f;
        foreach (v3d other in nearby)
            most = MathF.Max(most, v3d.CompareDirection(from, to, other));
        return most;
    }

    private static bool IsWithin(v3d point, float x, float y) => MathF.Abs(point.vx) <= x && MathF.Abs(point.vy) <= y;

    /// <summary>Not further back than a little ahead of his own back line.</summary>
    private bool IsAheadOfBackLine(v3d point) =>
        point.vx * team.goalDirection + cSoccerEngine.pitchHalfLength >= team.formationReport.formationEdges.backline + 10f;

    /// <summary>The least obstructed of some places to run to. The first place is where he is going anyway, so it never wins.</summary>
    private struct RunChoice()
    {
        private float least = 1f;

        public v3d? target { get; private set; }

        public void Consider(v3d point, float obstruction)
        {
            if (obstruction >= least)
                return;
            least = obstruction;
            target = point;
        }
    }
}
