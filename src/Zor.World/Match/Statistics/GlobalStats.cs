using ME;

namespace Zor.World;

/// <summary>Keeps the player statistics of the last match of the match engine until they are added to those of the season.</summary>
public sealed class GlobalStats
{
    /// <summary>The statistics of the open career.</summary>
    public static GlobalStats Instance => Game.GetInstance().LastMatchStats;

    public OrderedDictionary<int, StatsFromMatch> statsFromMatch { get; } = [];

    /// <summary>
    /// Whether the statistics belong to the match whose result is being applied. They must not be counted for other matches.
    /// </summary>
    public bool hasFromCurrentMatch { get; set; }

    public void OnMatchEnd(MatchEventManager events)
    {
        statsFromMatch.Clear();
        hasFromCurrentMatch = !MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS);
        if (!hasFromCurrentMatch)
            return;
        foreach (var side in (TeamID[])[TeamID.HOME, TeamID.AWAY])
        foreach (var stats in events.GetEventData(side).GetStatsFromMatch)
            statsFromMatch[stats.playerID] = stats;
    }
}
