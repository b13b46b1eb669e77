using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A line above the next match about something earlier, such as the end of the transfer window. A press opens its page.</summary>
public static class HomeStrip
{
    public const double Mark = 28;

    /// <summary>The end of the transfer window, else an earlier match of the user's other team; null when neither is near.</summary>
    public static Button? First(UI hub) => LastDayOfTrade(hub) ?? OtherTeamFirst.Of(hub);

    public static Button Of(Control mark, string text, Action press)
    {
        var words = Pose.Text(text, "bold");
        words.VerticalAlignment = VerticalAlignment.Center;
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new Border
            {
                Classes = { "panel" },
                Padding = new Thickness(16, 8),
                Child = Pose.Row(12, mark, words),
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        button.OnPress(press);
        return button;
    }

    /// <summary>The line for the last day of the transfer window, on which the calendar stops three times.</summary>
    private static Button? LastDayOfTrade(UI hub) =>
        Game.CurrentUserClubData?.IsLastDayOfTransferWindow == true
            ? Of(
                    new GameIcon
                    {
                        Icon = "ClockOutline",
                        Size = Mark,
                        Foreground = Paint.Warn,
                    },
                    TransferWindowHandler.WordsOfLastDay,
                    () => hub.WhenFree(() => hub.ChangeScreen(Constants.TRANSFER_PLAYER_SEARCH_SCREEN))
                )
                .Id("LastDayOfTrade")
            : null;
}
