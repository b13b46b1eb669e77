namespace Zor.World;

/// <summary>The badge of the club that the user made. Colours are six hex digits.</summary>
public sealed class CreateClubBadgeData
{
    public CreateClubBadgeData() { }

    public CreateClubBadgeData(CreateClubBadgeData data)
    {
        (BadgeStyle, BadgePrimCol, BadgeSecCol) = (data.BadgeStyle, data.BadgePrimCol, data.BadgeSecCol);
        (Motif, MotifCol, TeamNameCol) = (data.Motif, data.MotifCol, data.TeamNameCol);
        (IsPreorder, TeamName) = (data.IsPreorder, data.TeamName);
    }

    /// <summary>A <see cref="BadgeStyleAssetID"/>.</summary>
    public byte BadgeStyle { get; set; }

    public string BadgePrimCol { get; set; } = CreateClubKitData.White;

    public string BadgeSecCol { get; set; } = CreateClubKitData.White;

    /// <summary>The figure, or the letters, in the middle.</summary>
    public byte Motif { get; set; }

    public string MotifCol { get; set; } = CreateClubKitData.White;

    public string TeamNameCol { get; set; } = CreateClubKitData.White;

    public bool IsPreorder { get; set; }

    /// <summary>What is written on it.</summary>
    public string TeamName { get; set; } = "";
}
