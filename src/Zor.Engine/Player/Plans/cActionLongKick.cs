namespace ME;

/// <summary>What a long ball and a ball into space have in common.</summary>
public abstract class cActionLongKick(cAction.Type type, v3d passPos, float errorRadius) : cAction(type)
{
    public v3d passPos = passPos;
    public cPlayer? receiver;
    public float errorRadius = errorRadius;
    public v3d curl;

    /// <summary>The angle over the ground in radians; below 0 the kick chooses it.</summary>
    public float angle = 0.5235988f;
    public float distLimit = 1000f;

    /// <summary>The side whose men cannot reach the ball while it still rises.</summary>
    public TeamID pruneUp = TeamID.UNDEFINED;
    public cRange speedRange = new(15f, 22f);
    public v3d? playerKickPos;

    public override void startAction(cPlayer player, float interval) => player.lineUpForKick(playerKickPos, interval);
}
