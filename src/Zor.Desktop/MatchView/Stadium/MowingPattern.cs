using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The patterns in which a pitch is mown. They are made of the parts that were rolled towards the main stand, which look lighter from
/// there.
/// </summary>
public static class MowingPattern
{
    /// <summary>The size of the area that is mown in a pattern. Around it, the grass has none.</summary>
    public const float HalfLength = 52,
        HalfWidth = 41.5f;

    private const float Step = HalfLength / 5;

    private static readonly Func<IEnumerable<Vector2[]>>[] Drawings =
    [
        () => Stripes(Vector2.UnitX, Step),
        () => Checks(Step),
        () => Stripes(Vector2.UnitY, Step),
        () => Stripes(Vector2.Normalize(new(1, 1)), Step),
        () => Stripes(Vector2.UnitX, Step / 2),
        Rings,
        () => Checks(Step, turned: true),
        Chevrons,
        Rays,
        () => Stripes(Vector2.UnitX, Step * 2),
        Frames,
        () => Checks(Step / 2),
    ];

    private static readonly IReadOnlyList<Vector2[]>?[] Drawn = new IReadOnlyList<Vector2[]>?[Drawings.Length];

    public static int Count => Drawings.Length;

    /// <summary>The outlines of the lighter parts, in metres from the centre spot. None of them has a hollow.</summary>
    public static IReadOnlyList<Vector2[]> Of(int index)
    {
        index = Math.Max(index, 0) % Count;
        return Drawn[index] ??= [.. Drawings[index]().Select(Trimmed).Where(part => part.Length > 2)];
    }

    private static IEnumerable<Vector2[]> Stripes(Vector2 across, float width)
    {
        const float reach = 70;
        var along = new Vector2(-across.Y, across.X) * reach;
        // Stripes are counted from the middle of the pitch, where one of them begins.
        for (int i = -(int)(reach / width / 2) - 1; i * 2 * width < reach; i++)
        {
            Vector2 from = across * (i * 2 + 1) * width,
                to = from + across * width;
            yield return [from - along, from + along, to + along, to - along];
        }
    }

    private static IEnumerable<Vector2[]> Checks(float size, bool turned = false)
    {
        Vector2 right = turned ? Vector2.Normalize(new(1, 1)) * size : new(size, 0),
            up = new(-right.Y, right.X);
        int reach = (int)(72 / size) + 1;
        for (int i = -reach; i < reach; i++)
        {
            for (int j = -reach; j < reach; j++)
            {
                if ((i + j & 1) == 0)
                    continue;
                var corner = right * i + up * j;
                yield return [corner, corner + up, corner + up + right, corner + right];
            }
        }
    }

    private static IEnumerable<Vector2[]> Rings()
    {
        const int sides = 48;
        for (int ring = 1; ring < 8; ring += 2)
        {
            for (int i = 0; i < sides; i++)
            {
                Vector2 from = Way(i),
                    to = Way(i + 1);
                yield return [from * ring * Step, from * (ring + 1) * Step, to * (ring + 1) * Step, to * ring * Step];
            }
        }

        static Vector2 Way(int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            return new(sin, cos);
        }
    }

    private static IEnumerable<Vector2[]> Chevrons()
    {
        for (int i = -10; i < 10; i += 2)
        {
            float x = i * Step;
            foreach (float side in new[] { -HalfWidth, HalfWidth })
                yield return [new(x, 0), new(x + Step, 0), new(x + Step + HalfWidth * .6f, side), new(x + HalfWidth * .6f, side)];
        }
    }

    private static IEnumerable<Vector2[]> Rays()
    {
        const int rays = 32;
        for (int i = 0; i < rays; i += 2)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / rays);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / rays);
            yield return [Vector2.Zero, new Vector2(sin, cos) * 80, new Vector2(nextSin, nextCos) * 80];
        }
    }

    private static IEnumerable<Vector2[]> Frames()
    {
        const float width = HalfWidth / 5;
        for (int i = 0; i < 5; i += 2)
        {
            float x = HalfLength - i * width,
                y = HalfWidth - i * width,
                inX = x - width,
                inY = y - width;
            yield return [new(-x, inY), new(-x, y), new(x, y), new(x, inY)];
            yield return [new(-x, -y), new(-x, -inY), new(x, -inY), new(x, -y)];
            yield return [new(-x, -inY), new(-x, inY), new(-inX, inY), new(-inX, -inY)];
            yield return [new(inX, -inY), new(inX, inY), new(x, inY), new(x, -inY)];
        }
    }

    // Cuts off what lies beyond each of the four edges.
    private static Vector2[] Trimmed(Vector2[] part)
    {
        foreach (
            var (edge, reach) in (ReadOnlySpan<(Vector2, float)>)
                [(Vector2.UnitX, HalfLength), (-Vector2.UnitX, HalfLength), (Vector2.UnitY, HalfWidth), (-Vector2.UnitY, HalfWidth)]
        )
        {
            var kept = new List<Vector2>();
            for (int i = 0; i < part.Length; i++)
            {
                Vector2 here = part[i],
                    next = part[(i + 1) % part.Length];
                float inside = reach - Vector2.Dot(here, edge),
                    nextInside = reach - Vector2.Dot(next, edge);
                if (inside >= 0)
                    kept.Add(here);
                if (inside > 0 && nextInside < 0 || inside < 0 && nextInside > 0)
                    kept.Add(Vector2.Lerp(here, next, inside / (inside - nextInside)));
            }
            part = [.. kept];
        }
        return part;
    }
}
