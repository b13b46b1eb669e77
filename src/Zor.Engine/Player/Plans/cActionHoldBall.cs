namespace ME;

/// <summary>Shielding the ball from an opponent.</summary>
public sealed class cActionHoldBall() : cAction(cAction.Type.HOLD_BALL)
{
    public v3d pos;
    public float time;
    public cClosestPlayer block;
}
