using System.Numerics;

namespace Zor.Desktop;

/// <summary>What people bring to a match: flags that they wave, and flares that burn for a goal.</summary>
sealed class Supporters
{
    private const float FlareTime = 10,
        FromCameras = 10,
        Glow = 1.5f,
        Smoke = 3.4f;

    private static readonly Vector3[] Skins = [new(.88f, .7f, .58f), new(.72f, .5f, .35f), new(.42f, .28f, .2f), new(.94f, .8f, .7f)];

    private readonly SceneModel[] waving,
        flares;
    private float burning;

    /// <param name="places">Seats to choose from, and how whoever sits there is turned.</param>
    public Supporters(ClubLook club, IReadOnlyList<(Vector3 Place, float Heading)> places, int flags, int fires)
    {
        var random = new Picks(club.Id * 5L + 2);
        places = [.. places.Where(seat => !MatchCamera.IsPositionNearCamera(seat.Place, FromCameras))];
        // Small stands have few people with flags, and none where there is no stand.
        (flags, fires) = (Math.Min(flags, places.Count / 12), Math.Min(fires, places.Count / 24));
        var colour = Shade.Of(club.Colour1).ToVector();
        var pole = new Shape().Quad(new(-.025f, .9f, 0), new(-.025f, 3.1f, 0), new(.025f, 3.1f, 0), new(.025f, .9f, 0));
        var cloth = new Shape();
        // In strips, so that it can bend.
        for (int i = 0; i < 6; i++)
            cloth.Quad(
                new(i * .3f, 1.95f, 0),
                new(i * .3f, 3.1f, 0),
                new(i * .3f + .3f, 3.1f, 0),
                new(i * .3f + .3f, 1.95f, 0),
                new(i / 6f, 0),
                new((i + 1) / 6f, 1)
            );
        var waved = Enumerable.Range(0, flags).Select(_ => Pick(Vector3.One, .25f)).ToArray();
        waving =
            flags == 0
                ? []
                :
                [
                    .. Holders(waved, random, colour, Shade.Of(club.Colour2).ToVector()),
                    new(pole, waved) { Look = Look.Flag },
                    new(cloth, waved) { Look = Look.Flag, Surface = new Surface(new FlagSheet(club), FlagSheet.Width, FlagSheet.Height) },
                ];

        var lit = Enumerable.Range(0, fires).Select(_ => Pick(Vector3.Lerp(colour, Vector3.One, .25f), 1)).ToArray();
        flares = fires == 0 ? [] : [Fire(Glow, 1.7f, 1), Fire(Smoke, 3.4f, .3f)];

        SceneModel Fire(float reach, float up, float strength) =>
            new(
                new Shape().Face(new(-reach, -reach, 0), new(reach * 2, 0, 0), new(0, reach * 2, 0)),
                [.. lit.Select(copy => copy with { Place = copy.Place + new Vector3(0, up, 0), Glow = strength })]
            )
            {
                Look = Look.Halo,
                IsShown = false,
            };

        Copy Pick(Vector3 tint, float glow)
        {
            var (place, heading) = places[random.Below(places.Count)];
            return new(place, heading, tint, glow, default);
        }
    }

    // Each stands behind his pole with both hands on it.
    private static SceneModel[] Holders(Copy[] waved, Picks random, Vector3 first, Vector3 second)
    {
        const float behind = .17f;
        var coat = new Shape().Turned(
            0,
            new(0, 0, behind),
            [(1.46f, .07f, .06f), (1.4f, .2f, .12f), (1.1f, .19f, .13f), (.8f, .2f, .14f), (.1f, .16f, .13f)],
            default,
            Vector2.One,
            6
        );
        var skin = new Shape().Turned(
            0,
            new(0, 0, behind),
            [(1.74f, .03f, .03f), (1.68f, .08f, .09f), (1.56f, .08f, .095f), (1.45f, .05f, .05f)],
            default,
            Vector2.One,
            6
        );
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            coat.Pole(new(side * .2f, 1.36f, behind), new(side * .02f, side > 0 ? 1.3f : 1.05f, 0), .05f, 4);
        return
        [
            new(coat, [.. waved.Select(copy => copy with { Colour = random.Next() < .7 ? first : second, Glow = .1f })]),
            new(skin, [.. waved.Select(copy => copy with { Colour = random.From<Vector3>(Skins), Glow = .1f })]),
        ];
    }

    public IEnumerable<SceneModel> Models => [.. waving, .. flares];

    public void SetOffFlares() => burning = FlareTime;

    public void StopFlares() => burning = 0;

    public void Advance(float seconds)
    {
        burning = MathF.Max(0, burning - seconds);
        foreach (var flare in flares)
            flare.IsShown = burning > 0;
    }
}
