namespace Zor.World;

public partial class Fixture
{
    /// <summary>Own goals count for the player who scored them.</summary>
    public int goalsForPlayer(int playerId) => goal.Count(entry => entry.playerid == playerId);

    /// <summary>By the sides as they were written down, for players move on.</summary>
    public bool IsOfHomeSide(int playerId) => fixtureClubs![0].Contains(playerId);

    /// <summary>An own goal counts for the other side.</summary>
    public bool IsHomeGoal(Goal scored) => IsOfHomeSide(scored.playerid) != (scored.type == Constants.CONST_GOALTYPE_OWNGOAL);

    public (int Home, int Away) ScoreBefore(int minute)
    {
        int home = goal.Count(scored => scored.time < minute && IsHomeGoal(scored));
        return (home, goal.Count(scored => scored.time < minute) - home);
    }
}
