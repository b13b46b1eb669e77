using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.Threading;

namespace Zor.Tools;

/// <summary>A window that no screen shows.</summary>
/// <param name="stalls">Hears how long pictures take, which the window has to make itself here.</param>
public sealed class HeadlessDisplay(Window window, StallWatch stalls) : IDisplay
{
    private const double Notch = 1;

    private Point at;

    public void MoveTo(int x, int y)
    {
        at = new Point(x, y) / window.RenderScaling;
        Do(() => window.MouseMove(at));
    }

    public void Press(bool isDown) =>
        Do(() =>
        {
            if (isDown)
                window.MouseDown(at, MouseButton.Left);
            else
                window.MouseUp(at, MouseButton.Left);
        });

    public void Wheel(int notches) => Do(() => window.MouseWheel(at, new Vector(0, notches * Notch)));

    public void Strike(Key key) =>
        Do(() =>
        {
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

    public void TakePicture(string file) =>
        Do(() =>
        {
            var clock = Stopwatch.StartNew();
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
            using var picture = window.GetLastRenderedFrame();
            picture?.Save(file, PngBitmapEncoderOptions.Default);
            stalls.Excuse(clock.Elapsed.TotalMilliseconds);
        });

    public void Dispose() { }

    private static void Do(Action action) => Dispatcher.UIThread.Invoke(action);
}
