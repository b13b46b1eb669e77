namespace ME;

/// <summary>A search for the man who gets a free ball: the ball's flight, and who may take part.</summary>
public sealed record InterceptFreeBallConfig
{
    public p3d projectile;
    public TeamID pruneUp = TeamID.UNDEFINED;

    /// <summary>The first man in this list takes no part.</summary>
    public List<cPlayer>? ignore;
    public float timeStep = meConst.gTimeStep;
    public cPlayer? intendedTarget;
    public bool challenge = true;
    public bool block = true;
    public bool throwin;
    public bool backPass;
    public bool controlling;

    internal cPlayer? Ignored => ignore is { Count: > 0 } ? ignore[0] : null;
}
