namespace Zor.World;

/// <summary>The rounds of one or more cups as written in cup-rounds.json.</summary>
public sealed class SourceCupPlan
{
    public List<int> Cups { get; init; } = [];

    /// <summary>How many clubs enter in the first round, in the second, and so on.</summary>
    public List<int> Enter { get; init; } = [];

    /// <summary>How many of a round's clubs sit it out.</summary>
    public List<int> Byes { get; init; } = [];

    /// <summary>The round in which the clubs enter that play in continental competitions; 0 when they have no such privilege.</summary>
    public int Continental { get; init; }

    /// <summary>One for each round, or two separated by a blank.</summary>
    public List<string> Dates { get; init; } = [];
}
