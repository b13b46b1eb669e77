using System.Numerics;

namespace Zor.Desktop;

/// <summary>A block of a stand between two stairs: a wedge that opens outwards where the stand turns a corner.</summary>
/// <param name="Start">Its left end at the pitch, seen from there; x and z.</param>
/// <param name="StartOut">The way up the stairs at that end.</param>
readonly record struct Bay(int Number, Vector2 Start, Vector2 End, Vector2 StartOut, Vector2 EndOut)
{
    private const float CornerRadius = 11;
    private const int CornerBays = 3;
    private const float UsualWidth = 13;

    /// <summary>How copies that look at the pitch are turned.</summary>
    public float Heading
    {
        get
        {
            var along = End - Start;
            return MathF.Atan2(-along.Y, along.X);
        }
    }

    /// <summary>A place on the stand.</summary>
    /// <param name="part">0 at the left end, 1 at the right one.</param>
    /// <param name="back">Metres away from the pitch.</param>
    public Vector3 At(float part, float back, float height)
    {
        var place = Vector2.Lerp(Start + StartOut * back, End + EndOut * back, part);
        return new(place.X, height, place.Y);
    }

    public float Width(float back) => Vector2.Distance(Start + StartOut * back, End + EndOut * back);

    /// <summary>The blocks all the way round a rectangle with round corners, beginning at the left of the far side.</summary>
    public static IReadOnlyList<Bay> Round(Vector2 middle, Vector2 half)
    {
        var bays = new List<Bay>();
        for (int side = 0; side < 4; side++)
        {
            var (away, along) = side % 2 == 0 ? (half.Y, half.X - CornerRadius) : (half.X, half.Y - CornerRadius);
            Vector2 outwards = Way(side), right = new(outwards.Y, -outwards.X);
            int count = (int)MathF.Round(along * 2 / UsualWidth);
            for (int i = 0; i < count; i++)
                Add(middle + outwards * away + right * along * (2f * i / count - 1), middle + outwards * away + right * along * (2f * (i + 1) / count - 1), outwards, outwards);
            var corner = middle + outwards * (away - CornerRadius) + right * along;
            for (int i = 0; i < CornerBays; i++)
            {
                Vector2 from = Way(side + (float)i / CornerBays), to = Way(side + (i + 1f) / CornerBays);
                Add(corner + from * CornerRadius, corner + to * CornerRadius, from, to);
            }
        }
        return bays;

        void Add(Vector2 start, Vector2 end, Vector2 startOut, Vector2 endOut) => bays.Add(new(bays.Count + 1, start, end, startOut, endOut));

        static Vector2 Way(float quarters)
        {
            var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
            return new(sin, cos);
        }
    }
}
