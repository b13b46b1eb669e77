using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Rendering;

namespace Zor.Desktop;

/// <summary>
/// Darkens the window behind a dialog and blocks the pointer there. A control that is singled out shows through and can be pressed.
/// </summary>
public class Dimming : Control, ICustomHitTest
{
    private const double Room = 6;

    public static readonly StyledProperty<IBrush?> BackgroundProperty = AvaloniaProperty.Register<Dimming, IBrush?>(
        nameof(Background),
        Paint.Dim
    );

    /// <summary>The corner that is cut off a square hole to make it round, at the top left.</summary>
    private static readonly Geometry Corner = Geometry.Parse("M0 0H8A8 8 0 0 0 0 8Z");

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

    /// <summary>The dialog in front of the dimming, which throws its shadow on it.</summary>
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

    /// <summary>The visible box of the dialog. A tutorial is a box inside a panel that fills the window.</summary>
    private Control? Face => Top is Panel { Children: [var box] } ? box : Top;

    /// <summary>Where the dialog is once it has stopped moving.</summary>
    private Rect Place => Face == Top ? Top?.Bounds ?? default : Face!.Bounds.Translate(Top!.Bounds.Position);

    /// <summary>Whether the tutorial that singles controls out is in front, and not under another dialog.</summary>
    private bool IsForTutorial => Top is TutorialHolderPanel;

    /// <summary>Controls that can be pressed although they are dark, for users who want to leave.</summary>
    public IReadOnlyList<Control> Exits { get; set; } = [];

    public bool IsSingledOut(Control control) => IsForTutorial && singled.Contains(control);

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

    public bool HitTest(Point point) =>
        new Rect(Bounds.Size).Contains(point)
        && !Holes().Any(hole => hole.Contains(point))
        && !(IsForTutorial ? Exits : []).Any(exit => PlaceOf(exit)?.Contains(point) == true);

    public override void Render(DrawingContext context)
    {
        var holes = Holes().ToList();
        // Draws the parts around the holes one by one. The toolkit would first draw a single shape with holes into a picture as large as
        // the window. Without soft edges, since these would show where two parts meet.
        using (context.PushRenderOptions(new RenderOptions { EdgeMode = EdgeMode.Aliased }))
        {
            IEnumerable<Rect> parts = [new Rect(Bounds.Size)];
            foreach (var hole in holes)
                parts = [.. parts.SelectMany(part => Around(part, hole))];
            foreach (var part in parts)
                context.DrawRectangle(Background, null, part);
        }
        shaded = Place;
        if (shaded != default)
            SoftShadow.Draw(context, shaded);
        foreach (var hole in holes)
        {
            foreach (var (x, corner) in new[] { (1, hole.TopLeft), (-1, hole.TopRight), (1, hole.BottomLeft), (-1, hole.BottomRight) })
            {
                int y = corner.Y == hole.Y ? 1 : -1;
                using (context.PushTransform(new Matrix(x, 0, 0, y, corner.X, corner.Y)))
                    context.DrawGeometry(Background, null, Corner);
            }
            context.DrawRectangle(null, new Pen(Paint.Bib, 2), hole, 8, 8);
        }
    }

    /// <summary>The parts that are left of a rectangle around a hole.</summary>
    private static IEnumerable<Rect> Around(Rect part, Rect hole)
    {
        var cut = part.Intersect(hole);
        if (cut.Width <= 0 || cut.Height <= 0)
            return [part];
        Rect[] rest =
        [
            new(part.TopLeft, new Point(part.Right, cut.Y)),
            new(new Point(part.X, cut.Y), cut.BottomLeft),
            new(cut.TopRight, new Point(part.Right, cut.Bottom)),
            new(new Point(part.X, cut.Bottom), part.BottomRight),
        ];
        return rest.Where(piece => piece is { Width: > 0, Height: > 0 });
    }

    private IEnumerable<Rect> Holes()
    {
        foreach (var control in IsForTutorial ? singled : [])
        {
            if (PlaceOf(control) is { } place)
                yield return place.Inflate(Room);
        }
    }

    private Rect? PlaceOf(Control? control) =>
        control is { IsEffectivelyVisible: true } && control.TransformToVisual(this) is { } place
            ? new Rect(control.Bounds.Size).TransformToAABB(place)
            : null;
}
