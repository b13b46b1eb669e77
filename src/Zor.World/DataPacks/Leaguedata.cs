namespace Zor.World;

/// <summary>The name of a league.</summary>
public sealed class Leaguedata
{
    public int ID { get; set; }

    public string? Name { get; set; }

    public string? ImageURL { get; set; }
}
