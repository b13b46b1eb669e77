using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.Threading;

namespace Zor.Tools;

/// <summary>
/// A window without a screen. It is drawn with very few pixels until a picture is taken, since drawing takes nearly all of the time.
/// </summary>
public sealed class HeadlessDisplay : IDisplay
{
    private const double Notch = 1,
        Coarse = .05;

    private readonly Window window;
    private Point at;

    public HeadlessDisplay(Window window)
    {
        this.window = window;
        Do(() =>
        {
            // Otherwise controls would be moved to whole pixels, which are very large now.
            window.UseLayoutRounding = false;
            window.SetRenderScaling(Coarse);
            window.UpdateLayout();
        });
    }

    public void MoveTo(Point place)
    {
        at = place;
        Do(() => window.MouseMove(at));
    }

    public void Press(bool isDown, MouseButton button) =>
        Do(() =>
        {
            if (isDown)
                window.MouseDown(at, button);
            else
                window.MouseUp(at, button);
        });

    public void Wheel(int notches) => Do(() => window.MouseWheel(at, new Vector(0, notches * Notch)));

    public void Strike(Key key, int repeats) =>
        Do(() =>
        {
            for (int down = 0; down <= repeats; down++)
                window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, null);
            window.KeyRelease(key, RawInputModifiers.None, PhysicalKey.None, null);
        });

    public void Type(string text) =>
        Do(() =>
        {
            foreach (char letter in text)
            {
                var key = char.IsDigit(letter) ? Key.D0 + (letter - '0') : Key.None;
                window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, letter.ToString());
                window.KeyTextInput(letter.ToString());
                window.KeyRelease(key, RawInputModifiers.None, PhysicalKey.None, letter.ToString());
            }
        });

    public double TakePicture(string file) =>
        Dispatcher.UIThread.Invoke(() =>
        {
            var clock = Stopwatch.StartNew();
            window.SetRenderScaling(1);
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
            using var picture = window.GetLastRenderedFrame();
            picture?.Save(file, PngBitmapEncoderOptions.Default);
            window.SetRenderScaling(Coarse);
            window.UpdateLayout();
            return clock.Elapsed.TotalMilliseconds;
        });

    public void Dispose() { }

    private static void Do(Action action) => Dispatcher.UIThread.Invoke(action);
}
