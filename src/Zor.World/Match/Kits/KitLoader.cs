namespace Zor.World;

/// <summary>The ready-made kits that a club of the user's own can wear in place of one that he has designed.</summary>
public static class KitLoader
{
    private static Dictionary<string, CreateClubKitData> Kits =>
        field ??= CaCWorldCupBundleData.GetCacWorldCupBundles().Kits.ToDictionary(kit => kit.CustomKitID);

    /// <summary>Null for a name that no kit has.</summary>
    public static CreateClubKitData? GetReadyMadeKit(string id) => Kits.GetValueOrDefault(id);

    /// <summary>What a designed kit looks like: itself, unless it names a ready-made one.</summary>
    public static CreateClubKitData Worn(CreateClubKitData kit) => GetReadyMadeKit(kit.CustomKitID) ?? kit;
}
