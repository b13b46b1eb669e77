using SkiaSharp;
using static System.FormattableString;
using Point = Zor.Desktop.Model.Point;

namespace Zor.Desktop;

/// <summary>Builds the ground stand by stand: roofs from level 3, the closed corner from level 4, and everything higher each time.</summary>
sealed class StadiumArtist(Sketch sketch, Model model, SKColor club, int level, bool crowded)
{
    private static readonly SKColor Wall = Shade.Of("#8FA3AC"), Night = Shade.Of("#06131C");

    private readonly Picks seats = new(5);

    public void Draw()
    {
        var top = .75 + Math.Min(level, 10) * .25;
        var edge = top + (level > 2 ? .7 : .1);
        model.Ground(Shade.Of("#263A42"), .3, .3, 9.4, 9.4);
        model.Lamp(.5, .5, top + 2.7);
        if (level > 3)
        {
            Stand(new(2.5, 2.5, .25), new(2.5, 2.5, .25), new(.7, 2.5, top), new(2.5, .7, top), 5);
            model.Face(Shade.Darker(club, .3), new(.7, 2.5, top), new(2.5, .7, top), new(.9, .9, top + .1));
        }
        Stand(new(2.5, 2.5, .25), new(7.5, 2.5, .25), new(7.5, .7, top), new(2.5, .7, top), 7);
        model.Face(Shade.Mix(Wall, Night, .45), new(7.5, 2.5), new(7.5, .6), new(7.5, .6, edge), new(7.5, 2.5, .25));
        Stand(new(2.5, 2.5, .25), new(2.5, 7.5, .25), new(.7, 7.5, top), new(.7, 2.5, top), 7);
        model.Face(Shade.Mix(Wall, Night, .3), new(2.5, 7.5), new(.6, 7.5), new(.6, 7.5, edge), new(2.5, 7.5, .25));
        if (level > 2)
            DrawRoofs(top);
        model.Pitch(2.6, 2.6, 4.8, 4.8, 8);
        model.Lamp(9.4, .6, top + 2.4);
        model.Lamp(.6, 9.4, top + 2.4);
        if (level > 1)
        {
            // The near stands are seen from behind and stay low, or they would hide the pitch.
            var near = .55 + Math.Min(level, 10) * .06;
            model.Box(2.5, 7.7, 5, 1.2, near, Wall, floors: 1, roof: Shade.Lighter(club, .1));
            model.Box(7.7, 2.5, 1.2, 5, near, Wall, floors: 1, roof: club);
        }
        if (level > 4)
            model.Box(7.7, 7.7, 1.2, 1.2, .9 + Math.Min(level, 10) * .08, Wall, floors: 2, roof: Shade.Of("#C3D3DA"));
    }

    private void DrawRoofs(double top)
    {
        double high = top + 1, low = top + .8;
        model.Face(Shade.Of("#C3D3DA"), new(2.4, .3, low), new(7.7, .3, low), new(7.7, 1.5, high), new(2.4, 1.5, high));
        model.Face(club, new(2.4, 1.5, high), new(7.7, 1.5, high), new(7.7, 1.5, low + .02), new(2.4, 1.5, low + .02));
        model.Face(Shade.Of("#A9BCC5"), new(.3, 2.4, low), new(.3, 7.7, low), new(1.5, 7.7, high), new(1.5, 2.4, high));
        model.Face(Shade.Darker(club, .25), new(1.5, 2.4, high), new(1.5, 7.7, high), new(1.5, 7.7, low + .02), new(1.5, 2.4, low + .02));
    }

    // Rows of seats between the front edge (a to b) and the back edge (d to c).
    private void Stand(Point a, Point b, Point c, Point d, int rows)
    {
        if (crowded)
            rows *= 3;
        for (var row = 0; row < rows; row++)
        {
            Point At(Point from, Point to, double part) => new(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part, from.Z + (to.Z - from.Z) * part);
            double near = (double)row / rows, far = (row + 1.0) / rows;
            model.Face(row % 2 == 1 ? Shade.Lighter(club, .16) : Shade.Darker(club, .04), At(a, d, near), At(b, c, near), At(b, c, far), At(a, d, far));
            if (crowded)
                SeatPeople(At(a, d, near + .35 / rows), At(b, c, near + .35 / rows));
        }
    }

    private void SeatPeople(Point left, Point right)
    {
        SKColor[] clothes = [Shade.Lighter(club, .5), Shade.Chalk, Shade.Of("#E0B493"), Shade.Of("#1A2A33"), Shade.Darker(club, .4), Shade.Of("#B98058")];
        var places = (int)Math.Round(Math.Sqrt(Math.Pow(right.X - left.X, 2) + Math.Pow(right.Y - left.Y, 2)) / .085);
        for (var place = 0; place < places; place++)
        {
            // Every eleventh place is a stair.
            if (place % 11 == 0 || seats.Next() >= .86)
                continue;
            var part = (place + .5) / places;
            var (x, y) = Model.At(new(left.X + (right.X - left.X) * part, left.Y + (right.Y - left.Y) * part, left.Z + (right.Z - left.Z) * part));
            sketch.Fill(Invariant($"M{x - .28} {y - .7}h.55v.75h-.55z"), seats.From<SKColor>(clothes));
        }
    }
}
