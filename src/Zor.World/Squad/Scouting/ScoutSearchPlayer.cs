namespace Zor.World;

/// <summary>A player whom scouts have found.</summary>
public sealed class ScoutSearchPlayer
{
    public int playerid { get; set; }

    public int recommendation { get; set; }

    public bool recommendationAttributes { get; set; }

    public int prediction { get; set; }

    public int rating { get; set; }

    public bool deleted { get; set; }

    public int lowerPotential { get; set; }

    public int higherPotential { get; set; }

    public int lowerRating { get; set; }

    public int higherRating { get; set; }
}
