using System.Globalization;
using Avalonia;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>Draws on a pitch seen from above, in metres from the centre spot.</summary>
public readonly struct PitchCanvas(DrawingContext context, Point centre, double zoom)
{
    /// <summary>How many metres up the picture the ball is drawn for each metre that it is above the ground.</summary>
    private const double Lift = .6;

    public DrawingContext Context => context;

    /// <summary>Units of the window per metre.</summary>
    public double Zoom => zoom;

    public Point At(double x, double y) => new(centre.X + x * zoom, centre.Y + y * zoom);

    /// <summary>Where a place appears in the window. The higher it is above the ground, the further up it is drawn.</summary>
    public Point At(v3d pos) => At(pos.vx, pos.vy - pos.vz * Lift);

    public Rect Box(double x0, double y0, double x1, double y1) =>
        new(At(Math.Min(x0, x1), Math.Min(y0, y1)), At(Math.Max(x0, x1), Math.Max(y0, y1)));

    /// <summary>Draws a player with his number and the way that he faces: 0 is up, a quarter turn is right.</summary>
    public void Man(v3d pos, float heading, string number, IBrush shirt, IBrush text)
    {
        double radius = Math.Max(9, zoom * 1.05);
        var at = At(pos.vx, pos.vy);
        var ahead = new Vector(Math.Sin(heading), -Math.Cos(heading));
        var side = new Vector(-ahead.Y, ahead.X);
        var nose = new StreamGeometry();
        using (var pen = nose.Open())
        {
            pen.BeginFigure(at + ahead * radius * 1.6, true);
            pen.LineTo(at + ahead * radius * .7 + side * radius * .72);
            pen.LineTo(at + ahead * radius * .7 - side * radius * .72);
            pen.EndFigure(true);
        }
        context.DrawGeometry(Paint.Chalk, null, nose);
        context.DrawEllipse(shirt, new Pen(Paint.Chalk, Math.Max(1.5, radius * .14)), at, radius, radius);
        Write(number, at, radius * 1.05, text, 700);
    }

    /// <summary>Draws the ball above its shadow. The further apart they are, the higher it flies.</summary>
    public void Ball(v3d pos)
    {
        double radius = Math.Max(4, zoom * .45);
        using (context.PushOpacity(.45))
            context.DrawEllipse(Paint.Ink, null, At(pos.vx, pos.vy) + new Vector(0, radius * .4), radius, radius * .7);
        double size = radius * (1 + Math.Min(pos.vz, 12) * .05);
        context.DrawEllipse(Paint.Chalk, new Pen(Paint.Ink, 1), At(pos), size, size);
    }

    public void Path(ReadOnlySpan<v3d> points, IBrush colour, double thickness, bool dashed = false)
    {
        if (points.Length < 2)
            return;
        var way = new StreamGeometry();
        using (var pen = way.Open())
        {
            pen.BeginFigure(At(points[0]), false);
            foreach (var point in points[1..])
                pen.LineTo(At(point));
            pen.EndFigure(false);
        }
        context.DrawGeometry(
            null,
            new Pen(colour, thickness, dashed ? new DashStyle([4, 3], 0) : null, PenLineCap.Round, PenLineJoin.Round),
            way
        );
    }

    /// <summary>Draws an area of the ground with these corners.</summary>
    public void Area(ReadOnlySpan<v3d> corners, IBrush colour)
    {
        var area = new StreamGeometry();
        using (var pen = area.Open())
        {
            pen.BeginFigure(At(corners[0]), true);
            foreach (var corner in corners[1..])
                pen.LineTo(At(corner));
            pen.EndFigure(true);
        }
        context.DrawGeometry(colour, null, area);
    }

    /// <summary>Draws a square around a place.</summary>
    /// <param name="half">Metres from its middle to a side.</param>
    public void Frame(v3d pos, float half, IBrush colour) =>
        context.DrawRectangle(new Pen(colour, 2), Box(pos.vx - half, pos.vy - half, pos.vx + half, pos.vy + half));

    public void Dot(v3d pos, IBrush colour, double radius) => context.DrawEllipse(colour, null, At(pos), radius, radius);

    /// <summary>Draws a circle with a cross, for places where something goes to.</summary>
    public void Target(v3d pos, IBrush colour)
    {
        var at = At(pos.vx, pos.vy);
        double radius = Math.Max(7, zoom * .9);
        var pen = new Pen(colour, 2);
        context.DrawEllipse(null, pen, at, radius, radius);
        foreach (var way in new[] { new Vector(1, 0), new Vector(0, 1) })
            context.DrawLine(pen, at - way * radius * 1.5, at + way * radius * 1.5);
    }

    /// <summary>Draws a small sign with a word beside a place.</summary>
    public void Sign(v3d pos, string words, Vector away)
    {
        var text = Words(words, 12, Paint.Chalk, 600);
        var at = At(pos) + away;
        var plate = new Rect(at.X - text.Width / 2 - 6, at.Y - 10, text.Width + 12, 20);
        context.DrawRectangle(Paint.OverScene, null, plate, 4, 4);
        context.DrawText(text, new Point(plate.X + 6, plate.Center.Y - text.Height / 2));
    }

    private void Write(string words, Point middle, double size, IBrush colour, int weight)
    {
        var text = Words(words, size, colour, weight);
        context.DrawText(text, middle - new Vector(text.Width / 2, text.Height / 2));
    }

    private static FormattedText Words(string words, double size, IBrush colour, int weight) =>
        new(
            words,
            CultureInfo.CurrentCulture,
            FlowDirection.LeftToRight,
            new Typeface(FontFamily.Default, weight: (FontWeight)weight),
            size,
            colour
        );
}
