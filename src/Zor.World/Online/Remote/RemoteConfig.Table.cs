using System.ComponentModel;

namespace Zor.World;

/// <remarks>All the values, with their defaults. A service can send others.</remarks>
public sealed partial class RemoteConfig
{
    [Description("The reward that a new user gets once, after his first match")]
    public string NewUserRewardID { get; set; } = "zor24_newuser_reward";

    [Description("Which variant of a product is sold: A, B, or the plain one")]
    public ProductVariantConfig ProductVariantConfig { get; set; } =
        new()
        {
            ProductCatalogue =
            [
                Plain("Gold", Numbered("zor24_gold_", 8)),
                Plain(
                    "Bundle",
                    "zor24_starter_bundle_offer",
                    "zor24_bundle_starter",
                    "zor24_bundle_super",
                    "zor24_bundle_mega",
                    "zor24_bundle_champion",
                    "zor24_bundle_ultimate"
                ),
                Plain("AdFree", "zor24_enhanced_edition"),
                Plain("VIP", "zor24_ultimate_edition"),
            ],
        };

    [Description("Editions on the page of places for careers")]
    public VIPScreenConfig VIPScreenConfig { get; set; } = new();

    [Description("What the page of credits sells, and what stands on it")]
    public ShopScreenConfig GoldScreenConfig { get; set; } =
        new(
            ("zor24_gold_1", "", ""),
            ("zor24_gold_2", "6%", "sale"),
            ("zor24_gold_3", "10%", ""),
            ("zor24_gold_4", "20%", "most-popular"),
            ("zor24_gold_5", "30%", ""),
            ("zor24_gold_6", "50%", "best-value")
        );

    [Description("What the page of bundles sells, and what stands on it")]
    public ShopScreenConfig BundlesScreenConfig { get; set; } =
        new(
            ("zor24_bundle_super", "", ""),
            ("zor24_bundle_mega", "", "most-popular"),
            ("zor24_bundle_champion", "", ""),
            ("zor24_bundle_ultimate", "", "best-value")
        );

    [Description("What the page of club money sells, and what stands on it")]
    public ShopScreenConfig CashScreenConfig { get; set; } =
        new(
            ("zor24_cash_1", "", ""),
            ("zor24_cash_2", "5%", ""),
            ("zor24_cash_3", "10%", ""),
            ("zor24_cash_4", "20%", "most-popular"),
            ("zor24_cash_5", "33%", ""),
            ("zor24_cash_6", "50%", "best-value")
        );

    [Description("What the page of boosts sells, and what stands on it")]
    public ShopScreenConfig BoostsScreenConfig { get; set; } =
        new(
            ("zor24_boost_1", "", ""),
            ("zor24_boost_2", "10%", ""),
            ("zor24_boost_3", "25%", "most-popular"),
            ("zor24_boost_4", "50%", "best-value")
        );

    [Description("Places for careers, and what stands on them")]
    public ShopScreenConfig SavesScreenConfig { get; set; } =
        new(
            ("zor24_saves_1", "", ""),
            ("zor24_saves_3", "6%", "sale"),
            ("zor24_saves_5", "10%", ""),
            ("zor24_saves_10", "50%", "best-value")
        );

    [Description("Badges and kits for clubs of the user's own, and which of them cost less")]
    public ClubStoreScreenLayout ClubStoreScreenConfig { get; set; } = new();

    [Description("What the first page of the shop shows beside the rewards")]
    public HomeScreenConfig ShopHomeDefaultConfig { get; set; } =
        new() { Slots = [new("zor24_enhanced_edition"), new("zor24_ultimate_edition"), new(ShopScreenItem.Spotlight)] };

    [Description("What stands in the place of the special offer; the first that the user does not own")]
    public ShopScreenConfig SpecialOfferConfig { get; set; } =
        new(("zor24_ultimate_edition", "", ""), (ShopScreenItem.SpecialOfferBundle, "", ""));

    [Description("Kept for carousels of users without the ultimate edition; nothing reads it yet")]
    public CarouselData CarouselNonVIPUser { get; set; } = new(5, "zor24_vip_bronze", "zor24_vip_silver", "zor24_vip_gold");

    [Description("Kept for carousels of users with the ultimate edition; nothing reads it yet")]
    public CarouselData CarouselVIPUser { get; set; } = new(3, "zor24_gold_1", "zor24_gold_3", "zor24_gold_6");

    [Description("Kept for a carousel of the shop; nothing reads it yet")]
    public CarouselData CarouselShopHome { get; set; } = new(3, ShopScreenItem.SpecialOfferBundle);

    [Description("All credits cost less while the sale is open")]
    public bool AllGoldSale { get; set; }

    [Description("All bundles cost less while the sale is open")]
    public bool AllBundlesSale { get; set; }

    [Description("The ultimate edition costs less while the sale is open")]
    public bool AllVIPSale { get; set; }

    [Description("All badges and kits cost less while the sale is open")]
    public bool AllClubStoreSale { get; set; }

    [Description("The enhanced edition costs less while the sale is open")]
    public bool AdFreeSale { get; set; }

    [Description("The ultimate edition costs less while the sale is open")]
    public bool UltimateEditionSale { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold1 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold2 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold3 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold4 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold5 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold6 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold7 { get; set; }

    [Description("This pack of credits costs less while the sale is open")]
    public bool SaleGold8 { get; set; }

    [Description("This bundle costs less while the sale is open")]
    public bool SaleSuperBundle { get; set; }

    [Description("This bundle costs less while the sale is open")]
    public bool SaleMegaBundle { get; set; }

    [Description("This bundle costs less while the sale is open")]
    public bool SaleUltimateBundle { get; set; }

    [Description("This bundle costs less while the sale is open")]
    public bool SaleChampionBundle { get; set; }

    [Description("Kept for an edition that is not sold")]
    public bool SaleVIPBronze { get; set; }

    [Description("Kept for an edition that is not sold")]
    public bool SaleVIPSilver { get; set; }

    [Description("Kept for an edition that is not sold")]
    public bool SaleVIPGold { get; set; }

    [Description("When the sale opens, in milliseconds since 1970")]
    public long SaleStartTime { get; set; } = 1_577_836_800_000;

    [Description("When the sale closes, in milliseconds since 1970")]
    public long SaleEndTime { get; set; } = 1_577_880_000_000;

    [Description("What the game's own adverts are about, and after which matches one comes by itself")]
    public PromotionData PromotionObject { get; set; } = new() { InitialTrigger = 1, TriggerFrequency = 4 };

    [Description("The group of users that this one is counted with")]
    public string ABTestTracker { get; set; } = "NULL";

    [Description("A factor on what players cost in credits")]
    public double PlayerCreditCostMultiplier { get; set; } = 1;

    [Description("What the window of the sale says and where it leads")]
    public SaleData SaleObject { get; set; } = new();

    [Description("After which matches the user is asked to join the others")]
    public RemoteModalData DiscordModalObject { get; set; } = new() { InitialTrigger = 5, TriggerFrequency = 10 };

    [Description("After which matches the ultimate edition is offered, in a sale of it (AllVIPSale)")]
    public RemoteModalData VIPModalObject { get; set; } = new() { InitialTrigger = 3, TriggerFrequency = 3 };

    [Description("After which matches the special offer comes by itself")]
    public RemoteModalData SpecialOfferModalObject { get; set; } = new() { InitialTrigger = 3, TriggerFrequency = 3 };

    [Description("After which matches the sale is announced")]
    public RemoteModalData SaleModalObject { get; set; } = new() { InitialTrigger = 3, TriggerFrequency = 3 };

    [Description("Marks on the ways into the shop: \"!\" or a word")]
    public NotificationBadgeData NotificationBadgeConfig { get; set; } = new();

    [Description("After how many of a hundred purchases the next larger product is offered")]
    public int UpSellOccurenceRate { get; set; }

    [Description("In how many of a hundred months the shop gives a hint that fits the club")]
    public int ContextualOfferOccurrenceRate { get; set; }

    [Description("The user is asked about every error")]
    public bool ForceErrorModal { get; set; }

    [Description("Once it has grown, the copies of pictures from data packs are fetched anew")]
    public double ClearSavedImagesCount { get; set; }

    [Description("Careers cannot be opened for a while")]
    public bool DisableLoading { get; set; }

    [Description("Megabytes of memory below which a machine starts with the lowest graphics")]
    public long GraphicsLowMemoryUpperThreshold { get; set; } = 3000;

    [Description("Megabytes of memory below which a machine starts with medium graphics")]
    public long GraphicsMediumMemoryUpperThreshold { get; set; } = 8000;

    private static string[] Numbered(string start, int count) => [.. Enumerable.Range(1, count).Select(number => $"{start}{number}")];

    private static ProductCatalogue Plain(string type, params string[] products) =>
        new() { Type = type, Products = [.. products.Select(id => new ProductVariant { ProductID = id })] };
}
