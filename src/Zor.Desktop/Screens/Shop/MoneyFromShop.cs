using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Stands where the club lacks money for something: a way into the shop, if a pack that the user can pay is enough.</summary>
public sealed class MoneyFromShop : Decorator
{
    private readonly Action changed;

    /// <param name="changed">The club has more money or less.</param>
    public MoneyFromShop(double cost, Action changed)
    {
        this.changed = changed;
        double missing = cost - Game.GetInstance().CurrentManagedClub.Balance;
        IsVisible = CustomerDataController.CustomerDataHolder.Metadata.InGameItems.GetRecommendedCashProduct(missing) != null;
        Child = Pose.Button(
                Translation.GetText("money-from-shop"),
                () => InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Cash, (int)Math.Ceiling(cost))
            )
            .Id("MoneyFromShop");
        Child.HorizontalAlignment = HorizontalAlignment.Stretch;
        ((Button)Child).HorizontalContentAlignment = HorizontalAlignment.Center;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ManagedClub.OnCashBalanceChanged += Follow;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        ManagedClub.OnCashBalanceChanged -= Follow;
        base.OnDetachedFromVisualTree(e);
    }

    // While the days pass, pages are drawn at their end.
    private void Follow()
    {
        if (UI.Current is { IsBusy: false })
            Shell.Current.Post(changed);
    }
}
