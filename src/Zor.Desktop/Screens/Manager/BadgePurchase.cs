using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Badges that the user's level does not bring yet can be had for credits.</summary>
public static class BadgePurchase
{
    /// <summary>Says when the badge comes by itself, and what it costs now.</summary>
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
            ("Level", $"{UserManagerReputation.ManagerBadgeLevels[(int)badge - 1]}"),
            ("Credits", $"{UserManagerReputation.PriceOf(badge)}")
        );
        ToolTip.SetTip(button, tip);
        Avalonia.Automation.AutomationProperties.SetName(button, tip);
        button.OnPress(() => Buy(badge, changed));
        return button;
    }

    /// <summary>Buys every badge up to one, or shows where more credits come from.</summary>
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
                )
        );
}
