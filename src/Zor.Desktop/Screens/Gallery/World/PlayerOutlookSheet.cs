/*
 * Puts a PlayerOutlook and a close button into a modal sheet. Open asks ModalController for the
 * sheet and then shows the player in it; for an unknown ID the outlook displays its own note, so
 * the returned bool is not needed.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's outlook as a sheet over the page on which he was pressed.</summary>
public class PlayerOutlookSheet : Border
{
    private static readonly ModalRow Row = new("Modals/PlayerOutlookSheet");

    /// <summary>
    /// Without a current stage the large layout is used.
    /// </summary>
    private readonly PlayerOutlook outlook = new(Stage.Current is { } stage && Stage.GetCompact(stage));

    public PlayerOutlookSheet()
    {
        var close = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = "Close", Size = 18 },
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(16),
        }.Id("CloseBtn");
        Avalonia.Automation.AutomationProperties.SetName(close, Translation.GetText("close"));
        // The button comes after the outlook so that it lies on top of it.
        Child = new Panel { Children = { outlook, close } }.Id("TopPanel");
    }

    public static void Open(int playerId) => ModalController.Instance.Show<PlayerOutlookSheet>(Row).outlook.Show(playerId);
}
