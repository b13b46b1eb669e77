namespace Zor.World;

/// <summary>How a country's clubs and grounds are called, and the towns they come from.</summary>
public sealed class ClubStyle
{
    /// <summary>Patterns such as "{} Rovers" or "Estrela {of}", where {} is the town and {of} means "of the town".</summary>
    public List<string> ClubNames { get; init; } = [];

    /// <summary>Patterns with {p} for a place, {n} for the name of a patron and {h} for that name with hyphens.</summary>
    public List<string> StadiumNames { get; init; } = [];

    public List<string> Places { get; init; } = [];

    /// <summary>Forenames of the patrons after whom grounds are named, separated by commas.</summary>
    public string Patrons { get; init; } = "";

    public List<SourceTown> Towns { get; init; } = [];
}
