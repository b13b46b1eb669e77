using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Boosts and club money in packs of several sizes, all for credits.</summary>
public static class ShopPacks
{
    private const int BoostColumns = 4,
        CashColumns = 3;

    private static InGameItemsContainer Items => CustomerDataController.CustomerDataHolder.Metadata.InGameItems;

    /// <summary>The pack with the most boosts for a credit.</summary>
    public static string BestBoosts => Items.Boosts.MaxBy(pack => (double)pack.Value.Boosts / pack.Value.Cost).Key;

    /// <summary>The pack with the most money for a credit.</summary>
    public static string BestCash => Items.Cash.MaxBy(pack => PerCredit(pack.Value)).Key;

    public static Control Boosts() =>
        ProductPanel.Rows(
            BoostColumns,
            [
                .. ShopProducts
                    .Shown(config => config.BoostsScreenConfig.Items, Items.Boosts.Keys)
                    .Select(item => BoostPack(item.ProductID, StoreBanner.Of(item))),
            ]
        );

    public static Control Cash() =>
        ProductPanel.Rows(
            CashColumns,
            [
                .. ShopProducts
                    .Shown(config => config.CashScreenConfig.Items, Items.Cash.Keys)
                    .Select(item => CashPack(item.ProductID, StoreBanner.Of(item))),
            ]
        );

    public static Control BoostPack(string productID, string banner = "")
    {
        var pack = Items.Boosts[productID];
        int size = Items.Boosts.IndexOf(productID) + 1;
        string name = Rewards.BoostCount(pack.Boosts);
        var tile = new ProductPanel(
            new ProductRecipe(ProductKind.Boosts, size),
            name,
            banner: banner != ""
                ? banner
                : Banner((double)pack.Boosts / pack.Cost, [.. Items.Boosts.Values.Select(any => (double)any.Boosts / any.Cost)])
        );
        return tile.ForCredits(
            productID,
            name,
            pack.Cost,
            () => ShopPurchase.Confirm(name, pack.Cost, () => ShopPurchase.Buy(productID, pack.Cost, tile.Picture))
        );
    }

    /// <summary>The sum of money in a pack, as the user's club receives it.</summary>
    public static string NameOfCash(string productID) => MonetaryHelpers.GetValueText(Shop.GetCashAmount(Items.Cash[productID].Cash), true);

    /// <summary>Opens the shop at a pack of money, and asks at once whether the user wants to buy it.</summary>
    public static void OfferCash(string productID)
    {
        ShopModalController.Open(ShopModalController.ScreenTypes.Cash);
        ModalController.Instance.Top?.TryNode<Button>($"ScreenContainer/{productID}")?.Press();
    }

    public static Control CashPack(string productID, string banner = "")
    {
        var pack = Items.Cash[productID];
        int size = Items.Cash.IndexOf(productID) + 1;
        string name = NameOfCash(productID);
        var tile = new ProductPanel(
            new ProductRecipe(ProductKind.Cash, size),
            name,
            banner: banner != "" ? banner : Banner(PerCredit(pack), [.. Items.Cash.Values.Select(PerCredit)])
        );
        return tile.ForCredits(productID, name, pack.Cost, () => ShopPurchase.Confirm(name, pack.Cost, () => BuyCash(pack, tile)));
    }

    /// <summary>How much money the club receives for each credit. Sums are rounded for the club, so this uses the rounded one.</summary>
    private static double PerCredit(ZorCash pack) => Shop.GetCashAmount(pack.Cash) / pack.Cost;

    private static void BuyCash(ZorCash pack, ProductPanel tile) =>
        Shop.GiveCashInjection(
            pack,
            _ =>
            {
                AudioController.Instance.PlaySmallPurchaseSFX();
                ParticleController.Fly(tile.Picture, ParticleTarget.CASH, 14, isAShopPurchase: true);
            }
        );

    /// <summary>Says how much more a pack gives for each credit than the least favourable one.</summary>
    private static string Banner(double perCredit, List<double> all)
    {
        int more = (int)Math.Round((perCredit / all.Min() - 1) * 100);
        return more <= 0 ? ""
            : perCredit >= all.Max() ? Translation.GetText("best-value", ("Percent", $"{more}"))
            : Translation.GetText("more-for-a-credit", ("Percent", $"{more}"));
    }
}
