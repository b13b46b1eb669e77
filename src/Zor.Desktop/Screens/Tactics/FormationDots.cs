using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A formation as eleven dots on a small pitch.</summary>
public sealed class FormationDots(IReadOnlyList<FormationPosData> places) : Control
{
    // Left stays left, also in languages that are written from the right.
    protected override bool BypassFlowDirectionPolicies => true;

    private const double Dot = 4;

    public override void Render(DrawingContext context)
    {
        context.DrawRectangle(Paint.TurfEdge, null, new Rect(Bounds.Size), 4, 4);
        context.DrawLine(new Pen(Paint.Turf, 1.5), new Point(Bounds.Width / 2, 0), new Point(Bounds.Width / 2, Bounds.Height));
        foreach (var place in places)
            context.DrawEllipse(
                Paint.Chalk,
                null,
                new Point(Bounds.Width * (place.pos[1] + .5) / FormationData.GridNumRows, Bounds.Height * (.5 + (3 - place.pos[0]) / 7.6)),
                Dot,
                Dot
            );
    }
}
