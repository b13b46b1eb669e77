using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Shown where the club lacks money for something. The button leads to the shop.</summary>
public sealed class MoneyFromShop : Decorator
{
    private readonly Action changed;

    /// <param name="changed">Called when the club's balance has changed.</param>
    public MoneyFromShop(double cost, Action changed)
    {
        this.changed = changed;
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

    // While days pass there is nothing to do, because pages are drawn again afterwards.
    private void Follow()
    {
        if (UI.Current is { IsBusy: false })
            Shell.Current.Post(changed);
    }
}
