namespace Zor.World;

/// <summary>Reads the ready-made looks of clubs.</summary>
public static class CaCWorldCupBundleData
{
    private const string Asset = "CaCWorldCupBundles";

    public static CacWorldCupBundleCollection GetCacWorldCupBundles() => TuningFile.Read<CacWorldCupBundleCollection>(Asset);

    public static bool IsOwned(CacWorldCupBundle bundle) => Owned.Contains(bundle.ID);

    /// <summary>It belongs to the user, in whatever career he wears it.</summary>
    public static void Buy(CacWorldCupBundle bundle, Action bought) =>
        CustomerDataController.ConsumeForAccount(
            bundle.Cost,
            bundle.ID,
            () =>
            {
                Owned.Add(bundle.ID);
                bought();
            }
        );

    /// <summary>Gives the user the next one that he does not have; null when he has all.</summary>
    public static CacWorldCupBundle? GiveNext()
    {
        var next = GetCacWorldCupBundles().WorldCupBundles.Find(bundle => !IsOwned(bundle));
        if (next != null)
            Owned.Add(next.ID);
        return next;
    }

    private static List<string> Owned => CustomerDataController.CustomerDataHolder.Userdata.Looks;
}
