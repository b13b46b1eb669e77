namespace Zor.World;

/// <summary>Remembers the last matches of the user's players.</summary>
public sealed class PlayerPerformanceManager
{
    private const float NoMatch = -1;

    /// <summary>The last matches of each player, by his id.</summary>
    public OrderedDictionary<int, PlayerPerformanceList> RecentPerformanceList { get; set; } = [];

    public void AddPlayerPerformance(int playerId, PlayerPerformanceItem item)
    {
        if (!RecentPerformanceList.TryGetValue(playerId, out var matches))
            RecentPerformanceList[playerId] = matches = new PlayerPerformanceList();
        matches.Update(item);
    }

    public float RecentAveragePerformance(int playerId, DateTime sinceDate, bool competitiveOnly) =>
        RecentPerformanceList.GetValueOrDefault(playerId)?.AveragePerformance(sinceDate, competitiveOnly) ?? 0;

    public int RecentMinutesPlayed(int playerId, DateTime sinceDate, bool competitiveOnly) =>
        RecentPerformanceList.GetValueOrDefault(playerId)?.TotalMinutes(sinceDate, competitiveOnly) ?? 0;

    public int GoalsFromLastNAppearances(int playerId, int numberOfAppearances, bool competitiveOnly) =>
        RecentPerformanceList.GetValueOrDefault(playerId)?.NumberOfGoals(numberOfAppearances, competitiveOnly) ?? 0;

    /// <summary>0 when the player did not play, -1 when the club has played no match yet.</summary>
    public float PerformanceInLastMatch(int playerID) =>
        Game.CurrentUserClubData?.LastFixture is { } match ? RecentAveragePerformance(playerID, match.Time, false) : NoMatch;
}
