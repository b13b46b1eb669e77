/*
 * Supplies the extras that the methods for the kinds of building add at certain levels, and the
 * building site that Draw puts over a building that is growing. Places are given on the plot of 10
 * by 10, where y grows towards the front and a third number is the height. Most shapes go through
 * the model, but the crane is drawn straight on the sketch in the sketch's own units. Colour and
 * level come from the shared fields, so callers pass little more than a place and a size.
 */
using SkiaSharp;
using static System.FormattableString;
using Point = Zor.Desktop.Model.Point;

namespace Zor.Desktop;

/// <remarks>The small things by which the levels differ.</remarks>
sealed partial class BuildingArtist
{
    /// <summary>Draws an indoor pitch with lit ribs on its roof.</summary>
    private void DrawHall(double x, double y, double width, double depth)
    {
        // Serves the walls and the ribs alike, so that the ribs stay on the roof if the height
        // changes.
        const double high = 1.25;
        model.Box(x, y, width, depth, high, White, roof: White);
        // Five ribs at the sixths of the width. 0 and 6 are left out, as they would fall on the
        // roof's edges.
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

    /// <summary>
    /// Fills the corner that the hall takes from level 7 on. The cones stand at x = 7, 7.6, 8.2 and
    /// 8.8, in turn at y = 7.6 and 8.4.
    /// </summary>
    private void DrawCones()
    {
        for (var cone = 0; cone < 4; cone++)
            model.Cone(7 + cone * .6, 7.6 + cone % 2 * .8);
    }

    private void DrawFlags(int count, double left, double front, double gap)
    {
        for (var flag = 0; flag < count; flag++)
            model.Flag(left + flag * gap, front, Shade.Lighter(club, .15));
    }

    private void DrawHelipad(double x, double y)
    {
        model.Ground(Shade.Of("#1B333C"), x - 1.4, y - 1.4, 2.8, 2.8);
        model.Line(Shade.Chalk, 1, [.. Circle(x, y, 1.05)]);
        model.Line(Shade.Chalk, 1.4, new(x - .4, y - .5), new(x - .4, y + .5));
        model.Line(Shade.Chalk, 1.4, new(x + .4, y - .5), new(x + .4, y + .5));
        model.Line(Shade.Chalk, 1.4, new(x - .4, y), new(x + .4, y));
        // The pad itself comes at level 7 with its caller; the helicopter waits until level 10.
        if (level < 10)
            return;
        model.Helicopter(x, y, club);
    }

    /// <summary>Draws the screen above the entrance, in the club's colour.</summary>
    private void DrawScreen(double roof)
    {
        // The foot stays above the awning, which meets the wall at 1.15. Under a roof lower than
        // 2.45 it moves down, so that the screen keeps a height of .95. At level 7 the roof is at
        // 2.61 and the screen reaches from 1.35 to 2.46.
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
        // The water is a smaller disc laid over the stone, which leaves a rim of .2 around it.
        model.Face(Shade.Of("#C3D1D7"), [.. Circle(x, y, 1)]);
        model.Face(Shade.Of("#3FA7D6"), [.. Circle(x, y, .8)]);
        model.Jet(x, y);
    }

    /// <summary>Draws a sign high on a pole, which can be seen from the motorway.</summary>
    private void DrawPylon(double x, double y)
    {
        model.Box(x - .2, y - .2, .4, .4, 3.4, Shade.Of("#5F737C"));
        model.Sign(x, y, 3.9, Shade.Lighter(club, .1));
    }

    /// <summary>Draws a crane with warning lights, and a fenced pit below it where there is still room for one.</summary>
    private void DrawBuilders()
    {
        // The pit needs the front right corner. Each limit is the level at which something else is
        // built there: the hall of the youth centre at 9, the parasols of the club zone at 6, the
        // training hall and the helipad at 7. Move these limits together with those in the Draw
        // methods.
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
            model.Line(Model.Orange, 1.6, new(6.9, 6.9, .35), new(9.6, 6.9, .35), new(9.6, 9.6, .35), new(6.9, 9.6, .35));
            model.Box(7.5, 7.5, 1.1, 1.3, .6, Shade.Of("#8A6F4D"), roof: Shade.Of("#B59871"));
        }
        // From here on, numbers are units of the sketch, in which a smaller y is higher up.
        // Without a pit, the crane moves out to the edge of the plot.
        var (x, foot) = Model.At(hasRoom ? new(9.1, 7.4) : new(9.8, 8.6));
        double top = foot - 62;
        string yellow = "#F2C230";
        // Ten slanted struts, from foot to foot - 54. The last one ends at foot - 60, just below
        // the top at foot - 62. Invariant keeps a decimal comma of the user's language out of the
        // path.
        for (double rung = foot; rung > top + 6; rung -= 6)
            sketch.Stroke(Invariant($"M{x - 1.5} {rung}L{x + 1.5} {rung - 6}"), Shade.Of(yellow), .7);
        sketch.Stroke(Invariant($"M{x - 1.5} {foot}V{top}M{x + 1.5} {foot}V{top}"), Shade.Of(yellow), 1.1);
        // The jib climbs 14 over its length of 66, so it passes the mast at about top + 5 and is
        // at about top - 2 where x is 34 less. The mast's tip and the long stay end at just these
        // points; change them together.
        sketch.Stroke(
            Invariant(
                $"M{x + 14} {top + 8}L{x - 52} {top - 6}M{x} {top - 8}L{x - 34} {top - 2}M{x} {top - 8}L{x + 14} {top + 8}M{x} {top + 5}V{top - 8}"
            ),
            Shade.Of(yellow),
            1.4
        );
        // The cable hangs from the point where the stay holds the jib, and the load below is
        // centred on it.
        sketch.Stroke(Invariant($"M{x - 34} {top - 2}V{top + 26}"), Shade.Of("#C9D6DB"), .8);
        sketch.Fill(Invariant($"M{x - 38} {top + 26}h8v3h-8z"), Shade.Of("#B59871"));
        sketch.Fill(Invariant($"M{x + 11} {top + 7}h6v5h-6z"), Shade.Of("#5F737C"));
        sketch.Disc(x, top - 9, 1.8, Model.Warning);
        sketch.Disc(x - 52, top - 7, 1.5, Model.Warning);
    }

    /// <summary>
    /// Gives 20 corners, 18 degrees apart, beginning at x + radius. The first is not repeated at
    /// the end.
    /// </summary>
    private static IEnumerable<Point> Circle(double x, double y, double radius) =>
        Enumerable
            .Range(0, 20)
            .Select(step => step * Math.Tau / 20)
            .Select(angle => new Point(x + Math.Cos(angle) * radius, y + Math.Sin(angle) * radius));
}
