namespace Zor.World;

/// <summary>What the user chose for a club of his own making.</summary>
public sealed class CreatedClubData
{
    public const int AbbreviationLength = 3;

    /// <summary>The badge of a club for which the user has designed none yet.</summary>
    public const string DefaultBadgeName = "Zor23CaCBadgeDefault";

    public CreatedClubData() { }

    /// <summary>A club in colours that go together, from which the user's own design can start.</summary>
    public static CreatedClubData Begin(string name = "") =>
        new()
        {
            ClubName = name,
            ClubAbbrName = AbbreviationOf(name),
            StadiumName = StadiumData.NameAfter(name),
            HomeKit = new()
            {
                PrimColour = "1F4E9E",
                SecColour = CreateClubKitData.White,
                Style = (byte)KitStyleAssetID.Stripes,
                ShortsColour = CreateClubKitData.White,
                SocksColour = "1F4E9E",
            },
            AwayKit = new()
            {
                PrimColour = "F2C230",
                SecColour = "1F4E9E",
                Style = (byte)KitStyleAssetID.Sleeves,
                ShortsColour = "1F4E9E",
                SocksColour = "F2C230",
            },
            BadgeData = new()
            {
                BadgeStyle = (byte)BadgeStyleAssetID.Shield,
                BadgePrimCol = "1F4E9E",
                BadgeSecCol = CreateClubKitData.White,
                Motif = (byte)MotifStyleAssetID.Lion,
                MotifCol = "F2C230",
                TeamNameCol = "1F4E9E",
                TeamName = name,
            },
        };

    /// <summary>Copies the record; kits and badge are shared with the old one.</summary>
    public CreatedClubData(CreatedClubData data)
    {
        (ClubName, ClubAbbrName, BadgeName, StadiumName) = (data.ClubName, data.ClubAbbrName, data.BadgeName, data.StadiumName);
        (HomeKit, AwayKit, BadgeData) = (data.HomeKit, data.AwayKit, data.BadgeData);
    }

    public string ClubName { get; set; } = "";

    public string ClubAbbrName { get; set; } = "";

    /// <summary>The file in which the badge is kept as a picture, without its ending; empty before the user has designed one.</summary>
    public string BadgeName { get; set; } = "";

    public string StadiumName { get; set; } = "";

    public CreateClubKitData HomeKit { get; set; } = new();

    public CreateClubKitData AwayKit { get; set; } = new();

    public CreateClubBadgeData BadgeData { get; set; } = new();

    /// <summary>The first letters of a name, without its spaces.</summary>
    public static string AbbreviationOf(string name) =>
        string.Concat(Helpers.TidyName(name).Where(letter => letter != ' ').Take(AbbreviationLength)).ToUpperInvariant();

    /// <summary>A full copy, on which changes can be tried out.</summary>
    public CreatedClubData Copy() =>
        new(this)
        {
            HomeKit = new(HomeKit),
            AwayKit = new(AwayKit),
            BadgeData = new(BadgeData),
        };
}
