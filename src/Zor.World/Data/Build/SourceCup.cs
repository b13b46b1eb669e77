namespace Zor.World;

/// <summary>A domestic cup as written in cups.json, with its drawn winners.</summary>
public sealed class SourceCup
{
    public int Id { get; init; }

    public string Country { get; init; } = "";

    /// <summary>1 the main cup, 2 the second, 3 a super cup.</summary>
    public int Order { get; init; }

    public string Name { get; init; } = "";

    [System.Text.Json.Serialization.JsonIgnore]
    public bool IsSuperCup => Order == 3;

    [System.Text.Json.Serialization.JsonIgnore]
    public List<Honour> Honours { get; } = [];

    /// <summary>The two clubs of a super cup; empty for the others.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public List<SourceClub> Entrants { get; } = [];
}
