namespace Zor.World;

/// <summary>The seed and the lists that steer the drawing of the world.</summary>
public sealed class WorldTuning
{
    public int Seed { get; init; }

    /// <summary>The rating of the world's best club. Wages are scaled to it.</summary>
    public double BestClub { get; init; }

    /// <summary>Country codes of the national sides.</summary>
    public List<string> NationalTeams { get; init; } = [];

    /// <summary>Two colours and how common they are together.</summary>
    public List<string> KitColours { get; init; } = [];

    /// <summary>Where a country's clubs find their foreign players, the likeliest first.</summary>
    public Dictionary<string, string> Imports { get; init; } = [];

    /// <summary>The countries whose players the rich leagues want, the greatest first.</summary>
    public string Talents { get; init; } = "";
}
