using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The pitch from above, x to the right and y down, as large as its place allows. What happens on it is drawn by <see cref="Picture"/>.
/// </summary>
public class PitchView : Control
{
    // The sides of the pitch stay as they are when the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    private const double GoalLine = 52,
        Touchline = 39;

    /// <summary>The ground that is always in view, in metres round the centre spot.</summary>
    public Rect Ground { get; init; } = new(-55, -41, 110, 82);

    /// <summary>From where to where nothing covers the view. The ground stands there if it has room, so that both goals can be seen.</summary>
    public (double From, double To) Clear { get; set; }

    /// <summary>Whether the boards round the pitch are drawn.</summary>
    public bool ShowBoards { get; init; }

    /// <summary>The pattern of the grass.</summary>
    public int Mowing { get; set; }

    /// <summary>Draws players, ball and whatever else there is, each time that the view is drawn.</summary>
    public Action<PitchCanvas>? Picture { get; set; }

    private double Zoom => Math.Min(Bounds.Width / Ground.Width, Bounds.Height / Ground.Height);

    private Point Centre
    {
        get
        {
            var (across, down) = new Rect(Bounds.Size).Center;
            double half = Ground.Width / 2 * Zoom;
            if (Clear.To - Clear.From >= 2 * half)
                across = Math.Max(Clear.From + half, Math.Min(across, Clear.To - half));
            // What covers the view changes sides in languages that are written from right to left.
            if (FlowDirection == FlowDirection.RightToLeft)
                across = Bounds.Width - across;
            return new Point(across, down) - (Vector)Ground.Center * Zoom;
        }
    }

    /// <summary>The place on the pitch under a point of the view.</summary>
    public v3d PlaceAt(Point point)
    {
        Vector from = (point - Centre) / Zoom;
        return new((float)from.X, (float)from.Y);
    }

    public override void Render(DrawingContext context)
    {
        var canvas = new PitchCanvas(context, Centre, Zoom);
        using var clip = context.PushClip(new RoundedRect(new Rect(Bounds.Size), 6));
        context.FillRectangle(Paint.TurfRound, new Rect(Bounds.Size));
        DrawGrass(canvas);
        DrawLines(canvas);
        Picture?.Invoke(canvas);
    }

    private void DrawGrass(PitchCanvas canvas)
    {
        var grass = canvas.Box(-GoalLine - 2.5, -Touchline - 2, GoalLine + 2.5, Touchline + 2);
        canvas.Context.FillRectangle(
            new RadialGradientBrush
            {
                RadiusX = new RelativeScalar(.75, RelativeUnit.Relative),
                RadiusY = new RelativeScalar(.75, RelativeUnit.Relative),
                GradientStops = { new GradientStop(Paint.Turf.Color, 0), new GradientStop(Paint.TurfEdge.Color, 1) },
            },
            grass
        );
        using var faint = canvas.Context.PushOpacity(.035);
        using var mown = canvas.Context.PushClip(canvas.Box(-GoalLine, -Touchline, GoalLine, Touchline));
        foreach (var part in MowingPattern.Of(Mowing))
            canvas.Area([.. part.Select(corner => new v3d(corner.X, corner.Y))], Paint.Chalk);
    }

    private void DrawLines(PitchCanvas canvas)
    {
        var context = canvas.Context;
        // All lines are one shape. Otherwise they would be brighter where two of them meet.
        var lines = new GeometryGroup
        {
            Children =
            {
                new RectangleGeometry(canvas.Box(-GoalLine, -Touchline, GoalLine, Touchline)),
                new LineGeometry(canvas.At(0, -Touchline), canvas.At(0, Touchline)),
                new EllipseGeometry(canvas.Box(-9.15, -9.15, 9.15, 9.15)),
            },
        };
        using (context.PushOpacity(.55))
        {
            context.DrawEllipse(Paint.Chalk, null, canvas.At(0, 0), .25 * Zoom, .25 * Zoom);
            foreach (double end in new[] { -1, 1 })
            {
                lines.Children.Add(new RectangleGeometry(canvas.Box(end * GoalLine, -20.15, end * 35.5, 20.15)));
                lines.Children.Add(new RectangleGeometry(canvas.Box(end * GoalLine, -9.15, end * 46.5, 9.15)));
                lines.Children.Add(ArcBefore(canvas, end));
                context.DrawEllipse(Paint.Chalk, null, canvas.At(end * 41, 0), .25 * Zoom, .25 * Zoom);
            }
            context.DrawGeometry(null, new Pen(Paint.Chalk, Math.Max(1, Zoom * .12)), lines);
        }
        foreach (double end in new[] { -1, 1 })
            DrawGoal(canvas, end);
        if (!ShowBoards)
            return;
        using var dim = context.PushOpacity(.8);
        context.DrawRectangle(new Pen(Paint.T3, Math.Max(1.5, Zoom * .2)), canvas.Box(-55.7, -47.3, 55.7, 42.7));
    }

    /// <summary>The part of the circle round the penalty spot that lies outside of the box.</summary>
    private StreamGeometry ArcBefore(PitchCanvas canvas, double end)
    {
        double side = Math.Sqrt(9.15 * 9.15 - 5.5 * 5.5);
        var arc = new StreamGeometry();
        using var pen = arc.Open();
        pen.BeginFigure(canvas.At(end * 35.5, -side * end), false);
        pen.ArcTo(canvas.At(end * 35.5, side * end), new Size(9.15 * Zoom, 9.15 * Zoom), 0, false, SweepDirection.CounterClockwise);
        pen.EndFigure(false);
        return arc;
    }

    private void DrawGoal(PitchCanvas canvas, double end)
    {
        var net = canvas.Box(end * GoalLine, -3.66, end * 53.8, 3.66);
        using (canvas.Context.PushOpacity(.22))
            canvas.Context.FillRectangle(Paint.Chalk, net);
        canvas.Context.DrawRectangle(new Pen(Paint.Chalk, Math.Max(1, Zoom * .1)), net);
        canvas.Context.DrawLine(
            new Pen(Paint.Chalk, Math.Max(2, Zoom * .3)),
            canvas.At(end * GoalLine, -3.66),
            canvas.At(end * GoalLine, 3.66)
        );
    }
}
