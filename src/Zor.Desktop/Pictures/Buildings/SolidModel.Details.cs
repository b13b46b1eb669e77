using SkiaSharp;

namespace Zor.Desktop;

/// <remarks>The small things that stand on a plot.</remarks>
sealed partial class SolidModel
{
    public override void Cone(double x, double y)
    {
        Post(walls, CellOf(Orange), x, y, 0, .1, .16);
        Post(walls, CellOf(Orange), x, y, .1, .45, .07);
    }

    public override void Flag(double x, double y, SKColor colour)
    {
        const double top = 1.8,
            high = .42,
            fold = .17,
            wave = .07;
        const int folds = 4;
        Post(walls, CellOf(Steel), x, y, 0, top + .05, .025);
        // The flag flies diagonally, so that it is never seen just from its edge. Its folds catch the light one by one.
        for (int i = 0; i < folds; i++)
            Face(colour, At(i, high), At(i + 1, high), At(i + 1, 0), At(i, 0));

        Point At(int at, double down)
        {
            double aside = at % 2 * wave;
            return new(x + at * fold + aside * .5, y - at * fold * .6 + aside, top - at * .03 - down);
        }
    }

    public override void Dish(Point at, double size)
    {
        const int corners = 12;
        Post(walls, CellOf(Steel), at.X, at.Y, at.Z - .9 * size, at.Z + .4 * size, .06 * size);
        Span<Point> rim = stackalloc Point[corners];
        for (int i = 0; i < corners; i++)
        {
            var (across, up) = Math.SinCos(i * Math.Tau / corners);
            // The dish looks up at the sky, over the front corner.
            rim[i] = new(at.X + size * .6 * (across - up * .8), at.Y - size * .6 * (across + up * .8), at.Z + size * .6 * up * .6);
        }
        Face(Plate, rim);
        Post(lights, CellOf(Warning), at.X, at.Y, at.Z + .4 * size, at.Z + .55 * size, .09 * size);
    }

    public override void Mast(Point foot, double height)
    {
        double top = foot.Z + height;
        Post(walls, CellOf(Steel), foot.X, foot.Y, foot.Z, top, .05);
        Post(walls, CellOf(Steel), foot.X, foot.Y, top - .75, top - .65, .25);
        Post(lights, CellOf(Warning), foot.X, foot.Y, top, top + .15, .08);
    }

    public override void Helicopter(double x, double y, SKColor colour)
    {
        Post(walls, CellOf(colour), x, y, .15, .7, .32);
        Post(walls, CellOf(Steel), x, y, .7, .9, .05);
        Face(colour, new(x, y - .05, .45), new(x + 1.4, y - .05, .55), new(x + 1.4, y - .05, .8), new(x, y - .05, .7));
        Face(Steel, new(x - 1.2, y - .06, .9), new(x + 1.2, y - .06, .901), new(x + 1.2, y + .06, .901), new(x - 1.2, y + .06, .9));
    }

    public override void Clock(Point middle)
    {
        double front = middle.Y + Proud,
            half = .3;
        Face(
            Lit,
            new(middle.X - half, front, middle.Z - half),
            new(middle.X + half, front, middle.Z - half),
            new(middle.X + half, front, middle.Z + half),
            new(middle.X - half, front, middle.Z + half)
        );
    }

    public override void Jet(double x, double y) => Post(walls, CellOf(Water), x, y, 0, .9, .05);

    public override void Parasol(double x, double y, SKColor colour)
    {
        const double wide = .42,
            edge = .5,
            tip = .75;
        Post(walls, CellOf(Steel), x, y, 0, tip, .03);
        ReadOnlySpan<(double X, double Y)> round = [(-wide, -wide), (wide, -wide), (wide, wide), (-wide, wide)];
        for (int side = 0; side < 4; side++)
        {
            var (a, b) = (round[side], round[(side + 1) % 4]);
            Face(colour, new(x + a.X, y + a.Y, edge), new(x + b.X, y + b.Y, edge), new(x, y, tip));
        }
    }

    public override void Sign(double x, double y, double height, SKColor colour)
    {
        Post(lights, CellOf(colour), x, y, height - .6, height + .6, .5);
        Post(lights, CellOf(Shade.Chalk), x, y, height - .15, height + .15, .52);
    }
}
