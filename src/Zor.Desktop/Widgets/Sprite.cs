using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Zor.Desktop;

/// <summary>
/// A picture that can be tinted and shown in part. The tint is multiplied with the picture: white parts get its colour, and black ones stay
/// black.
/// </summary>
public class Sprite : Control
{
    // The picture is not mirrored when the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    public static readonly StyledProperty<IImage?> SourceProperty = AvaloniaProperty.Register<Sprite, IImage?>(nameof(Source));
    public static readonly StyledProperty<IBrush?> TintProperty = AvaloniaProperty.Register<Sprite, IBrush?>(nameof(Tint));
    public static readonly StyledProperty<SpriteFill> FillProperty = AvaloniaProperty.Register<Sprite, SpriteFill>(nameof(Fill));
    public static readonly StyledProperty<double> FillAmountProperty = AvaloniaProperty.Register<Sprite, double>(
        nameof(FillAmount),
        1,
        coerce: (_, value) => double.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)
    );
    public static readonly StyledProperty<Stretch> StretchProperty = Image.StretchProperty.AddOwner<Sprite>();

    static Sprite()
    {
        AffectsRender<Sprite>(SourceProperty, TintProperty, FillProperty, FillAmountProperty, StretchProperty);
        AffectsMeasure<Sprite>(SourceProperty, StretchProperty);
    }

    public IImage? Source
    {
        get => GetValue(SourceProperty);
        set => SetValue(SourceProperty, value);
    }

    public IBrush? Tint
    {
        get => GetValue(TintProperty);
        set => SetValue(TintProperty, value);
    }

    public SpriteFill Fill
    {
        get => GetValue(FillProperty);
        set => SetValue(FillProperty, value);
    }

    /// <summary>How much of the picture is shown, from 0 to 1.</summary>
    public double FillAmount
    {
        get => GetValue(FillAmountProperty);
        set => SetValue(FillAmountProperty, value);
    }

    public Stretch Stretch
    {
        get => GetValue(StretchProperty);
        set => SetValue(StretchProperty, value);
    }

    protected override Size MeasureOverride(Size availableSize) =>
        Source is { } source ? Stretch.CalculateSize(availableSize, source.Size) : default;

    protected override Size ArrangeOverride(Size finalSize) =>
        Source is { } source ? Stretch.CalculateSize(finalSize, source.Size) : finalSize;

    public override void Render(DrawingContext context)
    {
        var whole = new Rect(Bounds.Size);
        if (Source is not { } source || FillAmount <= 0 || whole.Width <= 0 || whole.Height <= 0)
            return;
        using var clip = Uncover(context, whole);
        if (Tint is not { } tint || Mask(source) is not { } mask)
        {
            context.DrawImage(source, new Rect(source.Size), whole);
            return;
        }
        using (context.PushOpacityMask(mask, whole))
        {
            context.FillRectangle(tint, whole);
            using (context.PushRenderOptions(new RenderOptions { BitmapBlendingMode = BitmapBlendingMode.Multiply }))
                context.DrawImage(source, new Rect(source.Size), whole);
        }
    }

    private static Brush? Mask(IImage source) =>
        source switch
        {
            DrawingImage { Drawing: { } drawing } => new DrawingBrush(drawing) { Stretch = Stretch.Fill },
            IImageBrushSource bitmap => new ImageBrush(bitmap) { Stretch = Stretch.Fill },
            _ => null,
        };

    private DrawingContext.PushedState? Uncover(DrawingContext context, Rect whole)
    {
        if (FillAmount >= 1 || Fill == SpriteFill.Whole)
            return null;
        return Fill == SpriteFill.Horizontal
            ? context.PushClip(new Rect(0, 0, whole.Width * FillAmount, whole.Height))
            : context.PushGeometryClip(Pie(whole, FillAmount));
    }

    // The part of the picture that a radial fill shows. It reaches beyond the corners, so that square pictures are filled to their edges.
    private static StreamGeometry Pie(Rect whole, double part)
    {
        double radius = Math.Max(whole.Width, whole.Height),
            angle = part * 2 * Math.PI;
        var pie = new StreamGeometry();
        using var pen = pie.Open();
        pen.BeginFigure(whole.Center, true);
        pen.LineTo(whole.Center + new Vector(0, -radius));
        pen.ArcTo(
            whole.Center + new Vector(Math.Sin(angle), -Math.Cos(angle)) * radius,
            new Size(radius, radius),
            0,
            part > .5,
            SweepDirection.Clockwise
        );
        pen.EndFigure(true);
        return pie;
    }
}
