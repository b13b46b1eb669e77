namespace Zor.World;

/// <summary>The badge and both kits of an invented country, ready for the user's own club.</summary>
public sealed class CacWorldCupBundle
{
    /// <summary>The id of the product in the shop.</summary>
    public string ID { get; set; } = "";

    /// <summary>The text key of the country's name.</summary>
    public string Country { get; set; } = "";

    /// <summary>In credits.</summary>
    public int Cost { get; set; }

    public CreateClubBadgeData Badge { get; set; } = new();

    /// <summary>The name of a kit.</summary>
    public string HomeKit { get; set; } = "";

    public string AwayKit { get; set; } = "";
}
