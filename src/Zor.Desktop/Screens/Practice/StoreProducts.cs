using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The pages of the shop on which a store sells for money.</summary>
public static class StoreProducts
{
    private const int CreditColumns = 4,
        SlotColumns = 6,
        LookColumns = 5;

    private static readonly ModalRow UpSellRow = new("Modals/PlainModal") { Name = "ProductUpSellModal" };
    private static readonly ModalRow ThanksRow = new("Modals/PlainModal") { Name = "VIPPurchasedModal" };

    public static Control Credits(IStore store)
    {
        List<Control> tiles = Tiles(store, config => config.GoldScreenConfig.Items, ProductType.Gold);
        if (OnlineServices.Adverts != null)
            tiles.Add(FreeCredits());
        return Page(CreditColumns, tiles);
    }

    /// <summary>Sells slots for careers, and editions of the game that include some.</summary>
    public static Control Slots(IStore store) =>
        Page(
            SlotColumns,
            Tiles(
                store,
                config => config.SavesScreenConfig.Items.Concat(config.VIPScreenConfig.VIPItems),
                ProductType.Saves,
                ProductType.AdFree,
                ProductType.VIP
            )
        );

    /// <summary>Sells badges and kits for clubs that the user designs.</summary>
    public static Control Looks(IStore store) =>
        Page(
            LookColumns,
            Tiles(
                store,
                config =>
                    config
                        .ClubStoreScreenConfig.Items.Select(item => item.ProductID)
                        .Append(config.ClubStoreScreenConfig.BundlePanelProductID)
                        .Select(id => new ShopScreenItem { ProductID = id }),
                ProductType.ClubStore
            )
        );

    /// <summary>Whether the user already owns a product that can be bought only once.</summary>
    public static bool IsOwned(string productID)
    {
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        return ShopProducts.Find(productID) switch
        {
            { Type: ProductType.VIP } => user.VIP,
            { Type: ProductType.AdFree } => user.IsAdFree,
            { Type: ProductType.ClubStore } product => !product.Looks.Except(user.Looks).Any(),
            _ => false,
        };
    }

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
                Helpers.ShowToast(Translation.GetText("purchased", ("Product", NameOf(productID))));
                if (bought.Type == ProductType.VIP)
                    Poster.Open(
                        ThanksRow,
                        Translation.GetText("ultimate-edition"),
                        Describe(bought),
                        PictureOf(productID),
                        Poster.Buttons((Translation.GetText("continue"), "ConfirmBtn", ModalController.Instance.CloseAllModals))
                    );
                else if (ShopProducts.GetUpSellProductID(productID) is { } next && IsUpSellDue())
                    OfferNext(store, next);
            }
        );

    /// <summary>The ultimate edition as a window of its own.</summary>
    public static void OfferEdition(IStore store)
    {
        string edition = ShopProducts.Of(ProductType.VIP)[0],
            sold = edition,
            text = Describe(ShopProducts.Find(edition)!);
        if (RemoteConfig.Now.IsOnSale(edition, ProductType.VIP))
            sold += SpecialOffer.Ending;
        var price = ProductPanel.Reduced(
            new TextBlock { Text = store.PriceOf(sold), VerticalAlignment = VerticalAlignment.Center },
            sold == edition ? "" : store.PriceOf(edition)
        );
        price.HorizontalAlignment = HorizontalAlignment.Left;
        var buttons = Poster.Buttons(
            (Translation.GetText("not-now"), "CancelBtn", () => { }),
            (Translation.GetText("buy"), "ConfirmBtn", () => Buy(store, sold))
        );
        Poster.Open(
            UpSellRow,
            Translation.GetText("ultimate-edition"),
            text,
            PictureOf(edition),
            sold == edition
                ? new Grid { Children = { price, buttons } }
                : Pose.Column(8, SaleClock(), new Grid { Children = { price, buttons } })
        );
    }

    /// <summary>A countdown to the end of the sale.</summary>
    public static Countdown SaleClock() =>
        new("offer-ends-in", RemoteConfig.Now.SaleEnd, ModalController.Instance.CloseModal, "offer-ends-in-days");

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

    private static bool IsUpSellDue() =>
        Save.SaveSlotLoaded && AccountChance.Now().Int(100) <= OnlineServices.RemoteConfig?.UpSellOccurenceRate;

    private static DockPanel Page(int columns, List<Control> tiles)
    {
        var note = Pose.Text(Translation.GetText("practice-store-note", ("Account", OnlineServices.SignIn?.UserID ?? "")), "t2", "wrap");
        note.Margin = new Thickness(0, 0, 0, 12);
        DockPanel.SetDock(note, Dock.Top);
        return new DockPanel { Children = { note, ProductPanel.Rows(columns, tiles) } };
    }

    private static List<Control> Tiles(IStore store, Func<RemoteConfig, IEnumerable<ShopScreenItem>> page, params ProductType[] types) =>
        [.. ShopProducts.Shown(page, ShopProducts.Of(types)).Select(item => Tile(store, item))];

    /// <summary>A product with its button. In a sale it also shows the usual price and a countdown.</summary>
    /// <param name="isShort">Whether to leave out the product's contents, for places with little room.</param>
    public static ProductPanel Tile(IStore store, ShopScreenItem item, bool isShort = false)
    {
        string productID = item.ProductID;
        var product = ShopProducts.Find(productID)!;
        bool isOwned = IsOwned(productID),
            isOnSale = !isOwned && RemoteConfig.Now.IsOnSale(productID, product.Type);
        var notes = new List<string>();
        if (!isShort && product.Type is (ProductType.AdFree or ProductType.VIP))
            notes.Add(Describe(product));
        var tile = new ProductPanel(
            PictureOf(item.Image == "" ? productID : item.Image),
            NameOf(productID),
            string.Join('\n', notes),
            isOnSale ? Translation.GetText("sale") : StoreBanner.Of(item)
        );
        if (isOwned)
            return tile.Without(Translation.GetText("owned"));
        if (isOnSale)
            tile.Until(RemoteConfig.Now.SaleEnd);
        string sold = isOnSale ? productID + SpecialOffer.Ending : productID,
            price = store.PriceOf(sold);
        return tile.With(
            productID,
            isOnSale ? ProductPanel.Reduced(Pose.Text(price), store.PriceOf(productID)) : price,
            Written.Named(NameOf(productID), price),
            () => Buy(store, sold, tile.Picture)
        );
    }

    public static PictureRecipe PictureOf(string productID) =>
        ShopProducts.Find(productID) switch
        {
            { Type: ProductType.Gold } => new ProductRecipe(ProductKind.Credits, ShopProducts.Of(ProductType.Gold).IndexOf(productID) + 1),
            { Type: ProductType.Saves } places => new ProductRecipe(ProductKind.Folders, places.SaveSlots),
            { Type: ProductType.ClubStore, Looks: [var only] } => new BadgeRecipe(WorldCupShopModal.LookOf(Bundle(only))),
            null when CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Bundles.ContainsKey(productID) =>
                ShopBundles.PictureOf(productID),
            { Type: ProductType.VIP } => new ProductRecipe(ProductKind.Gift, 2),
            _ => new ProductRecipe(ProductKind.Gift),
        };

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
