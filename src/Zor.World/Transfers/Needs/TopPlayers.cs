namespace Zor.World;

/// <summary>The best players of a club, to see how much another player would improve them.</summary>
public sealed class TopPlayers
{
    private const int Count = 15;

    public TopPlayers(PlayerSquad playerSquad)
    {
        Players = [.. playerSquad.Top15Players];
        CalculateAverages();
    }

    public List<PlayerData> Players { get; private set; }

    /// <summary>Their average rating. It is lower if the club has too few players.</summary>
    public int AverageRating { get; private set; }

    public int AverageAge { get; private set; }

    /// <summary>By how much the average rises if the player replaces the weakest of them.</summary>
    public int RatingGrowth(PlayerData playerAdded)
    {
        Players = [.. Players.OrderByDescending(player => player.Rating)];
        CalculateAverages();
        if (Players.Count >= Count)
            Players.RemoveAt(Count - 1);
        Players.Add(playerAdded);
        int before = AverageRating;
        CalculateAverages();
        return AverageRating - before;
    }

    private void CalculateAverages()
    {
        AverageRating = Players.Sum(player => (int)player.Rating) / Count;
        AverageAge = Players.Sum(player => (int)player.Age) / Count;
    }
}
