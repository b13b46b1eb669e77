using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Up to four lines with a common axis. The last point of each line is marked, and the area below the first one is coloured.
/// </summary>
public partial class LineGraph : Chart
{
    private const double Right = 14,
        Above = 10,
        Below = 24,
        Beside = 8,
        LabelGap = 24;

    private readonly HashSet<string> hidden = [];
    private IReadOnlyList<GraphLine> lines = [];
    private AxisScale scale = new(0, 1);

    public IReadOnlyList<GraphLine> Lines => lines;

    /// <summary>The lowest and the highest value on the horizontal axis.</summary>
    public (double From, double To) View { get; private set; } = (0, 1);

    public AxisScale Scale => scale;

    /// <summary>Whether low values are at the top, as for places in a league.</summary>
    public bool IsReversed { get; init; }

    public bool HasArea { get; init; } = true;

    /// <summary>Whether every point is marked, not just the last one.</summary>
    public bool HasDots { get; init; }

    /// <summary>The values that are written at the side. If there are none, round values are chosen.</summary>
    public IReadOnlyList<double>? ValueMarks { get; set; }

    /// <summary>The least width for the values at the side. Graphs above each other are aligned by it.</summary>
    public double Side { get; init; } = 44;

    /// <summary>Whether the name of each line is written at its end, for graphs without a legend.</summary>
    public bool HasNames { get; set; }

    public Func<double, string> WriteValue { get; set; } = Short;

    /// <summary>The texts below the graph, from left to right. Texts that would touch others are left out.</summary>
    public IReadOnlyList<(double X, string Text)> Labels { get; set; } = [];

    /// <summary>Shows lines. The horizontal axis reaches from the first to the last point, unless a view is given.</summary>
    public void Show(IReadOnlyList<GraphLine> lines, AxisScale scale, (double From, double To)? view = null)
    {
        this.lines = lines;
        this.scale = scale.Span > 0 ? scale : scale with { Span = 1 };
        hidden.Clear();
        var points = lines.SelectMany(line => line.Points).Select(point => point.X).DefaultIfEmpty(0).ToList();
        View = view ?? (points.Min(), points.Max());
        InvalidateVisual();
    }

    public void Hide(string name)
    {
        hidden.Add(name);
        InvalidateVisual();
    }

    public bool IsHidden(string name) => hidden.Contains(name);

    protected override Size MeasureOverride(Size availableSize) => new(0, 120);

    public override void Render(DrawingContext context)
    {
        context.FillRectangle(Paint.None, new Rect(Bounds.Size));
        var marks = (ValueMarks ?? [.. scale.Marks()]).Select(value => (value, Write(WriteValue(value), Paint.T3))).ToList();
        double left = Math.Max(Side, marks.Select(mark => mark.Item2.Width + Beside).DefaultIfEmpty(0).Max());
        var shown = lines.Where(line => line.Points.Count > 0 && !hidden.Contains(line.Name)).ToList();
        double right = HasNames ? shown.Select(line => Write(line.Name, Paint.T2).Width + Beside).DefaultIfEmpty(0).Max() + Right : Right;
        var room = new Rect(
            left,
            Above,
            Math.Max(1, Bounds.Width - left - right),
            Math.Max(1, Bounds.Height - Above - (Labels.Count > 0 ? Below : 4))
        );
        var moments = PlaceMoments(room);
        double above = moments.Select(moment => moment.Row + 1).DefaultIfEmpty().Max() * MomentRow;
        room = new Rect(room.Left, room.Top + above, room.Width, Math.Max(1, room.Height - above));
        DrawMarks(context, room, marks);
        DrawLabels(context, room);
        DrawMoments(context, room, moments);
        foreach (var line in shown.AsEnumerable().Reverse())
            DrawLine(context, room, line, HasArea && line == lines[0]);
        if (Chosen is { } chosen && shown.Count > 0)
            MarkChosen(context, room, shown[0], chosen);
        if (HasNames)
            WriteNames(context, room, shown);
    }

    private void DrawMarks(DrawingContext context, Rect room, IEnumerable<(double Value, FormattedText Text)> marks)
    {
        var dots = new Pen(Paint.Line, 1, new DashStyle([2, 5], 0));
        foreach (var (value, text) in marks)
        {
            double y = Math.Round(At(room, 0, value).Y) + .5;
            context.DrawLine(dots, new Point(room.Left, y), new Point(room.Right + 6, y));
            Draw(context, text, new Point(room.Left - Beside, y), 1);
        }
    }

    // If there is no room for all texts, only every second, third and so on is written. The first one begins at its point, so it needs half
    // as much room again.
    private void DrawLabels(DrawingContext context, Rect room)
    {
        if (Labels.Count == 0)
            return;
        var texts = Labels.Select(label => Write(label.Text, Paint.T3)).ToList();
        double apart = Labels.Count > 1 ? (At(room, Labels[^1].X, 0).X - At(room, Labels[0].X, 0).X) / (Labels.Count - 1) : room.Width;
        int step = Math.Max(1, (int)Math.Ceiling((texts.Max(text => text.Width) * 1.5 + LabelGap) / Math.Max(apart, 1)));
        for (int i = 0; i < Labels.Count; i += step)
        {
            double at = At(room, Labels[i].X, 0).X,
                half = texts[i].Width / 2;
            // The outer texts stay inside the graph, and the others are centred below their points.
            Draw(
                context,
                texts[i],
                new Point(at, Bounds.Height),
                at - half < room.Left ? 0
                    : at + half > room.Right + Right ? 1
                    : .5,
                1
            );
        }
    }

    private void DrawLine(DrawingContext context, Rect room, GraphLine line, bool area)
    {
        var colour = line.Colour ?? Paint.ClubText;
        var points = line.Points.Select(point => At(room, point.X, point.Y)).ToList();
        if (area && points.Count > 1)
            context.DrawGeometry(
                Fading(line.Colour ?? Paint.Club),
                null,
                Path([new Point(points[0].X, room.Bottom), .. points, new Point(points[^1].X, room.Bottom)], true)
            );
        context.DrawGeometry(
            null,
            new Pen(colour, line.IsQuiet ? 1.5 : 2.5, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round),
            Path(points, false)
        );
        if (line.IsQuiet)
            return;
        if (HasDots)
        {
            foreach (var point in points)
                context.DrawEllipse(colour, null, point, 3, 3);
        }
        context.DrawEllipse(Paint.Chalk, new Pen(colour, 2), points[^1], 5, 5);
    }

    // Writes the names at the ends of the lines from the top down, so that none covers another.
    private void WriteNames(DrawingContext context, Rect room, IEnumerable<GraphLine> shown)
    {
        double free = double.NegativeInfinity;
        foreach (
            var (end, line) in shown.Select(line => (At(room, line.Points[^1].X, line.Points[^1].Y), line)).OrderBy(named => named.Item1.Y)
        )
        {
            var name = Write(line.Name, line.Colour ?? Paint.ClubText, weight: FontWeight.SemiBold);
            double y = Math.Max(end.Y, free);
            free = y + name.Height;
            Draw(context, name, new Point(end.X + Beside + 4, y), 0);
        }
    }

    private Point At(Rect room, double x, double y)
    {
        double across = View.To > View.From ? (x - View.From) / (View.To - View.From) : .5,
            up = scale.Part(y);
        return new(room.Left + across * room.Width, IsReversed ? room.Top + up * room.Height : room.Bottom - up * room.Height);
    }

    private static StreamGeometry Path(IReadOnlyList<Point> points, bool closed)
    {
        var path = new StreamGeometry();
        using var pen = path.Open();
        pen.BeginFigure(points[0], closed);
        foreach (var point in points.Skip(1))
            pen.LineTo(point);
        pen.EndFigure(closed);
        return path;
    }

    private static LinearGradientBrush Fading(ISolidColorBrush colour) =>
        new()
        {
            StartPoint = RelativePoint.TopLeft,
            EndPoint = new RelativePoint(0, 1, RelativeUnit.Relative),
            GradientStops =
            {
                new GradientStop(colour.Color, 0),
                new GradientStop(new Color(0, colour.Color.R, colour.Color.G, colour.Color.B), 1),
            },
            Opacity = .5,
        };
}
