using Avalonia;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>
/// The money of the user's club and the user's own credits and boosts. It follows every change, and a press opens the shop's page about one
/// of them.
/// </summary>
public sealed class AccountBar : CurrencyBar
{
    public AccountBar() =>
        OnPress(
            () => ShopModalController.Open(ShopModalController.ScreenTypes.Cash),
            () => ShopModalController.Open(ShopModalController.ScreenTypes.Gold),
            () => ShopModalController.Open(ShopModalController.ScreenTypes.Boosts)
        );

    /// <summary>Brings the bar up to date. May only be called while no worker uses the world.</summary>
    public void Refresh()
    {
        HasCash = Game.CurrentUserClub != null;
        if (HasCash)
            Cash = Game.GetInstance().CurrentManagedClub.Balance;
        (Credits, Boosts) = (CustomerDataController.Credits, CustomerDataController.Boosts);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        CustomerDataController.OnCreditBalanceChanged += Follow;
        CustomerDataController.OnBoostsBalanceChanged += Follow;
        ManagedClub.OnCashBalanceChanged += Follow;
        MonetaryHelpers.CurrencyChosen += Write;
        if (UI.Current is not { IsBusy: true })
            Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        CustomerDataController.OnCreditBalanceChanged -= Follow;
        CustomerDataController.OnBoostsBalanceChanged -= Follow;
        ManagedClub.OnCashBalanceChanged -= Follow;
        MonetaryHelpers.CurrencyChosen -= Write;
        base.OnDetachedFromVisualTree(e);
    }

    /// <summary>While the days pass, nothing is read. The bar is brought up to date when they have passed.</summary>
    private void Follow()
    {
        if (UI.Current is not { IsBusy: true })
            Dispatcher.UIThread.Post(() =>
            {
                if (UI.Current is not { IsBusy: true })
                    Refresh();
            });
    }
}
