using SkiaSharp;
using static System.FormattableString;
using Point = Zor.Desktop.Model.Point;

namespace Zor.Desktop;

/// <remarks>The small things that tell one level from the next.</remarks>
sealed partial class BuildingArtist
{
    /// <summary>An indoor pitch under ribs of light.</summary>
    private void DrawHall(double x, double y, double width, double depth)
    {
        const double high = 1.25;
        model.Box(x, y, width, depth, high, White, roof: White);
        for (var rib = 1; rib < 6; rib++)
        {
            double at = x + width * rib / 6;
            model.Line(club, 1, new(at, y, high), new(at, y + depth, high));
        }
        model.Face(
            Shade.Of("#FFE3A0"),
            new(x + .25, y + depth, .3),
            new(x + width - .25, y + depth, .3),
            new(x + width - .25, y + depth, .75),
            new(x + .25, y + depth, .75)
        );
    }

    private void DrawCones()
    {
        for (var cone = 0; cone < 4; cone++)
        {
            var (x, y) = Model.At(new(7 + cone * .6, 7.6 + cone % 2 * .8));
            sketch.Fill(Invariant($"M{x - 2.4} {y}L{x} {y - 6}L{x + 2.4} {y}Z"), Orange);
        }
    }

    private void DrawFlags(int count, double left, double front, double gap)
    {
        for (var flag = 0; flag < count; flag++)
        {
            var (x, y) = Model.At(new(left + flag * gap, front));
            sketch.Stroke(Invariant($"M{x} {y}V{y - 20}"), Shade.Of("#C9D6DB"), 1.5);
            sketch.Fill(Invariant($"M{x} {y - 20}l9 2.5v7l-9 -2.5z"), Shade.Lighter(club, .15));
        }
    }

    private void DrawDish(Point at, double size)
    {
        var (x, y) = Model.At(at);
        sketch.Stroke(Invariant($"M{x} {y + 9 * size}V{y}"), Shade.Of("#C9D6DB"), 2 * size);
        using (sketch.Place(x, y, size))
        {
            sketch.Canvas.RotateDegrees(-24);
            sketch.Fill("M-7.500 -2A7.500 4.200 0 1 1 7.500 -2A7.500 4.200 0 1 1 -7.500 -2Z", Shade.Of("#EAF1F3"));
        }
        sketch.Disc(x + 3 * size, y - 5.5 * size, 2 * size, Warning);
    }

    private void DrawMast(Point foot, double height)
    {
        var (x, y) = Model.At(foot);
        double top = y - height * 10;
        sketch.Stroke(Invariant($"M{x} {y}V{top}M{x - 3} {top + 7}H{x + 3}M{x - 2} {top + 12}H{x + 2}"), Shade.Of("#C9D6DB"), 1.2);
        sketch.Disc(x, top, 1.6, Warning);
    }

    private void DrawHelipad(double x, double y)
    {
        model.Ground(Shade.Of("#1B333C"), x - 1.4, y - 1.4, 2.8, 2.8);
        model.Line(Shade.Chalk, 1, [.. Circle(x, y, 1.05)]);
        model.Line(Shade.Chalk, 1.4, new(x - .4, y - .5), new(x - .4, y + .5));
        model.Line(Shade.Chalk, 1.4, new(x + .4, y - .5), new(x + .4, y + .5));
        model.Line(Shade.Chalk, 1.4, new(x - .4, y), new(x + .4, y));
        if (level < 10)
            return;
        var (left, top) = Model.At(new(x, y, .7));
        sketch.Fill(Invariant($"M{left - 7} {top}q0 -5 6 -5h4q4 0 4 4l12 -3v2l-12 4q-2 3 -7 3q-7 0 -7 -5z"), club);
        sketch.Fill(Invariant($"M{left - 6} {top - 1}q1 -3 5 -3v4h-5z"), Shade.Of("#CFE6F2"));
        sketch.Stroke(Invariant($"M{left - 12} {top - 9}L{left + 14} {top - 5}M{left + 1} {top - 5}V{top - 7}"), Shade.Of("#C9D6DB"), 1);
    }

    /// <summary>The screen over the entrance, lit in the club's colour.</summary>
    private void DrawScreen(double roof)
    {
        double foot = Math.Min(1.35, roof - 1.1),
            top = roof - .15;
        model.Face(Shade.Ink, new(3.9, 3.62, foot), new(5.9, 3.62, foot), new(5.9, 3.62, top), new(3.9, 3.62, top));
        model.Face(
            Shade.Lighter(club, .42),
            new(4, 3.63, foot + .08),
            new(5.8, 3.63, foot + .08),
            new(5.8, 3.63, top - .08),
            new(4, 3.63, top - .08)
        );
    }

    private void DrawFountain(double x, double y)
    {
        model.Face(Shade.Of("#C3D1D7"), [.. Circle(x, y, 1)]);
        model.Face(Shade.Of("#3FA7D6"), [.. Circle(x, y, .8)]);
        var (left, top) = Model.At(new(x, y));
        sketch.Stroke(Invariant($"M{left} {top}V{top - 9}M{left} {top - 9}q-4 1 -5 7M{left} {top - 9}q4 1 5 7"), Shade.Of("#D8F1FB"), 1);
    }

    private void DrawParasol(double x, double y)
    {
        var (left, top) = Model.At(new(x, y));
        sketch.Stroke(Invariant($"M{left} {top}V{top - 6}"), Shade.Of("#C9D6DB"), 1);
        sketch.Fill(Invariant($"M{left - 4.500} {top - 5}Q{left} {top - 11} {left + 4.500} {top - 5}Z"), Shade.Lighter(club, .2));
    }

    /// <summary>The sign that is seen from the motorway.</summary>
    private void DrawPylon(double x, double y)
    {
        model.Box(x - .2, y - .2, .4, .4, 3.4, Shade.Of("#5F737C"));
        var (left, top) = Model.At(new(x, y, 3.9));
        sketch.Disc(left, top, 7.5, Shade.Lighter(club, .1));
        sketch.Ring(left, top, 7.5, Shade.Chalk, 1.4);
        sketch.Disc(left, top, 2.6, Shade.Chalk);
    }

    /// <summary>A crane with its warning lights on, over a fenced pit where there is still room for one.</summary>
    private void DrawBuilders()
    {
        bool hasRoom = recipe.Kind switch
        {
            BuildingKind.Stadium => false,
            BuildingKind.Youth => level < 9,
            BuildingKind.ClubZone => level < 6,
            _ => level < 7,
        };
        if (hasRoom)
        {
            model.Ground(Shade.Of("#5A4630"), 6.9, 6.9, 2.7, 2.7);
            model.Ground(Shade.Of("#453522"), 7.3, 7.3, 1.9, 1.9);
            model.Line(Orange, 1.6, new(6.9, 6.9, .35), new(9.6, 6.9, .35), new(9.6, 9.6, .35), new(6.9, 9.6, .35));
            model.Box(7.5, 7.5, 1.1, 1.3, .6, Shade.Of("#8A6F4D"), roof: Shade.Of("#B59871"));
        }
        var (x, foot) = Model.At(hasRoom ? new(9.1, 7.4) : new(9.8, 8.6));
        double top = foot - 62;
        string yellow = "#F2C230";
        for (double rung = foot; rung > top + 6; rung -= 6)
            sketch.Stroke(Invariant($"M{x - 1.5} {rung}L{x + 1.5} {rung - 6}"), Shade.Of(yellow), .7);
        sketch.Stroke(Invariant($"M{x - 1.5} {foot}V{top}M{x + 1.5} {foot}V{top}"), Shade.Of(yellow), 1.1);
        sketch.Stroke(
            Invariant(
                $"M{x + 14} {top + 8}L{x - 52} {top - 6}M{x} {top - 8}L{x - 34} {top - 2}M{x} {top - 8}L{x + 14} {top + 8}M{x} {top + 5}V{top - 8}"
            ),
            Shade.Of(yellow),
            1.4
        );
        sketch.Stroke(Invariant($"M{x - 34} {top - 2}V{top + 26}"), Shade.Of("#C9D6DB"), .8);
        sketch.Fill(Invariant($"M{x - 38} {top + 26}h8v3h-8z"), Shade.Of("#B59871"));
        sketch.Fill(Invariant($"M{x + 11} {top + 7}h6v5h-6z"), Shade.Of("#5F737C"));
        sketch.Disc(x, top - 9, 1.8, Warning);
        sketch.Disc(x - 52, top - 7, 1.5, Warning);
    }

    private static IEnumerable<Point> Circle(double x, double y, double radius) =>
        Enumerable
            .Range(0, 20)
            .Select(step => step * Math.Tau / 20)
            .Select(angle => new Point(x + Math.Cos(angle) * radius, y + Math.Sin(angle) * radius));
}
