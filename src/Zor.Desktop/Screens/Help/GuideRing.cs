using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Draws a ring round whatever the guide means. It takes no presses.</summary>
public sealed class GuideRing : Control
{
    private const double Room = 4,
        Thick = 3;

    private readonly GuidedPath guide;
    private bool isSeen;

    public GuideRing(GuidedPath guide)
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
            if (Node.Find(path) is not { IsEffectivelyEnabled: true } target || target.TransformToVisual(this) is not { } place)
                continue;
            // On a button of the same colour the ring is dark, and within.
            bool isBright = target.Classes.Contains("primary");
            var ring = new Rect(target.Bounds.Size).TransformToAABB(place).Inflate(isBright ? -Room : Room);
            context.DrawRectangle(null, new Pen(isBright ? Paint.Ink : Paint.Bib, Thick), ring, 6, 6);
        }
    }
}
