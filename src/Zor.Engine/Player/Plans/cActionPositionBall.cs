namespace ME;

/// <summary>A touch that lays the ball ready for a long kick.</summary>
public sealed class cActionPositionBall() : cAction(cAction.Type.POSITION_BALL)
{
    public v3d velocity;
    public v3d position;
    public v3d targetPos;
    public cPlayer? targetPlayer;
    public float time;
    public v3d ballOffset;
}
