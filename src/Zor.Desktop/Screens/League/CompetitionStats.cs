namespace Zor.Desktop;

/// <summary>Ranks the players of a competition.</summary>
public static class CompetitionStats
{
    public static readonly IReadOnlyList<StatsViews> Views =
    [
        StatsViews.Goals,
        StatsViews.Assists,
        StatsViews.AvgPerform,
        StatsViews.DuV,
        StatsViews.Yellows,
        StatsViews.Reds,
    ];

    /// <summary>Everybody who has played in a league this season, wherever he is now.</summary>
    public static Dictionary<int, StatContainer> OfLeague(int leagueID)
    {
        var all = new Dictionary<int, StatContainer>();
        foreach (var (id, player) in Game.GetInstance().g_PlayerData)
            if (player.CareerStats.CurrentLeagueStats(leagueID) is { TotalAppearances: > 0 } stats)
                all.Add(id, stats);
        return all;
    }

    /// <summary>The best first; players who are level keep their order.</summary>
    /// <param name="fewestMatches">An average counts only with more matches than that.</param>
    public static Dictionary<int, StatContainer> Best(
        IEnumerable<KeyValuePair<int, StatContainer>> all,
        StatsViews view,
        int count,
        int fewestMatches
    ) =>
        all.Select(entry => (entry, Value: ValueOf(entry.Value, view, fewestMatches)))
            .Where(player => player.Value > 0)
            .OrderByDescending(player => player.Value)
            .Take(count)
            .ToDictionary(player => player.entry.Key, player => player.entry.Value);

    public static string TitleKey(StatsViews view) =>
        view switch
        {
            StatsViews.Goals => Translation.Key("goals"),
            StatsViews.Assists => Translation.Key("assists"),
            StatsViews.AvgPerform => Translation.Key("top-players"),
            StatsViews.DuV => Translation.Key("playerinfo-manofmatch"),
            StatsViews.Yellows => Translation.Key("yellow-cards"),
            _ => Translation.Key("red-cards"),
        };

    private static double ValueOf(StatContainer stats, StatsViews view, int fewestMatches) =>
        view switch
        {
            StatsViews.Goals => stats.GetStat(StatType.Goal),
            StatsViews.Assists => stats.GetStat(StatType.Assist),
            StatsViews.AvgPerform => stats.GetAveragePerformance(fewestMatches),
            StatsViews.DuV => stats.GetStat(StatType.ManOfTheMatch),
            StatsViews.Yellows => stats.GetStat(StatType.Yellows),
            _ => stats.GetStat(StatType.Reds),
        };
}
