namespace ME;

/// <summary>Multiplies the scores of options by factors for single players.</summary>
public static class cPlayerSpecificDecisionData
{
    /// <summary>Multiplies a score; a factor of 0 counts only where it may wipe the score out.</summary>
    public static void MultiplyScoreValue(ref float score, float value, bool canBeZero)
    {
        if (value != 0f || canBeZero)
            score *= value;
    }
}
