namespace Zor.World;

/// <summary>The last matches of a player, oldest first.</summary>
public sealed class PlayerPerformanceList
{
    public const int NumberMatchesToStore = 5;

    public Queue<PlayerPerformanceItem> MatchPerformances { get; set; } = [];

    public void Update(PlayerPerformanceItem item)
    {
        MatchPerformances.Enqueue(item);
        if (MatchPerformances.Count > NumberMatchesToStore)
            MatchPerformances.Dequeue();
    }

    /// <summary>0 when no match counts.</summary>
    public float AveragePerformance(DateTime sinceDate, bool competitiveOnly) =>
        Valid(sinceDate, competitiveOnly).Select(item => (float)item.Performance).DefaultIfEmpty().Average();

    public int TotalMinutes(DateTime sinceDate, bool competitiveOnly) => Valid(sinceDate, competitiveOnly).Sum(item => item.MinutesPlayed);

    public int GoalsScored() => MatchPerformances.Sum(item => item.GoalsScored);

    /// <summary>The player's goals in his last matches.</summary>
    public int NumberOfGoals(int numberOfMatches, bool competitiveOnly) =>
        MatchPerformances
            .TakeLast(numberOfMatches)
            .Where(item => ValidPerformance(item, DateTime.MinValue, competitiveOnly))
            .Sum(item => item.GoalsScored);

    /// <summary>Whether a match counts. All but plain friendlies are competitive.</summary>
    public static bool ValidPerformance(PlayerPerformanceItem item, DateTime sinceDate, bool competitiveOnly) =>
        item.Date >= sinceDate && !(competitiveOnly && item.CompetitionType == (int)CompetitionType.Friendly);

    private IEnumerable<PlayerPerformanceItem> Valid(DateTime since, bool competitiveOnly) =>
        MatchPerformances.Where(item => ValidPerformance(item, since, competitiveOnly));
}
