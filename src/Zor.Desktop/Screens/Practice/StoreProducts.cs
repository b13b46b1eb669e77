using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The pages of the shop on which a store sells for money.</summary>
public static class StoreProducts
{
    private const int CreditColumns = 4,
        SlotColumns = 3,
        LookColumns = 5;

    private static readonly ModalRow UpSellRow = new("Modals/PlainModal") { Name = "ProductUpSellModal" };
    private static readonly ModalRow ThanksRow = new("Modals/PlainModal") { Name = "VIPPurchasedModal" };

    public static Control Credits(IStore store)
    {
        List<Control> tiles = [.. ShopProducts.Of(ProductType.Gold).Select(id => Tile(store, id))];
        if (OnlineServices.Adverts != null)
            tiles.Add(FreeCredits());
        return Page(CreditColumns, tiles);
    }

    /// <summary>Places for careers, and the editions of the game that bring some.</summary>
    public static Control Slots(IStore store) =>
        Page(SlotColumns, [.. ShopProducts.Of(ProductType.Saves, ProductType.AdFree, ProductType.VIP).Select(id => Tile(store, id))]);

    /// <summary>Badges and kits, ready to be worn by a club of the user's own.</summary>
    public static Control Looks(IStore store) =>
        Page(LookColumns, [.. ShopProducts.Of(ProductType.ClubStore).Select(id => Tile(store, id))]);

    /// <summary>What a product is called, such as "100 credits".</summary>
    public static string NameOf(string productID) =>
        ShopProducts.Find(productID) switch
        {
            { Type: ProductType.AdFree } => Translation.GetText("enhanced-edition"),
            { Type: ProductType.VIP } => Translation.GetText("ultimate-edition"),
            { Type: ProductType.Saves, SaveSlots: 1 } => Translation.GetText("one-save-slot"),
            { Type: ProductType.Saves } slots => Slots(slots),
            { Type: ProductType.ClubStore, Looks: [var only] } => WorldCupShopModal.CountryOf(Bundle(only)),
            { Type: ProductType.ClubStore } => Translation.GetText("international-bundle"),
            { } pack => Translation.GetText("number-credits", ("Number", pack.Credits.ToString("N0", AppState.Culture))),
            _ => "",
        };

    /// <summary>Sells a product, and says thanks or offers the next.</summary>
    public static void Buy(IStore store, string productID, Control? from = null) =>
        store.Buy(
            productID,
            order =>
            {
                if (CustomerDataController.BookPurchase(productID, order) is not { } bought)
                    return;
                AudioController.Instance.PlayBigPurchaseSFX();
                if (from != null)
                    Rewards.Fly(
                        from,
                        new DailyLoginRewardsContents { Credits = bought.Credits, Boosts = bought.Boosts },
                        isAShopPurchase: true
                    );
                ShopModalController.Refresh();
                if (bought.Type == ProductType.VIP)
                    Poster.Open(
                        ThanksRow,
                        Translation.GetText("ultimate-edition"),
                        Describe(bought),
                        new ProductRecipe(ProductKind.Gift),
                        Poster.Buttons((Translation.GetText("continue"), "ConfirmBtn", ModalController.Instance.CloseAllModals))
                    );
                else if (ShopProducts.GetUpSellProductID(productID) is { } next && IsUpSellDue())
                    OfferNext(store, next);
            }
        );

    /// <summary>The ultimate edition as a window of its own.</summary>
    public static void OfferEdition(IStore store)
    {
        string edition = ShopProducts.Of(ProductType.VIP)[0];
        Poster.Open(
            UpSellRow,
            Translation.GetText("ultimate-edition"),
            Describe(ShopProducts.Find(edition)!),
            new ProductRecipe(ProductKind.Gift),
            Poster.Buttons(
                (Translation.GetText("not-now"), "CancelBtn", () => { }),
                (store.PriceOf(edition), "ConfirmBtn", () => Buy(store, edition))
            )
        );
    }

    private static void OfferNext(IStore store, string next) =>
        Poster.Open(
            UpSellRow,
            Translation.GetText("iap-sale-upsell"),
            Translation.GetText(
                "upsell-description",
                ("Product", NameOf(next)),
                ("Price", store.PriceOf(next[..^SpecialOffer.Ending.Length]))
            ),
            new ProductRecipe(ProductKind.Credits, 5),
            Poster.Buttons(
                (Translation.GetText("not-now"), "CancelBtn", () => { }),
                (store.PriceOf(next), "ConfirmBtn", () => Buy(store, next))
            )
        );

    private static bool IsUpSellDue() => AccountChance.Now().Int(100) < OnlineServices.RemoteConfig?.UpSellOccurenceRate;

    private static DockPanel Page(int columns, List<Control> tiles)
    {
        var note = Pose.Text(Translation.GetText("practice-store-note", ("Account", OnlineServices.SignIn?.UserID ?? "")), "t2", "wrap");
        note.Margin = new Thickness(0, 0, 0, 12);
        DockPanel.SetDock(note, Dock.Top);
        return new DockPanel { Children = { note, ProductPanel.Rows(columns, tiles) } };
    }

    private static ProductPanel Tile(IStore store, string productID)
    {
        var product = ShopProducts.Find(productID)!;
        bool isEdition = product.Type is ProductType.AdFree or ProductType.VIP;
        int size = ShopProducts.Of(product.Type).IndexOf(productID) + 1;
        var tile = new ProductPanel(
            product.Type switch
            {
                ProductType.Gold => new ProductRecipe(ProductKind.Credits, size),
                ProductType.Saves => new ProductRecipe(ProductKind.Slip),
                ProductType.ClubStore when product.Looks is [var only] => new BadgeRecipe(WorldCupShopModal.LookOf(Bundle(only))),
                _ => new ProductRecipe(ProductKind.Gift),
            },
            NameOf(productID),
            isEdition ? Describe(product) : ""
        );
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        bool isOwned = product.Type switch
        {
            ProductType.VIP => user.VIP,
            ProductType.AdFree => user.IsAdFree,
            ProductType.ClubStore => !product.Looks.Except(user.Looks).Any(),
            _ => false,
        };
        if (isOwned)
            return tile.Without(Translation.GetText("owned"));
        string price = store.PriceOf(productID);
        return tile.With(productID, price, $"{NameOf(productID)}: {price}", () => Buy(store, productID, tile.Picture));
    }

    private static ProductPanel FreeCredits()
    {
        var tile = new ProductPanel(
            new ProductRecipe(ProductKind.Credits, 1),
            Translation.GetText("free-credits"),
            banner: Translation.GetText("free-credits-text", ("Number", $"{AdsController.OfferWallCredits}"))
        );
        string watch = Translation.GetText("watch-advert");
        return tile.With("Offerwall", watch, watch, () => AdsController.ShowOfferwall(ShopModalController.Refresh));
    }

    private static string Describe(StoreProduct product)
    {
        var parts = new List<string> { Translation.GetText("no-adverts"), Slots(product) };
        string gifts = Rewards.Describe(new DailyLoginRewardsContents { Credits = product.Credits, Boosts = product.Boosts });
        if (gifts != "")
            parts.Add(gifts);
        if (product.Type == ProductType.VIP)
            parts.Add(Translation.GetText("vip-facilities"));
        return Written.List(parts);
    }

    private static CacWorldCupBundle Bundle(string id) =>
        CaCWorldCupBundleData.GetCacWorldCupBundles().WorldCupBundles.Find(bundle => bundle.ID == id)!;

    private static string Slots(StoreProduct product) => Translation.GetText("number-save-slots", ("Number", $"{product.SaveSlots}"));
}
