using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The first page of the shop: free rewards, the special offer of the day, and the spotlight players.</summary>
public static class ShopFront
{
    private const double SmallCards = 136;

    private const int SecondsForEach = 10;

    public static Control Draw()
    {
        Action refresh = ShopModalController.Refresh;
        if (Game.CurrentUserClub == null)
            return ProductPanel.Rows(3, Earnings.FreePack(refresh), Earnings.DailyRewards(), Earnings.NextLevel());
        var spotlight = new ScrollSnapRect(
            [Players("spotlight", SpotlightRow.Main), Players("youth-spotlight", SpotlightRow.Youth)],
            SecondsForEach
        );
        (spotlight.Dots.HorizontalAlignment, spotlight.Dots.VerticalAlignment) = (HorizontalAlignment.Right, VerticalAlignment.Top);
        spotlight.Dots.Margin = new Avalonia.Thickness(0, 0, -8, 0);
        var slots = OnlineServices.Store is { } store ? StoreFront.Slots(store, spotlight) : spotlight;
        slots.Margin = new Avalonia.Thickness(0, 16, 0, 0);
        DockPanel.SetDock(slots, Dock.Bottom);
        return new DockPanel
        {
            Children =
            {
                slots,
                ProductPanel.Rows(4, Earnings.FreePack(refresh), Earnings.DailyRewards(), Earnings.Predictions(), StoreFront.Offer()),
            },
        };
    }

    private static StackPanel Players(TextKey title, SpotlightRow row) =>
        Pose.Column(
            8,
            Pose.Row(
                12,
                Pose.Text(Translation.GetText(title), "heading"),
                new Countdown("new-players-in", SpotlightController.NextChange, ShopModalController.Refresh)
                {
                    Classes = { "small", "t2" },
                    VerticalAlignment = VerticalAlignment.Center,
                }
            ),
            ShopPlayerSpotlightScreen.Cards(row, SmallCards)
        );
}
