namespace ME;

/// <summary>A shot at goal.</summary>
public sealed class cActionShoot(v3d? playerKickPos) : cAction(cAction.Type.SHOOT)
{
    public int goalDirection;
    public bool forceMiss;
    public specialShotTypes specialType = specialShotTypes.OPEN_PLAY;

    /// <summary>Numbers of players who let the ball through.</summary>
    public readonly List<int> ignorePlayers = [];
    public bool shootout;
    public v3d? playerKickPos = playerKickPos;

    public override void startAction(cPlayer player, float interval) => player.lineUpForKick(playerKickPos, interval);
}
