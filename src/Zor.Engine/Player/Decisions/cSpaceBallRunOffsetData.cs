namespace ME;

/// <summary>One way in which a runner could meet a ball into space.</summary>
public sealed class cSpaceBallRunOffsetData(v3d runOffset)
{
    public readonly v3d runOffset = runOffset;
    public v3d startPos;
    public v3d preKickPos;
    public v3d endPos;
    public bool valid;
    public float score;
}
