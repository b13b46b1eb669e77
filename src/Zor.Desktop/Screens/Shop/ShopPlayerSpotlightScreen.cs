using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Players whom the user can sign at once for credits: four for the current team and four talents. They change every hour.
/// </summary>
public static class ShopPlayerSpotlightScreen
{
    private const double CardHeight = 178,
        PriceHeight = 36;

    public static Control Draw() =>
        Pose.Column(
            18,
            Row(SpotlightRow.Main, Translation.GetText("spotlight")),
            Row(SpotlightRow.Youth, Translation.GetText("youth-spotlight"))
        );

    /// <summary>The cards of a row. The face opens the player's profile, and the price asks whether to sign him.</summary>
    public static Grid Cards(SpotlightRow row, double height = CardHeight) =>
        ProductPanel.Rows(
            SpotlightPlayers.NumberOfSpotlightPlayers,
            [.. SpotlightController.GetPlayers(row).Select(player => Card(player, height))]
        );

    private static StackPanel Row(SpotlightRow row, string title)
    {
        var refresh = new Button
        {
            Classes = { "small" },
            Content = Pose.Row(
                8,
                new TextBlock { Text = Translation.GetText("refresh"), VerticalAlignment = VerticalAlignment.Center },
                ProductPanel.Price(SpotlightController.RefreshCost)
            ),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id($"Refresh{row}");
        AutomationProperties.SetName(refresh, Translation.GetText("refresh"));
        refresh.OnPress(() =>
            ShopPurchase.Ask(
                Translation.GetText("refresh"),
                SpotlightController.RefreshCost,
                () => SpotlightController.PurchaseRefresh(row, ShopModalController.Refresh),
                // Nobody has to pay for them who can wait.
                Countdown.Say("new-players-in", SpotlightController.NextChange - CustomerDataController.ServerTime)
            )
        );
        var change = new Countdown("new-players-in", SpotlightController.NextChange, ShopModalController.Refresh)
        {
            Classes = { "small", "t3" },
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(12, 2, 0, 0),
        };
        return Pose.Column(8, new DockPanel { Children = { refresh, Pose.Text(title, "heading"), change } }, Cards(row));
    }

    private static void Sign(PlayerData player)
    {
        // The dialog about new players closes, because it would still offer this one afterwards.
        if (ModalController.Instance.Top is SpotlightRefreshModal)
            ModalController.Instance.CloseModal();
        // The shop stays at its page, or another player would lie under the pointer of who declines and presses again.
        if (ModalController.Instance.Top is not ShopModalController)
            ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight);
        int cost = SpotlightController.GetPlayerCost(player, discount: true);
        ShopPurchase.Confirm(
            player,
            cost,
            () =>
                SpotlightController.SignPlayer(
                    player,
                    () =>
                    {
                        AudioController.Instance.PlayBigPurchaseSFX();
                        ShopModalController.Refresh();
                        ContractResultModal.Open(player, TalksResult.Signed);
                    }
                )
        );
    }

    private static Border Card(PlayerData player, double height)
    {
        var view = PlayerViews.Of(player);
        var picture = new Panel { Height = height, ClipToBounds = true };
        var card = PlayerCard.CreatePlayerCardSpotlight(picture, view, view.Club);
        (card.Width, card.Height) = (double.NaN, height);
        card.HorizontalAlignment = card.HorizontalContentAlignment = HorizontalAlignment.Stretch;
        var face = card.Node("CircleOuter/Circled");
        face.Width = face.Height = Math.Min(face.Height, height - 4);
        card.Node("Clublogo").IsVisible = height >= CardHeight;
        var look = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Content = picture,
        }.Id($"Look{player.Id}");
        AutomationProperties.SetName(look, player.FullName);
        ToolTip.SetTip(look, Translation.GetText("open-profile"));
        look.OnPress(() => Links.Player(player.Id));
        int full = SpotlightController.GetPlayerCost(player, discount: false),
            cost = SpotlightController.GetPlayerCost(player, discount: true);
        var buy = new Button
        {
            Height = PriceHeight,
            CornerRadius = default,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Center,
            Content = ProductPanel.Price(cost, full),
        }.Id($"Player{player.Id}");
        AutomationProperties.SetName(buy, Written.List([player.FullName, BuyNow.Words(cost)]));
        buy.OnPress(() => Sign(player));
        return new Border
        {
            Classes = { "raise" },
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Child = Pose.Column(0, look, buy),
        };
    }
}
