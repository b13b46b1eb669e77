namespace Zor.World;

/// <summary>A country, and the association of the same id.</summary>
public sealed class SourceCountry
{
    public int Id { get; set; }

    public string Code { get; init; } = "";

    public string Name { get; init; } = "";

    /// <summary>The word under which the game translates the nationality, odd spellings and trailing blanks included.</summary>
    public string Nationality { get; init; } = "";

    public int Continent { get; init; }

    public int Economy { get; init; }

    public double Latitude { get; init; }

    public double Longitude { get; init; }

    public string Colour { get; init; } = "";

    /// <summary>
    /// The second colour of its national team: for numbers and collar at home, and for the away shirt where a white one would look the
    /// same.
    /// </summary>
    public string Second { get; init; } = "";
}
