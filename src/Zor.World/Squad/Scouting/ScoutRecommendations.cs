namespace Zor.World;

/// <summary>Whom a scout has met on a search, and whom of them he names.</summary>
public sealed class ScoutRecommendations(int playersToFind)
{
    /// <summary>A few of the best are always named; who comes after them is chance.</summary>
    private const int Certain = 2;

    /// <summary>Chance does not look further down a list.</summary>
    private const int DrawnFrom = 256;

    public int PlayersToFind => playersToFind;

    /// <summary>Those far from the level of the user's club.</summary>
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
