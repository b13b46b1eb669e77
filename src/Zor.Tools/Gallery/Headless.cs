using Avalonia;
using Avalonia.Headless;
using Avalonia.Platform;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>The window's toolkit without a display. A process can have it only once.</summary>
public static class Headless
{
    private static bool isStarted;

    public static void Start()
    {
        if (isStarted)
            return;
        isStarted = true;
        AppBuilder.Configure<ZorApplication>().UseSkia().UseHarfBuzz().WithGameFonts().UseHeadless(Options(fps: 1)).SetupWithoutStarting();
    }

    /// <summary>In the order of colours in which Skia draws, a picture needs no conversion.</summary>
    public static AvaloniaHeadlessPlatformOptions Options(int fps) =>
        new()
        {
            UseHeadlessDrawing = false,
            Fps = fps,
            FrameBufferFormat = PixelFormats.Bgra8888,
        };
}
