using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shows a player's attributes in a dialog, for pages that the user must not leave.</summary>
public static class PlayerAttributesModal
{
    private const double PictureWidth = 240,
        Height = 420,
        Gap = 12;

    private static readonly ModalRow Row = new("Modals/PlayerAttributesModal");

    public static void Show(int playerID)
    {
        var player = Game.playerData(playerID);
        var view = PlayerViews.Of(player);
        var who = Pose.Column(Gap, PlayerPeek.Picture(view, compact: true), PlayerPeek.Facts(view));
        who.Width = PictureWidth;
        DockPanel.SetDock(who, Dock.Left);
        ModalController.Instance.DisplayModal(Row, player.FullName).Node<Decorator>("BottomPanel").Child = new DockPanel
        {
            Height = Height,
            HorizontalSpacing = Gap,
            Children = { who, new ProfileAttributes(player, Gap, compact: true) },
        };
    }
}
