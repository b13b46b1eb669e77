namespace ME;

/// <summary>Facing an opponent with the ball at the feet.</summary>
public sealed class cActionStandoff() : cAction(cAction.Type.STANDOFF)
{
    public v3d pos;
    public float time;
    public bool standoff;
    public cPlayer? blocker;
}
