using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The town around a stadium: streets, houses and trees. Every club has a town of its own. All things of a kind on one side of the stadium
/// are a single model.
/// </summary>
sealed class Surroundings
{
    private const float Block = 17,
        Reach = 240,
        Plaza = 56,
        TreesFrom = 44;
    private const int StreetEvery = 5;

    private static readonly Vector3[] Walls = [new(.50f, .42f, .36f), new(.55f, .52f, .47f), new(.40f, .42f, .45f)];

    private readonly Shape[] houses = [new(), new(), new()];
    private readonly Shape roofs = new(),
        crowns = new(),
        trunks = new(),
        streets = new(),
        windows = new();
    private readonly Picks luck;

    private Surroundings(long seed) => luck = new(seed);

    /// <summary>The parts of the town that can be seen during a match. Only low stands leave a view of it.</summary>
    public static IEnumerable<SceneModel> Around(GroundLook ground, long seed)
    {
        const int hidesTown = 3;
        return ground.Pieces.All(piece => piece.Level >= hidesTown && !piece.IsSite)
            ? []
            : [.. Ground(), .. Create(seed, place => ground[place].Level < hidesTown || ground[place].IsSite)];
    }

    /// <param name="isSeen">Says whether the town behind a stand or corner is needed.</param>
    public static IEnumerable<SceneModel> Create(long seed, Func<StadiumPos, bool> isSeen) =>
        Enum.GetValues<StadiumPos>().Where(isSeen).SelectMany(place => new Surroundings(seed * 8 + (int)place).Build(place));

    /// <summary>
    /// The ground around the pitch. It has a gap for the pitch itself, so that nothing is painted that would then be covered.
    /// </summary>
    public static IEnumerable<SceneModel> Ground()
    {
        const float below = -.12f,
            far = 700;
        Vector4 grass = new(-61.9f, -47.9f, 61.9f, 53.9f),
            plaza = new(-58 - Plaza, -48 - Plaza, 58 + Plaza, 48 + Plaza),
            land = new(-far, -far, far, far);
        yield return new(Frame(plaza, grass), Copy.Of(new(.17f, .20f, .22f)));
        yield return new(Frame(land, plaza), Copy.Of(new(.075f, .115f, .10f)));

        // A flat frame between two rectangles.
        static Shape Frame(Vector4 outer, Vector4 inner) =>
            new Shape()
                .Ground([new(outer.X, inner.W), new(outer.X, outer.W), new(outer.Z, outer.W), new(outer.Z, inner.W)], below)
                .Ground([new(outer.X, outer.Y), new(outer.X, inner.Y), new(outer.Z, inner.Y), new(outer.Z, outer.Y)], below)
                .Ground([new(outer.X, inner.Y), new(outer.X, inner.W), new(inner.X, inner.W), new(inner.X, inner.Y)], below)
                .Ground([new(inner.Z, inner.Y), new(inner.Z, inner.W), new(outer.Z, inner.W), new(outer.Z, inner.Y)], below);
    }

    private IEnumerable<SceneModel> Build(StadiumPos place)
    {
        int count = (int)(Reach / Block);
        for (int i = -count; i <= count; i++)
        {
            for (int j = -count; j <= count; j++)
            {
                float x = i * Block,
                    z = j * Block;
                if (Bay.PieceAt(x, z) != place)
                    continue;
                float away = MathF.Max(MathF.Abs(x) - 58, MathF.Abs(z) - 48);
                if (away < TreesFrom)
                    continue;
                if (away < Plaza + 4)
                    Tree(x, z);
                else if (i % StreetEvery == 0 || j % StreetEvery == 0)
                    Street(x, z, i % StreetEvery == 0, j % StreetEvery == 0);
                else if (luck.Next() < .68)
                    House(x, z);
                else
                {
                    Tree(x - 4, z - 3);
                    Tree(x + 4, z + 4);
                }
            }
        }
        for (int i = 0; i < houses.Length; i++)
            if (houses[i].Vertices.Count > 0)
                yield return new(houses[i], Copy.Of(Walls[i], .12f));
        foreach (
            var (shape, colour, glow) in new[]
            {
                (roofs, new Vector3(.20f, .13f, .12f), .1f),
                (crowns, new(.08f, .19f, .11f), .15f),
                (trunks, new(.14f, .10f, .07f), 0),
                (streets, new(.11f, .13f, .15f), .2f),
                (windows, new(1f, .80f, .46f), 1f),
            }
        )
            if (shape.Vertices.Count > 0)
                yield return new(shape, Copy.Of(colour, glow));
    }

    private void House(float x, float z)
    {
        float wide = 4.2f + (float)luck.Next() * 2.4f,
            deep = 3.8f + (float)luck.Next() * 1.6f,
            high = luck.Next() < .25 ? 8.6f : 5.6f,
            ridge = high + 2.6f;
        x += (float)luck.Next() * 3 - 1.5f;
        z += (float)luck.Next() * 3 - 1.5f;
        Vector3 least = new(x - wide, 0, z - deep),
            most = new(x + wide, high, z + deep);
        houses[luck.Below(houses.Length)].Box(least, most);
        Vector3 a = new(least.X - .4f, high - .2f, least.Z - .4f),
            b = new(most.X + .4f, high - .2f, most.Z + .4f),
            first = new(a.X, ridge, z),
            last = new(b.X, ridge, z);
        roofs
            .Quad(a, first, last, a with { X = b.X })
            .Quad(b, last, first, b with { X = a.X })
            .Quad(a with { Z = b.Z }, first, first, a)
            .Quad(b with { Z = a.Z }, last, last, b);
        // Only the windows on the side of the stadium can be seen from there.
        bool alongX = MathF.Abs(z) - 48 > MathF.Abs(x) - 58;
        for (float floor = 1.4f; floor < high - 1.6f; floor += 2.9f)
        {
            for (int i = -1; i <= 1; i++)
            {
                if (luck.Next() < .45)
                    continue;
                if (alongX)
                {
                    float side = z > 0 ? least.Z - .05f : most.Z + .05f;
                    windows.Face(
                        new(x + i * wide * .6f - .6f * MathF.Sign(z), floor, side),
                        new(1.2f * MathF.Sign(z), 0, 0),
                        new(0, 1.3f, 0)
                    );
                }
                else
                {
                    float side = x > 0 ? least.X - .05f : most.X + .05f;
                    windows.Face(
                        new(side, floor, z + i * deep * .6f + .6f * MathF.Sign(x)),
                        new(0, 0, -1.2f * MathF.Sign(x)),
                        new(0, 1.3f, 0)
                    );
                }
            }
        }
    }

    private void Tree(float x, float z)
    {
        float size = 1.8f + (float)luck.Next() * 1.5f;
        x += (float)luck.Next() * 7 - 3.5f;
        z += (float)luck.Next() * 5 - 2.5f;
        trunks.Pole(new(x, 0, z), new(x, size * 1.1f, z), .22f, 3);
        crowns.Turned(
            0,
            new(x, 0, z),
            [
                (size * 3.4f, .05f, .05f),
                (size * 2.7f, size * .72f, size * .72f),
                (size * 1.6f, size, size),
                (size * .9f, size * .5f, size * .5f),
            ],
            default,
            Vector2.One,
            sides: 6
        );
    }

    private void Street(float x, float z, bool isAlongZ, bool isAlongX)
    {
        const float half = 3.6f,
            above = .02f,
            end = Block / 2;
        if (isAlongZ)
            streets.Ground([new(x - half, z - end), new(x - half, z + end), new(x + half, z + end), new(x + half, z - end)], above);
        if (isAlongX)
            streets.Ground([new(x - end, z - half), new(x - end, z + half), new(x + end, z + half), new(x + end, z - half)], above);
    }
}
