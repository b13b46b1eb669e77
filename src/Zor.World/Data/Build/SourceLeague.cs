namespace Zor.World;

/// <summary>A league as written in leagues.json, with the clubs drawn for it, last season's best first.</summary>
public sealed class SourceLeague
{
    public int Id { get; init; }

    public string Country { get; init; } = "";

    public int Division { get; init; }

    /// <summary>How many clubs play in it.</summary>
    public int Clubs { get; init; }

    public int Meetings { get; init; }

    /// <summary>The winner of the play-off counts among them.</summary>
    public int Promoted { get; init; }

    public int Relegated { get; init; }

    public int PlayoffPromoted { get; init; }

    public int PlayoffRelegated { get; init; }

    /// <summary>The mean rating of its clubs' best elevens.</summary>
    public double Rating { get; init; }

    /// <summary>How many of a hundred players come from abroad.</summary>
    public int Foreigners { get; init; }

    public string Name { get; init; } = "";

    public bool Played { get; init; } = true;

    [System.Text.Json.Serialization.JsonIgnore]
    public List<SourceClub> Members { get; } = [];

    /// <summary>Champions by year, oldest first.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public List<Honour> Honours { get; } = [];
}
