namespace ME;

/// <summary>A ball into the path of a runner.</summary>
public sealed class cActionSpaceball : cActionLongKick
{
    public bool alongGround;

    public cActionSpaceball(v3d passPos, v3d? playerKickPos, float errorRadius)
        : base(Type.SPACE_BALL, passPos, errorRadius) => this.playerKickPos = playerKickPos;
}
