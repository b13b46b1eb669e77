namespace Zor.World;

/// <summary>Between which ratings a boy of the academy is believed to end.</summary>
public sealed class YouthPredictedRatings
{
    public int LowerPotential { get; set; }

    public int UpperPotential { get; set; }

    public int LowerRating { get; set; }

    public int UpperRating { get; set; }
}
