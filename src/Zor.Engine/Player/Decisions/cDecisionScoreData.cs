namespace ME;

/// <summary>The score of an option.</summary>
public sealed class cDecisionScoreData
{
    /// <summary>-1 until the option is scored.</summary>
    public float score = -1f;
    public float finalScore;
    public float scoreWeight;

    public void Reset()
    {
        scoreWeight = 0f;
        score = -1f;
        finalScore = 0f;
    }
}
