namespace Zor.World;

/// <summary>The badge and both kits of a country that is on no map, ready to be worn.</summary>
public sealed class CacWorldCupBundle
{
    /// <summary>Of the product.</summary>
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
