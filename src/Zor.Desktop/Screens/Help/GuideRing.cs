using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Draws a ring round whatever the guide means. It takes no presses.</summary>
public sealed class GuideRing : Control
{
    private const double Room = 2,
        Thick = 3;

    private readonly GuidedPath guide;

    public GuideRing(GuidedPath guide)
    {
        this.guide = guide;
        IsHitTestVisible = false;
        LayoutUpdated += (_, _) =>
        {
            if (guide.Targets.Count > 0)
                InvalidateVisual();
        };
    }

    public override void Render(DrawingContext context)
    {
        var pen = new Pen(Paint.Bib, Thick);
        foreach (string path in guide.Targets)
        {
            if (Node.Find(path) is not { IsEffectivelyEnabled: true } target || target.TransformToVisual(this) is not { } place)
                continue;
            // Continue fills its corner, and its ring must not be cut by the window.
            var ring = new Rect(target.Bounds.Size)
                .TransformToAABB(place)
                .Inflate(Room)
                .Intersect(new Rect(Bounds.Size).Deflate(Thick / 2));
            context.DrawRectangle(null, pen, ring, 6, 6);
        }
    }
}
