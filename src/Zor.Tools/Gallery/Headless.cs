using Avalonia;
using Avalonia.Headless;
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
        AppBuilder
            .Configure<ZorApplication>()
            .UseSkia()
            .UseHarfBuzz()
            .WithGameFonts()
            .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false, Fps = 1 })
            .SetupWithoutStarting();
    }
}
