using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Shown when the game is started a second time with the same data folder, before the window that is already open comes to the front.
/// </summary>
public sealed class OpenAlreadyWindow : Window
{
    public OpenAlreadyWindow()
    {
        Title = "Pitchvane";
        Icon = GameWindow.Mark;
        Background = Paint.Bg;
        SizeToContent = SizeToContent.WidthAndHeight;
        WindowStartupLocation = WindowStartupLocation.CenterScreen;
        CanResize = false;
        var go = new Button
        {
            Content = Translation.GetText("start-open-already-go"),
            Classes = { "primary", "large" },
            HorizontalAlignment = HorizontalAlignment.Left,
            IsDefault = true,
            IsCancel = true,
        };
        go.Click += (_, _) =>
        {
            if (!WindowCall.Make())
                Console.Error.WriteLine("The open window does not answer.");
            Close();
        };
        Content = new StackPanel
        {
            Margin = new Thickness(40, 32),
            Spacing = 24,
            Children =
            {
                new TextBlock { Text = Translation.GetText("start-open-already"), Classes = { "xl" } },
                go,
            },
        };
    }
}
