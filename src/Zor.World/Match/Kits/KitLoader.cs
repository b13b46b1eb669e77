namespace Zor.World;

/// <summary>The ready-made kits that a user who has founded a club can choose instead of designing one.</summary>
public static class KitLoader
{
    private static Dictionary<string, CreateClubKitData> Kits =>
        field ??= CaCWorldCupBundleData.GetCacWorldCupBundles().Kits.ToDictionary(kit => kit.CustomKitID);

    /// <summary>The kit with a name; null when there is none.</summary>
    public static CreateClubKitData? GetReadyMadeKit(string id) => Kits.GetValueOrDefault(id);

    /// <summary>The kit that is really worn: the ready-made one if the design names one, otherwise the design itself.</summary>
    public static CreateClubKitData Worn(CreateClubKitData kit) => GetReadyMadeKit(kit.CustomKitID) ?? kit;
}
