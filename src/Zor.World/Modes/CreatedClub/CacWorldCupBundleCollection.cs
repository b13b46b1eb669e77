namespace Zor.World;

/// <summary>What the shop sells for clubs of the user's own.</summary>
public sealed class CacWorldCupBundleCollection
{
    public List<CacWorldCupBundle> WorldCupBundles { get; set; } = [];

    /// <summary>The kits of all bundles.</summary>
    public List<CreateClubKitData> Kits { get; set; } = [];
}
