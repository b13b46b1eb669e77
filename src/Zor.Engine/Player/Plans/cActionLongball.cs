namespace ME;

/// <summary>A long ball, a cross or a clearance.</summary>
public sealed class cActionLongball(v3d passPos, float errorRadius) : cActionLongKick(cAction.Type.LONG_BALL, passPos, errorRadius)
{
    public float crossWeight;
    public bool clearance;
}
