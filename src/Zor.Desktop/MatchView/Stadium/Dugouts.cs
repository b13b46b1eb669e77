using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The shelters with the benches in front of the main stand, in the home club's colour. The better the stand, the larger they are.
/// </summary>
static class Dugouts
{
    private const float Back = -45.2f,
        FromMiddle = 14;

    private const float FirstSeat = .35f,
        SeatWidth = .62f;

    // The sizes of shelters: half the width, the depth and the height.
    private static readonly Vector3[] Kinds = [new(2.6f, 1.3f, 1.9f), new(4.2f, 1.6f, 2.15f), new(5.6f, 1.9f, 2.5f)];

    /// <param name="level">The level of the main stand.</param>
    public static IEnumerable<SceneModel> Create(int level, Vector3 club)
    {
        var size = SizeOf(level);
        Shape shell = new(),
            glass = new(),
            seats = new();
        foreach (float middle in (ReadOnlySpan<float>)[-FromMiddle, FromMiddle])
        {
            float left = middle - size.X,
                right = middle + size.X,
                front = Back + size.Y;
            shell.Box(new(left, 0, Back), new(right, size.Z, Back + .08f)).Box(new(left, size.Z - .1f, Back), new(right, size.Z, front));
            foreach (float side in (ReadOnlySpan<float>)[left, right])
                glass.Box(new(side - .04f, 0, Back), new(side + .04f, size.Z, front - .2f));
            for (float x = left + FirstSeat; x < right - .3f; x += SeatWidth)
                seats
                    .Box(new(x - .24f, .38f, Back + .3f), new(x + .24f, .5f, Back + .75f))
                    .Box(new(x - .24f, .5f, Back + .22f), new(x + .24f, 1.25f, Back + .32f));
        }
        yield return new(shell, Copy.Of(club * .8f, .2f));
        yield return new(glass, Copy.Of(new(.42f, .52f, .58f), .3f));
        yield return new(seats, Copy.Of(new(.16f, .19f, .22f), .2f));
    }

    /// <summary>Where the people on a bench sit, given by the places of their hips.</summary>
    public static Vector3[] SeatsOf(int level, ME.TeamID side)
    {
        var size = SizeOf(level);
        float middle = side == ME.TeamID.HOME ? -FromMiddle : FromMiddle;
        int count = (int)MathF.Ceiling((size.X * 2 - FirstSeat - .3f) / SeatWidth);
        return [.. Enumerable.Range(0, count).Select(i => new Vector3(middle - size.X + FirstSeat + i * SeatWidth, 0, Back + .5f))];
    }

    /// <summary>Where a coach stands, at the end of the bench that is nearer to the halfway line.</summary>
    public static Vector3 CoachOf(Vector3[] seats) => new(seats[0].X < 0 ? seats[^1].X + 1.4f : seats[0].X - 1.4f, 0, -41.6f);

    private static Vector3 SizeOf(int level) =>
        Kinds[
            level switch
            {
                <= 2 => 0,
                <= 6 => 1,
                _ => 2,
            }
        ];
}
