using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Bundles of boosts and money, which cost less than both alone, and the special offer of the day.</summary>
public static class ShopBundles
{
    private static InGameItemsContainer Items => CustomerDataController.CustomerDataHolder.Metadata.InGameItems;

    public static bool HasSale => Items.Bundles.Keys.Any(id => SpecialOffer.Of(id) is { IsSale: true });

    /// <summary>The bundle with the most boosts for a credit.</summary>
    public static Control BestValue()
    {
        var (id, bundle) = Items.Bundles.MaxBy(entry => (double)entry.Value.Boosts / entry.Value.Cost);
        return SpecialOffer.Of(id) is { } offer ? Offer(offer) : Bundle(id, bundle, id, bundle.Cost, "");
    }

    public static Control Draw()
    {
        List<Control> tiles =
        [
            .. ShopProducts
                .Shown(config => config.BundlesScreenConfig.Items, Items.Bundles.Keys)
                .Select(item =>
                    SpecialOffer.Of(item.ProductID) is { } offer
                        ? Offer(offer)
                        : Bundle(
                            item.ProductID,
                            Items.Bundles[item.ProductID],
                            item.ProductID,
                            Items.Bundles[item.ProductID].Cost,
                            StoreBanner.Of(item)
                        )
                ),
        ];
        return ProductPanel.Rows(tiles.Count, tiles);
    }

    /// <summary>The special offer of the day, or when the next one comes.</summary>
    public static ProductPanel Offer(SpecialOffer? offer) =>
        offer == null
            ? new ProductPanel(
                new ProductRecipe(ProductKind.Bundle, 1),
                Translation.GetText("offer-of-the-day"),
                CustomerDataController.HasTakenOfferOf(CustomerDataController.ServerTime.Date) ? Translation.GetText("offer-taken") : ""
            ).Without(Translation.GetText("days-to-go", ("Number", $"{SpecialOffer.DaysToNext}")))
            : Bundle(
                    offer.ProductID,
                    offer.Bundle,
                    offer.OfferID,
                    offer.Cost,
                    Translation.GetText("percent-off", ("Offer", Translation.GetText(offer.Header)), ("Percent", $"{offer.Percent}"))
                )
                .Until(offer.End);

    [TextFamily("", "super-bundle", "mega-bundle", "champion-bundle", "ultimate-bundle")]
    public static string NameOf(string id) => Translation.GetText($"{id[(id.LastIndexOf('_') + 1)..]}-bundle");

    public static ProductRecipe PictureOf(string id) => new(ProductKind.Bundle, Items.Bundles.IndexOf(id) + 1);

    /// <summary>What a bundle contains, in words.</summary>
    public static string Describe(ZorBundle bundle) =>
        Rewards.Describe(new DailyLoginRewardsContents { Boosts = bundle.Boosts, CashToAdd = bundle.Cash });

    private static ProductPanel Bundle(string id, ZorBundle bundle, string productID, int cost, string banner)
    {
        string name = NameOf(id);
        var tile = new ProductPanel(PictureOf(id), name, Describe(bundle), banner);
        return tile.ForCredits(
            productID,
            name,
            cost,
            () => ShopPurchase.Confirm(name, cost, () => ShopPurchase.Buy(productID, cost, tile.Picture)),
            bundle.Cost
        );
    }
}
