namespace ME;

/// <summary>A ball into space that is worth playing.</summary>
public sealed class cSpaceBallResult(
    float score,
    v3d target,
    float error,
    bool alongGround,
    KickStart start,
    cRange speedRange,
    cPlayer targetPlayer
)
{
    public readonly float score = score;
    public readonly v3d target = target;

    /// <summary>How far the ball may miss the target.</summary>
    public readonly float error = error;
    public readonly bool alongGround = alongGround;
    public readonly KickStart start = start;
    public readonly cRange speedRange = speedRange;
    public readonly cPlayer targetPlayer = targetPlayer;
}
