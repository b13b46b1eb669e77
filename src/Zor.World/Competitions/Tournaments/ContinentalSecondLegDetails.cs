namespace Zor.World;

/// <summary>What a continental match takes over from the first leg of its tie.</summary>
public sealed class ContinentalSecondLegDetails
{
    public bool isSecondLeg { get; set; }

    /// <summary>Null when the match is not a second leg.</summary>
    public Fixture? firstLegFix { get; set; }

    public bool penaltiesRequired { get; set; }

    public bool awayGoalWin { get; set; }
}
