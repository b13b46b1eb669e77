using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The arrow that points at the control which the guide names. It is no ring, because a ring marks the focus. It takes no presses.
/// </summary>
public sealed class GuideArrow : Control
{
    private const double Rim = 3;

    /// <summary>The arrow points up, and its tip is at the origin.</summary>
    private static readonly Geometry Shape = Geometry.Parse("M0 0L11 12H5V22H-5V12H-11Z");

    private readonly GuidedPath guide;
    private bool isSeen;

    public GuideArrow(GuidedPath guide)
    {
        this.guide = guide;
        IsHitTestVisible = false;
        LayoutUpdated += (_, _) =>
        {
            if (isSeen || guide.Targets.Count > 0)
                InvalidateVisual();
        };
    }

    public override void Render(DrawingContext context)
    {
        isSeen = guide.Targets.Count > 0;
        foreach (string path in guide.Targets)
        {
            if (Node.Find(path) is not { IsEffectivelyEnabled: true } target || target.TransformToVisual(this) is not { } way)
                continue;
            var place = new Rect(target.Bounds.Size).TransformToAABB(way);
            bool isInRail = target.Classes.Contains("rail");
            var tip = isInRail ? new Point(place.Right, place.Center.Y) : new Point(place.Center.X, place.Bottom + Rim);
            using (context.PushTransform(Matrix.CreateRotation(isInRail ? -Math.PI / 2 : 0) * Matrix.CreateTranslation(tip.X, tip.Y)))
                context.DrawGeometry(Paint.Bib, new Pen(Paint.Ink, Rim, lineJoin: PenLineJoin.Round), Shape);
        }
    }
}
