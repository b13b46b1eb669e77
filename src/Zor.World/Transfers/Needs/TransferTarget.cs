namespace Zor.World;

/// <summary>A position that a club wants to fill.</summary>
public sealed class TransferTarget
{
    /// <summary>The player to replace; null when the position is vacant.</summary>
    public PlayerData? PlayerToReplace { get; set; }

    public int AdjustedRating { get; set; }

    public int Age { get; set; }

    /// <summary>The position, as a set of <see cref="PlayerPosition"/>.</summary>
    public int PositionInFormation { get; set; }

    public eTargetReason Reason { get; set; }
}
