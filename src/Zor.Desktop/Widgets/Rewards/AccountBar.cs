using Avalonia;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>What the user's club and the user himself have. It follows every change, and a press opens the shop's page about it.</summary>
public sealed class AccountBar : CurrencyBar
{
    public AccountBar() =>
        OnPress(
            () => ShopModalController.Open(ShopModalController.ScreenTypes.Cash),
            () => ShopModalController.Open(ShopModalController.ScreenTypes.Gold),
            () => ShopModalController.Open(ShopModalController.ScreenTypes.Boosts)
        );

    /// <summary>Reads the world, which must be free. A country has no money that the user could spend, and his club's has no place over its pages.</summary>
    public void Refresh()
    {
        HasCash = UI.IsClubMode && Game.CurrentUserClub != null;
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

    /// <summary>While the days pass, the bars are read again at their end.</summary>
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
