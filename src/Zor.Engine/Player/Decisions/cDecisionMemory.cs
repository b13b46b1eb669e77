namespace ME;

/// <summary>A decision that still holds: which one, since when, for how long, and where it leads.</summary>
public readonly record struct cDecisionMemory(
    eDecisionSet decisionSet,
    int bestDecisionIndex,
    bool decisionMade,
    float decisionTime,
    float decisionDuration,
    v2d runTarget,
    bool pitchSpace
)
{
    public static readonly cDecisionMemory None = new(eDecisionSet.UNDEFINED, -1, false, -1f, 0f, default, true);
}
