using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The shop for badges and kits of invented countries. The user pays once, and any club that he designs can wear them.</summary>
public sealed class WorldCupShopModal : Border
{
    private static readonly ModalRow Row = new("Modals/WorldCupShopModal", "premium-kits");

    private readonly UniformGrid teams = new()
    {
        Columns = 2,
        RowSpacing = 8,
        ColumnSpacing = 8,
    };
    private readonly Decorator bundle = new() { [Grid.ColumnProperty] = 1 };
    private ClubDesign design = null!;

    /// <param name="worn">Called when the club has been given one of them.</param>
    public static void Open(ClubDesign design, Action worn)
    {
        AnalyticsController.LogEvent("visitShopInternational");
        var modal = ModalController.Instance.Show<WorldCupShopModal>(Row);
        modal.design = design;
        var bundles = CaCWorldCupBundleData.GetCacWorldCupBundles().WorldCupBundles;
        foreach (var offer in bundles)
            modal.DrawButton(offer, worn);
        modal
            .Node<Panel>("BottomPanel")
            .Children.Add(
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("*,1.3*"),
                    ColumnSpacing = 24,
                    Children = { modal.teams, modal.bundle },
                }
            );
        modal.DrawBundleInfo(bundles[0], worn);
    }

    private void DrawButton(CacWorldCupBundle offer, Action worn)
    {
        string name = CountryOf(offer);
        var button = new Button
        {
            Classes = { "bare", "card", "pick" },
            Background = Paint.Raise,
            Height = 104,
            Padding = new Thickness(12),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Tag = offer,
            Content = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    new Picture(new BadgeRecipe(LookOf(offer)), 64) { VerticalAlignment = VerticalAlignment.Center },
                    new TextBlock
                    {
                        Classes = { "sub", "name" },
                        Text = name,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        }.Id(offer.ID);
        AutomationProperties.SetName(button, name);
        button.OnPress(() => DrawBundleInfo(offer, worn));
        teams.Children.Add(button);
    }

    private void DrawBundleInfo(CacWorldCupBundle offer, Action worn)
    {
        foreach (var button in teams.Children.OfType<Button>())
            button.Classes.Set("chosen", button.Tag == offer);
        string name = CountryOf(offer);
        bool isOwned = CaCWorldCupBundleData.IsOwned(offer);
        var go = Pose.Button(
                isOwned
                    ? Translation.GetText("premium-kits-wear")
                    : Translation.GetText("buy-for-credits", ("Product", name), ("Cost", offer.Cost.ToString("N0", AppState.Culture))),
                isOwned ? Wear : Buy,
                "primary",
                "large"
            )
            .Id("ConfirmButtonClose");
        go.HorizontalAlignment = HorizontalAlignment.Right;
        bundle.Child = Pose.Column(
            16,
            Wardrobe(LookOf(offer)),
            Pose.Text(Translation.GetText("premium-kits-text", ("Country", name)), "reading", "wrap"),
            go
        );

        void Buy() =>
            ShopPurchase.Confirm(
                name,
                offer.Cost,
                () =>
                    CaCWorldCupBundleData.Buy(
                        offer,
                        () =>
                        {
                            DrawBundleInfo(offer, worn);
                            CaCWorldCupPurchaseModal.Open(offer, Wear);
                        }
                    )
            );

        void Wear()
        {
            design.Wear(offer);
            ModalController.Instance.CloseModal();
            worn();
        }
    }

    /// <summary>Both kits, and the badge between them.</summary>
    public static Border Wardrobe(ClubLook look) =>
        new()
        {
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Height = 280,
            Child = new Panel
            {
                Children =
                {
                    new PitchLines { Ground = ClubPaint.Of(look).Fill, Stripes = 10 },
                    new UniformGrid
                    {
                        Rows = 1,
                        Margin = new Thickness(16),
                        ColumnSpacing = 12,
                        Children =
                        {
                            new Picture { Recipe = new KitRecipe(look, KitKind.Home, Front: true) },
                            new Picture { Recipe = new BadgeRecipe(look) },
                            new Picture { Recipe = new KitRecipe(look, KitKind.Away, Front: true) },
                        },
                    },
                },
            },
        };

    public static string CountryOf(CacWorldCupBundle offer) => Translation.GetText(TextKey.Unchecked(offer.Country));

    public static ClubLook LookOf(CacWorldCupBundle offer) =>
        DesignedLook.Of(
            new CreatedClubData
            {
                ClubName = CountryOf(offer),
                BadgeData = new CreateClubBadgeData(offer.Badge) { TeamName = CountryOf(offer) },
                HomeKit = new CreateClubKitData { CustomKitID = offer.HomeKit },
                AwayKit = new CreateClubKitData { CustomKitID = offer.AwayKit },
            }
        );
}
