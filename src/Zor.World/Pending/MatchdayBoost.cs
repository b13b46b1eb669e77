namespace Zor.World;

/// <summary>An offer to strengthen players of the user before his match.</summary>
[Pending("Boosts: none is offered.")]
public sealed class MatchdayBoost
{
    public bool ReshowBoost { get; set; }

    public static bool CanBeOffered => false;

    /// <summary>Whether there are enough players to choose from.</summary>
    public bool FillPlayerOptions() => false;
}
