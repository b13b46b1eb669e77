/*
 * Joins two neighbouring columns of ties by drawing, for each earlier tie, a line to the middle of
 * the gap, up or down it, and on to the later tie.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The lines that lead from the ties of one round to those of the next.</summary>
public sealed class BracketLines(int from, int to) : Control
{
    public override void Render(DrawingContext context)
    {
        var pen = new Pen(Paint.Line, 2);
        double middle = Math.Round(Bounds.Width / 2);
        for (int tie = 0; tie < from; tie++)
        {
            // With 8 ties before 4, ties 2 and 3 both give 1 by whole-number division, so their
            // lines meet.
            double start = HeightOf(tie, from),
                end = HeightOf(tie * to / from, to);
            context.DrawLine(pen, new Point(0, start), new Point(middle, start));
            context.DrawLine(pen, new Point(middle, start), new Point(middle, end));
            context.DrawLine(pen, new Point(middle, end), new Point(Bounds.Width, end));
        }
    }

    private double HeightOf(int tie, int ties) => Math.Round((tie + .5) * Bounds.Height / ties);
}
