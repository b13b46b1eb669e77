using ME;

namespace Zor.World;

/// <summary>Keeps the engine's figures of the last match until they are added to the season's.</summary>
public sealed class GlobalStats
{
    /// <summary>Those of the open career.</summary>
    public static GlobalStats Instance => Game.GetInstance().LastMatchStats;

    public OrderedDictionary<int, StatsFromMatch> statsFromMatch { get; } = [];

    /// <summary>Whether the figures are those of the match whose result is going out into the world. Other matches must not count them.</summary>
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
