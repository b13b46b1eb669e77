namespace Zor.World;

/// <summary>What the boards round the pitch show.</summary>
public sealed class AdGlobalSettingsOBJ
{
    /// <summary>
    /// What is shown: 0 for the game's own boards alone, 1 for the pictures of the list, 2 for adverts from a service, which does not exist
    /// here.
    /// </summary>
    public int AdType { get; set; } = 1;

    /// <summary>How many seconds each is shown.</summary>
    public int AdLength { get; set; } = 30;

    /// <summary>How many adverts are requested from that service.</summary>
    public int NumAdsToRequest { get; set; } = 3;

    /// <summary>In how many matches of a hundred the service's adverts are not replaced by the pictures of the list.</summary>
    public int OwnAdPercentage { get; set; }
}
