using Avalonia;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>What the toolkit must know before it opens a window that holds a 3D picture.</summary>
public static class GraphicsOptions
{
    /// <summary>Where drawing a frame takes longer than that, the player's clicks and keys would wait for all frames that follow it.</summary>
    private static readonly TimeSpan LongestDeafness = TimeSpan.FromMilliseconds(50);

    /// <summary>
    /// The layers and pictures of a page with a dialog over it. The toolkit's own 28 MB hold less, and with every frame it would give them
    /// away and make them anew.
    /// </summary>
    private const long TextureMemory = 64L << 20;

    /// <param name="noGl">Keeps every window away from the graphics card.</param>
    public static AppBuilder WithGraphics(this AppBuilder builder, bool noGl)
    {
        // Drop-downs belong to the window's own layers on every system, or its pictures would not show them.
        return builder
            .With(new DispatcherOptions { InputStarvationTimeout = LongestDeafness })
            .With(new SkiaOptions { MaxGpuResourceSizeBytes = TextureMemory })
            .With(
                new X11PlatformOptions
                {
                    OverlayPopups = true,
                    RenderingMode =
                        noGl || LinuxDisplay.DrawsInSoftware
                            ? [X11RenderingMode.Software]
                            : [X11RenderingMode.Glx, X11RenderingMode.Egl, X11RenderingMode.Software],
                    UseRetainedFramebuffer = true,
                }
            )
            .With(
                new Win32PlatformOptions
                {
                    OverlayPopups = true,
                    RenderingMode = noGl
                        ? [Win32RenderingMode.Software]
                        : [Win32RenderingMode.AngleEgl, Win32RenderingMode.Wgl, Win32RenderingMode.Software],
                }
            )
            .With(
                new AvaloniaNativePlatformOptions
                {
                    OverlayPopups = true,
                    RenderingMode = noGl
                        ? [AvaloniaNativeRenderingMode.Software]
                        : [AvaloniaNativeRenderingMode.OpenGl, AvaloniaNativeRenderingMode.Software],
                }
            );
    }
}
