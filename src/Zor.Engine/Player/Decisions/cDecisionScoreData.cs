namespace ME;

/// <summary>The score of an option.</summary>
public struct cDecisionScoreData()
{
    /// <summary>-1 until the option is scored.</summary>
    public float score = -1f;
}
