namespace ME;

/// <summary>How a ball comes to a player who wants it under control.</summary>
public sealed class cControlInfo
{
    public float relSpeed;
    public float myGoalDist;
    public float ballTime;
    public float skillControlAdj;
    public float restFactor;
    public bool receivedPass;
    public v3d myVel;
    public v3d relVel;
    public controlHeight height;
}
