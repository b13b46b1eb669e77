using System.Numerics;
using System.Runtime.Intrinsics;

namespace ME;

/// <summary>
/// Part of a flight of the ball, for finding out who gets to it: eight points at a time, so that a player is tested against all of them at
/// once. In a set of points the lowest bit stands for the earliest.
/// </summary>
internal struct FlightStretch
{
    public const int LastPoint = 598;

    /// <summary>Between these heights, the highest for the foot and the lowest for the head, nobody brings a ball under control.</summary>
    private const float ControlFootHeight = 0.4f;
    private const float ControlHeadHeight = 1.6f;

    private readonly cBall ball;
    private readonly float timeStep;
    private readonly float tolerance;
    private readonly float extraTime;
    private readonly bool controlling;
    private bool startedOutside;
    private bool rises;
    private float time;

    /// <param name="ball">the ball whose list of points is filled</param>
    /// <param name="tolerance">by how much further men get with each point</param>
    /// <param name="waiting">the side whose men may not take the ball while it rises</param>
    /// <param name="controlling">only heights count at which the ball can be brought under control</param>
    /// <param name="extraTime">how many seconds the men have on top of the ball's time</param>
    public FlightStretch(in p3d flight, cBall ball, float timeStep, float tolerance, TeamID waiting, bool controlling, float extraTime)
    {
        this.ball = ball;
        ball.posList[0] = flight.kickPosition;
        this.timeStep = timeStep;
        this.tolerance = tolerance;
        this.extraTime = extraTime;
        this.controlling = controlling;
        Waiting = waiting;
        rises = waiting != TeamID.UNDEFINED;
        startedOutside = p3d.IsBeyondLines(flight.kickPosition);
        Count = 1;
    }

    /// <summary>The number of the first point of this stretch.</summary>
    public int First { get; private set; }

    public int Count { get; private set; }

    public Vector256<float> X { get; private set; }

    public Vector256<float> Y { get; private set; }

    public Vector256<float> Z { get; private set; }

    /// <summary>When the men have to be there.</summary>
    public Vector256<float> Time { get; private set; }

    public Vector256<float> Tolerance { get; private set; }

    /// <summary>Whether the ball is off the ground at any of these points.</summary>
    public bool Flies { get; private set; }

    /// <summary>How high a man has jumped by then, if the ball flies.</summary>
    public Vector256<float> Jump { get; private set; }

    /// <summary>At which points a player could take the ball.</summary>
    public uint Playable { get; private set; }

    /// <summary>At which points the side <see cref="Waiting"/> has to wait until the ball comes down.</summary>
    public uint Rising { get; private set; }

    public TeamID Waiting { get; }

    /// <summary>How the ball leaves the pitch after these points, if it does.</summary>
    public cCollisionInfo? Collision { get; private set; }

    /// <summary>Goes on to the next points, up to one beyond the lines; there are none after twenty seconds.</summary>
    public bool MoveOn(in p3d flight)
    {
        First += Count;
        Count = Math.Min(Vector256<float>.Count, LastPoint + 1 - First);
        if (Count <= 0)
            return false;
        // Each time is the one before plus a step: multiples of the step would differ by a hair.
        float t0 = time + timeStep,
            t1 = t0 + timeStep,
            t2 = t1 + timeStep,
            t3 = t2 + timeStep,
            t4 = t3 + timeStep,
            t5 = t4 + timeStep,
            t6 = t5 + timeStep;
        time = t6 + timeStep;
        var times = Vector256.Create(t0, t1, t2, t3, t4, t5, t6, time);
        (X, Y, Z) = flight.Positions(times);
        Time = times + Vector256.Create(extraTime);
        Tolerance = (Vector256.Create((float)First) + Vector256<float>.Indices) * tolerance;

        var points = ball.posList.AsSpan(First - 1, Count + 1);
        for (int k = 0; k < Count; k++)
            points[k + 1] = new(X[k], Y[k], Z[k]);

        uint outside = p3d.AreBeyondLines(X, Y) & ((1u << Count) - 1);
        if (startedOutside)
            outside &= ~1u;
        startedOutside = false;
        if (outside != 0)
        {
            int last = BitOperations.TrailingZeroCount(outside);
            time = times[last];
            Collision = p3d.collidePoints(points.Slice(last, 2), ball, 2, true, timeStep, time - timeStep);
            Count = Collision is null ? last + 1 : last;
        }

        var playable = Vector256.LessThan(Z, Vector256.Create(cMatchSetup.HEADER_HEIGHT));
        if (controlling)
            playable &=
                Vector256.GreaterThan(Z, Vector256.Create(ControlHeadHeight)) | Vector256.LessThan(Z, Vector256.Create(ControlFootHeight));
        Playable = playable.ExtractMostSignificantBits() & ((1u << Count) - 1);
        Rising = 0;
        for (int k = 0; k < Count && rises; k++)
        {
            rises = flight.velocity(times[k]).vz > 0f;
            if (rises)
                Rising |= 1u << k;
        }
        if (Waiting == TeamID.BOTH)
            Playable &= ~Rising;
        Flies = Z != Vector256<float>.Zero;
        if (Flies)
            Jump = Jumps();
        return true;
    }

    private readonly Vector256<float> Jumps()
    {
        var heights = meConst.JUMP_HEIGHT_LIST;
        Span<float> jumps = stackalloc float[Vector256<float>.Count];
        for (int k = 0; k < jumps.Length; k++)
            jumps[k] = heights[Math.Min((int)((First + k) / timeStep * meConst.gTimeStep), heights.Length - 1)];
        return Vector256.Create(jumps);
    }
}
