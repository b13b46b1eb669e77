using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The players whom the user can sign at once for credits, and how long this offer lasts.</summary>
public sealed class SpotlightPanel : Border
{
    private readonly DateTime change = SpotlightController.NextChange;
    private readonly TextBlock left = new();
    private readonly List<PlayerData> players = SpotlightController.GetPlayers(SpotlightRow.Main);
    private readonly GameTimer clock;
    private readonly UI hub;

    public SpotlightPanel(UI hub, bool compact)
    {
        this.hub = hub;
        clock = new GameTimer(TimeSpan.FromSeconds(1), Tick);
        Classes.Add("panel");
        Padding = new Thickness(compact ? 8 : 12);
        // The panel is only a thin strip, because the page is about the club.
        var title = Pose.Label(Translation.GetText("spotlight"), "panelTitle");
        title.HorizontalAlignment = HorizontalAlignment.Left;
        var time = Pose.Row(6, new GameIcon { Icon = "ClockOutline", Size = 14 }, left);
        ToolTip.SetTip(time, Translation.GetText("new-players-at", ("Time", change.ToLocalTime().ToString("t", AppState.Culture))));
        var shop = new Button
        {
            Classes = { "bare" },
            Width = compact ? 136 : 176,
            VerticalAlignment = VerticalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Center,
            Content = Pose.Column(compact ? 2 : 6, title, time),
            [DockPanel.DockProperty] = Dock.Left,
        }.Id("SpotlightBtn");
        AutomationProperties.SetName(shop, Translation.GetText("spotlight"));
        shop.OnPress(Visit);
        var cards = ProductPanel.Rows(SpotlightPlayers.NumberOfSpotlightPlayers, [.. players.Select(player => Card(player, compact))]);
        Child = new DockPanel { HorizontalSpacing = compact ? 8 : 12, Children = { shop, cards } };
        ShowTime();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.Start();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        clock.Stop();
        base.OnDetachedFromVisualTree(e);
    }

    private static void Visit() => ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight);

    private static Button Card(PlayerData player, bool compact)
    {
        var view = PlayerViews.Of(player);
        int cost = SpotlightController.GetPlayerCost(player, discount: true);
        // The price stands beside the rating, where it does not cover the face.
        var price = new Border
        {
            Background = Paint.OverScene,
            CornerRadius = new CornerRadius(4),
            Padding = new Thickness(6, 1),
            VerticalAlignment = VerticalAlignment.Center,
            Child = ProductPanel.Price(cost),
        };
        var marks = Pose.Row(compact ? 4 : 8, new RatingHexagon(view.Rating, compact ? 24 : 32), price);
        (marks.Margin, marks.VerticalAlignment) = (new Thickness(compact ? 6 : 8), VerticalAlignment.Top);
        var card = new Button
        {
            Classes = { "bare", "card" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Stretch,
            Background = ClubPaint.Of(view.Club).Shade,
            Content = new Panel
            {
                Children =
                {
                    new Picture(view.Face, compact ? 58 : 102)
                    {
                        HorizontalAlignment = HorizontalAlignment.Right,
                        VerticalAlignment = VerticalAlignment.Bottom,
                    },
                    marks,
                    new Border
                    {
                        Classes = { "plate" },
                        VerticalAlignment = VerticalAlignment.Bottom,
                        Padding = compact ? new Thickness(8, 6, 8, 2) : new Thickness(10, 12, 10, 6),
                        Child = new DockPanel
                        {
                            HorizontalSpacing = 6,
                            Children =
                            {
                                // Without its name, the value would look like another price.
                                new TextBlock
                                {
                                    Classes = { "small" },
                                    IsVisible = !compact,
                                    Text = Written.Named(
                                        Translation.GetText("Squad-Value"),
                                        MonetaryHelpers.GetValueText(view.Value, false)
                                    ),
                                    Margin = new Thickness(0, 0, 0, 2),
                                    [DockPanel.DockProperty] = Dock.Top,
                                },
                                new Picture(new FlagRecipe(view.Country), 18, 12)
                                {
                                    IsVisible = !compact,
                                    VerticalAlignment = VerticalAlignment.Center,
                                    [DockPanel.DockProperty] = Dock.Right,
                                },
                                new Picture(view.Club == null ? null : new BadgeRecipe(view.Club), 18)
                                {
                                    IsVisible = !compact && view.Club != null,
                                    VerticalAlignment = VerticalAlignment.Center,
                                    [DockPanel.DockProperty] = Dock.Right,
                                },
                                new TightRow
                                {
                                    IsFirstModest = true,
                                    Spacing = 6,
                                    Children =
                                    {
                                        new PositionChip
                                        {
                                            Position = player.Position,
                                            MinWidth = 0,
                                            Padding = new Thickness(compact ? 5 : 8, 0),
                                            VerticalAlignment = VerticalAlignment.Center,
                                        },
                                        new Snug
                                        {
                                            Child = new TextBlock { Classes = { "bold", "name" }, Text = view.Surname },
                                            VerticalAlignment = VerticalAlignment.Center,
                                        },
                                    },
                                },
                            },
                        },
                    },
                },
            },
        }.Id($"Spotlight{player.Id}");
        AutomationProperties.SetName(card, Written.List([player.FullName, BuyNow.Words(cost)]));
        ToolTip.SetTip(
            card,
            Written.List([
                player.FullName,
                CountryData.GetName(player.CountryDataID),
                view.Club?.Name ?? Translation.GetText("free-agent"),
                MonetaryHelpers.GetValueText(view.Value, true),
            ])
        );
        card.OnPress(Visit);
        return card;
    }

    /// <summary>Shows the remaining time, and redraws the page when the players have changed, after an hour or a visit to the shop.</summary>
    private void Tick()
    {
        ShowTime();
        if (hub.IsBusy)
            return;
        if (SpotlightController.NextChange != change || !SpotlightController.GetPlayers(SpotlightRow.Main).SequenceEqual(players))
            hub.RedrawPage();
    }

    private void ShowTime()
    {
        var time = change - CustomerDataController.ServerTime;
        left.Text = time > TimeSpan.Zero ? $"{time.Minutes:00}:{time.Seconds:00}" : "00:00";
    }
}
