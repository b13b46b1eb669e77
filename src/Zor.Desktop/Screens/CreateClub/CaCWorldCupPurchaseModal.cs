using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Presents a badge and two kits that the user has just bought for his club.</summary>
public static class CaCWorldCupPurchaseModal
{
    private const double Show = .6;

    private static readonly ModalRow Row = new("Modals/PlainModal") { Name = "WorldCupShopItemPurchasedModal" };

    /// <param name="wear">Makes the club wear them at once.</param>
    public static void Open(CacWorldCupBundle offer, Action wear)
    {
        string name = WorldCupShopModal.CountryOf(offer);
        var modal = (Border)ModalController.Instance.DisplayModal(Row, name);
        var outfit = WorldCupShopModal.Wardrobe(WorldCupShopModal.LookOf(offer));
        var go = Pose.Button(
                Translation.GetText("premium-kits-wear"),
                () =>
                {
                    ModalController.Instance.CloseModal();
                    wear();
                },
                "primary",
                "large"
            )
            .Id("ConfirmBtn");
        var later = Pose.Button(Translation.GetText("close"), ModalController.Instance.CloseModal, "large").Id("CancelBtn");
        var buttons = Pose.Row(12, later, go);
        buttons.HorizontalAlignment = HorizontalAlignment.Right;
        modal
            .Node<Panel>("BottomPanel")
            .Children.Add(
                Pose.Column(
                    20,
                    outfit,
                    Pose.Text(Translation.GetText("world-cup-bundle-purchased", ("Team Name", name)), "reading", "wrap"),
                    buttons
                )
            );
        go.Focus();
        AudioController.Instance.PlayRewardsSound();
        if (!Motion.Less)
            Routines.Current.Animate(
                Show,
                Easing.In,
                part => outfit.RenderTransform = new ScaleTransform(.9 + .1 * part, .9 + .1 * part),
                outfit
            );
    }
}
