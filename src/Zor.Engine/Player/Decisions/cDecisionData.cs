namespace ME;

/// <summary>Tests of places on the pitch, used to score options.</summary>
public static class cDecisionData
{
    /// <summary>Whether a position lies on the wanted side of a limit.</summary>
    public static bool AddPitchPosCheck(float pos, cDecisionOperator operation, float limit, bool absoluteValue)
    {
        if (absoluteValue)
            pos = MathF.Abs(pos);
        return operation == cDecisionOperator.LESS_THAN ? pos < limit : pos > limit;
    }
}
