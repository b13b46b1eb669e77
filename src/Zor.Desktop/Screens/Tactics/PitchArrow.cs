using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>An arrow on a small pitch, for the way of a player or of the ball.</summary>
public static class PitchArrow
{
    private const double Head = 9;

    /// <param name="bend">How far the line swings out to both sides.</param>
    /// <param name="heads">The number of arrowheads; more of them mean more speed.</param>
    /// <param name="isEverybodys">
    /// Whether the arrow fades in at its start, so that it does not seem to belong to the player who stands there.
    /// </param>
    public static void Draw(
        DrawingContext context,
        ISolidColorBrush colour,
        Point from,
        Point to,
        double bend = 0,
        int heads = 1,
        double size = Head,
        bool isEverybodys = false
    )
    {
        var way = to - from;
        double length = Math.Sqrt(way.X * way.X + way.Y * way.Y);
        var (along, across) = (new Vector(way.X / length, way.Y / length), new Vector(-way.Y / length, way.X / length));
        var line = new StreamGeometry();
        using (var path = line.Open())
        {
            path.BeginFigure(from, false);
            path.CubicBezierTo(from + way / 3 + across * bend * 2, from + way * 2 / 3 - across * bend * 2, to - along * size);
        }
        context.DrawGeometry(null, new Pen(isEverybodys ? Rising(colour.Color, from, to) : colour, size * .28), line);
        for (int head = 0; head < heads; head++)
        {
            var tip = to - along * (head * size * 1.1);
            var shape = new StreamGeometry();
            using (var path = shape.Open())
            {
                path.BeginFigure(tip, true);
                path.LineTo(tip - along * (size * 1.4) + across * (size * .7));
                path.LineTo(tip - along * (size * 1.4) - across * (size * .7));
            }
            context.DrawGeometry(colour, null, shape);
        }
    }

    private static LinearGradientBrush Rising(Color colour, Point from, Point to) =>
        new()
        {
            StartPoint = new RelativePoint(from, RelativeUnit.Absolute),
            EndPoint = new RelativePoint(to, RelativeUnit.Absolute),
            GradientStops = { new GradientStop(new Color(0, colour.R, colour.G, colour.B), .15), new GradientStop(colour, .8) },
        };
}
