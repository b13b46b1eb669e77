using Avalonia;
using Avalonia.Headless;
using Avalonia.Platform;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Starts the window's toolkit without a display. That is possible only once in a process.</summary>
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

    /// <summary>The options. This order of colours is the one in which pictures are drawn, so that they need no conversion.</summary>
    public static AvaloniaHeadlessPlatformOptions Options(int fps) =>
        new()
        {
            UseHeadlessDrawing = false,
            Fps = fps,
            FrameBufferFormat = PixelFormats.Bgra8888,
        };
}
