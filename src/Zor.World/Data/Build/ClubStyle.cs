namespace Zor.World;

/// <summary>How a country's clubs and grounds are called, and the towns they come from.</summary>
public sealed class ClubStyle
{
    /// <summary>Patterns such as "{} Rovers", where {} is the town.</summary>
    public List<string> ClubNames { get; init; } = [];

    /// <summary>Patterns with {p} for a place, {n} for a person of the country, {h} for one with hyphens, {f} for a forename.</summary>
    public List<string> StadiumNames { get; init; } = [];

    public List<string> Places { get; init; } = [];

    public List<SourceTown> Towns { get; init; } = [];
}
