using System.Numerics;

namespace Zor.Desktop;

/// <summary>A block of a stand between two stairs. Where the stand turns a corner, the block gets wider towards the back.</summary>
/// <param name="Piece">The stand or corner that the block belongs to.</param>
/// <param name="Start">The left end of its front row, seen from the pitch, as x and z.</param>
/// <param name="StartOut">The direction in which the stairs go up at that end.</param>
public readonly record struct Bay(int Number, StadiumPos Piece, Vector2 Start, Vector2 End, Vector2 StartOut, Vector2 EndOut)
{
    private const float CornerRadius = 11;
    private const int CornerBays = 3;
    private const float UsualWidth = 13;

    /// <summary>The wall in front of all blocks: a rectangle with round corners.</summary>
    private static readonly Vector2 Middle = new(0, 2.3f),
        Half = new(58.2f, 47.6f);

    /// <summary>All blocks round the pitch.</summary>
    public static IReadOnlyList<Bay> All { get; } = Round(Middle, Half);

    /// <summary>The heading of things in the block that face the pitch, in radians.</summary>
    public float Heading
    {
        get
        {
            var along = End - Start;
            return MathF.Atan2(-along.Y, along.X);
        }
    }

    /// <summary>
    /// Whether the block belongs to the eastern half of the stadium. The blocks in the middle of the long sides lie in neither half, so
    /// each half gets one of them.
    /// </summary>
    public bool IsInEasternHalf
    {
        get
        {
            const float inTheMiddle = 1;
            float x = Start.X + End.X;
            return MathF.Abs(x) < inTheMiddle ? Piece == StadiumPos.SOUTH : x < 0;
        }
    }

    /// <summary>A place in the block.</summary>
    /// <param name="part">0 at the left end, 1 at the right one.</param>
    /// <param name="back">The distance from the front, in metres.</param>
    public Vector3 At(float part, float back, float height)
    {
        var place = Vector2.Lerp(Start + StartOut * back, End + EndOut * back, part);
        return new(place.X, height, place.Y);
    }

    public float Width(float back) => Vector2.Distance(Start + StartOut * back, End + EndOut * back);

    /// <summary>The stand or corner at a place, whether or not it has been built; null on the pitch.</summary>
    /// <param name="reach">How many metres from the pitch the stadium ends.</param>
    public static StadiumPos? PieceAt(float x, float z, float reach = float.MaxValue)
    {
        var off = new Vector2(x, z) - Middle;
        if (MathF.Abs(off.X) - Half.X > reach || MathF.Abs(off.Y) - Half.Y > reach)
            return null;
        int across = MathF.Abs(off.X) > Half.X - CornerRadius ? MathF.Sign(off.X) : 0,
            along = MathF.Abs(off.Y) > Half.Y - CornerRadius ? MathF.Sign(off.Y) : 0;
        // The area inside the curve of a corner still belongs to the pitch.
        if (across != 0 && along != 0)
            return Vector2.Distance(Vector2.Abs(off), Half - new Vector2(CornerRadius)) < CornerRadius ? null : CornerOf(across, along);
        if (MathF.Abs(off.X) < Half.X && MathF.Abs(off.Y) < Half.Y)
            return null;
        return across != 0
            ? across > 0
                ? StadiumPos.WEST
                : StadiumPos.EAST
            : along > 0
                ? StadiumPos.SOUTH
                : StadiumPos.NORTH;
    }

    private static StadiumPos CornerOf(int across, int along) =>
        along > 0
            ? across > 0
                ? StadiumPos.SOUTH_WEST
                : StadiumPos.SOUTH_EAST
            : across > 0
                ? StadiumPos.NORTH_WEST
                : StadiumPos.NORTH_EAST;

    // Goes round a rectangle with round corners, beginning at the left of the far side.
    private static List<Bay> Round(Vector2 middle, Vector2 half)
    {
        var bays = new List<Bay>();
        for (int side = 0; side < 4; side++)
        {
            var (away, along) = side % 2 == 0 ? (half.Y, half.X - CornerRadius) : (half.X, half.Y - CornerRadius);
            Vector2 outwards = Way(side),
                right = new(outwards.Y, -outwards.X);
            int count = (int)MathF.Round(along * 2 / UsualWidth);
            // The first side is the far one, which is the south stand: the main stand is the north one.
            var piece = (StadiumPos)((4 + side * 2) % 8);
            for (int i = 0; i < count; i++)
                Add(
                    piece,
                    middle + outwards * away + right * along * (2f * i / count - 1),
                    middle + outwards * away + right * along * (2f * (i + 1) / count - 1),
                    outwards,
                    outwards
                );
            var corner = middle + outwards * (away - CornerRadius) + right * along;
            for (int i = 0; i < CornerBays; i++)
            {
                Vector2 from = Way(side + (float)i / CornerBays),
                    to = Way(side + (i + 1f) / CornerBays);
                Add(piece + 1, corner + from * CornerRadius, corner + to * CornerRadius, from, to);
            }
        }
        return bays;

        void Add(StadiumPos piece, Vector2 start, Vector2 end, Vector2 startOut, Vector2 endOut) =>
            bays.Add(new(bays.Count + 1, piece, start, end, startOut, endOut));

        static Vector2 Way(float quarters)
        {
            var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
            return new(sin, cos);
        }
    }
}
