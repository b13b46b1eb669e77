using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>The values by which the services beside the game steer it, without a new version.</summary>
public sealed partial class RemoteConfig
{
    private const string Asset = "RemoteConfigJson";

    private static readonly RemoteConfig Usual = new();

    /// <summary>What holds now. Without services that is what each value says by itself.</summary>
    public static RemoteConfig Now => OnlineServices.RemoteConfig ?? Usual;

    /// <summary>How adverts are shown.</summary>
    public AdGlobalSettingsContainer AdGlobalSettings { get; set; } = new();

    /// <summary>The values of the game, and over them those of a file in the user's folder, if he has put one there.</summary>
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
        // The user writes it by hand, and nothing that he writes there may keep the game from opening.
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            DamagedFiles.PutAside(file, "practice-file-damaged", fault.Message);
            return TuningFile.Read<RemoteConfig>(Asset);
        }
    }

    /// <summary>Whether something of the shop costs less now: by itself, or because all of its kind does.</summary>
    /// <param name="type">Null for what is paid with credits.</param>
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

    /// <summary>Both ends belong to the sale.</summary>
    public bool IsSaleOpen => CustomerDataController.ServerTime.ToTimestamp() is var now && SaleStartTime <= now && now <= SaleEndTime;

    public DateTime SaleEnd => CustomerDataController.ToDateTime(SaleEndTime);
}
