using SkiaSharp;
using static System.FormattableString;
using Point = Zor.Desktop.Model.Point;

namespace Zor.Desktop;

/// <summary>
/// Draws a stadium stand by stand, each at its own height. The north stand is at the far right. If it would hide the pitch because the near
/// stands are higher, the south stand is there instead.
/// </summary>
/// <param name="ground">The code of a <see cref="GroundLook"/>.</param>
sealed class StadiumArtist(Sketch sketch, Model model, SKColor club, string ground, bool crowded)
{
    /// <summary>The edges of the area between the stands.</summary>
    private const double Near = 2.5,
        Far = 7.5;

    private const int HalfRound = 4;

    private static readonly SKColor Wall = Shade.Of("#8FA3AC"),
        Night = Shade.Of("#06131C"),
        Tin = Shade.Of("#C3D3DA"),
        DullTin = Shade.Of("#A9BCC5");

    private readonly Picks seats = new(5);

    /// <summary>By how many places the stadium is turned.</summary>
    private readonly int turn =
        Highest(ground, StadiumPos.SOUTH, StadiumPos.EAST) > Highest(ground, StadiumPos.NORTH, StadiumPos.WEST) ? HalfRound : 0;

    public void Draw()
    {
        double mast = 2.6 + Enumerable.Range(0, 8).Max(place => Top((StadiumPos)place));
        model.Ground(Shade.Of("#263A42"), .3, .3, 9.4, 9.4);
        model.Lamp(.5, .5, mast);
        DrawFarCorner();
        DrawFarStand(StadiumPos.NORTH, .45, Tin, club);
        DrawFarStand(StadiumPos.WEST, .3, DullTin, Shade.Darker(club, .25));
        Block(
            StadiumPos.NORTH_EAST,
            Far + .2,
            Near - Deep(StadiumPos.NORTH_EAST),
            Deep(StadiumPos.NORTH_EAST),
            Deep(StadiumPos.NORTH_EAST)
        );
        Block(
            StadiumPos.SOUTH_WEST,
            Near - Deep(StadiumPos.SOUTH_WEST),
            Far + .2,
            Deep(StadiumPos.SOUTH_WEST),
            Deep(StadiumPos.SOUTH_WEST)
        );
        model.Pitch(2.6, 2.6, 4.8, 4.8, 8);
        model.Lamp(9.4, .6, mast - .3);
        model.Lamp(.6, 9.4, mast - .3);
        Block(StadiumPos.SOUTH, Near, Far + .2, Far - Near, Deep(StadiumPos.SOUTH) * .68);
        Block(StadiumPos.EAST, Far + .2, Near, Deep(StadiumPos.EAST) * .68, Far - Near);
        Block(StadiumPos.SOUTH_EAST, Far + .2, Far + .2, Deep(StadiumPos.SOUTH_EAST) * .68, Deep(StadiumPos.SOUTH_EAST) * .68);
    }

    private static int Highest(string ground, params ReadOnlySpan<StadiumPos> places)
    {
        int highest = 0;
        foreach (var place in places)
            highest = Math.Max(highest, GroundLook.LevelIn(ground, place));
        return highest;
    }

    private StadiumPos Turned(StadiumPos place) => (StadiumPos)(((int)place + turn) % (2 * HalfRound));

    private int Level(StadiumPos place) => GroundLook.LevelIn(ground, Turned(place));

    private bool HasRoof(StadiumPos place) => GroundLook.HasRoofIn(ground, Turned(place));

    private double Top(StadiumPos place) => .3 + Level(place) * .25;

    private double Deep(StadiumPos place) => .55 + Level(place) * .16;

    private int Rows(StadiumPos place) => 2 + Level(place);

    private void DrawFarCorner()
    {
        const StadiumPos place = StadiumPos.NORTH_WEST;
        if (Level(place) == 0)
            return;
        double back = Near - Deep(place),
            top = Top(place);
        Stand(new(Near, Near, .25), new(Near, Near, .25), new(back, Near, top), new(Near, back, top), Rows(place));
        model.Face(Shade.Darker(club, .3), new(back, Near, top), new(Near, back, top), new(back + .2, back + .2, top + .1));
    }

    /// <summary>Draws the north stand, or the west one as its mirror image.</summary>
    private void DrawFarStand(StadiumPos place, double shadow, SKColor roof, SKColor edge)
    {
        if (Level(place) == 0)
            return;
        double back = Near - Deep(place),
            top = Top(place),
            wall = top + (HasRoof(place) ? .6 : .1);
        Stand(At(Near, Near, .25), At(Far, Near, .25), At(Far, back, top), At(Near, back, top), Rows(place));
        model.Face(Shade.Mix(Wall, Night, shadow), At(Far, Near), At(Far, back), At(Far, back, wall), At(Far, Near, .25));
        if (!HasRoof(place))
            return;
        double front = Near - Deep(place) * .45,
            low = top + .65,
            high = low + .2,
            left = Near - .1,
            right = Far + .2;
        model.Face(roof, At(left, back - .15, low), At(right, back - .15, low), At(right, front, high), At(left, front, high));
        model.Face(edge, At(left, front, high), At(right, front, high), At(right, front, low + .02), At(left, front, low + .02));

        Point At(double along, double deep, double z = 0) => place == StadiumPos.NORTH ? new(along, deep, z) : new(deep, along, z);
    }

    // Draws a near stand. It is seen from behind and stays low, so that it does not hide the pitch.
    private void Block(StadiumPos place, double x, double y, double width, double depth)
    {
        int level = Level(place);
        if (level > 0)
            model.Box(
                x,
                y,
                width,
                depth,
                .3 + level * .085,
                Wall,
                floors: level > 5 ? 2 : 1,
                roof: HasRoof(place) ? Tin
                    : place == StadiumPos.EAST ? club
                    : Shade.Lighter(club, .1)
            );
    }

    // Draws rows of seats between the front edge (a to b) and the back edge (d to c).
    private void Stand(Point a, Point b, Point c, Point d, int rows)
    {
        if (crowded)
            rows *= 3;
        for (var row = 0; row < rows; row++)
        {
            Point At(Point from, Point to, double part) =>
                new(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part, from.Z + (to.Z - from.Z) * part);
            double near = (double)row / rows,
                far = (row + 1.0) / rows;
            model.Face(
                row % 2 == 1 ? Shade.Lighter(club, .16) : Shade.Darker(club, .04),
                At(a, d, near),
                At(b, c, near),
                At(b, c, far),
                At(a, d, far)
            );
            if (crowded)
                SeatPeople(At(a, d, near + .35 / rows), At(b, c, near + .35 / rows));
        }
    }

    private void SeatPeople(Point left, Point right)
    {
        SKColor[] clothes =
        [
            Shade.Lighter(club, .5),
            Shade.Chalk,
            Shade.Of("#E0B493"),
            Shade.Of("#1A2A33"),
            Shade.Darker(club, .4),
            Shade.Of("#B98058"),
        ];
        var places = (int)Math.Round(Math.Sqrt(Math.Pow(right.X - left.X, 2) + Math.Pow(right.Y - left.Y, 2)) / .085);
        for (var place = 0; place < places; place++)
        {
            // Each eleventh place is a stair, and some seats are empty.
            if (place % 11 == 0 || seats.Next() >= .86)
                continue;
            var part = (place + .5) / places;
            var (x, y) = Model.At(
                new(left.X + (right.X - left.X) * part, left.Y + (right.Y - left.Y) * part, left.Z + (right.Z - left.Z) * part)
            );
            sketch.Fill(Invariant($"M{x - .28} {y - .7}h.55v.75h-.55z"), seats.From<SKColor>(clothes));
        }
    }
}
