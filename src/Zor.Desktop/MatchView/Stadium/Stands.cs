/*
 * Builds a fixed two-tier stadium, block by block, as lists of scene models. The constructor first
 * makes the pictures that the blocks share, then sends each block through the concrete, its
 * number, the roof and the seats, which append to the same lists. Positions come from Bay.At,
 * which takes the share of the way along the block, the distance back from the pitch wall and the
 * height. People, flag seats and lights have lists of their own, so that a caller can get at them
 * apart from the concrete.
 */
using System.Numerics;

namespace Zor.Desktop;

/// <summary>Two tiers of seats round the pitch with the people on them, the roof above and its lamps.</summary>
sealed class Stands
{
    private const float SeatWidth = .56f, Stair = 1.3f;

    /// <summary>
    /// RoofEdge and RoofEnd are distances back from the pitch wall, whereas RoofHeight and RoofBack
    /// are heights. The roof is 27.5 high at its front edge, 10.5 back, and falls to 24 at its
    /// rear, 35 back.
    /// </summary>
    private const float RoofEdge = 10.5f, RoofEnd = 35, RoofHeight = 27.5f, RoofBack = 24, HaloReach = 19;

    private const int LitBays = 4;

    private static readonly Vector2 Middle = new(0, 2.3f), Half = new(58.2f, 47.6f);

    private static readonly Tier Lower = new(20, .9f, 1.9f, .84f, .46f), Upper = new(16, 18.4f, 13.4f, .86f, .62f);

    private static readonly Tier[] Tiers = [Lower, Upper];

    private static readonly Surface Chair = new(new ChairPicture(), 64, 64);

    /// <summary>The blocks of the visitors, in the corner to the left of the far side.</summary>
    private const int FirstAwayBay = 36, LastAwayBay = 1;

    private readonly List<SceneModel> models = [], lights = [], homePeople = [], awayPeople = [];
    private readonly List<(Vector3, float)> homeSeats = [], awaySeats = [];
    private readonly Vector3 club;
    private readonly Surface crowd, awayCrowd, name, numbers;

    public Stands(ClubLook home, ClubLook away)
    {
        club = Shade.Of(home.Colour1).ToVector();
        name = new(new BalconySheet(home), BalconySheet.Width, BalconySheet.Height);
        crowd = new(new CrowdSheet(home.Colour1, home.Colour2, away.Colour1), CrowdSheet.Width, CrowdSheet.Height);
        awayCrowd = new(new CrowdSheet(away.Colour1, away.Colour2, away.Colour1), CrowdSheet.Width, CrowdSheet.Height);
        var bays = Bay.Round(Middle, Half);
        // The sheet has a cell for each block, so the blocks must be counted before it is made,
        // and it must exist before BuildNumber uses it.
        numbers = new(new SignSheet(bays.Count), SignSheet.Width, SignSheet.HeightFor(bays.Count));
        foreach (var bay in bays)
        {
            BuildConcrete(bay);
            BuildNumber(bay, bays.Count);
            BuildRoof(bay);
            FillWithSeats(bay);
        }
    }

    /// <summary>
    /// Gathered into a new list at each read, but the models in it are the same objects.
    /// </summary>
    public IReadOnlyList<SceneModel> Models => [.. models, .. homePeople, .. awayPeople, .. lights];

    /// <summary>The lamps under the roof with their haze.</summary>
    public IReadOnlyList<SceneModel> Lights => lights;

    public IReadOnlyList<SceneModel> HomePeople => homePeople;

    public IReadOnlyList<SceneModel> AwayPeople => awayPeople;

    /// <summary>Seats by the stairs, from which flags are waved, and how whoever sits there is turned.</summary>
    public IReadOnlyList<(Vector3, float)> HomeSeats => homeSeats;

    public IReadOnlyList<(Vector3, float)> AwaySeats => awaySeats;

    // Steps, the wall at the pitch, and the balcony of the upper tier in the club's colour.
    private void BuildConcrete(Bay bay)
    {
        var steps = new Shape();
        foreach (var tier in Tiers)
        {
            for (int row = 0; row < tier.Rows; row++)
            {
                // BackOf gives the line of the seats, so the step begins .45 in front of it. The
                // first strip is the upright face of the step and the second the floor behind it.
                float front = tier.BackOf(row) - .45f, back = front + tier.Depth, floor = tier.FloorOf(row);
                Across(steps, bay, front, floor - tier.Rise, front, floor);
                Across(steps, bay, front, floor, back, floor);
            }
        }
        models.Add(new(steps, Copy.Of(new(.22f, .26f, .30f))));

        var wall = new Shape();
        Across(wall, bay, 0, 0, 0, Lower.Floor + .55f);
        Across(wall, bay, 0, Lower.Floor + .55f, .3f, Lower.Floor + .55f);
        // Closes the gap between the tiers. Rows is one more than the index of the last row, so
        // this begins where a further row would be, and .6 lower, to leave no slit.
        Across(wall, bay, Lower.BackOf(Lower.Rows), Lower.FloorOf(Lower.Rows) - .6f, Lower.BackOf(Lower.Rows), Upper.Floor);
        // Ends at the very line where the underside of the roof begins, so change both together.
        Across(wall, bay, Upper.BackOf(Upper.Rows), Upper.FloorOf(Upper.Rows) - 1, RoofEnd, RoofBack);
        models.Add(new(wall, Copy.Of(new(.10f, .14f, .18f))));

        var balcony = new Shape();
        float edge = Upper.Back - .9f;
        balcony.Quad(bay.At(0, edge, Upper.Floor - 1.1f), bay.At(0, edge, Upper.Floor + .6f), bay.At(1, edge, Upper.Floor + .6f), bay.At(1, edge, Upper.Floor - 1.1f));
        models.Add(new(balcony, Copy.Of(new(.82f), .8f)) { Surface = name });
    }

    // On the wall at the pitch.
    private void BuildNumber(Bay bay, int bays)
    {
        var (least, most) = SignSheet.CellOf(bay.Number - 1, bays);
        // Bay.At wants shares of the width, so metres are divided by it. In a block 11 wide, part
        // is .1 and the sign reaches from .4 to .6, which is 2.2 metres. It hangs .04 in front of
        // the wall so that the two surfaces don't coincide.
        float part = 1.1f / bay.Width(0);
        var sign = new Shape().Quad(bay.At(.5f - part, -.04f, 1.25f), bay.At(.5f - part, -.04f, 2.35f), bay.At(.5f + part, -.04f, 2.35f), bay.At(.5f + part, -.04f, 1.25f), least, most);
        models.Add(new(sign, Copy.Of(new(.9f), .6f)) { Look = Look.Clear, Surface = numbers });
    }

    private void BuildRoof(Bay bay)
    {
        var under = new Shape();
        // Runs from the rear to the front, the other way round than the floor of a step, which
        // turns the strip to face down.
        Across(under, bay, RoofEnd, RoofBack, RoofEdge, RoofHeight);
        models.Add(new(under, Copy.Of(new(.09f, .13f, .16f), .7f)));
        var beams = new Shape();
        // Gives two beams, at .02 and .51, since the next step reaches 1. They hang .1 below the
        // underside, or it would hide them.
        for (float part = .02f; part < 1; part += .49f)
            beams.Quad(bay.At(part, RoofEnd, RoofBack - .1f), bay.At(part, RoofEdge, RoofHeight - .1f), bay.At(part + .035f, RoofEdge, RoofHeight - .1f), bay.At(part + .035f, RoofEnd, RoofBack - .1f));
        Across(beams, bay, RoofEdge, RoofHeight, RoofEdge, RoofHeight + 1.5f);
        models.Add(new(beams, Copy.Of(new(.17f, .24f, .28f), .8f)));

        var lamp = new Shape().Face(new(-.8f, -.35f, 0), new(1.6f, 0, 0), new(0, .7f, 0));
        // Four lamps in the middles of four equal parts, at .125, .375, .625 and .875. They sit
        // halfway up the 1.5 high front band and .1 before it.
        var lamps = Enumerable.Range(0, 4).Select(i => new Copy(bay.At((i + .5f) / 4, RoofEdge - .1f, RoofHeight + .75f), bay.Heading, new(1.15f, 1.13f, 1.02f), 1, default)).ToArray();
        lights.Add(new(lamp, lamps));
        // Only blocks 4, 8, 12 and so on get a halo. Whatever is to be added to every block must
        // come before this return.
        if (bay.Number % LitBays != 0)
            return;
        // The haze round the strongest lamps reaches far into the picture.
        var halo = new Shape().Face(new(-HaloReach, -HaloReach, 0), new(HaloReach * 2, 0, 0), new(0, HaloReach * 2, 0));
        lights.Add(new(halo, Copy.Of(new(1, .98f, .88f), .75f) with { Place = bay.At(.5f, RoofEdge - .2f, RoofHeight + .7f) }) { Look = Look.Halo });
    }

    // A row is one strip of seats and one of people; both pictures repeat with every seat.
    private void FillWithSeats(Bay bay)
    {
        Shape chairs = new(), rows = new();
        // Counts on through both tiers, unlike i, so that the tiers don't begin with the same
        // people. In block 3 the lowest row starts at picture column 123, and the first upper row,
        // number 20, at (1940 + 123) % 2048 = 15.
        int row = 0;
        foreach (var tier in Tiers)
        {
            for (int i = 0; i < tier.Rows; i++, row++)
            {
                float back = tier.BackOf(i), floor = tier.FloorOf(i), width = bay.Width(back);
                // Only whole seats fit, after the stairs are taken off. A row 10 wide has
                // (int)(8.7 / .56) = 15 seats, which cover 8.4.
                int count = (int)((width - Stair) / SeatWidth);
                // Half of what the seats leave free, as a share of the width: .08 at each end in
                // that example. It centres the row between the stairs.
                float edge = (1 - count * SeatWidth / width) / 2;
                Strip(chairs, back + .2f, floor + .42f, back + .28f, floor + .86f, 0);
                Strip(chairs, back - .2f, floor + .4f, back + .2f, floor + .42f, 0);
                // Far apart, so that no two rows near each other hold the same people.
                Strip(rows, back, floor + .34f, back + .05f, floor + 1.4f, (row * 97 + bay.Number * 41) % 2048);

                void Strip(Shape shape, float lowBack, float low, float highBack, float high, int first) =>
                    shape.Quad(bay.At(edge, lowBack, low), bay.At(edge, highBack, high), bay.At(1 - edge, highBack, high), bay.At(1 - edge, lowBack, low), new(first, 0), new(first + count, 1));
            }
        }
        models.Add(new(chairs, Copy.Of(club * .6f)) { Look = Look.Cut, Surface = Chair });
        // The visitors' blocks run across the end of the numbering, from 36 to the last and on to
        // 1, hence "or" and not "and".
        bool away = bay.Number is >= FirstAwayBay or <= LastAwayBay;
        (away ? awayPeople : homePeople).Add(new(rows, Copy.Of(Vector3.One, .2f)) { Look = Look.Crowd, Surface = away ? awayCrowd : crowd });
        // Takes every second row, starting afresh in each tier so that its front row is included.
        // With 20 and 16 rows that makes (10 + 8) * 4 = 72 seats a block.
        foreach (var tier in Tiers)
            for (int i = 0; i < tier.Rows; i += 2)
                foreach (float part in (ReadOnlySpan<float>)[.14f, .38f, .62f, .86f])
                    (away ? awaySeats : homeSeats).Add((bay.At(part, tier.BackOf(i), tier.FloorOf(i)), bay.Heading));
    }

    // A strip from one end of the block to the other, seen from the pitch.
    private static void Across(Shape shape, Bay bay, float lowBack, float low, float highBack, float high) =>
        shape.Quad(bay.At(0, lowBack, low), bay.At(0, highBack, high), bay.At(1, highBack, high), bay.At(1, lowBack, low));
}
