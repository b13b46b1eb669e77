namespace ME;

/// <summary>A first touch that sets up what follows.</summary>
public sealed class cActionControl() : cAction(cAction.Type.CONTROL)
{
    public v3d velocity;

    /// <summary>Where the touched ball is to be met.</summary>
    public v3d endPosition;
    public v3d targetPos;
    public cPlayer? targetPlayer;
    public float time;
    public v3d ballOffset;
}
