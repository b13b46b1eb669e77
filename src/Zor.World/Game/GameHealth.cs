namespace Zor.World;

/// <summary>The steps of the competitions that were begun since yesterday, and whether each has succeeded.</summary>
public sealed class GameHealth
{
    public Dictionary<int, bool> Playoffs { get; } = [];

    public Dictionary<int, bool> GroupStages { get; } = [];

    /// <summary>For each association, whether the play-offs of its leagues have got their clubs.</summary>
    public Dictionary<int, bool> LeaguePlayoffs { get; } = [];

    public bool IsSeasonCreated { get; set; } = true;

    /// <summary>The failed steps that the user has already been told of. They are checked again every day until they succeed.</summary>
    public HashSet<string> Told { get; } = [];
}
