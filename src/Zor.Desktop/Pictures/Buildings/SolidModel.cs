using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Builds a 3D model from the same calls that draw a building, so that it can be seen from all sides.</summary>
/// <param name="corner">Where the far corner of the plot is.</param>
/// <param name="unit">The metres of one unit of the plot.</param>
sealed partial class SolidModel(Vector3 corner, float unit) : Model(Nowhere)
{
    /// <summary>A sketch that shows nothing, for code that also draws beside the model.</summary>
    public static readonly Sketch Nowhere = new(new SKNoDrawCanvas(1, 1));

    private const int Cells = 16,
        CellSize = 4;

    /// <summary>The brightest colour of a roof. Light falls on roofs from above, so brighter ones would look white.</summary>
    private const double BrightestRoof = .43;

    /// <summary>How much higher a thing lies that is painted over another one, and how far windows stand out of a wall.</summary>
    private const double Layer = .004,
        Proud = .012;

    private readonly Shape walls = new(),
        lights = new();
    private readonly List<SKColor> colours = [];
    private int layers;

    public IEnumerable<SceneModel> Models
    {
        get
        {
            var palette = new Surface(DrawPalette);
            yield return new SceneModel(walls) { Surface = palette };
            if (lights.Vertices.Count > 0)
                yield return new SceneModel(lights, Copy.Of(Vector3.One, .95f)) { Surface = palette };
        }
    }

    public override void Face(SKColor colour, params ReadOnlySpan<Point> corners)
    {
        var at = CellOf(colour);
        double height = corners[0].Z;
        bool isFlat = true;
        foreach (var point in corners)
            isFlat &= point.Z == height;
        if (isFlat)
        {
            Span<Vector2> outline = stackalloc Vector2[corners.Length];
            for (int i = 0; i < corners.Length; i++)
                outline[i] = Place(corners[i]) is var place ? new(place.X, place.Z) : default;
            walls.Ground(outline, Place(new(0, 0, height + ++layers * Layer)).Y, at);
            return;
        }
        var shape = colour == Lit ? lights : walls;
        for (int i = 2; i < corners.Length; i += 2)
        {
            var (a, b, c, d) = (
                Place(corners[0]),
                Place(corners[i - 1]),
                Place(corners[i]),
                Place(corners[Math.Min(i + 1, corners.Length - 1)])
            );
            shape.Quad(a, d, c, b, at, at).Quad(b, c, d, a, at, at);
        }
    }

    public override void Line(SKColor colour, double width, params ReadOnlySpan<Point> corners)
    {
        const double pixel = .05;
        for (int i = 0; i < corners.Length; i++)
        {
            Point from = corners[i],
                to = corners[(i + 1) % corners.Length];
            double x = to.X - from.X,
                y = to.Y - from.Y,
                length = Math.Sqrt(x * x + y * y);
            if (length < .001 || from.Z != to.Z || corners.Length == 2 && i == 1)
                continue;
            double aside = width * pixel / length;
            Face(
                colour,
                new(from.X - y * aside, from.Y + x * aside, from.Z),
                new(to.X - y * aside, to.Y + x * aside, to.Z),
                new(to.X + y * aside, to.Y - x * aside, to.Z),
                new(from.X + y * aside, from.Y - x * aside, from.Z)
            );
            // All lines of one drawing lie at the same height.
            layers--;
        }
        layers++;
    }

    public override void Box(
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
            front = y + depth;
        ReadOnlySpan<(double X, double Y)> round = [(x, front), (right, front), (right, y), (x, y)];
        for (int side = 0; side < 4; side++)
        {
            var (fromX, fromY) = round[side];
            var (toX, toY) = round[(side + 1) % 4];
            Wall(walls, colour, new(fromX, fromY, z), new(toX, toY, z), height);
            double length = Math.Abs(toX - fromX) + Math.Abs(toY - fromY),
                alongX = (toX - fromX) / length,
                alongY = (toY - fromY) / length;
            for (var floor = 0; floor < floors; floor++)
            for (var at = .25; at < length - .3; at += .62)
            {
                bool isLit = (at * 7 + floor * 3 + side) % 5 < 3.4;
                // Windows stand a little out from the wall.
                double left = fromX + alongX * at - alongY * Proud,
                    back = fromY + alongY * at + alongX * Proud,
                    sill = z + height * (floor + .32) / floors;
                Wall(
                    isLit ? lights : walls,
                    isLit ? Lit : Unlit,
                    new(left, back, sill),
                    new(left + alongX * .36, back + alongY * .36, sill),
                    height * .42 / floors
                );
            }
        }
        var top = Shade.Dim(roof ?? colour, BrightestRoof);
        Face(top, new(x, y, z + height), new(right, y, z + height), new(right, front, z + height), new(x, front, z + height));
    }

    public override void Lamp(double x, double y, double height)
    {
        var at = CellOf(Shade.Of("#8CA0A8"));
        const double thin = .05,
            wide = .3;
        Post(walls, at, x, y, 0, height, thin);
        Post(lights, CellOf(Shade.Of("#FDFBE8")), x, y, height, height + .2, wide);
    }

    public override void Tree(double x, double y, double size = 1)
    {
        float metres = unit * (float)size;
        var at = CellOf(Shade.Of("#24603F"));
        walls.Turned(
            0,
            Place(new(x, y)),
            [
                (1.25f * metres, .05f * metres, .05f * metres),
                (.8f * metres, .34f * metres, .34f * metres),
                (.3f * metres, .4f * metres, .4f * metres),
                (.12f * metres, .08f * metres, .08f * metres),
                (0, .07f * metres, .07f * metres),
            ],
            at,
            at,
            7
        );
    }

    /// <summary>A crane beside a building that is being extended.</summary>
    public void Crane(double x, double y)
    {
        var yellow = CellOf(Shade.Of("#F2C230"));
        Post(walls, yellow, x, y, 0, 6.4, .09);
        Wall(walls, Shade.Of("#F2C230"), new(x + 1.4, y - .08, 6), new(x - 4.6, y - .08, 6), .2);
        Wall(walls, Shade.Of("#F2C230"), new(x - 4.6, y + .08, 6), new(x + 1.4, y + .08, 6), .2);
        Post(walls, CellOf(Shade.Of("#5F737C")), x + 1.2, y, 5.4, 6, .25);
        Post(lights, CellOf(Shade.Of("#FF7575")), x, y, 6.4, 6.6, .1);
    }

    private void Post(Shape shape, Vector2 at, double x, double y, double from, double to, double half)
    {
        ReadOnlySpan<(double X, double Y)> round = [(x - half, y + half), (x + half, y + half), (x + half, y - half), (x - half, y - half)];
        for (int side = 0; side < 4; side++)
        {
            var (a, b) = (round[side], round[(side + 1) % 4]);
            Wall(shape, at, new(a.X, a.Y, from), new(b.X, b.Y, from), to - from);
        }
        // The top, which can be seen from both sides.
        var (p, q, r, s) = (Top(0), Top(1), Top(2), Top(3));
        shape.Quad(p, q, r, s, at, at).Quad(s, r, q, p, at, at);

        Vector3 Top(int corner) =>
            Place(
                corner switch
                {
                    0 => new(x - half, y - half, to),
                    1 => new(x + half, y - half, to),
                    2 => new(x + half, y + half, to),
                    _ => new(x - half, y + half, to),
                }
            );
    }

    private void Wall(Shape shape, SKColor colour, Point left, Point right, double height) =>
        Wall(shape, CellOf(colour), left, right, height);

    private void Wall(Shape shape, Vector2 at, Point left, Point right, double height) =>
        shape.Quad(Place(left), Place(left with { Z = left.Z + height }), Place(right with { Z = right.Z + height }), Place(right), at, at);

    private Vector3 Place(Point point) => corner + new Vector3((float)point.X, (float)point.Z, -(float)point.Y) * unit;

    private Vector2 CellOf(SKColor colour)
    {
        int cell = colours.IndexOf(colour);
        if (cell < 0)
        {
            cell = Math.Min(colours.Count, Cells * Cells - 1);
            colours.Add(colour);
        }
        return new Vector2(cell % Cells + .5f, cell / Cells + .5f) / Cells;
    }

    private SKBitmap DrawPalette()
    {
        var pixels = new SKBitmap(new SKImageInfo(Cells * CellSize, Cells * CellSize, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        using var paint = new SKPaint();
        for (int i = 0; i < colours.Count; i++)
        {
            paint.Color = colours[i];
            canvas.DrawRect(i % Cells * CellSize, i / Cells * CellSize, CellSize, CellSize, paint);
        }
        return pixels;
    }
}
