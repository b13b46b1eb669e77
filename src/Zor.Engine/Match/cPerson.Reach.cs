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
    public bool interceptPoint(v3d ballPos, float t, float tolerance, v3d pos, v3d vel) =>
        interceptPoint(ballPos, t, tolerance, StartFrom(pos, vel));

    /// <summary>The same for whoever asks about many points.</summary>
    public bool interceptPoint(in v3d ballPos, float t, float tolerance, in RunStart start)
    {
        tempInterceptDist = -10000f;
        if (start.Busy >= 0f)
        {
            if (t <= start.Busy)
                return false;
            t -= start.Busy;
        }
        bool there = CanReach(ballPos, t, tolerance, start.Pos, start.Vel, maxInterceptSpeed, out float spare);
        tempInterceptDist = spare;
        return there;
    }

    /// <summary>Where he sets off from: the place given, or the end of what he cannot break off.</summary>
    public RunStart StartFrom(v3d pos, v3d vel) =>
        getIndyType(0f) == indyTypes.NONE ? new(pos, vel, -1f) : new(getPosition(run.stop), getVelocity(run.stop), run.stop);

    /// <summary>The same after all that he has planned.</summary>
    public bool interceptPointNew(v3d ballPos, float t, float tolerance) =>
        CanReach(ballPos, t, tolerance, newRun.endPosition(), newRun.endVelocity(), maxiSpeed, out _);

    private bool CanReach(in v3d target, float t, float tolerance, in v3d pos, in v3d vel, float s, out float spare)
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

    /// <param name="busy">until when he cannot set off; below 0 when he is free</param>
    public readonly struct RunStart(v3d pos, v3d vel, float busy)
    {
        public readonly v3d Pos = pos;
        public readonly v3d Vel = vel;
        public readonly float Busy = busy;
    }
}
