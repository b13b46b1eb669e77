using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Zor.Tools;

namespace Zor.Desktop.Tests;

public class ButtonCheckTests
{
    [AvaloniaTheory]
    [InlineData("sound", null)]
    [InlineData("dead", "a dead button: Go")]
    [InlineData("unlabelled", "an unlabelled button")]
    [InlineData("covered", "a covered button: Go")]
    [InlineData("scrolled away", null)]
    [InlineData("a picture", null)]
    [InlineData("off", null)]
    public void ButtonsThatDoNotAnswerAreFound(string kind, string? fault)
    {
        var button = new Button
        {
            Width = 80,
            Height = 30,
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
        };
        if (kind != "unlabelled")
            AutomationProperties.SetName(button, "Go");
        if (kind is not ("dead" or "a picture" or "off"))
            button.OnPress(() => { });
        button.IsHitTestVisible = kind != "a picture";
        button.IsEnabled = kind != "off";
        Control page = kind switch
        {
            "covered" => new Panel
            {
                Children =
                {
                    button,
                    new Border { Background = Brushes.Black },
                },
            },
            "scrolled away" => new Panel
            {
                Children =
                {
                    new ScrollViewer
                    {
                        Height = 100,
                        VerticalAlignment = VerticalAlignment.Top,
                        Content = new StackPanel
                        {
                            Children =
                            {
                                new Panel { Height = 200 },
                                button,
                            },
                        },
                    },
                    new Border { Background = Brushes.Black, Margin = new Avalonia.Thickness(0, 100, 0, 0) },
                },
            },
            _ => new Panel { Children = { button } },
        };
        using var window = new TestWindow(page);
        Draw(window.Window);
        var faults = ButtonCheck.Faults(window.Window, page).ToList();
        if (fault == null)
            Assert.Empty(faults);
        else
            Assert.StartsWith(fault, Assert.Single(faults));
    }

    /// <summary>Draws the window, since the pointer finds only what has been drawn.</summary>
    private static void Draw(Window window)
    {
        var drawn = ElementComposition.GetElementVisual(window)!.Compositor.RequestCompositionBatchCommitAsync().Rendered;
        while (!drawn.IsCompleted)
        {
            Dispatcher.UIThread.RunJobs();
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        }
    }
}
