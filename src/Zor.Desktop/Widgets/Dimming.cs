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
    private Control? top;
    private Rect shaded;

    static Dimming() => AffectsRender<Dimming>(BackgroundProperty);

    public Dimming() =>
        LayoutUpdated += (_, _) =>
        {
            if (singled.Count > 0 || shaded != Place)
                InvalidateVisual();
        };

    public IBrush? Background
    {
        get => GetValue(BackgroundProperty);
        set => SetValue(BackgroundProperty, value);
    }

    /// <summary>The dialog that stands on it, and throws its shadow there.</summary>
    public Control? Top
    {
        get => top;
        set
        {
            top = value;
            if (Face is Border box)
                box.BoxShadow = default;
            InvalidateVisual();
        }
    }

    /// <summary>A tutorial is a box in a place that fills the window.</summary>
    private Control? Face => Top is Panel { Children: [var box] } ? box : Top;

    /// <summary>Where it comes to stand, whatever moves it there.</summary>
    private Rect Place => Face == Top ? Top?.Bounds ?? default : Face!.Bounds.Translate(Top!.Bounds.Position);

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
        shaded = Place;
        if (shaded != default)
            SoftShadow.Draw(context, shaded);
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
