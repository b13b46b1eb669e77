using System.Numerics;

namespace Zor.Desktop;

/// <summary>The triangles of one thing, in metres. Surfaces are seen from one side only.</summary>
public sealed class Shape
{
    private const int LeastSides = 5;

    private readonly List<Vertex> vertices = [];
    private readonly List<uint> corners = [];

    /// <summary>
    /// How finely round things are divided: 1 is usual, more is for things that are seen from an arm's length, and 0 leaves out every other
    /// side of distant things.
    /// </summary>
    public int Fineness { get; init; } = 1;

    /// <summary>How many sides a round thing gets that has this many at the usual distance.</summary>
    public int Sides(int usual) => Fineness > 0 ? usual * Fineness : Math.Max(LeastSides, usual / 2);

    public IReadOnlyList<Vertex> Vertices => vertices;

    /// <summary>The numbers of the vertices at the corners of the triangles, three for each triangle.</summary>
    public IReadOnlyList<uint> Corners => corners;

    /// <summary>Adds a flat surface, given by its corners as the viewer sees them. The picture on it stands upright.</summary>
    /// <param name="least">Where the picture begins, from 0 to 1, at the left and at the top.</param>
    public Shape Quad(Vector3 lowLeft, Vector3 highLeft, Vector3 highRight, Vector3 lowRight, Vector2 least = default, Vector2? most = null)
    {
        var end = most ?? Vector2.One;
        var normal = Vector3.Normalize(Vector3.Cross(highLeft - lowLeft, lowRight - lowLeft));
        uint first = (uint)vertices.Count;
        vertices.Add(new(lowLeft, normal, new(least.X, end.Y)));
        vertices.Add(new(highLeft, normal, least));
        vertices.Add(new(highRight, normal, new(end.X, least.Y)));
        vertices.Add(new(lowRight, normal, end));
        corners.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        return this;
    }

    public Shape Face(Vector3 lowLeft, Vector3 right, Vector3 up) => Quad(lowLeft, lowLeft + up, lowLeft + up + right, lowLeft + right);

    /// <summary>Adds a flat surface that can be seen from both sides.</summary>
    public Shape Sheet(Vector3 lowLeft, Vector3 right, Vector3 up, Vector2 most) =>
        Quad(lowLeft, lowLeft + up, lowLeft + up + right, lowLeft + right, most: most)
            .Quad(lowLeft + right, lowLeft + up + right, lowLeft + up, lowLeft, most: most);

    /// <summary>Adds a flat upright surface of any outline, with a picture that repeats every metre.</summary>
    public Shape Cut(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        var normal = Vector3.Normalize(Vector3.Cross(b - a, d - a));
        uint first = (uint)vertices.Count;
        foreach (var corner in (ReadOnlySpan<Vector3>)[a, b, c, d])
            vertices.Add(new(corner, normal, new(corner.X + corner.Z, corner.Y)));
        corners.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        return this;
    }

    /// <summary>Adds a flat piece of ground that is seen from above. Its outline, in x and z, must not have hollows.</summary>
    /// <param name="at">The point of the picture whose colour the whole piece has.</param>
    public Shape Ground(ReadOnlySpan<Vector2> outline, float height, Vector2 at = default)
    {
        float turn = 0;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 here = outline[i],
                next = outline[(i + 1) % outline.Length];
            turn += here.X * next.Y - next.X * here.Y;
        }
        uint first = (uint)vertices.Count;
        foreach (var corner in outline)
            vertices.Add(new(new(corner.X, height, corner.Y), Vector3.UnitY, at));
        for (uint i = 2; i < outline.Length; i++)
            corners.AddRange(turn < 0 ? [first, first + i - 1, first + i] : [first, first + i, first + i - 1]);
        return this;
    }

    /// <summary>A box without its underside, which nobody sees.</summary>
    public Shape Box(Vector3 least, Vector3 most)
    {
        var size = most - least;
        Vector3 x = new(size.X, 0, 0),
            y = new(0, size.Y, 0),
            z = new(0, 0, size.Z);
        return Face(least, x, y).Face(least + x, z, y).Face(least + x + z, -x, y).Face(least + z, -z, y).Face(least + y, x, z);
    }

    /// <summary>
    /// Adds a body that is round about an upright line, from the top down. Its picture begins at the front and goes on over its right side.
    /// </summary>
    /// <param name="rings">The height of each ring, and how far it reaches to the sides and to front and back.</param>
    /// <param name="fromBehind">Whether the picture begins at the back, so that the front has no seam.</param>
    public Shape Turned(
        int bone,
        Vector3 at,
        ReadOnlySpan<(float Y, float Wide, float Deep)> rings,
        Vector2 least,
        Vector2 most,
        int sides = 8,
        bool fromBehind = false
    )
    {
        if (Fineness > 1)
            rings = Smoothed(rings);
        sides = Sides(sides);
        uint first = (uint)vertices.Count,
            across = (uint)sides + 1;
        for (int ring = 0; ring < rings.Length; ring++)
        {
            var (y, wide, deep) = rings[ring];
            var above = rings[Math.Max(0, ring - 1)];
            var below = rings[Math.Min(rings.Length - 1, ring + 1)];
            float slope = (below.Wide + below.Deep - above.Wide - above.Deep) / 2 / MathF.Max(above.Y - below.Y, .001f);
            for (int i = 0; i <= sides; i++)
            {
                float part = (float)i / sides;
                var (sin, cos) = MathF.SinCos(part * MathF.Tau + (fromBehind ? MathF.PI : 0));
                var outwards = Vector2.Normalize(new(-sin * deep, cos * wide));
                var normal = Vector3.Normalize(new(outwards.X, slope, outwards.Y));
                vertices.Add(
                    new(
                        at + new Vector3(-sin * wide, y, cos * deep),
                        normal,
                        least + (most - least) * new Vector2(part, (float)ring / (rings.Length - 1)),
                        bone
                    )
                );
            }
        }
        return Weave(first, across);
    }

    /// <summary>Adds cloth or skin that closes round something, from the top down.</summary>
    /// <param name="net">The corners, row by row. The last corner of a row lies on its first one.</param>
    /// <param name="across">Corners in a row.</param>
    public Shape Wrapped(ReadOnlySpan<Vertex> net, int across)
    {
        uint first = (uint)vertices.Count;
        vertices.AddRange(net);
        return Weave(first, (uint)across);
    }

    public Shape Pole(Vector3 from, Vector3 to, float radius, int sides = 8)
    {
        var along = Vector3.Normalize(to - from);
        var first = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > .9f ? Vector3.UnitX : Vector3.UnitY));
        var second = Vector3.Cross(along, first);
        uint start = (uint)vertices.Count;
        for (int i = 0; i <= sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var normal = first * cos + second * sin;
            vertices.Add(new(from + normal * radius, normal, new((float)i / sides, 1)));
            vertices.Add(new(to + normal * radius, normal, new((float)i / sides, 0)));
        }
        for (uint i = start; i < start + sides * 2; i += 2)
            corners.AddRange([i, i + 2, i + 1, i + 1, i + 2, i + 3]);
        return this;
    }

    /// <summary>A ball round the origin.</summary>
    public Shape Ball(float radius, int rings = 12)
    {
        uint start = (uint)vertices.Count,
            across = (uint)rings * 2 + 1;
        for (int ring = 0; ring <= rings; ring++)
        {
            for (int i = 0; i < across; i++)
            {
                var at = new Vector2((float)i / (across - 1), (float)ring / rings);
                var normal = Direction(at);
                vertices.Add(new(normal * radius, normal, at));
            }
        }
        return Weave(start, across);
    }

    // Fills everything between the last rows with triangles.
    private Shape Weave(uint first, uint across)
    {
        for (uint high = first; high + across < vertices.Count; high++)
        {
            uint low = high + across;
            if ((high - first) % across < across - 1)
                corners.AddRange([low, high, high + 1, low, high + 1, low + 1]);
        }
        return this;
    }

    // Adds rings between the given ones, on a smooth curve through them.
    private (float Y, float Wide, float Deep)[] Smoothed(ReadOnlySpan<(float Y, float Wide, float Deep)> rings)
    {
        var smooth = new (float, float, float)[(rings.Length - 1) * Fineness + 1];
        for (int i = 0; i < smooth.Length; i++)
        {
            int ring = Math.Min(i / Fineness, rings.Length - 2);
            float part = (float)i / Fineness - ring;
            var (before, from, to, after) = (At(rings, ring - 1), At(rings, ring), At(rings, ring + 1), At(rings, ring + 2));
            var at = Vector3.Lerp(from, to, part);
            // The heights are spaced evenly. On a curve, a ring could slip above the one before it.
            var curve = Curve(before, from, to, after, part);
            smooth[i] = (at.X, MathF.Max(curve.Y, 0), MathF.Max(curve.Z, 0));
        }
        return smooth;

        static Vector3 At(ReadOnlySpan<(float Y, float Wide, float Deep)> rings, int index)
        {
            var (y, wide, deep) = rings[Math.Clamp(index, 0, rings.Length - 1)];
            return new(y, wide, deep);
        }
    }

    /// <summary>A point on the way between two places, on a smooth curve that also follows their neighbours.</summary>
    public static Vector3 Curve(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float part) =>
        .5f
        * (
            2 * from
            + (to - before) * part
            + (2 * before - 5 * from + 4 * to - after) * part * part
            + (3 * from - before - 3 * to + after) * part * part * part
        );

    /// <summary>The direction from the middle of a ball to a point of the picture that covers it.</summary>
    public static Vector3 Direction(Vector2 at)
    {
        var (sin, cos) = MathF.SinCos(at.X * MathF.Tau);
        var (out_, up) = MathF.SinCos(at.Y * MathF.PI);
        return new(-sin * out_, up, cos * out_);
    }
}
