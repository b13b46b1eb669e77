using System.Numerics;

namespace Zor.Desktop;

/// <summary>The models of one stand or corner. They depend on its level, its roof and its neighbours.</summary>
public sealed partial class StadiumPieceModel
{
    private const int Profiles = 7;

    private const float SeatWidth = .56f,
        Stair = 1.3f,
        Rail = 1.1f;

    /// <summary>How many metres in front of his seat a person stands.</summary>
    private const float BeforeSeat = .3f;

    /// <summary>Cameras up to this distance from the pitch are in a stand or just behind it.</summary>
    private const float Near = 45;

    private static readonly Vector3 Concrete = new(.22f, .26f, .30f),
        DarkWall = new(.10f, .14f, .18f);

    private readonly List<SceneModel> models = [],
        outside = [],
        roof = [],
        lamps = [],
        halos = [],
        profiles = [];
    private readonly List<SceneModel>[] people =
    [
        [],
        [],
    ];
    private readonly List<CrowdSeat> seats = [];
    private readonly GroundDress dress;
    private readonly PieceLook piece;
    private readonly StandProfile profile;
    private readonly Bay[] bays;

    /// <param name="left">The neighbour at its left, seen from the pitch.</param>
    /// <param name="fill">The share of the seats that are taken.</param>
    public StadiumPieceModel(GroundDress dress, PieceLook piece, PieceLook left, PieceLook right, float fill)
    {
        (this.dress, this.piece) = (dress, piece);
        profile = StandProfile.Of(piece.Level);
        bays = [.. Bay.All.Where(bay => bay.Piece == piece.Place)];
        if (piece.IsSite)
            BuildSite();
        else if (!profile.IsEmpty)
        {
            BuildSteps(profile);
            BuildWalls();
            if (IsOpen(left))
                BuildEnd(bays[0], 0, left);
            if (IsOpen(right))
                BuildEnd(bays[^1], 1, right);
            // The blocks of a long side can belong to both clubs, and each club's blocks get its name.
            foreach (var blocks in bays.GroupBy(bay => dress[bay]))
            {
                HangName(blocks, blocks.Key.Name);
                FillWithSeats([.. blocks], blocks.Key, fill);
            }
            if (fill > 0 && !piece.IsCorner)
                PlaceStewards();
            if (piece.HasRoof)
                BuildRoof();
        }
        else
            BuildBarrier();
        if (HasFloodlight(piece, left, right))
            BuildFloodlight();
    }

    public StadiumPos Place => piece.Place;

    public IEnumerable<SceneModel> Models => [.. models, .. outside, .. roof, .. people[0], .. people[1], .. lamps, .. halos];

    public IReadOnlyList<SceneModel> PeopleOf(bool isAway) => people[isAway ? 1 : 0];

    /// <summary>The seats of people who wave flags, with enough distance between them.</summary>
    internal IReadOnlyList<CrowdSeat> Seats => seats;

    /// <summary>
    /// Hides what would block the view of a camera: the roof and the outer wall if the camera is in this stand, or the roof if the camera
    /// looks over it. Lamps that face away from the camera lose their haze.
    /// </summary>
    /// <param name="isPlain">Whether to leave out models that hardly make a difference.</param>
    public void ShowFor(Vector3 eye, bool areLampsOn, bool isPlain)
    {
        foreach (var row in profiles)
            row.IsShown = !isPlain;
        const int lastLowLevel = 4;
        var below = Bay.PieceAt(eye.X, eye.Z, Near);
        bool isOnIt = below == Place;
        var front = bays[bays.Length / 2].At(0, 0, 0);
        bool isBehind = Vector3.Dot(eye - front, front - new Vector3(0, 0, 2.3f)) > 0;
        bool isLookedOver = below != null && isBehind && eye.Y > profile.RoofBack;
        foreach (var part in roof)
            part.IsShown = !isLookedOver && (!isOnIt || piece.Level > lastLowLevel && eye.Y < profile.RoofBack);
        foreach (var wall in outside)
            wall.IsShown = !isOnIt;
        foreach (var lamp in lamps)
            lamp.IsShown = areLampsOn;
        foreach (var halo in halos)
            halo.IsShown = areLampsOn && !isBehind;
    }

    /// <summary>
    /// Whether a corner has a mast with lamps. Open corners have one, unless the stands on both sides are high enough to carry the lamps.
    /// </summary>
    public static bool HasFloodlight(PieceLook piece, PieceLook left, PieceLook right)
    {
        const int lastWithoutLamps = 2;
        return piece.IsCorner
            && piece is { Level: <= 1, IsSite: false }
            && (left.Level <= lastWithoutLamps || right.Level <= lastWithoutLamps);
    }

    // Whether the side of this stand can be seen past its neighbour.
    private bool IsOpen(PieceLook neighbour) => neighbour.IsSite || neighbour.Level < piece.Level;

    private void BuildSteps(StandProfile built)
    {
        var steps = new Shape();
        foreach (var bay in bays)
        {
            foreach (var tier in built.Tiers)
            {
                for (int row = 0; row < tier.Rows; row++)
                {
                    float front = tier.BackOf(row) - .45f,
                        back = front + tier.Depth,
                        floor = tier.FloorOf(row);
                    Across(steps, bay, front, floor - tier.Rise, front, floor);
                    Across(steps, bay, front, floor, back, floor);
                }
            }
        }
        Add(models, steps, Concrete);
    }

    // Builds the walls at the pitch, between the tiers, behind the last row, and around the outside.
    private void BuildWalls()
    {
        Shape wall = new(),
            signs = new(),
            facade = new();
        float top = piece.HasRoof ? profile.RoofBack : profile.Top;
        foreach (var bay in bays)
        {
            var lower = profile.Tiers[0];
            Across(wall, bay, 0, 0, 0, lower.Floor + .55f);
            Across(wall, bay, 0, lower.Floor + .55f, .3f, lower.Floor + .55f);
            for (int i = 1; i < profile.Tiers.Count; i++)
            {
                Tier below = profile.Tiers[i - 1],
                    tier = profile.Tiers[i];
                Across(wall, bay, below.BackOf(below.Rows), below.FloorOf(below.Rows) - .6f, below.BackOf(below.Rows), tier.Floor);
            }
            var last = profile.Tiers[^1];
            Across(
                wall,
                bay,
                last.BackOf(last.Rows) - .45f,
                last.FloorOf(last.Rows) - last.Rise,
                profile.End,
                last.FloorOf(last.Rows) - last.Rise
            );
            Across(wall, bay, profile.End, last.FloorOf(last.Rows) - last.Rise, profile.End, top);
            Outside(facade, bay, top);
            Number(signs, bay);
        }
        Add(models, wall, DarkWall);
        Add(outside, facade, new(.62f), .45f, dress.Facade);
        Add(models, signs, new(.9f), .6f, dress.Numbers, Look.Clear);
    }

    // Hangs the club's name on the band below each upper tier.
    private void HangName(IEnumerable<Bay> blocks, Surface name)
    {
        var balconies = new Shape();
        foreach (var bay in blocks)
        foreach (var tier in profile.Tiers.Skip(1))
        {
            float edge = tier.Back - .9f;
            balconies.Quad(
                bay.At(0, edge, tier.Floor - 1.1f),
                bay.At(0, edge, tier.Floor + .6f),
                bay.At(1, edge, tier.Floor + .6f),
                bay.At(1, edge, tier.Floor - 1.1f)
            );
        }
        Add(models, balconies, new(.82f), .8f, name);
    }

    // Where there is no stand, a low wall separates the stadium from the street.
    private void BuildBarrier()
    {
        const float high = 1.5f,
            thick = .3f;
        var wall = new Shape();
        foreach (var bay in bays)
        {
            Across(wall, bay, 0, 0, 0, high);
            Across(wall, bay, 0, high, thick, high);
            wall.Quad(bay.At(1, thick, 0), bay.At(1, thick, high), bay.At(0, thick, high), bay.At(0, thick, 0));
        }
        Add(models, wall, Concrete, .2f);
    }

    private void Outside(Shape facade, Bay bay, float top)
    {
        const float panel = 4.4f;
        float back = profile.End + .05f;
        // The picture holds several panels of the wall, and must end with a whole one.
        var panels = new Vector2(MathF.Round(bay.Width(back) / panel), MathF.Max(1, MathF.Round(top / panel))) / FacadeSheet.Panels;
        facade.Quad(
            bay.At(1, back, 0),
            bay.At(1, back, top),
            bay.At(0, back, top),
            bay.At(0, back, 0),
            new(bay.Number % FacadeSheet.Panels / (float)FacadeSheet.Panels, 0),
            panels + new Vector2(bay.Number % FacadeSheet.Panels / (float)FacadeSheet.Panels, 0)
        );
    }

    // Adds the number of the block to the wall at the pitch.
    private static void Number(Shape signs, Bay bay)
    {
        var (least, most) = SignSheet.CellOf(bay.Number - 1, Bay.All.Count);
        float part = 1.1f / bay.Width(0),
            middle = .5f;
        // The tunnel would cut the number in two, so it moves aside.
        if (Tunnel.Hides(bay.At(middle, 0, 0)))
            middle += (Tunnel.HalfWidth + 3.2f) / bay.Width(0);
        signs.Quad(
            bay.At(middle - part, -.04f, 1.25f),
            bay.At(middle - part, -.04f, 2.35f),
            bay.At(middle + part, -.04f, 2.35f),
            bay.At(middle + part, -.04f, 1.25f),
            least,
            most
        );
    }

    // Builds the side wall of a stand. It is higher by a rail if there is only the ground beyond it.
    private void BuildEnd(Bay bay, float part, PieceLook beyond)
    {
        var side = new Shape();
        float rail = beyond.Level < 1 && piece is { Level: > 1, IsCorner: false } ? Rail : .3f;
        float from = 0,
            height = profile.Tiers[0].Floor;
        foreach (var tier in profile.Tiers)
        {
            float back = tier.BackOf(tier.Rows);
            Side(side, bay, part, from, height + rail, tier.Back, tier.Floor + rail);
            Side(side, bay, part, tier.Back, tier.Floor + rail, back, tier.FloorOf(tier.Rows) + rail);
            (from, height) = (back, tier.FloorOf(tier.Rows));
        }
        Side(side, bay, part, from, profile.Top, profile.End, profile.Top);
        Add(models, side, new(.30f, .36f, .41f), .25f);
    }

    private static void Side(Shape shape, Bay bay, float part, float front, float frontHeight, float back, float backHeight)
    {
        if (part == 0)
            shape.Quad(bay.At(0, back, 0), bay.At(0, back, backHeight), bay.At(0, front, frontHeight), bay.At(0, front, 0));
        else
            shape.Quad(bay.At(1, front, 0), bay.At(1, front, frontHeight), bay.At(1, back, backHeight), bay.At(1, back, 0));
    }

    // Each row is one strip of seats and one of people. The pictures on both repeat with every seat.
    private void FillWithSeats(List<Bay> blocks, BlockDress worn, float fill)
    {
        Shape chairs = new(),
            rows = new(),
            sides = new();
        foreach (var bay in blocks)
        {
            int row = 0;
            foreach (var tier in profile.Tiers)
            {
                for (int i = 0; i < tier.Rows; i++, row++)
                {
                    float back = tier.BackOf(i),
                        floor = tier.FloorOf(i),
                        width = bay.Width(back);
                    int count = (int)((width - Stair) / SeatWidth);
                    float edge = (1 - count * SeatWidth / width) / 2;
                    Strip(chairs, back + .2f, floor + .42f, back + .28f, floor + .86f, 0);
                    Strip(chairs, back - .2f, floor + .4f, back + .2f, floor + .42f, 0);
                    // Rows begin at very different places of the picture, so that neighbouring rows don't show the same people.
                    Strip(rows, back, floor + .34f, back + .05f, floor + 1.4f, (row * 97 + bay.Number * 41) % 2048);
                    if (i % 2 == 0)
                        foreach (float part in (ReadOnlySpan<float>)[.14f, .38f, .62f, .86f])
                            seats.Add(new(bay.At(part, back - BeforeSeat, floor), bay.Heading, i == 0, worn.IsAway));

                    void Strip(Shape shape, float lowBack, float low, float highBack, float high, int first) =>
                        shape.Quad(
                            bay.At(edge, lowBack, low),
                            bay.At(edge, highBack, high),
                            bay.At(1 - edge, highBack, high),
                            bay.At(1 - edge, lowBack, low),
                            new(first, 0),
                            new(first + count, 1)
                        );
                }
                // Seen from the side, the strips of people would be as thin as paper. So there are also some people who face sideways.
                float rise = tier.FloorOf(tier.Rows) - tier.Floor;
                for (int i = 0; i < Profiles; i++)
                {
                    float part = (i + .5f) / Profiles;
                    Vector3 low = bay.At(part, tier.Back, tier.Floor + .34f),
                        high = bay.At(part, tier.BackOf(tier.Rows), tier.Floor + rise + .34f),
                        up = new(0, 1.06f, 0);
                    int first = (i * 67 + bay.Number * 29) % 2048;
                    sides.Quad(low, low + up, high + up, high, new(first, 0), new(first + tier.Rows, 1));
                }
            }
        }
        Add(models, chairs, worn.Seats * .6f, surface: dress.Chair, look: Look.Cut);
        if (fill == 0)
            return;
        var seenFromSide = Crowd(sides);
        profiles.Add(seenFromSide);
        people[worn.IsAway ? 1 : 0].AddRange([Crowd(rows), seenFromSide]);

        SceneModel Crowd(Shape shape) =>
            new(shape, Copy.Of(Vector3.One, .2f))
            {
                Look = Look.Crowd,
                Surface = worn.Crowd,
                Fill = fill,
            };
    }

    // Stewards stand in front of the first row and face the spectators, whereas other people face the pitch.
    private void PlaceStewards()
    {
        var places = bays.Select(bay => new Copy(bay.At(.04f, -.9f, 0), bay.Heading, Vector3.One, 0, default)).ToList();
        foreach (var (shape, colour, glow) in Steward.Parts)
            people[dress[bays[0]].IsAway ? 1 : 0]
                .Add(new(shape, [.. places.Select(copy => copy with { Colour = colour, Glow = glow })]) { Place = Steward.OnHisFeet });
    }

    private static void Add(
        List<SceneModel> to,
        Shape shape,
        Vector3 colour,
        float glow = 0,
        Surface? surface = null,
        Look look = Look.Solid
    )
    {
        if (shape.Vertices.Count > 0)
            to.Add(new(shape, Copy.Of(colour, glow)) { Look = look, Surface = surface ?? Surface.White });
    }

    // Adds a strip from one end of the block to the other, seen from the pitch.
    private static void Across(Shape shape, Bay bay, float lowBack, float low, float highBack, float high) =>
        shape.Quad(bay.At(0, lowBack, low), bay.At(0, highBack, high), bay.At(1, highBack, high), bay.At(1, lowBack, low));
}
