namespace Zor.World;

/// <summary>How a country's clubs and grounds are called, and the towns they come from.</summary>
public sealed class ClubStyle
{
    /// <summary>Patterns such as "{} Rovers", where {} is the town.</summary>
    public List<string> ClubNames { get; init; } = [];

    /// <summary>Patterns with {p} or {q} for a place and {n} for a person of the country.</summary>
    public List<string> StadiumNames { get; init; } = [];

    public List<string> Places { get; init; } = [];

    public List<SourceTown> Towns { get; init; } = [];
}
