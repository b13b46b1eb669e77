namespace Zor.World;

/// <summary>Reads the ready-made looks of clubs.</summary>
public static class CaCWorldCupBundleData
{
    private const string Asset = "CaCWorldCupBundles";

    public static CacWorldCupBundleCollection GetCacWorldCupBundles() => TuningFile.Read<CacWorldCupBundleCollection>(Asset);

    public static bool IsOwned(CacWorldCupBundle bundle) => Owned.Contains(bundle.ID);

    /// <summary>Buys a badge with its kits for the account, so that the clubs of all the user's careers can wear it.</summary>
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

    /// <summary>Gives the user the first bundle that he does not own yet; null when he owns all.</summary>
    public static CacWorldCupBundle? GiveNext()
    {
        var next = GetCacWorldCupBundles().WorldCupBundles.Find(bundle => !IsOwned(bundle));
        if (next != null)
            Owned.Add(next.ID);
        return next;
    }

    private static List<string> Owned => CustomerDataController.CustomerDataHolder.Userdata.Looks;
}
