namespace Zor.World;

/// <summary>The badge of the club that the user made.</summary>
public sealed class CreateClubBadgeData
{
    public byte BadgeStyle { get; set; }

    public string BadgePrimCol { get; set; } = "#FFFFFF";

    public string BadgeSecCol { get; set; } = "#FFFFFF";

    public byte Motif { get; set; }

    public string MotifCol { get; set; } = "#FFFFFF";

    public string TeamNameCol { get; set; } = "#FFFFFF";

    public bool IsPreorder { get; set; }

    public string TeamName { get; set; } = "";
}
