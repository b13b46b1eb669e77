namespace Zor.World;

/// <summary>How a country plays, for the men with whom a new club there begins, as written in founders.json.</summary>
public sealed class SourceFounders
{
    public string Country { get; init; } = "";

    /// <summary>Years above or below the usual.</summary>
    public int Age { get; init; }

    /// <summary>Attributes that everybody there learns first.</summary>
    public string Strengths { get; init; } = "";

    /// <summary>Places on the pitch, such as "GK DR DC".</summary>
    public string Eleven { get; init; } = "";

    public string Bench { get; init; } = "";

    public string Boys { get; init; } = "";
}
