namespace Zor.World;

public partial class Fixture
{
    /// <summary>Own goals count for the player who scored them.</summary>
    public int goalsForPlayer(int playerId) => goal.Count(entry => entry.playerid == playerId);
}
