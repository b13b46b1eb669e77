namespace ME;

/// <summary>The best score so far while a player chooses what to do with the ball.</summary>
public record struct cPlanData(float highScore, eHighestScorer highestScorer, float scoreVariance)
{
    /// <summary>An option below this cannot win any more.</summary>
    public readonly float MinimumValidScore => highScore - scoreVariance;
}
