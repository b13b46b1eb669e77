/*
 * Pairs the PUNCH_BALL type with a velocity that creators must supply.
 */
namespace ME;

/// <summary>A goalkeeper's punch.</summary>
public sealed class cActionPunchBall(v3d velocity) : cAction(cAction.Type.PUNCH_BALL)
{
    public v3d velocity = velocity;
}
