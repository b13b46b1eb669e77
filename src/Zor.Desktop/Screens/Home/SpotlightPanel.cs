using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The players who would come at once for credits, and how long they still wait.</summary>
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
        Padding = compact ? new Thickness(12, 6, 12, 10) : new Thickness(16, 10, 16, 14);
        var shop = new Button
        {
            Classes = { "quiet", "small" },
            Content = Translation.GetText("shop"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("SpotlightBtn");
        shop.OnPress(Visit);
        var title = Pose.Text(Translation.GetText("spotlight"), "panelTitle");
        title.VerticalAlignment = VerticalAlignment.Center;
        var time = new Border
        {
            Classes = { "chip" },
            VerticalAlignment = VerticalAlignment.Center,
            Child = Pose.Row(6, new GameIcon { Icon = "ClockOutline", Size = 14 }, left),
        };
        ToolTip.SetTip(time, Translation.GetText("new-players-at", ("Time", change.ToLocalTime().ToString("t", AppState.Culture))));
        var cards = ProductPanel.Rows(SpotlightPlayers.NumberOfSpotlightPlayers, [.. players.Select(player => Card(player, compact))]);
        Child = new DockPanel
        {
            VerticalSpacing = compact ? 4 : 8,
            Children =
            {
                new DockPanel { [DockPanel.DockProperty] = Dock.Top, Children = { shop, Pose.Row(12, title, time) } },
                cards,
            },
        };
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
        var price = ProductPanel.Price(cost);
        DockPanel.SetDock(price, Dock.Right);
        var marks = Pose.Column(6, new RatingHexagon(view.Rating, compact ? 28 : 36) { HorizontalAlignment = HorizontalAlignment.Left });
        marks.Margin = new Thickness(compact ? 8 : 10);
        if (!compact)
            marks.Children.Add(new PositionChip { Position = view.FavouredPosition, HorizontalAlignment = HorizontalAlignment.Left });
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
                    new Picture(view.Face, compact ? 76 : 132)
                    {
                        HorizontalAlignment = HorizontalAlignment.Right,
                        VerticalAlignment = VerticalAlignment.Bottom,
                    },
                    marks,
                    new Border
                    {
                        Classes = { "plate" },
                        VerticalAlignment = VerticalAlignment.Bottom,
                        Padding = compact ? new Thickness(8, 12, 8, 4) : new Thickness(12, 24, 12, 8),
                        Child = new DockPanel
                        {
                            HorizontalSpacing = 8,
                            Children =
                            {
                                price,
                                new TextBlock { Classes = { compact ? "bold" : "sub", "name" }, Text = view.Surname },
                            },
                        },
                    },
                },
            },
        }.Id($"Spotlight{player.Id}");
        AutomationProperties.SetName(
            card,
            Translation.GetText("buy-for-credits", ("Product", player.FullName), ("Cost", cost.ToString("N0", AppState.Culture)))
        );
        ToolTip.SetTip(card, Written.List([player.FullName, view.Club?.Name ?? Translation.GetText("free-agent")]));
        card.OnPress(Visit);
        return card;
    }

    /// <summary>Others may stand there after an hour, or after a visit to the shop.</summary>
    private void Tick()
    {
        if (hub.IsBusy)
            return;
        if (SpotlightController.NextChange == change && SpotlightController.GetPlayers(SpotlightRow.Main).SequenceEqual(players))
            ShowTime();
        else
            hub.RedrawPage();
    }

    /// <summary>In minutes: seconds would have the window drawn anew all the time.</summary>
    private void ShowTime() =>
        left.Text = Translation.GetText(
            "minutes-left",
            ("Number", Math.Ceiling((change - CustomerDataController.ServerTime).TotalMinutes).ToString(AppState.Culture))
        );
}
