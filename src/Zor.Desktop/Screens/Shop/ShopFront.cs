using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The first page of the shop: what is to be had for nothing, what costs less today, and who is in the spotlight.</summary>
public static class ShopFront
{
    private const double SmallCards = 136;

    public static Control Draw()
    {
        Action refresh = ShopModalController.Refresh;
        if (Game.CurrentUserClub == null)
            return ProductPanel.Rows(3, Earnings.FreePack(refresh), Earnings.DailyRewards(), Earnings.NextLevel());
        var spotlight = Pose.Column(
            8,
            Pose.Text(Translation.GetText("spotlight"), "heading"),
            ShopPlayerSpotlightScreen.Cards(SpotlightRow.Main, SmallCards)
        );
        spotlight.Margin = new Avalonia.Thickness(0, 16, 0, 0);
        DockPanel.SetDock(spotlight, Dock.Bottom);
        return new DockPanel
        {
            Children =
            {
                spotlight,
                ProductPanel.Rows(
                    4,
                    Earnings.FreePack(refresh),
                    Earnings.DailyRewards(),
                    Earnings.Predictions(),
                    ShopBundles.Offer(SpecialOffer.Current)
                ),
            },
        };
    }
}
