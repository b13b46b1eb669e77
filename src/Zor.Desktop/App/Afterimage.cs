using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Platform;
using Avalonia.Rendering.SceneGraph;
using Avalonia.Skia;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture of a control that has been removed, so that it can still fade out.</summary>
/// <remarks>Must be made while the control is still shown.</remarks>
public sealed class Afterimage : Control
{
    private readonly SKPicture picture;

    public Afterimage(Visual gone)
    {
        picture = Photo.Record(gone);
        (Width, Height) = (gone.Bounds.Width, gone.Bounds.Height);
    }

    public override void Render(DrawingContext context) => context.Custom(new Drawing(picture, new Rect(Bounds.Size)));

    private sealed record Drawing(SKPicture Picture, Rect Bounds) : ICustomDrawOperation
    {
        public bool HitTest(Point p) => false;

        public bool Equals(ICustomDrawOperation? other) => Equals(other as Drawing);

        public void Render(ImmediateDrawingContext context)
        {
            if (context.TryGetFeature<ISkiaSharpApiLeaseFeature>() is not { } skia)
                return;
            using var lease = skia.Lease();
            // Only a picture that has begun to fade gets a layer: making one can take longer than drawing the next page.
            using var faint = lease.CurrentOpacity < 1 ? new SKPaint { ColorF = new SKColorF(0, 0, 0, (float)lease.CurrentOpacity) } : null;
            lease.SkCanvas.DrawPicture(Picture, faint);
        }

        public void Dispose() { }
    }
}
