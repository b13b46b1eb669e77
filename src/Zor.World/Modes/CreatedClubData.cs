namespace Zor.World;

/// <summary>What the user chose for a club of his own making.</summary>
public sealed class CreatedClubData
{
    public string ClubName { get; set; } = "";

    public string ClubAbbrName { get; set; } = "";

    public string BadgeName { get; set; } = "";

    public string StadiumName { get; set; } = "";

    public CreateClubKitData HomeKit { get; set; } = new();

    public CreateClubKitData AwayKit { get; set; } = new();

    public CreateClubBadgeData BadgeData { get; set; } = new();
}
