namespace Zor.World;

/// <summary>A ground, with the levels and roofs of its eight pieces when a club plays there.</summary>
public sealed class SourceStadium
{
    public int Id { get; set; }

    public int DataId { get; set; }

    public string Name { get; set; } = "";

    /// <summary>Empty for the ground of a national side that has no clubs at home.</summary>
    public string Town { get; init; } = "";

    public int Seats { get; set; }

    public double Latitude { get; init; }

    public double Longitude { get; init; }

    public required SourceCountry Country { get; init; }

    public int[] Levels { get; set; } = new int[8];

    public int[] Roofs { get; set; } = new int[8];
}
