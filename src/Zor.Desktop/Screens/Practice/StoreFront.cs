using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What a store puts on the first page of the shop.</summary>
public static class StoreFront
{
    /// <summary>The special offer of the day, or a product that the store shows in its place.</summary>
    public static Control Offer() =>
        OnlineServices.Store is { } store
        && RemoteConfig.Now.SpecialOfferConfig.Items.Find(item => !StoreProducts.IsOwned(item.ProductID))
            is { ProductID: not ShopScreenItem.SpecialOfferBundle } item
        && ShopProducts.Find(item.ProductID) != null
            ? StoreProducts.Tile(store, item)
            : ShopBundles.Offer(SpecialOffer.Current);

    /// <summary>The store's products side by side, with the spotlight players among them. Products in the same place take turns.</summary>
    public static Control Slots(IStore store, Control spotlight)
    {
        var slots = new Grid { ColumnSpacing = 12 };
        foreach (var slot in RemoteConfig.Now.ShopHomeDefaultConfig.Slots)
        {
            List<Control> shown = [.. slot.Items.Select(Show).OfType<Control>()];
            if (shown.Count == 0)
                continue;
            var place = shown.Count == 1 ? shown[0] : new ScrollSnapRect(shown, slot.DisplayInterval);
            Grid.SetColumn(place, slots.ColumnDefinitions.Count);
            slots.ColumnDefinitions.Add(new ColumnDefinition(shown.Contains(spotlight) ? 3 : 1, GridUnitType.Star));
            slots.Children.Add(place);
        }
        ProductPanel.AlignWords([.. slots.Children.OfType<ProductPanel>()]);
        return slots;

        Control? Show(ShopScreenItem item) =>
            item.ProductID == ShopScreenItem.Spotlight ? spotlight
            : ShopProducts.Find(item.ProductID) == null || StoreProducts.IsOwned(item.ProductID) ? null
            : StoreProducts.Tile(store, item, isShort: true);
    }
}
