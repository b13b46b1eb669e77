namespace ME;

/// <summary>The best score so far while a player chooses what to do with the ball.</summary>
public sealed class cPlanData
{
    public float highScore;
    public eHighestScorer highestScorer;

    /// <summary>The most that chance can add to a score in the end.</summary>
    public float scoreVariance;

    /// <summary>An option below this cannot win any more.</summary>
    public float MinimumValidScore => highScore - scoreVariance;

    /// <summary>Takes note of an option that is at least as good as the best so far.</summary>
    public void Offer(float score, eHighestScorer scorer)
    {
        if (score < highScore)
            return;
        highScore = score;
        highestScorer = scorer;
    }
}
