using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Draws what a side has done, at the place where it did it: ways of the ball as arrows, fouls that cost a card as cards, everything else
/// as dots.
/// </summary>
public sealed class AnalysisPitch : Control
{
    // The sides of the pitch stay as they are when the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    /// <summary>With more marks than this, each is drawn half transparent so that the others show through.</summary>
    private const int Crowded = 120;

    private const double Head = 7,
        Dot = 5.5,
        Mesh = 7;

    public AnalysisPitch() => (ClipToBounds, IsHitTestVisible) = (true, false);

    public IReadOnlyList<StatsMark> Marks { get; set; } = [];

    public IImage? Heat { get; set; }

    public PitchFrame Frame { get; set; }

    public override void Render(DrawingContext context)
    {
        if (Heat != null)
            context.DrawImage(Heat, new Rect(Bounds.Size));
        if (Frame.GoalNet is { Width: > 0 } net)
            DrawGoal(context, net);
        using var faint = context.PushOpacity(Marks.Count > Crowded ? .7 : 1);
        foreach (var kind in Marks.GroupBy(StatsColours.Of))
        {
            double thick = Marks.Count > Crowded ? 1.4 : 2.2;
            Pen pen = new(kind.Key, thick),
                edge = new(Paint.Ink, thick + 2);
            foreach (var mark in kind)
            {
                if (mark.to != null)
                {
                    // A dark edge makes the arrow stand out from the grass.
                    DrawArrow(context, edge, Frame.At(mark.from), Frame.EndOf(mark));
                    DrawArrow(context, pen, Frame.At(mark.from), Frame.EndOf(mark));
                }
                else if (mark.card is IncidentType.YellowCard or IncidentType.SecondYellowCard or IncidentType.RedCard)
                {
                    context.DrawRectangle(
                        kind.Key,
                        new Pen(Paint.Ink),
                        new Rect(Frame.At(mark.from) - new Vector(Dot * .8, Dot * 1.2), new Size(Dot * 1.6, Dot * 2.4)),
                        1.5,
                        1.5
                    );
                }
                else
                {
                    context.DrawEllipse(kind.Key, new Pen(Paint.Ink), Frame.At(mark.from), Dot, Dot);
                }
            }
        }
    }

    private static void DrawGoal(DrawingContext context, Rect net)
    {
        var mesh = new Pen(new SolidColorBrush(Paint.Chalk.Color, .3));
        for (double x = net.Left + Mesh; x < net.Right; x += Mesh)
            context.DrawLine(mesh, new Point(x, net.Top), new Point(x, net.Bottom));
        for (double y = net.Bottom - Mesh; y > net.Top; y -= Mesh)
            context.DrawLine(mesh, new Point(net.Left, y), new Point(net.Right, y));
        context.DrawRectangle(null, new Pen(Paint.Chalk, 3), net, 3, 3);
    }

    private static void DrawArrow(DrawingContext context, Pen pen, Point from, Point to)
    {
        context.DrawLine(pen, from, to);
        Vector way = to - from;
        if (way.Length < Head)
            return;
        Vector back = way.Normalize() * -Head,
            aside = new Vector(-back.Y, back.X) * .55;
        context.DrawLine(pen, to, to + back + aside);
        context.DrawLine(pen, to, to + back - aside);
    }
}
