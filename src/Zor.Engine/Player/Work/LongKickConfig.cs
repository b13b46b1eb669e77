namespace ME;

/// <summary>How a long kick is to be struck.</summary>
public sealed class LongKickConfig
{
    public v3d vTarget;
    public float angle = -1f;
    public float radius;
    public TeamID pruneUp = TeamID.UNDEFINED;
    public List<cPlayer>? ignorePlayers;
    public v3d curl;
    public bool clampWidth;
    public float distLimit = 1000f;
    public bool throwin;
    public cPlayer? intendedPlayer;
}
