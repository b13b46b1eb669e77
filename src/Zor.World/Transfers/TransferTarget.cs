namespace Zor.World;

/// <summary>A place of a squad that a club wants to fill.</summary>
public sealed class TransferTarget
{
    /// <summary>Missing when the place is empty.</summary>
    public PlayerData? PlayerToReplace { get; set; }

    public int AdjustedRating { get; set; }

    public int Age { get; set; }

    /// <summary>A set of <see cref="PlayerPosition"/>.</summary>
    public int PositionInFormation { get; set; }

    public eTargetReason Reason { get; set; }
}
