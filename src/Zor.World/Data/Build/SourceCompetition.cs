namespace Zor.World;

/// <summary>A continental club competition as written in competitions.json, with the clubs that enter its first season.</summary>
public sealed class SourceCompetition
{
    public int Id { get; init; }

    public string Name { get; init; } = "";

    /// <summary>The number by which data packs call it.</summary>
    public int PackId { get; init; }

    public int Clubs { get; init; }

    public int Groups { get; init; }

    public List<int> Continents { get; init; } = [];

    /// <summary>League places that lead straight into it: place to country codes.</summary>
    public Dictionary<string, string> Direct { get; init; } = [];

    /// <summary>League places that lead into its qualifying rounds.</summary>
    public Dictionary<string, string> Qualifying { get; init; } = [];

    /// <summary>Where countries have a number of places instead: country code to count.</summary>
    public Dictionary<string, int> Places { get; init; } = [];

    /// <summary>Countries that belong to it and have no place.</summary>
    public string Others { get; init; } = "";

    /// <summary>The club id that holds the title when the first season starts; 0 leaves it to chance.</summary>
    public int Holder { get; init; }

    /// <summary>Whether finals are played on a neutral ground chosen from a list.</summary>
    public bool HasFinalStadiums { get; init; }

    [System.Text.Json.Serialization.JsonIgnore]
    public List<Honour> Honours { get; } = [];

    [System.Text.Json.Serialization.JsonIgnore]
    public List<SourceClub> DirectClubs { get; } = [];

    [System.Text.Json.Serialization.JsonIgnore]
    public List<SourceClub> QualifyingClubs { get; } = [];

    [System.Text.Json.Serialization.JsonIgnore]
    public List<SourceStadium> FinalStadiums { get; } = [];
}
