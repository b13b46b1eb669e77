namespace Zor.World;

/// <summary>The ratings of the players whom a trait affects, by the level of the trait. Neighbouring ranges may share a rating.</summary>
public static class ManagerTraitData
{
    public static readonly int[] BigGamePlayerMinRatings = [75, 80, 85, 90, 95],
        BigGamePlayerMaxRatings = [79, 84, 89, 94, 99];

    public static readonly int[] WorldClassTrainingMinRatings = [75, 80, 85, 90],
        WorldClassTrainingMaxRatings = [79, 85, 90, 99];

    /// <summary>How much higher players may be rated whom the user's club can attract, by the level of the trait.</summary>
    public static readonly int[] TopTalentRatings = [2, 3, 5];
}
