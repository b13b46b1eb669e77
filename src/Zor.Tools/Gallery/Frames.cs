using System.Collections.Concurrent;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.Platform.Surfaces;

namespace Zor.Tools;

/// <summary>
/// The memory into which a window without a display is drawn. The toolkit would allocate it anew for each picture, which takes longer than
/// drawing a page. Here it is used again.
/// </summary>
public sealed class Frames : IFramebufferPlatformSurface
{
    private static readonly Vector Dpi = new(96, 96);

    private readonly Window window;
    private readonly ConcurrentBag<WriteableBitmap> free = [];
    private WriteableBitmap? drawn;

    /// <param name="window">A window that has not been shown yet.</param>
    public Frames(Window window)
    {
        this.window = window;
        window.PlatformImpl!.Surfaces[0] = this;
    }

    /// <summary>The last picture. The caller must return it with <see cref="GiveBack"/>.</summary>
    public WriteableBitmap? Take()
    {
        var picture = drawn;
        drawn = null;
        return picture;
    }

    public void GiveBack(WriteableBitmap picture) => free.Add(picture);

    public IFramebufferRenderTarget CreateFramebufferRenderTarget() => new FuncFramebufferRenderTarget(Lock, retainsFrameContents: true);

    private ILockedFramebuffer Lock(IRenderTarget.RenderTargetSceneInfo scene, out FramebufferLockProperties properties)
    {
        properties = new FramebufferLockProperties(PreviousFrameIsRetained: drawn != null);
        if (drawn == null && !free.TryTake(out drawn))
            drawn = new WriteableBitmap(PixelSize.FromSize(window.ClientSize, 1), Dpi, PixelFormats.Bgra8888, AlphaFormat.Opaque);
        return drawn.Lock();
    }
}
