namespace Zor.World;

/// <summary>The steps of the competitions that were begun since yesterday, and whether they have come to their end.</summary>
public sealed class GameHealth
{
    public Dictionary<int, bool> Playoffs { get; } = [];

    public Dictionary<int, bool> GroupStages { get; } = [];

    /// <summary>By association.</summary>
    public Dictionary<int, bool> LeaguePlayoffs { get; } = [];

    public bool IsSeasonCreated { get; set; } = true;

    /// <summary>What the user has heard of already; it is checked again every day until it succeeds.</summary>
    public HashSet<string> Told { get; } = [];
}
