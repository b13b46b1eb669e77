using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Sells the badges of higher levels for credits.</summary>
public static class BadgePurchase
{
    /// <summary>A button with the badge's price. Its tooltip says at which level the badge is free.</summary>
    public static Button Button(ManagerBadge badge, Action changed, bool compact)
    {
        var button = new Button
        {
            Classes = { "small" },
            Height = compact ? 26 : 32,
            Padding = new Thickness(8, 0),
            HorizontalAlignment = HorizontalAlignment.Center,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 6,
                Children =
                {
                    new GameIcon
                    {
                        Icon = "CircleMultiple",
                        Size = 14,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    new TextBlock { Text = $"{UserManagerReputation.PriceOf(badge)}", VerticalAlignment = VerticalAlignment.Center },
                },
            },
        }.Id($"BuyBadge{(int)badge}");
        string tip = Translation.GetText(
            "badge-for-credits",
            ("Badge", UserManagerReputation.GetBadgeName(badge)),
            ("Level", FirstLevelOf(badge)),
            ("Credits", $"{UserManagerReputation.PriceOf(badge)}")
        );
        ToolTip.SetTip(button, tip);
        Avalonia.Automation.AutomationProperties.SetName(button, tip);
        button.OnPress(() => Buy(badge, changed));
        return button;
    }

    /// <summary>Buys every badge up to this one. Without enough credits, it offers to buy some.</summary>
    public static void Buy(ManagerBadge badge, Action changed) =>
        ShopPurchase.Ask(
            Translation.GetText("badge-question", ("Badge", UserManagerReputation.GetBadgeName(badge))),
            UserManagerReputation.PriceOf(badge),
            () =>
                UserManagerReputation.PurchaseBadge(
                    badge,
                    () =>
                    {
                        AudioController.Instance.PlayBigPurchaseSFX();
                        changed();
                    }
                ),
            Translation.GetText("badge-free-at", ("Level", FirstLevelOf(badge)))
        );

    private static string FirstLevelOf(ManagerBadge badge) => $"{UserManagerReputation.ManagerBadgeLevels[(int)badge - 1]}";
}
