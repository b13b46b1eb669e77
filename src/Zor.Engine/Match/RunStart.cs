using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace ME;

/// <summary>How a person sets off for a point: all that decides when he gets there.</summary>
/// <param name="busy">until when he cannot set off; below 0 when he is free</param>
public readonly struct RunStart(v3d pos, v3d vel, float busy, float topSpeed, float acc)
{
    private readonly float x = pos.vx;
    private readonly float y = pos.vy;
    private readonly float velX = vel.vx;
    private readonly float velY = vel.vy;
    private readonly float busy = busy;
    private readonly float topSpeed = topSpeed;
    private readonly float acc = acc;

    /// <summary>Can he be at a point exactly <paramref name="t"/> seconds from now?</summary>
    /// <param name="spare">by how many metres he could have run further; far below 0 when he was plainly too far off</param>
    public bool CanReach(v3d target, float t, float tolerance, out float spare)
    {
        var (x, y) = (Vector256.Create(target.vx), Vector256.Create(target.vy));
        uint there = CanReach(x, y, Vector256.Create(t), Vector256.Create(tolerance), out var spares);
        spare = spares.ToScalar();
        return there != 0;
    }

    /// <summary>
    /// Tests eight points at once; in the answer, the lowest bit stands for the first. It is long, so it is not copied into its callers.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public uint CanReach(
        Vector256<float> targetX,
        Vector256<float> targetY,
        Vector256<float> t,
        Vector256<float> tolerance,
        out Vector256<float> spare
    )
    {
        var wayX = targetX - Vector256.Create(x);
        var wayY = targetY - Vector256.Create(y);
        var squared = wayX * wayX + wayY * wayY;
        var near = Vector256.GreaterThan(t, Vector256.Create(busy));
        t -= Vector256.Create(MathF.Max(busy, 0f));
        var furthest = topSpeed * t;
        near &= Vector256.LessThanOrEqual(squared, furthest * furthest);
        spare = Vector256.Create(-10000f);
        if (near == Vector256<float>.Zero)
            return 0;

        var distance = Vector256.Sqrt(squared);
        var top = Vector256.Create(topSpeed);
        var along = Vector256.Min(top, (wayX * velX + wayY * velY) / distance);
        var speedUp = (top - along) / acc;
        var reach = Vector256.ConditionalSelect(
            Vector256.LessThanOrEqual(t, speedUp),
            along * t + 0.5f * acc * t * t,
            along * speedUp + 0.5f * acc * speedUp * speedUp + (t - speedUp) * (along + acc * speedUp)
        );

        // A man who already runs towards the point may be past it before he can turn back.
        var turnBack = (top + along) / acc;
        var least = Vector256.ConditionalSelect(
            Vector256.LessThanOrEqual(t, turnBack),
            along * t - 0.5f * acc * t * t,
            along * turnBack - 0.5f * acc * turnBack * turnBack + (t - turnBack) * (along - acc * turnBack)
        );
        least &= Vector256.GreaterThan(along, Vector256<float>.Zero);

        var onSpot = Vector256.Equals(squared, Vector256<float>.Zero);
        spare = Vector256.ConditionalSelect(Vector256.AndNot(near, onSpot), reach + tolerance - distance, spare);
        var inTime = Vector256.LessThan(distance, reach + tolerance) & Vector256.LessThan(least - tolerance, distance);
        return (near & (inTime | onSpot)).ExtractMostSignificantBits();
    }
}
