/*
 * Carries the data of one dribble touch, whose distance stays 1 unless overwritten.
 */
namespace ME;

/// <summary>One touch of a dribble.</summary>
public sealed class cActionDribble(v3d direction) : cAction(cAction.Type.DRIBBLE)
{
    public v3d direction = direction;
    public bool standoff;
    public eDribbleIntent intent;
    public float distance = 1f;
}
