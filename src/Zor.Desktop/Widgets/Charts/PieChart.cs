using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A pie chart, which begins at the top and goes clockwise. Values of 0 or less have no slice.</summary>
public class PieChart : Chart
{
    /// <summary>The size of the hole in the middle, as a part of the radius.</summary>
    private const double Hole = .56;

    private IReadOnlyList<ChartPart> parts = [];

    public IReadOnlyList<ChartPart> Parts
    {
        get => parts;
        set
        {
            parts = value;
            InvalidateVisual();
        }
    }

    protected override Size MeasureOverride(Size availableSize) => new(160, 160);

    public override void Render(DrawingContext context)
    {
        double outer = Math.Min(Bounds.Width, Bounds.Height) / 2,
            thick = outer * (1 - Hole),
            radius = outer - thick / 2,
            total = parts.Sum(Share);
        var centre = new Rect(Bounds.Size).Center;
        if (total <= 0 || parts.Count(part => Share(part) > 0) == 1)
        {
            context.DrawEllipse(
                null,
                new Pen(parts.FirstOrDefault(part => Share(part) > 0)?.Colour ?? Paint.Field, thick),
                centre,
                radius,
                radius
            );
            return;
        }
        double turned = 0;
        foreach (var part in parts.Where(part => Share(part) > 0))
        {
            double angle = Share(part) / total * 2 * Math.PI;
            context.DrawGeometry(
                part.Colour,
                new Pen(Paint.Panel, 2, lineJoin: PenLineJoin.Round),
                Slice(centre, outer, outer * Hole, turned, angle)
            );
            turned += angle;
        }
    }

    private static double Share(ChartPart part) => double.IsFinite(part.Value) ? Math.Max(0, part.Value) : 0;

    private static StreamGeometry Slice(Point centre, double outer, double inner, double start, double angle)
    {
        Point At(double radius, double turn) => centre + new Vector(Math.Sin(turn), -Math.Cos(turn)) * radius;
        var slice = new StreamGeometry();
        using var pen = slice.Open();
        bool large = angle > Math.PI;
        pen.BeginFigure(At(outer, start), true);
        pen.ArcTo(At(outer, start + angle), new Size(outer, outer), 0, large, SweepDirection.Clockwise);
        pen.LineTo(At(inner, start + angle));
        pen.ArcTo(At(inner, start), new Size(inner, inner), 0, large, SweepDirection.CounterClockwise);
        pen.EndFigure(true);
        return slice;
    }
}
