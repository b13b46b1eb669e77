namespace Zor.World;

/// <summary>Keeps the engine's figures of the last match until they are added to the season's.</summary>
public partial class GlobalStats
{
    public static GlobalStats Instance { get; } = new();

    public OrderedDictionary<int, StatsFromMatch> statsFromMatch { get; } = [];

    /// <summary>Whether the figures are those of the match that has just ended.</summary>
    public bool hasFromCurrentMatch { get; set; }
}
