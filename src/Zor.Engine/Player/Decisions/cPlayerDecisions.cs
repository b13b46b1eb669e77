namespace ME;

/// <summary>The options that a player weighs in one kind of situation; made once and reset for every decision.</summary>
public sealed class cPlayerDecisions
{
    public const int TOTAL_ON_BALL_DECISIONS = 15;
    public const int TOTAL_ATTACKING_DECISIONS = 10;
    public const int TOTAL_DEFENSIVE_DECISIONS = 15;

    private const float DEFAULT_TIME = -1f;

    private readonly cRand rand;

    public readonly eDecisionSet decisionSet;

    /// <summary>Indexed by the options' values in their enumeration.</summary>
    public readonly cDecisionResult[] results;

    /// <summary>The option chosen, or -1.</summary>
    public int bestDecisionIndex = cDecisionConstants.CONST_UNKNOWN_DECISION_INDEX;
    public bool decisionMade;

    /// <summary>The match time of the decision and how long it holds.</summary>
    public float decisionTime = DEFAULT_TIME;
    public float decisionDuration;

    /// <summary>
    /// How many of the results, from the first on, have been weighed since the last reset. Most players only weigh holding their place.
    /// </summary>
    private int weighed;

    public cPlayerDecisions(eDecisionSet decisionSet, cRand rand)
    {
        this.decisionSet = decisionSet;
        this.rand = rand;
        results = new cDecisionResult[
            decisionSet == eDecisionSet.ATTACKING ? TOTAL_ATTACKING_DECISIONS
            : decisionSet == eDecisionSet.ON_BALL ? TOTAL_ON_BALL_DECISIONS
            : TOTAL_DEFENSIVE_DECISIONS
        ];
        for (int i = 0; i < results.Length; i++)
            results[i] = new cDecisionResult(this, i);
    }

    public int totalConsideredResults => results.Count(result => result.State == eDecisionState.CONSIDERED);

    public int totalCompletedResults => results.Count(result => result.State == eDecisionState.COMPLETED);

    private ReadOnlySpan<cDecisionResult> Weighed => results.AsSpan(0, weighed);

    public void Reset()
    {
        decisionMade = false;
        bestDecisionIndex = cDecisionConstants.CONST_UNKNOWN_DECISION_INDEX;
        decisionTime = DEFAULT_TIME;
        decisionDuration = 0f;
        foreach (var result in Weighed)
            result.Reset();
        weighed = 0;
    }

    public void NoteWeighed(cDecisionResult result) => weighed = Math.Max(weighed, result.type + 1);

    /// <summary>
    /// Writes the decision in force into a saved state. If options were weighed at this time but none was chosen, the best one counts.
    /// </summary>
    public void Remember(float time, out cDecisionMemory memory)
    {
        if (decisionTime == time && bestDecisionIndex < 0)
            bestDecisionIndex = GetHighestScoringDecision();
        var positions = bestDecisionIndex >= 0 ? results[bestDecisionIndex].positionData : null;
        memory = new(
            decisionSet,
            bestDecisionIndex,
            decisionMade,
            decisionTime,
            decisionDuration,
            positions?.runTarget ?? default,
            positions?.pitchSpace ?? true
        );
    }

    /// <summary>Puts a saved decision back in force.</summary>
    public void Recall(in cDecisionMemory memory)
    {
        bestDecisionIndex = memory.bestDecisionIndex;
        decisionMade = memory.decisionMade;
        decisionTime = memory.decisionTime;
        decisionDuration = memory.decisionDuration;
        if (bestDecisionIndex < 0)
            return;
        var positions = results[bestDecisionIndex].positionData ??= new();
        positions.runTarget = memory.runTarget;
        positions.pitchSpace = memory.pitchSpace;
    }

    /// <summary>The completed option with the best plain score, or -1.</summary>
    public int GetHighestScoringDecision()
    {
        int best = cDecisionConstants.CONST_UNKNOWN_DECISION_INDEX;
        float bestScore = -1f;
        foreach (var result in Weighed)
        {
            if (result.State != eDecisionState.COMPLETED || result.scoreData.score <= bestScore)
                continue;
            bestScore = result.scoreData.score;
            best = result.type;
        }
        return best;
    }

    /// <summary>The best option as the player sees it: each score is blurred by a random amount. Null when no option is worth it.</summary>
    public cDecisionResult? GetHighestScoringResult(float skillNoise)
    {
        cDecisionResult? best = null;
        float bestScore = -1f;
        foreach (var result in Weighed)
        {
            float score = result.scoreData.score;
            if (result.State != eDecisionState.COMPLETED || !(score > 0f))
                continue;
            if (skillNoise != 0f)
                score += rand.Float() * skillNoise;
            if (score <= bestScore)
                continue;
            best = result;
            bestScore = score;
        }
        return best;
    }
}
