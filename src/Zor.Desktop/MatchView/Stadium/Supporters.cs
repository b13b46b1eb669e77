using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The supporters who bring something to a match: flags that they wave, and flares that burn for a goal. Each has a seat of his own.
/// </summary>
sealed class Supporters
{
    private const float FlareTime = 10,
        FromCameras = 10,
        Glow = 1.5f,
        Smoke = 3.4f;

    private readonly SceneModel[] waving,
        flares;
    private float burning;

    /// <param name="seats">The seats to choose from.</param>
    public Supporters(ClubLook club, IEnumerable<CrowdSeat> seats, int flags, int fires)
    {
        var random = new Picks(club.Id * 5L + 2);
        var free = seats.Where(seat => !MatchCamera.IsPositionNearCamera(seat.Place, FromCameras)).ToList();
        // Small stands have fewer people with flags, and where there is no stand there are none.
        (flags, fires) = (Math.Min(flags, free.Count / 12), Math.Min(fires, free.Count / 24));
        var colour = Shade.Of(club.Colour1).ToVector();
        // Flares only burn in the first row of a tier, where nobody sits in front of them.
        var lit = Take(free.FindAll(seat => seat.IsInFront), fires)
            .ConvertAll(seat => At(seat, Vector3.Lerp(colour, Vector3.One, .25f), 1));
        var waved = Take(free, flags).ConvertAll(seat => At(seat, Vector3.One, .25f));
        var pole = new Shape().Quad(new(-.025f, .9f, 0), new(-.025f, 3.1f, 0), new(.025f, 3.1f, 0), new(.025f, .9f, 0));
        var cloth = new Shape();
        // The cloth is made of strips, so that it can bend.
        for (int i = 0; i < 6; i++)
            cloth.Quad(
                new(i * .3f, 1.95f, 0),
                new(i * .3f, 3.1f, 0),
                new(i * .3f + .3f, 3.1f, 0),
                new(i * .3f + .3f, 1.95f, 0),
                new(i / 6f, 0),
                new((i + 1) / 6f, 1)
            );
        waving =
            waved.Count == 0
                ? []
                :
                [
                    .. FlagHolders.Create(waved, random, colour, Shade.Of(club.Colour2).ToVector()),
                    new(pole, waved) { Look = Look.Flag },
                    new(cloth, waved) { Look = Look.Flag, Surface = new Surface(new FlagSheet(club), FlagSheet.Width, FlagSheet.Height) },
                ];
        flares = lit.Count == 0 ? [] : [Fire(Glow, 1.7f, 1), Fire(Smoke, 3.4f, .3f)];

        SceneModel Fire(float reach, float up, float strength) =>
            new(
                new Shape().Face(new(-reach, -reach, 0), new(reach * 2, 0, 0), new(0, reach * 2, 0)),
                [.. lit.Select(copy => copy with { Place = copy.Place + new Vector3(0, up, 0), Glow = strength })]
            )
            {
                Look = Look.Halo,
                IsShown = false,
            };

        List<CrowdSeat> Take(List<CrowdSeat> from, int count)
        {
            var taken = new List<CrowdSeat>();
            while (taken.Count < count && from.Count > 0)
            {
                var seat = from[random.Below(from.Count)];
                from.Remove(seat);
                free.Remove(seat);
                taken.Add(seat);
            }
            return taken;
        }

        static Copy At(CrowdSeat seat, Vector3 tint, float glow) => new(seat.Place, seat.Heading, tint, glow, default);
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
