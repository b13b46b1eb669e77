namespace ME;

/// <summary>An animation that the match view is to play, and from when.</summary>
public sealed class cPlayerAnimation(PlayerAnimation animID, float timeToPlay, ClipData? clip)
{
    public readonly PlayerAnimation animationID = animID;
    public float time = timeToPlay;
    public readonly ClipData? clipData = clip;
    public bool played;
    public v3d targetPos;
    public bool mirror;

    /// <summary>Where he meets the ball, if he does.</summary>
    public v3d? contactPos;
    public v3d? startPos;
    public int celebrationType;
}
