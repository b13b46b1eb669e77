using System.Collections.Concurrent;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.Platform.Surfaces;

namespace Zor.Tools;

/// <summary>
/// What a window that no display shows is drawn on. The toolkit takes fresh memory for each of its pictures, which costs more than
/// drawing a page; here it is used again, as a display does.
/// </summary>
public sealed class Frames : IFramebufferPlatformSurface
{
    private static readonly Vector Dpi = new(96, 96);

    private readonly Window window;
    private readonly ConcurrentBag<WriteableBitmap> free = [];
    private WriteableBitmap? drawn;

    /// <param name="window">Not shown yet.</param>
    public Frames(Window window)
    {
        this.window = window;
        window.PlatformImpl!.Surfaces[0] = this;
    }

    /// <summary>Hands the last picture over, to be given back when nobody needs it any more.</summary>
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
