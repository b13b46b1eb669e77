namespace Zor.World;

/// <summary>A wish of a club as a save keeps it.</summary>
public sealed class ClubTransferRequirementsRec
{
    public int ClubId { get; set; }

    /// <summary>0 when nobody is to be replaced.</summary>
    public int PlayerToReplace { get; set; }

    public int Age { get; set; }

    public int PositionInFormation { get; set; }

    /// <summary>A value of <see cref="eTargetReason"/>.</summary>
    public int Reason { get; set; }

    public int Rating { get; set; }
}
