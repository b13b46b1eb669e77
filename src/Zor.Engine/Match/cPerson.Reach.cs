namespace ME;

/// <content>Whether a person can be somewhere in time.</content>
public abstract partial class cPerson
{
    /// <summary>By how much the last test had room to spare; far below 0 when it gave up early.</summary>
    public float tempInterceptDist { get; private set; }

    /// <summary>Can he be at a point exactly <paramref name="t"/> seconds from now?</summary>
    public bool interceptPoint(v3d ballPos, float t, float tolerance, float interval) =>
        interceptPoint(ballPos, t, tolerance, getPosition(interval), getVelocity(interval));

    /// <summary>The same from a place and speed that the caller has at hand.</summary>
    public bool interceptPoint(v3d ballPos, float t, float tolerance, v3d pos, v3d vel)
    {
        tempInterceptDist = -10000f;
        if (getIndyType(0f) != indyTypes.NONE)
        {
            if (t <= run.stop)
                return false;
            pos = getPosition(run.stop);
            vel = getVelocity(run.stop);
            t -= run.stop;
        }
        bool there = CanReach(ballPos, t, tolerance, pos, vel, maxInterceptSpeed, out float spare);
        tempInterceptDist = spare;
        return there;
    }

    /// <summary>The same after all that he has planned.</summary>
    public bool interceptPointNew(v3d ballPos, float t, float tolerance) =>
        CanReach(ballPos, t, tolerance, newRun.endPosition(), newRun.endVelocity(), maxiSpeed, out _);

    private bool CanReach(v3d target, float t, float tolerance, v3d pos, v3d vel, float s, out float spare)
    {
        spare = -10000f;
        float a = maxiAccel,
            x = target.vx - pos.vx,
            y = target.vy - pos.vy;
        float squared = x * x + y * y;
        if (squared == 0f)
            return true;
        if (squared > s * t * (s * t))
            return false;
        float distance = MathF.Sqrt(squared);
        float along = MathF.Min(s, (x * vel.vx + y * vel.vy) / distance);
        float speedUp = (s - along) / a;
        float reach =
            t <= speedUp
                ? along * t + 0.5f * a * t * t
                : along * speedUp + 0.5f * a * speedUp * speedUp + (t - speedUp) * (along + a * speedUp);
        spare = reach + tolerance - distance;
        if (distance >= reach + tolerance)
            return false;

        // Running at the point already, he may be past it before he can turn back.
        float least = 0f;
        if (along > 0f)
        {
            float turnBack = (s + along) / a;
            least =
                t <= turnBack
                    ? along * t - 0.5f * a * t * t
                    : along * turnBack - 0.5f * a * turnBack * turnBack + (t - turnBack) * (along - a * turnBack);
        }
        return least - tolerance < distance;
    }
}
