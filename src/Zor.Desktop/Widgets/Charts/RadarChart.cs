using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Six to eight abilities around a centre, as one filled shape. A second player can be compared by a dashed outline.</summary>
public class RadarChart : Chart
{
    private const double Tip = 16,
        Gap = 5;
    private const int Rings = 5;

    private IReadOnlyList<string> points = [];
    private IReadOnlyList<GraphLine> shapes = [];

    /// <summary>The value of the outer ring.</summary>
    public double Most { get; set; } = 100;

    public void Show(IReadOnlyList<string> points, IReadOnlyList<GraphLine> shapes)
    {
        (this.points, this.shapes) = (points, shapes);
        InvalidateVisual();
    }

    protected override Size MeasureOverride(Size availableSize) => new(240, 200);

    public override void Render(DrawingContext context)
    {
        // The names stand beside the shape. So it can be almost as high as its place, but needs room at the sides.
        var names = points.Select((_, i) => Label(i)).ToList();
        double beside = names.Select(name => Wide(name) + Tip).DefaultIfEmpty(0).Max();
        double radius = Math.Max(10, Math.Min(Bounds.Height / 2 - Tip - SmallText * 1.5, Bounds.Width / 2 - beside));
        var centre = new Rect(Bounds.Size).Center;
        var grid = new Pen(Paint.Line, 1);
        if (points.Count == 0)
        {
            context.DrawEllipse(Paint.Stripe, grid, centre, radius, radius);
            return;
        }
        for (int ring = Rings; ring > 0; ring--)
            context.DrawGeometry(ring == Rings ? Paint.Stripe : null, grid, Shape(centre, radius, _ => Most * ring / Rings));
        for (int i = 0; i < points.Count; i++)
        {
            context.DrawLine(grid, centre, At(centre, radius, i, Most));
            WriteName(context, centre, At(centre, radius + Tip, i, Most), names[i]);
        }
        foreach (var (i, shape) in shapes.Index().Reverse())
        {
            if (i == 0)
                DrawFilled(context, centre, radius, shape);
            else
                context.DrawGeometry(
                    null,
                    new Pen(shape.Colour ?? Paint.T3, 1.5, new DashStyle([3, 3], 0)),
                    Shape(centre, radius, point => Value(shape, point))
                );
        }
    }

    private void DrawFilled(DrawingContext context, Point centre, double radius, GraphLine shape)
    {
        var outline = Shape(centre, radius, point => Value(shape, point));
        using (context.PushOpacity(.42))
            context.DrawGeometry(shape.Colour ?? Paint.Club, null, outline);
        context.DrawGeometry(null, new Pen(shape.Colour ?? Paint.ClubText, 2.5, lineJoin: PenLineJoin.Round), outline);
        for (int i = 0; i < points.Count; i++)
            context.DrawEllipse(Paint.Chalk, null, At(centre, radius, i, Value(shape, i)), 3.5, 3.5);
    }

    private (FormattedText Words, FormattedText? Value) Label(int point) =>
        (
            Write(points[point], Paint.T2),
            shapes.Count > 0 ? Write(Short(shapes[0].Points[point].Y), Paint.Chalk, weight: FontWeight.Bold) : null
        );

    private static double Wide((FormattedText Words, FormattedText? Value) name) =>
        name.Words.Width + (name.Value is { } value ? Gap + value.Width : 0);

    private static void WriteName(DrawingContext context, Point centre, Point at, (FormattedText Words, FormattedText? Value) name)
    {
        double side =
            Math.Abs(at.X - centre.X) < 8 ? .5
            : at.X > centre.X ? 0
            : 1;
        var start = new Point(at.X - Wide(name) * side, at.Y);
        Draw(context, name.Words, start, 0);
        if (name.Value is { } value)
            Draw(context, value, start + new Vector(name.Words.Width + Gap, 0), 0);
    }

    private double Value(GraphLine shape, int point) => Math.Clamp(shape.Points[point].Y, 0, Most);

    private Point At(Point centre, double radius, int point, double value)
    {
        double angle = point * 2 * Math.PI / points.Count;
        return centre + new Vector(Math.Sin(angle), -Math.Cos(angle)) * (radius * value / Most);
    }

    private StreamGeometry Shape(Point centre, double radius, Func<int, double> value)
    {
        var shape = new StreamGeometry();
        using var pen = shape.Open();
        pen.BeginFigure(At(centre, radius, 0, value(0)), true);
        for (int i = 1; i < points.Count; i++)
            pen.LineTo(At(centre, radius, i, value(i)));
        pen.EndFigure(true);
        return shape;
    }
}
