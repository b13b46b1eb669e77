namespace Zor.World;

/// <summary>A position that a club wants to fill, as a save stores it.</summary>
public sealed class ClubTransferRequirementsRec
{
    public int ClubId { get; set; }

    /// <summary>The id of the player to replace; 0 for none.</summary>
    public int PlayerToReplace { get; set; }

    public int Age { get; set; }

    public int PositionInFormation { get; set; }

    /// <summary>A value of <see cref="eTargetReason"/>.</summary>
    public int Reason { get; set; }

    public int Rating { get; set; }
}
