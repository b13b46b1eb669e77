using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Settings of the shop and the adverts, which a service can change without a new version of the game.</summary>
public sealed partial class RemoteConfig
{
    private const string Asset = "RemoteConfigJson";

    private static readonly RemoteConfig Usual = new();

    /// <summary>The settings that hold now: the service's, or the defaults when there is no service.</summary>
    public static RemoteConfig Now => OnlineServices.RemoteConfig ?? Usual;

    /// <summary>How adverts are shown.</summary>
    public AdGlobalSettingsContainer AdGlobalSettings { get; set; } = new();

    /// <summary>
    /// Reads the settings that come with the game. If the user has put a file of his own into his folder, its values replace them.
    /// </summary>
    public static RemoteConfig Fetch(string file)
    {
        if (!Path.Exists(file))
            return TuningFile.Read<RemoteConfig>(Asset);
        try
        {
            var values = JsonNode.Parse(Assets.Text(Asset) ?? "{}")!.AsObject();
            foreach (var (key, value) in StrictJson.Parse(file))
                values[key] = value?.DeepClone();
            return StrictJson.Read<RemoteConfig>(values);
        }
        // The user writes this file by hand. A mistake in it must not keep the game from starting.
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            DamagedFiles.PutAside(file, "practice-file-damaged", fault.Message);
            return TuningFile.Read<RemoteConfig>(Asset);
        }
    }

    /// <summary>Whether a product costs less now, by itself or because all products of its type do.</summary>
    /// <param name="type">Null for products that are paid with credits.</param>
    public bool IsOnSale(string productID, ProductType? type) =>
        IsSaleOpen
        && (
            type switch
            {
                null => AllBundlesSale,
                ProductType.Gold => AllGoldSale,
                ProductType.AdFree => AdFreeSale,
                ProductType.VIP => UltimateEditionSale || AllVIPSale,
                ProductType.ClubStore => AllClubStoreSale || ClubStoreScreenConfig.IsOnSale(productID),
                _ => false,
            }
            || productID switch
            {
                "zor24_gold_1" => SaleGold1,
                "zor24_gold_2" => SaleGold2,
                "zor24_gold_3" => SaleGold3,
                "zor24_gold_4" => SaleGold4,
                "zor24_gold_5" => SaleGold5,
                "zor24_gold_6" => SaleGold6,
                "zor24_gold_7" => SaleGold7,
                "zor24_gold_8" => SaleGold8,
                "zor24_bundle_super" => SaleSuperBundle,
                "zor24_bundle_mega" => SaleMegaBundle,
                "zor24_bundle_champion" => SaleChampionBundle,
                "zor24_bundle_ultimate" => SaleUltimateBundle,
                _ => false,
            }
        );

    /// <summary>Whether the sale is running; its first and last moment belong to it.</summary>
    public bool IsSaleOpen => CustomerDataController.ServerTime.ToTimestamp() is var now && SaleStartTime <= now && now <= SaleEndTime;

    public DateTime SaleEnd => CustomerDataController.ToDateTime(SaleEndTime);
}
