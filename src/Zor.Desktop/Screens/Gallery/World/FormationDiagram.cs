using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The eleven places of a formation on a small pitch, the own goal below.</summary>
public sealed class FormationDiagram(Formation formation) : Control
{
    public override void Render(DrawingContext context)
    {
        var pitch = new Rect(Bounds.Size);
        var line = new Pen(Paint.Line, 1.5);
        context.DrawRectangle(Paint.Stripe, line, pitch.Deflate(1), 4, 4);
        context.DrawLine(line, new Point(0, pitch.Center.Y), new Point(pitch.Width, pitch.Center.Y));
        context.DrawEllipse(null, line, pitch.Center, pitch.Width * .13, pitch.Width * .13);
        foreach (double edge in new[] { 0, pitch.Height * .88 })
            context.DrawRectangle(null, line, new Rect(pitch.Width * .25, edge, pitch.Width * .5, pitch.Height * .12));
        double radius = pitch.Width * .05;
        foreach (var place in formation.PosData)
        {
            // Column 0 is the team's right side. The team plays upwards here, so it is at the right.
            double x = pitch.Width * (.5 + (3 - place.pos[0]) * .14);
            double y = pitch.Height * (.93 - place.pos[1] * .105);
            context.DrawEllipse(ColourOf(place.pos[0], place.pos[1]), null, new Point(x, y), radius, radius);
        }
    }

    /// <summary>A player at the side just before the back line is a wing-back, who has the colour of the defence.</summary>
    private static IBrush ColourOf(int column, int row) =>
        (row, column) switch
        {
            (0, _) => Paint.Keeper,
            (1 or 2, _) or (3, 0 or FormationData.GridNumCols - 1) => Paint.Defence,
            (>= 7, _) => Paint.Attack,
            _ => Paint.Midfield,
        };
}
