namespace Zor.World;

/// <summary>Reads the ready-made looks of clubs.</summary>
public static class CaCWorldCupBundleData
{
    private const string Asset = "CaCWorldCupBundles";

    public static CacWorldCupBundleCollection GetCacWorldCupBundles() => TuningFile.Read<CacWorldCupBundleCollection>(Asset);
}
