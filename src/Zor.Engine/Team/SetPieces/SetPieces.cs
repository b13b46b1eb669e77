namespace ME;

/// <summary>How a side restarts play, kick by kick.</summary>
public sealed class SetPieces
{
    public readonly Corners Corners;
    public readonly FreeKicks FreeKicks;
    public readonly FreeKickPlaces FreeKickPlaces;
    public readonly Walls Walls;
    public readonly Penalties Penalties;
    public readonly ThrowIns ThrowIns;
    public readonly GoalKicks GoalKicks;
    public readonly KeeperKicks KeeperKicks;
    public readonly KickOffs KickOffs;

    public SetPieces(cTeam team)
    {
        Corners = new(team);
        FreeKicks = new(team);
        FreeKickPlaces = new(team, Corners);
        Walls = new(team);
        Penalties = new(team);
        ThrowIns = new(team);
        GoalKicks = new(team);
        KeeperKicks = new(team);
        KickOffs = new(team);
    }
}
