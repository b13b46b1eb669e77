namespace Zor.World;

public partial class PlayerSquad
{
    public int NumKeepers => CountPlayersByPos((int)PlayerPosition.GK);

    /// <summary>Defensive midfielders count among the defenders and among the midfielders.</summary>
    public int NumDefenders => CountPlayersByPos((int)PlayerPosition.AnyDef);
    public int NumMidfielders => CountPlayersByPos((int)PlayerPosition.AnyMid);
    public int NumForwards => CountPlayersByPos((int)PlayerPosition.AnyFwd);

    /// <summary>Players who can only play in goal.</summary>
    public int GoalkeeperCount => CountWhere(player => player.IsGoalKeeper);

    public int CountPlayersByPos(int mask) => CountWhere(player => (player.Position & mask) != 0);

    public int CountPlayersInPositionInTop25(PlayerPosition position) =>
        ByDisplayRating.Take(25).Count(entry => (entry.Player.Position & (int)position) != 0);

    public PlayerIdList PlayersOfSquadStatus(ePlayerSquadStatus squadStatus) =>
        new() { List = playerData.Where(player => player.SquadStatus == squadStatus).Select(player => player.Id).ToList() };

    public int CountPlayersBySquadStatus(ePlayerSquadStatus squadStatus) => CountWhere(player => player.SquadStatus == squadStatus);
}
