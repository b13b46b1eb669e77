using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Rendering;

namespace Zor.Desktop;

/// <summary>Darkens what lies behind and keeps the pointer off it, except where a control is singled out: that one shines through and can be pressed.</summary>
public class Dimming : Control, ICustomHitTest
{
    private const double Room = 6;

    public static readonly StyledProperty<IBrush?> BackgroundProperty = AvaloniaProperty.Register<Dimming, IBrush?>(
        nameof(Background),
        Paint.Dim
    );

    private readonly List<Control> singled = [];

    static Dimming() => AffectsRender<Dimming>(BackgroundProperty);

    public Dimming() =>
        LayoutUpdated += (_, _) =>
        {
            if (singled.Count > 0)
                InvalidateVisual();
        };

    public IBrush? Background
    {
        get => GetValue(BackgroundProperty);
        set => SetValue(BackgroundProperty, value);
    }

    public void SingleOut(Control control)
    {
        singled.Add(control);
        InvalidateVisual();
    }

    public void ForgetSingled()
    {
        singled.Clear();
        InvalidateVisual();
    }

    public bool HitTest(Point point) => new Rect(Bounds.Size).Contains(point) && !Holes().Any(hole => hole.Contains(point));

    public override void Render(DrawingContext context)
    {
        Geometry ground = new RectangleGeometry(new Rect(Bounds.Size));
        foreach (var hole in Holes())
            ground = new CombinedGeometry(GeometryCombineMode.Exclude, ground, new RectangleGeometry(hole, 8, 8));
        context.DrawGeometry(Background, null, ground);
        foreach (var hole in Holes())
            context.DrawRectangle(null, new Pen(Paint.Bib, 2), hole, 8, 8);
    }

    private IEnumerable<Rect> Holes()
    {
        foreach (var control in singled)
        {
            if (control.IsEffectivelyVisible && control.TransformToVisual(this) is { } place)
                yield return new Rect(control.Bounds.Size).TransformToAABB(place).Inflate(Room);
        }
    }
}
