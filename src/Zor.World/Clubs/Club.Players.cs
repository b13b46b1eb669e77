namespace Zor.World;

public partial class Club
{
    private const int Unbeatable = 100;
    public PlayerData? LowestRatedTop15Player => Weakest(squad.Top15Players);

    /// <summary>Players without a shirt number.</summary>
    public List<int> UnassignedPlayers => squad.players.FindAll(id => Game.playerData(id).SquadNo == 0);

    public List<int> GetPlayerIds(bool includeLoanedOut) => squad.AllPlayersIds(includeLoanedOut);

    /// <summary>The best first; equal ones in squad order.</summary>
    public List<int> GetTopPlayers(short numTopPlayers) =>
        squad.playerData.OrderByDescending(player => player.GetRating()).Take(numTopPlayers).Select(player => player.Id).ToList();

    public static int GetTopPlayer(short clubid) => Game.GetInstance().g_ClubData[clubid].GetTopPlayers(1)[0];

    /// <summary>The player's place by quick rating, 0 for the best; -1 when he is not there.</summary>
    public int RatingInSquad(PlayerData playerData)
    {
        int own = squad.players.IndexOf(playerData.Id);
        if (own < 0)
            return -1;
        int place = 0;
        for (int i = 0; i < squad.Count; i++)
        {
            int difference = Game.playerData(squad[i]).RatingQuick - playerData.RatingQuick;
            if (difference > 0 || difference == 0 && i < own)
                place++;
        }
        return place;
    }

    /// <summary>
    /// Whether fewer than this many players stand before him in <see cref="RatingInSquad"/>. The search begins with the best, who stand
    /// last in the squad.
    /// </summary>
    public bool IsAmongBest(PlayerData playerData, int count)
    {
        int own = squad.players.IndexOf(playerData.Id);
        if (own < 0)
            return true;
        for (int i = squad.Count - 1; i >= 0 && count > 0; i--)
        {
            int difference = Game.playerData(squad[i]).RatingQuick - playerData.RatingQuick;
            if (difference > 0 || difference == 0 && i < own)
                count--;
        }
        return count > 0;
    }

    /// <summary>Whether the first team has room for one more.</summary>
    public bool CheckMaxFirstTeam() => FirstTeamCount < Constants.NumFirstTeamPlayers;

    /// <summary>Whether the first team can spare one.</summary>
    public bool CheckMinFirstTeam() => FirstTeamCount > Constants.MinNumFirstTeamPlayers;

    private int FirstTeamCount => squad.playerData.Count(player => player.IsFirstTeam);

    private static PlayerData? Weakest(IEnumerable<PlayerData> players) =>
        players.Where(player => player.GetRating() < Unbeatable).MinBy(player => player.GetRating());
}
