using System.Runtime.CompilerServices;

namespace ME;

/// <summary>How a person sets off for a point: all that decides when he gets there.</summary>
/// <param name="busy">until when he cannot set off; below 0 when he is free</param>
public readonly struct RunStart(v3d pos, v3d vel, float busy, float topSpeed, float acc)
{
    private readonly v3d pos = pos;
    private readonly v3d vel = vel;
    private readonly float busy = busy;
    private readonly float topSpeed = topSpeed;
    private readonly float acc = acc;

    /// <summary>Can he be at a point exactly <paramref name="t"/> seconds from now?</summary>
    /// <param name="spare">by how much he had room to spare; far below 0 when that was plain from the start</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool CanReach(in v3d target, float t, float tolerance, out float spare)
    {
        spare = -10000f;
        if (busy >= 0f)
        {
            if (t <= busy)
                return false;
            t -= busy;
        }
        float x = target.vx - pos.vx,
            y = target.vy - pos.vy,
            furthest = topSpeed * t;
        float squared = x * x + y * y;
        if (squared == 0f)
            return true;
        return squared <= furthest * furthest && IsInTime(x, y, MathF.Sqrt(squared), t, tolerance, out spare);
    }

    private bool IsInTime(float x, float y, float distance, float t, float tolerance, out float spare)
    {
        float along = MathF.Min(topSpeed, (x * vel.vx + y * vel.vy) / distance);
        float speedUp = (topSpeed - along) / acc;
        float reach =
            t <= speedUp
                ? along * t + 0.5f * acc * t * t
                : along * speedUp + 0.5f * acc * speedUp * speedUp + (t - speedUp) * (along + acc * speedUp);
        spare = reach + tolerance - distance;
        if (distance >= reach + tolerance)
            return false;

        // Running at the point already, he may be past it before he can turn back.
        float least = 0f;
        if (along > 0f)
        {
            float turnBack = (topSpeed + along) / acc;
            least =
                t <= turnBack
                    ? along * t - 0.5f * acc * t * t
                    : along * turnBack - 0.5f * acc * turnBack * turnBack + (t - turnBack) * (along - acc * turnBack);
        }
        return least - tolerance < distance;
    }
}
