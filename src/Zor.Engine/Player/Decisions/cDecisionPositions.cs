namespace ME;

/// <summary>Where a run without the ball leads.</summary>
public sealed class cDecisionPositions
{
    public v2d runTarget;

    /// <summary>Whether the target is a place of the pitch; otherwise it lies in the team's attacking frame.</summary>
    public bool pitchSpace = true;
}
