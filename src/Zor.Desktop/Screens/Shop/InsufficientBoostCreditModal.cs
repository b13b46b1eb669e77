using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Says how many credits or boosts or how much money the user lacks for something, and how he can get them.</summary>
public sealed class InsufficientBoostCreditModal : Border
{
    private const int MostProducts = 4;

    private static readonly ModalRow Row = new("Modals/InsufficientModal");

    private CurrencyType currencyType;
    private int cost;

    /// <summary>What the user has too little of.</summary>
    public enum CurrencyType
    {
        Credits,
        Boosts,
        Cash,
    }

    private static InGameItemsContainer Items => CustomerDataController.CustomerDataHolder.Metadata.InGameItems;

    private double Balance =>
        currencyType switch
        {
            CurrencyType.Credits => CustomerDataController.Credits,
            CurrencyType.Boosts => CustomerDataController.Boosts,
            _ => Game.GetInstance().CurrentManagedClub.Balance,
        };

    public static void Open(CurrencyType currencyType, int cost)
    {
        var modal = ModalController.Instance.Show<InsufficientBoostCreditModal>(Row);
        (modal.currencyType, modal.cost) = (currencyType, cost);
        modal.Draw();
        AudioController.Instance.PlayCashRegister();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        CustomerDataController.OnCreditBalanceChanged += DrawLater;
        CustomerDataController.OnBoostsBalanceChanged += DrawLater;
        ManagedClub.OnCashBalanceChanged += DrawLater;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        CustomerDataController.OnCreditBalanceChanged -= DrawLater;
        CustomerDataController.OnBoostsBalanceChanged -= DrawLater;
        ManagedClub.OnCashBalanceChanged -= DrawLater;
        base.OnDetachedFromVisualTree(e);
    }

    // The account changes in several steps, so the dialog is drawn after them.
    private void DrawLater() => Shell.Current.Post(Draw);

    private void Draw()
    {
        double missing = cost - Balance;
        this.Node<TextBlock>("TopPanel/Text").Text = missing > 0 ? Missing(missing) : Translation.GetText("enough-now");
        this.Node<TextBlock>("BottomPanel/ModalText").Text = Translation.GetText(
            "costs-and-you-have",
            ("Cost", Amount(cost)),
            ("Owned", Amount(Balance))
        );
        var products = new List<Control>();
        if (currencyType == CurrencyType.Credits && missing > 0 && OnlineServices.Store is { } store)
            products.Add(
                StoreProducts.Tile(store, new ShopScreenItem { ProductID = ShopProducts.GetRecommendedGoldProduct((int)missing) })
            );
        if (currencyType == CurrencyType.Boosts && missing > 0)
            products.AddRange(
                new[] { Items.GetRecommendedBoostItem((int)missing), ShopPacks.BestBoosts }.Distinct().Select(id => ShopPacks.BoostPack(id))
            );
        if (currencyType == CurrencyType.Cash && missing > 0)
            products.AddRange(
                new[] { Items.GetRecommendedCashItem(missing), ShopPacks.BestCash }.Distinct().Select(id => ShopPacks.CashPack(id))
            );
        if (currencyType != CurrencyType.Credits && missing > 0 && Game.CurrentUserClub != null)
            products.Add(ShopBundles.BestValue());
        products.AddRange(Earnings.All(Draw).Take(MostProducts - products.Count));
        var place = this.Node<Panel>("BottomPanel/ItemPanel");
        place.Children.Clear();
        place.Children.Add(ProductPanel.Rows(products.Count, products));
        var shop = this.Node<Button>("BottomPanel/Buttons/ConfirmBtn");
        shop.Content = Translation.GetText("go-to-shop");
        shop.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            ShopModalController.Open(
                currencyType switch
                {
                    CurrencyType.Boosts => ShopModalController.ScreenTypes.Boosts,
                    CurrencyType.Cash => ShopModalController.ScreenTypes.Cash,
                    _ => ShopModalController.ScreenTypes.Gold,
                }
            );
        });
        var cancel = this.Node<Button>("BottomPanel/Buttons/CancelBtn");
        cancel.Content = Translation.GetText("close");
        cancel.OnPress(ModalController.Instance.CloseModal);
    }

    private string Missing(double missing) =>
        currencyType switch
        {
            CurrencyType.Credits when missing == 1 => Translation.GetText("one-credit-missing"),
            CurrencyType.Boosts when missing == 1 => Translation.GetText("one-boost-missing"),
            CurrencyType.Credits => Translation.GetText("credits-missing", ("Number", Amount(missing))),
            CurrencyType.Boosts => Translation.GetText("boosts-missing", ("Number", Amount(missing))),
            _ => Translation.GetText("cash-missing", ("Amount", Amount(missing))),
        };

    private string Amount(double amount) =>
        currencyType == CurrencyType.Cash ? MonetaryHelpers.GetValueTextPrecise(amount, true) : amount.ToString("N0", AppState.Culture);
}
