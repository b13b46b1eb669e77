namespace Zor.World;

/// <summary>The players that a scout has found on a search, and those that he names in his report.</summary>
public sealed class ScoutRecommendations(int playersToFind)
{
    /// <summary>How many of the best players are always named. The others are drawn.</summary>
    private const int Certain = 2;

    /// <summary>The others are drawn from this many of the best remaining players.</summary>
    private const int DrawnFrom = 256;

    public int PlayersToFind => playersToFind;

    /// <summary>Players whose rating is far from the level of the user's club.</summary>
    public List<ScoutSearchPlayer> PlayerRecommendations { get; } = [];

    public List<ScoutSearchPlayer> PlayerPerfectRecommendations { get; } = [];

    public List<ScoutSearchPlayer> FinalPlayerList { get; } = [];

    public bool NotEnoughPlayers => FinalPlayerList.Count < PlayersToFind;

    public bool HasEnoughPerfectPlayers => PlayerPerfectRecommendations.Count >= PlayersToFind;

    public void AddPlayersFromRecommendedList(List<ScoutSearchPlayer> players)
    {
        var left = players.OrderByDescending(player => player.rating).ToList();
        for (int pick = 0; NotEnoughPlayers && left.Count > 0; pick++)
        {
            int place = pick < Certain || left.Count == 1 ? 0 : Game.GetInstance().Random.GetRand(0, left.Count - 2) % DrawnFrom;
            FinalPlayerList.Add(left[place]);
            left.RemoveAt(place);
        }
    }
}
