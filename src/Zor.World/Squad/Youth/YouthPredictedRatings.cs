namespace Zor.World;

/// <summary>The estimated ranges of rating and potential for a player of the academy.</summary>
public sealed class YouthPredictedRatings
{
    public int LowerPotential { get; set; }

    public int UpperPotential { get; set; }

    public int LowerRating { get; set; }

    public int UpperRating { get; set; }
}
