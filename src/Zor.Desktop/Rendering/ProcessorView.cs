using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Platform;
using Avalonia.Rendering.SceneGraph;
using Avalonia.Skia;
using Avalonia.Threading;
using Silk.NET.OpenGL;
using SkiaSharp;
using PixelFormat = Silk.NET.OpenGL.PixelFormat;

namespace Zor.Desktop;

/// <summary>
/// Shows scenes on a Linux machine without a graphics card. The window there is not drawn by the 3D driver, which would take three times as
/// long, so it gets each frame of a scene as a picture.
/// </summary>
sealed class ProcessorView : Control
{
    private readonly ScenePainter painter;
    private Task? opening;
    private ProcessorContext? context;
    private Easel? easel;
    private bool isAsked;

    public ProcessorView(ScenePainter painter)
    {
        this.painter = painter;
        painter.FrameWanted += Ask;
    }

    /// <summary>How large the scene is painted, as a part of the picture.</summary>
    public double Detail { get; set; } = 1;

    // The picture is drawn in its own size. To stretch it would take the window longer than the scene took.
    public override void Render(DrawingContext context)
    {
        if (easel != null)
            context.Custom(new Drawing(easel.Picture, new Rect(easel.Size.ToSize(TopLevel.GetTopLevel(this)?.RenderScaling ?? 1))));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Ask();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        easel?.Dispose();
        easel = null;
        painter.End();
        context?.Dispose();
        (context, opening) = (null, null);
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        Ask();
    }

    /// <summary>
    /// Paints the next frame after clicks and keys have been dealt with. Until then, another thread draws the window with the frame before.
    /// </summary>
    private void Ask()
    {
        if (isAsked)
            return;
        isAsked = true;
        Dispatcher.UIThread.Post(
            () =>
            {
                isAsked = false;
                if (!IsVisible || TopLevel.GetTopLevel(this) is not { } window)
                    return;
                try
                {
                    Paint(PixelSize.FromSize(Bounds.Size, window.RenderScaling));
                }
                catch (Exception fault)
                {
                    painter.GiveUp(fault);
                }
            },
            DispatcherPriority.Input
        );
    }

    /// <summary>
    /// Prepares the driver on a worker, so that the window need not wait. It takes half a second and more, most of it for the first
    /// picture.
    /// </summary>
    private async Task Open(PixelSize painted, PixelSize size)
    {
        try
        {
            (context, easel, var renderer) = await Core.Background.Ahead(() =>
            {
                var made = new ProcessorContext();
                var renderer = new Renderer(made.Gl, isEmbedded: false);
                var first = new Easel(made.Gl, painted, size);
                painter.Rehearse(renderer, first.Frame, painted);
                first.Develop();
                made.Leave();
                return (made, first, renderer);
            });
            context.Enter();
            painter.Begin(renderer);
            Ask();
        }
        catch (Exception fault)
        {
            painter.GiveUp(fault);
        }
    }

    private void Paint(PixelSize size)
    {
        if (size.Width == 0 || size.Height == 0)
            return;
        var painted = new PixelSize(Math.Max(1, (int)(size.Width * Detail)), Math.Max(1, (int)(size.Height * Detail)));
        if (context == null)
        {
            opening ??= Open(painted, size);
            return;
        }
        if (easel?.Painted != painted || easel.Size != size)
        {
            easel?.Dispose();
            easel = new Easel(context.Gl, painted, size);
        }
        if (painter.Paint(easel.Frame, painted))
        {
            easel.Develop();
        }
        else
        {
            easel.Dispose();
            easel = null;
            // The shader compiler takes six megabytes. The driver loads it again when it is needed.
            context.Gl.ReleaseShaderCompiler();
        }
        InvalidateVisual();
    }

    /// <summary>What a scene is painted on, and the picture that the window gets of it.</summary>
    private sealed class Easel : IDisposable
    {
        private readonly GL gl;
        private readonly Plate small,
            large;

        /// <summary>The picture for the next frame. It changes places with the one that the window may still be drawing.</summary>
        private SKBitmap next;

        public Easel(GL gl, PixelSize painted, PixelSize size)
        {
            (this.gl, Painted, Size) = (gl, painted, size);
            var form = new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque);
            (Picture, next) = (new SKBitmap(form), new SKBitmap(form));
            small = new Plate(gl, painted.Width, painted.Height);
            large = new Plate(gl, size.Width, size.Height);
        }

        public PixelSize Painted { get; }

        public PixelSize Size { get; }

        public uint Frame => small.Frame;

        public SKBitmap Picture { get; private set; }

        public void Develop()
        {
            gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, Frame);
            gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, large.Frame);
            // The driver counts rows from the bottom, so the picture is turned upside down here.
            gl.BlitFramebuffer(
                0,
                0,
                Painted.Width,
                Painted.Height,
                0,
                Size.Height,
                Size.Width,
                0,
                ClearBufferMask.ColorBufferBit,
                BlitFramebufferFilter.Linear
            );
            gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, large.Frame);
            gl.ReadPixels(0, 0, (uint)Size.Width, (uint)Size.Height, PixelFormat.Bgra, PixelType.UnsignedByte, next.GetPixelSpan());
            (Picture, next) = (next, Picture);
        }

        // The pictures themselves are left to the garbage collector, since the window may still be drawing them.
        public void Dispose()
        {
            small.Dispose();
            large.Dispose();
        }
    }

    /// <summary>Draws the picture without copying it. The toolkit's own way would make a copy each time the picture changes.</summary>
    private sealed record Drawing(SKBitmap Picture, Rect Bounds) : ICustomDrawOperation
    {
        public bool HitTest(Point p) => Bounds.Contains(p);

        public bool Equals(ICustomDrawOperation? other) => false;

        public void Render(ImmediateDrawingContext context)
        {
            if (context.TryGetFeature<ISkiaSharpApiLeaseFeature>() is not { } skia)
                return;
            using var lease = skia.Lease();
            using var pixels = Picture.PeekPixels();
            using var image = SKImage.FromPixels(pixels);
            lease.SkCanvas.DrawImage(image, Bounds.ToSKRect());
        }

        public void Dispose() { }
    }
}
