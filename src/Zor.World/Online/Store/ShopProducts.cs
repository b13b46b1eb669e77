namespace Zor.World;

/// <summary>Finds the products of the store, with their variants and the cheaper offers that follow a purchase.</summary>
public static class ShopProducts
{
    private const double OfferPart = .8;

    private static OrderedDictionary<string, StoreProduct> Store => CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Store;

    /// <summary>The plain products of some types, in the order of the list.</summary>
    public static List<string> Of(params ProductType[] types) =>
        [.. Store.Where(entry => types.Contains(entry.Value.Type) && !IsVariant(entry.Key)).Select(entry => entry.Key)];

    /// <summary>What a page shows: the products that a service has chosen, or else all of them.</summary>
    public static IEnumerable<ShopScreenItem> Shown(Func<RemoteConfig, IEnumerable<ShopScreenItem>> page, ICollection<string> all) =>
        OnlineServices.RemoteConfig is { } config
            ? page(config).Where(item => all.Contains(item.ProductID))
            : all.Select(id => new ShopScreenItem { ProductID = id });

    /// <summary>The product that an id means now; null when it is not sold.</summary>
    public static StoreProduct? Find(string productID)
    {
        bool isOffer = productID.EndsWith(SpecialOffer.Ending, StringComparison.Ordinal);
        string plain = isOffer ? productID[..^SpecialOffer.Ending.Length] : productID;
        if (!Store.TryGetValue(plain, out var product))
            return null;
        if (
            OnlineServices.RemoteConfig?.ProductVariantConfig.GetVariant(plain, product.Type) is ("A" or "B") and var variant
            && Store.TryGetValue($"{plain}_{variant.ToLowerInvariant()}", out var other)
        )
            product = other;
        return !isOffer
            ? product
            : new StoreProduct
            {
                Type = product.Type,
                Price = Math.Round(product.Price * OfferPart, 2),
                Credits = product.Credits,
                Boosts = product.Boosts,
                SaveSlots = product.SaveSlots,
                Looks = product.Looks,
            };
    }

    /// <summary>The smallest pack of credits that is enough, or the smallest of all.</summary>
    public static string GetRecommendedGoldProduct(int creditsNeeded)
    {
        var packs = Of(ProductType.Gold);
        return packs.Find(id => Find(id)!.Credits >= creditsNeeded) ?? packs[0];
    }

    /// <summary>The next larger pack of credits, which the user is offered at a lower price after a purchase.</summary>
    public static string? GetUpSellProductID(string productID)
    {
        var packs = Of(ProductType.Gold);
        int at = packs.IndexOf(productID);
        return at >= 0 && at < packs.Count - 1 ? packs[at + 1] + SpecialOffer.Ending : null;
    }

    private static bool IsVariant(string id) => id.EndsWith("_a", StringComparison.Ordinal) || id.EndsWith("_b", StringComparison.Ordinal);
}
