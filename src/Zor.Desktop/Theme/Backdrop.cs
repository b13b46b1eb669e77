using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Zor.Desktop;

/// <summary>The background of all pages: near black, with a glow in the club's colour that falls from the top.</summary>
public class Backdrop : Control
{
    public static readonly StyledProperty<ISolidColorBrush?> GlowProperty = AvaloniaProperty.Register<Backdrop, ISolidColorBrush?>(
        nameof(Glow)
    );

    private const double Coarse = 4,
        Dpi = 96;

    private AvaloniaObject? watched;
    private RenderTargetBitmap? kept;
    private (PixelSize Size, Color? Glow) keptFor;

    static Backdrop() => AffectsRender<Backdrop>(GlowProperty);

    public Backdrop()
    {
        IsHitTestVisible = false;
        this[!GlowProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("ClubWash");
    }

    public ISolidColorBrush? Glow
    {
        get => GetValue(GlowProperty);
        set => SetValue(GlowProperty, value);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Watch(Glow as AvaloniaObject);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        Watch(null);
        kept?.Dispose();
        kept = null;
    }

    // Without a graphics card a gradient of this size takes 40 ms. So it is drawn once, small, and enlarged into a picture that is kept: to
    // enlarge it for every frame would take a tenth of the time in which a page opens.
    public override void Render(DrawingContext context)
    {
        double scale = TopLevel.GetTopLevel(this)?.RenderScaling ?? 1;
        var pixels = PixelSize.FromSize(Bounds.Size, scale);
        if (pixels.Width < 1 || pixels.Height < 1)
            return;
        if (kept == null || keptFor != (pixels, Glow?.Color))
        {
            kept?.Dispose();
            keptFor = (pixels, Glow?.Color);
            kept = new RenderTargetBitmap(pixels, new Vector(Dpi * scale, Dpi * scale));
            using var small = DrawSmall();
            using var drawing = kept.CreateDrawingContext();
            drawing.DrawImage(small, new Rect(Bounds.Size));
        }
        context.DrawImage(kept, new Rect(kept.Size));
    }

    private RenderTargetBitmap DrawSmall()
    {
        var small = new RenderTargetBitmap(PixelSize.FromSize(Bounds.Size / Coarse, 1));
        using var drawing = small.CreateDrawingContext();
        using (drawing.PushTransform(Matrix.CreateScale(1 / Coarse, 1 / Coarse)))
            DrawGlow(drawing);
        return small;
    }

    // Another club changes the colour of the same brush. The toolkit does not know that the kept picture depends on it, so the brush is
    // watched here.
    private void Watch(AvaloniaObject? brush)
    {
        if (watched != null)
            watched.PropertyChanged -= OnColourChanged;
        watched = brush;
        if (watched != null)
            watched.PropertyChanged += OnColourChanged;
    }

    private void OnColourChanged(object? sender, AvaloniaPropertyChangedEventArgs e) => InvalidateVisual();

    private void DrawGlow(DrawingContext context)
    {
        var all = new Rect(Bounds.Size);
        context.FillRectangle(Paint.Bg, all);
        if (Glow is not { } glow)
            return;
        var centre = new RelativePoint(Bounds.Width * .62, Bounds.Height * -.06, RelativeUnit.Absolute);
        context.FillRectangle(
            new RadialGradientBrush
            {
                Center = centre,
                GradientOrigin = centre,
                RadiusX = new RelativeScalar(1500, RelativeUnit.Absolute),
                RadiusY = new RelativeScalar(620, RelativeUnit.Absolute),
                GradientStops =
                {
                    new GradientStop(glow.Color, 0),
                    new GradientStop(new Color(0, glow.Color.R, glow.Color.G, glow.Color.B), .72),
                },
                Opacity = .62,
            },
            all
        );
    }
}
