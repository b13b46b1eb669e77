/*
 * Projects points of a plot to pixels and paints simple solids from them. Face and Line send their
 * corners through Outline, which uses At, and the ground, blocks and pitches are built from those
 * two, so overriding them in a derived model changes these shapes too. Lamps and trees project
 * only their anchor and continue in pixels. There is no depth test: what is drawn later covers
 * what is there, so callers must go from back to front, that is, by rising x + y.
 */
using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>
/// Draws boxes, pitches, lamps and trees on a plot of ten by ten units, seen from above one corner and lit by a night sky.
/// </summary>
partial class Model(Sketch sketch)
{
    // The pixels of one unit of the plot, and the place of its far corner.
    private const double Unit = 10,
        Left = 95,
        Top = 64;

    private static readonly SKColor Night = Shade.Of("#06131C"),
        Sky = Shade.Of("#CFE6F2"),
        LitSide = Shade.Of("#E9C477"),
        UnlitSide = Shade.Of("#22333B"),
        Chalk = Shade.Of("#EAF5EC");

    protected static readonly SKColor Lit = Shade.Of("#FFE3A0"),
        Unlit = Shade.Of("#31464F");

    public readonly record struct Point(double X, double Y, double Z = 0);

    /// <summary>
    /// x runs down to the right, y down to the left and z straight up. The far corner (0, 0) lands
    /// on (95, 64), (10, 0) on (181.6, 114) and (10, 10) on (95, 164). SitePlan.At has the same
    /// factors already multiplied out, so both must change together or buildings no longer fit
    /// their plots.
    /// </summary>
    public static (double X, double Y) At(Point point) =>
        (Left + (point.X - point.Y) * .866 * Unit, Top + (point.X + point.Y) * .5 * Unit - point.Z * Unit);

    public virtual void Face(SKColor colour, params ReadOnlySpan<Point> corners)
    {
        using var path = Outline(corners);
        sketch.Fill(path, colour);
    }

    /// <summary>
    /// The outline is closed, so two corners give a single line and four give a frame.
    /// </summary>
    public virtual void Line(SKColor colour, double width, params ReadOnlySpan<Point> corners)
    {
        using var path = Outline(corners);
        sketch.Stroke(path, colour, width, .8);
    }

    /// <summary>A flat piece of ground.</summary>
    public void Ground(SKColor colour, double x, double y, double width, double depth) =>
        Face(colour, new(x, y), new(x + width, y), new(x + width, y + depth), new(x, y + depth));

    /// <summary>Draws a block with rows of windows on the two sides that can be seen.</summary>
    public virtual void Box(
        double x,
        double y,
        double width,
        double depth,
        double height,
        SKColor colour,
        double z = 0,
        int floors = 0,
        SKColor? roof = null
    )
    {
        double right = x + width,
            front = y + depth,
            top = z + height;
        // Only the walls at the largest y and the largest x and the roof face the viewer, so the
        // other sides are left out. The two walls get different shares of the night colour, which
        // makes the edge between them visible.
        Face(Shade.Mix(colour, Night, .34), new(x, front, z), new(right, front, z), new(right, front, top), new(x, front, top));
        Face(Shade.Mix(colour, Night, .58), new(right, y, z), new(right, front, z), new(right, front, top), new(right, y, top));
        Face(roof ?? Shade.Mix(colour, Sky, .12), new(x, y, top), new(right, y, top), new(right, front, top), new(x, front, top));
        for (var floor = 0; floor < floors; floor++)
        {
            // With a height of 2 and two floors, the windows reach from .32 to .74 and from 1.32
            // to 1.74 above z. Without floors the loop does not run, so there is no division by
            // zero.
            double sill = z + height * (floor + .32) / floors,
                lintel = sill + height * .42 / floors;
            // A wall 2 units wide gets windows at .25, .87 and 1.49. Which are lit follows from
            // place and floor alone, so a building looks the same each time it is drawn: on the
            // lowest floor .25 gives 1.75 and is lit, 2.11 gives 4.77 and is dark.
            for (var at = .25; at < width - .3; at += .62)
                Face(
                    (at * 7 + floor * 3) % 5 < 3.6 ? Lit : Unlit,
                    new(x + at, front, sill),
                    new(x + at + .36, front, sill),
                    new(x + at + .36, front, lintel),
                    new(x + at, front, lintel)
                );
            for (var at = .25; at < depth - .3; at += .62)
                Face(
                    (at * 5 + floor) % 4 < 2.4 ? LitSide : UnlitSide,
                    new(right, y + at, sill),
                    new(right, y + at + .36, sill),
                    new(right, y + at + .36, lintel),
                    new(right, y + at, lintel)
                );
        }
    }

    /// <summary>A marked pitch, mown in stripes.</summary>
    public void Pitch(double x, double y, double width, double depth, int stripes)
    {
        for (var stripe = 0; stripe < stripes; stripe++)
            Ground(Shade.Of(stripe % 2 == 1 ? "#2F8A4B" : "#37995A"), x + width * stripe / stripes, y, width / stripes, depth);
        const double edge = .25;
        double right = x + width,
            front = y + depth;
        Line(Chalk, 1, new(x + edge, y + edge), new(right - edge, y + edge), new(right - edge, front - edge), new(x + edge, front - edge));
        Line(Chalk, 1, new(x + width / 2, y + edge), new(x + width / 2, front - edge));
        // The closing side of the penalty area falls on the line at the edge of the pitch.
        Line(
            Chalk,
            1,
            new(x + edge, y + depth * .25),
            new(x + width * .16, y + depth * .25),
            new(x + width * .16, y + depth * .75),
            new(x + edge, y + depth * .75)
        );
        Line(
            Chalk,
            1,
            new(right - edge, y + depth * .25),
            new(x + width * .84, y + depth * .25),
            new(x + width * .84, y + depth * .75),
            new(right - edge, y + depth * .75)
        );
        // The circle is laid out on the plot and not in pixels, so the projection flattens it
        // along with the pitch. Both directions use the depth, which keeps it round on a long
        // pitch: a depth of 5 gives a radius of .7.
        Line(
            Chalk,
            1,
            [
                .. Enumerable
                    .Range(0, 16)
                    .Select(step => step * Math.Tau / 16)
                    .Select(angle => new Point(
                        x + width / 2 + Math.Cos(angle) * depth * .14,
                        y + depth / 2 + Math.Sin(angle) * depth * .14
                    )),
            ]
        );
    }

    public virtual void Lamp(double x, double y, double height)
    {
        var (left, top) = At(new(x, y, height));
        // Height does not move a point sideways, so only the vertical place of the foot is needed.
        var foot = At(new(x, y)).Y;
        sketch.Stroke(Invariant($"M{left} {foot}V{top}"), Shade.Of("#8CA0A8"), 1.4);
        using var glow = SKShader.CreateRadialGradient(
            new SKPoint((float)left, (float)top),
            (float)(Unit * 1.5),
            [Shade.Of("#FFFBE0").WithAlpha(191), Shade.Of("#FFF6C8").WithAlpha(56), Shade.Of("#FFF6C8").WithAlpha(0)],
            [0, .35f, 1],
            SKShaderTileMode.Clamp
        );
        // The square just holds the glow's circle of 15 pixels, and the glow is fully transparent
        // from that radius on, so the square's corners do not show.
        sketch.Fill(Invariant($"M{left - Unit * 1.5} {top - Unit * 1.5}h{Unit * 3}v{Unit * 3}h{-Unit * 3}z"), glow);
        sketch.Fill(Invariant($"M{left - Unit * .42} {top - Unit * .24}h{Unit * .84}v{Unit * .44}h{-Unit * .84}z"), Shade.Of("#FDFBE8"));
    }

    public virtual void Tree(double x, double y, double size = 1)
    {
        var (left, foot) = At(new(x, y));
        // The centre is as far above the foot as the crown's half height, so the crown rests on
        // the ground. The smaller, brighter oval goes on top of it, a little to the left.
        Leaves(left, foot - Unit * .62 * size, .42 * size, .62 * size, "#1D5136");
        Leaves(left - Unit * .1 * size, foot - Unit * .75 * size, .24 * size, .4 * size, "#2B7049");
    }

    private void Leaves(double x, double y, double wide, double high, string colour)
    {
        using var crown = new SKPath();
        crown.AddOval(new SKRect((float)(x - wide * Unit), (float)(y - high * Unit), (float)(x + wide * Unit), (float)(y + high * Unit)));
        sketch.Fill(crown, Shade.Of(colour));
    }

    /// <summary>
    /// The caller owns the path and has to dispose of it.
    /// </summary>
    private static SKPath Outline(ReadOnlySpan<Point> corners)
    {
        var path = new SKPath();
        for (var corner = 0; corner < corners.Length; corner++)
        {
            var (x, y) = At(corners[corner]);
            if (corner == 0)
                path.MoveTo((float)x, (float)y);
            else
                path.LineTo((float)x, (float)y);
        }
        path.Close();
        return path;
    }
}
