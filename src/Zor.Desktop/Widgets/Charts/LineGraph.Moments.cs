using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

public partial class LineGraph
{
    private const double MomentRow = 18,
        FlagGap = 5;

    /// <summary>Times that are marked in the graph, each with a name and a line down to the axis.</summary>
    public IReadOnlyList<(double X, string Name)> Moments { get; set; } = [];

    /// <summary>The time that the user is looking at. It is marked on the first line.</summary>
    public double? Chosen
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    /// <summary>Places the names beside their lines like flags. They use as few rows as possible without covering each other.</summary>
    private List<(double X, FormattedText Name, bool IsLeft, int Row)> PlaceMoments(Rect room)
    {
        List<(double, FormattedText, bool, int)> placed = [];
        List<double> ends = [];
        foreach (var (time, words) in Moments)
        {
            var name = Write(words, Paint.T2);
            double x = At(room, time, 0).X;
            bool isLeft = x + FlagGap + name.Width > Bounds.Width;
            double start = isLeft ? x - FlagGap - name.Width : x;
            int row = ends.FindIndex(end => end < start);
            if (row < 0)
            {
                row = ends.Count;
                ends.Add(0);
            }
            ends[row] = isLeft ? x : x + 2 * FlagGap + name.Width;
            placed.Add((x, name, isLeft, row));
        }
        return placed;
    }

    private void DrawMoments(DrawingContext context, Rect room, List<(double X, FormattedText Name, bool IsLeft, int Row)> moments)
    {
        var pole = new Pen(Paint.T3, 1);
        foreach (var (x, name, isLeft, row) in moments)
        {
            double top = Above + row * MomentRow,
                line = Math.Round(x) + .5;
            context.DrawLine(pole, new Point(line, top - MomentRow / 2 + 2), new Point(line, room.Bottom));
            Draw(context, name, new Point(isLeft ? x - FlagGap : x + FlagGap, top), isLeft ? 1 : 0);
        }
    }

    private void MarkChosen(DrawingContext context, Rect room, GraphLine line, double time)
    {
        if (time < line.Points[0].X || time > line.Points[^1].X)
            return;
        int next = Math.Max(1, line.Points.Index().First(point => point.Item.X >= time).Index);
        var (from, to) = (line.Points[next - 1], line.Points[next]);
        double part = to.X > from.X ? (time - from.X) / (to.X - from.X) : 0;
        var at = At(room, time, from.Y + (to.Y - from.Y) * part);
        context.DrawLine(new Pen(Paint.Chalk, 1.5), new Point(at.X, room.Top), new Point(at.X, room.Bottom));
        context.DrawEllipse(Paint.Chalk, new Pen(line.Colour ?? Paint.ClubText, 2), at, 6, 6);
    }
}
