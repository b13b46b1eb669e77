namespace Zor.World;

public partial class Fixture
{
    /// <summary>How many goals a player has scored, own goals included.</summary>
    public int goalsForPlayer(int playerId) => goal.Count(entry => entry.playerid == playerId);

    /// <summary>
    /// Whether a player belonged to the home side in this match, as it was written down then. He may have changed clubs since.
    /// </summary>
    public bool IsOfHomeSide(int playerId) => fixtureClubs![0].Contains(playerId);

    /// <summary>Whether a goal counts for the home side. An own goal counts for the other side.</summary>
    public bool IsHomeGoal(Goal scored) => IsOfHomeSide(scored.playerid) != (scored.type == Constants.CONST_GOALTYPE_OWNGOAL);

    public (int Home, int Away) ScoreBefore(int minute)
    {
        int home = goal.Count(scored => scored.time < minute && IsHomeGoal(scored));
        return (home, goal.Count(scored => scored.time < minute) - home);
    }
}
