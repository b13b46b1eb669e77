using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The shop, with a page for each kind of product. At the top are counters for what the user owns.</summary>
public sealed class ShopModalController : Border
{
    private static readonly ModalRow Row = new("Modals/ShopScreenModal", "shop") { Name = "ShopModal", IsShop = true };

    private readonly List<ScreenTypes> pages = [];

    /// <summary>The pages of the shop.</summary>
    public enum ScreenTypes
    {
        Front,
        Bundles,
        Spotlight,
        Boosts,
        Gold,
        Cash,
        SaveSlots,
        ClubStore,
    }

    /// <summary>Opens the shop at a page, or changes to it if the shop is open.</summary>
    public static void Open(ScreenTypes page)
    {
        if (ModalController.Instance.BringShopToFront() is ShopModalController open)
        {
            open.DrawShopScreen(page);
            return;
        }
        var shop = ModalController.Instance.Show<ShopModalController>(Row);
        if (!Save.SaveSlotLoaded)
            AnalyticsController.LogEvent("visitOutsideShop");
        shop.PopulateTabs();
        shop.DrawShopScreen(page);
        AudioController.Instance.PlayCashRegister();
    }

    /// <summary>Draws the open page anew, after something was bought or given.</summary>
    public static void Refresh()
    {
        if (ModalController.Instance.FindModal(Row.Name) is ShopModalController open)
            open.Draw();
    }

    /// <summary>Opens a page of the shop. If the user cannot buy what it sells, the first page opens.</summary>
    public void DrawShopScreen(ScreenTypes page)
    {
        var tabs = this.Node<Tabs>("SideBar");
        int at = Math.Max(0, pages.IndexOf(page));
        if (tabs.SelectedIndex == at)
            Draw();
        tabs.SelectedIndex = at;
    }

    private void PopulateTabs()
    {
        var tabs = this.Node<Tabs>("SideBar");
        foreach (var (page, name, isOpen) in Offers())
        {
            if (!isOpen)
                continue;
            pages.Add(page);
            tabs.Items.Add(new Tab { Content = Translation.GetText(name) }.Id($"{page}"));
        }
        tabs.SelectionChanged += (_, _) => Draw();
        ((Panel)this.Node("TopPanel/CurrencyBar").Parent!).Children.Insert(0, new ToolTipButton(Explain));
    }

    private void Explain() =>
        TutorialController.Show(
            pages[this.Node<Tabs>("SideBar").SelectedIndex] switch
            {
                ScreenTypes.Spotlight => Tutorials.ShopSpotlight,
                ScreenTypes.Bundles => Tutorials.ShopBundles,
                ScreenTypes.Boosts => Tutorials.ShopBoosts,
                ScreenTypes.Cash => Tutorials.ShopCash,
                ScreenTypes.Gold => Tutorials.ShopCredits,
                _ => Tutorials.Shop,
            }
        );

    /// <summary>The mark on a page's tab during a sale.</summary>
    private static string? Badge(ScreenTypes page)
    {
        string? badge = page == ScreenTypes.ClubStore ? RemoteConfig.Now.NotificationBadgeConfig.TextAt("ClubStoreTab") : null;
        return badge ?? (HasSale(page) ? Translation.GetText("sale") : null);
    }

    private static bool HasSale(ScreenTypes page) =>
        page switch
        {
            ScreenTypes.Bundles => ShopBundles.HasSale,
            ScreenTypes.Gold => IsAnyOnSale(ProductType.Gold),
            ScreenTypes.SaveSlots => IsAnyOnSale(ProductType.AdFree) || IsAnyOnSale(ProductType.VIP),
            ScreenTypes.ClubStore => IsAnyOnSale(ProductType.ClubStore),
            _ => false,
        };

    private static bool IsAnyOnSale(ProductType type) => ShopProducts.Of(type).Exists(id => RemoteConfig.Now.IsOnSale(id, type));

    private static IEnumerable<(ScreenTypes Page, TextKey Name, bool IsOpen)> Offers()
    {
        bool leadsClub = Game.CurrentUserClub != null;
        return
        [
            (ScreenTypes.Front, "home-of-shop", true),
            (ScreenTypes.Spotlight, "spotlight", leadsClub),
            (ScreenTypes.Bundles, "bundles", leadsClub),
            (ScreenTypes.Boosts, "boosts", true),
            (ScreenTypes.Cash, "cash", leadsClub),
            (ScreenTypes.Gold, "credits", OnlineServices.Store != null),
            (ScreenTypes.SaveSlots, "save-slots", OnlineServices.Store != null),
            (ScreenTypes.ClubStore, "club-looks", OnlineServices.Store != null),
        ];
    }

    private void Draw()
    {
        var place = this.Node<Panel>("ScreenContainer");
        int at = this.Node<Tabs>("SideBar").SelectedIndex;
        if (at < 0)
            return;
        // A purchase may have ended a sale, so the marks are set again.
        foreach (var (tab, page) in this.Node<Tabs>("SideBar").Items.OfType<Tab>().Zip(pages))
            tab.Waiting = Badge(page);
        AnalyticsController.LogEvent(
            pages[at] switch
            {
                ScreenTypes.Front => "visitShopHome",
                ScreenTypes.SaveSlots => "visitShopSaves",
                var page => $"visitShop{page}",
            }
        );
        // This page also sells the editions of the game.
        if (pages[at] == ScreenTypes.SaveSlots)
            AnalyticsController.LogEvent("visitShopVIP");
        Look(() =>
        {
            place.Children.Clear();
            place.Children.Add(
                pages[at] switch
                {
                    ScreenTypes.Spotlight => ShopPlayerSpotlightScreen.Draw(),
                    ScreenTypes.Bundles => ShopBundles.Draw(),
                    ScreenTypes.Boosts => ShopPacks.Boosts(),
                    ScreenTypes.Cash => ShopPacks.Cash(),
                    ScreenTypes.Gold when OnlineServices.Store is { } store => StoreProducts.Credits(store),
                    ScreenTypes.ClubStore when OnlineServices.Store is { } store => StoreProducts.Looks(store),
                    ScreenTypes.SaveSlots when OnlineServices.Store is { } store => StoreProducts.Slots(store),
                    _ => ShopFront.Draw(),
                }
            );
        });
    }

    private static void Look(Action draw)
    {
        if (UI.Current is { } hub)
            hub.Look(draw);
        else
            draw();
    }
}
