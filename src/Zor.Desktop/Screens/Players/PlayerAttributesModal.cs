using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What a player can do, over a page that must not be left for his profile.</summary>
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
