namespace Zor.World;

/// <summary>Which players the levels of a trait are about, by their rating. Neighbouring bands may share a rating.</summary>
public static class ManagerTraitData
{
    public static readonly int[] BigGamePlayerMinRatings = [75, 80, 85, 90, 95],
        BigGamePlayerMaxRatings = [79, 84, 89, 94, 99];

    public static readonly int[] WorldClassTrainingMinRatings = [75, 80, 85, 90],
        WorldClassTrainingMaxRatings = [79, 85, 90, 99];

    /// <summary>How much better the players are whom the user's club can attract.</summary>
    public static readonly int[] TopTalentRatings = [2, 3, 5];
}
