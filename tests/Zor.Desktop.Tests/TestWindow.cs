using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Avalonia.VisualTree;

[assembly: AvaloniaTestApplication(typeof(Zor.Desktop.Tests.TestWindow))]
// One application for all tests. What the game keeps for good, such as the shapes of its icons, refers to the one in which it was made; if
// each test had its own, their windows and careers would stay in memory.
[assembly: AvaloniaTestIsolation(AvaloniaTestIsolationLevel.PerAssembly)]
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Zor.Desktop.Tests;

/// <summary>A window without a display, with a clock that only the test moves.</summary>
public sealed class TestWindow : IDisposable
{
    public TestWindow(Control? page = null, double width = 1920, double height = 1080)
    {
        Routines.Current = new Routines();
        // The test before may have left the colours of its club.
        ZorTheme.Current.ForgetClub();
        Window = new Window
        {
            Width = width,
            Height = height,
            Content = Stage,
        };
        Stage.Page.Show(page);
        // Every input draws the window three times, so it gets few pixels; rounding the layout to them would move things.
        Window.UseLayoutRounding = false;
        Window.SetRenderScaling(1 / 8.0);
        Window.Show();
        Settle();
    }

    public Window Window { get; }

    public Stage Stage { get; } = new();

    public ModalController Modals => Stage.ModalController;

    public static AppBuilder BuildAvaloniaApp() =>
        AppBuilder
            .Configure<ZorApplication>()
            .UseSkia()
            .UseHarfBuzz()
            .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false })
            .WithGameFonts();

    /// <summary>The texts that a part of the window shows.</summary>
    public static IEnumerable<string?> TextsOf(Visual part) =>
        part.GetVisualDescendants().OfType<TextBlock>().Where(text => text.IsEffectivelyVisible).Select(text => text.Text);

    /// <summary>Lets time pass, at thirty frames a second by default.</summary>
    public void Pass(double seconds, double frame = 1 / 30.0)
    {
        for (int frames = (int)Math.Round(seconds / frame); frames > 0; frames--)
            Routines.Current.Frame(frame);
        Settle();
    }

    public void Settle()
    {
        Dispatcher.UIThread.RunJobs();
        Window.UpdateLayout();
        Dispatcher.UIThread.RunJobs();
    }

    /// <summary>What the window shows, pixel by pixel.</summary>
    public WriteableBitmap Photograph()
    {
        Window.SetRenderScaling(1);
        Settle();
        return Window.CaptureRenderedFrame()!;
    }

    public void Click(Point point)
    {
        Window.MouseMove(point);
        Window.MouseDown(point, MouseButton.Left);
        Window.MouseUp(point, MouseButton.Left);
        Settle();
    }

    public void Click(Control control) => Click(control.TranslatePoint(new Rect(control.Bounds.Size).Center, Window)!.Value);

    public void Press(PhysicalKey key, RawInputModifiers modifiers = RawInputModifiers.None)
    {
        Window.KeyPressQwerty(key, modifiers);
        Window.KeyReleaseQwerty(key, modifiers);
        Settle();
    }

    public void Dispose()
    {
        Window.Close();
        Settle();
    }
}
