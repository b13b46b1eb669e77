using Avalonia;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>What the toolkit must know before it opens a window that holds a 3D picture.</summary>
public static class GraphicsOptions
{
    /// <summary>
    /// The longest that clicks and keys wait for drawing. Without a limit they would wait as long as one slow frame follows another.
    /// </summary>
    private static readonly TimeSpan LongestDeafness = TimeSpan.FromMilliseconds(50);

    /// <summary>
    /// Room for the layers and pictures of a page with a dialog over it. The toolkit's own 28 MB are too small for them: it would drop and
    /// remake them with every frame.
    /// </summary>
    private const long TextureMemory = 64L << 20;

    /// <param name="noGl">Keeps every window away from the graphics card.</param>
    public static AppBuilder WithGraphics(this AppBuilder builder, bool noGl)
    {
        // Drop-down lists are drawn inside the window on every system; otherwise pictures of the window would lack them.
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
