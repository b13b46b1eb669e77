using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>What a side has done, where it did it: ways of the ball as arrows, everything else as dots.</summary>
public sealed class AnalysisPitch : Control
{
    // Its sides do not change where the layout runs from right to left.
    protected override bool BypassFlowDirectionPolicies => true;

    /// <summary>From so many marks on each lets the others through.</summary>
    private const int Crowded = 120;

    private const double Head = 7,
        Dot = 5.5;

    public AnalysisPitch() => (ClipToBounds, IsHitTestVisible) = (true, false);

    public IReadOnlyList<StatsMark> Marks { get; set; } = [];

    public IImage? Heat { get; set; }

    public override void Render(DrawingContext context)
    {
        if (Heat != null)
            context.DrawImage(Heat, new Rect(Bounds.Size));
        using var faint = context.PushOpacity(Marks.Count > Crowded ? .7 : 1);
        foreach (var kind in Marks.GroupBy(StatsColours.Of))
        {
            var pen = new Pen(kind.Key, Marks.Count > Crowded ? 1.4 : 2.2);
            foreach (var mark in kind)
            {
                if (mark.to is { } to)
                    DrawArrow(context, pen, At(mark.from), At(to));
                else
                    context.DrawEllipse(kind.Key, new Pen(Paint.Ink), At(mark.from), Dot, Dot);
            }
        }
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

    private Point At(v3d place) =>
        new(Bounds.Width * (place.vx / cSoccerEngine.pitchLength + .5), Bounds.Height * (place.vy / cSoccerEngine.pitchWidth + .5));
}
