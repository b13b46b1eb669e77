using System.Runtime.CompilerServices;

namespace ME;

/// <content>Whether a person can be somewhere in time.</content>
public abstract partial class cPerson
{
    /// <summary>By how many metres he could have run further in the last test; far below 0 when the test gave up early.</summary>
    public float tempInterceptDist { get; protected set; }

    /// <summary>Can he be at a point exactly <paramref name="t"/> seconds from now?</summary>
    public bool interceptPoint(v3d ballPos, float t, float tolerance, float interval) =>
        interceptPoint(ballPos, t, tolerance, getPosition(interval), getVelocity(interval));

    /// <summary>Can he be at a point in time from a place and velocity that the caller already knows?</summary>
    public bool interceptPoint(v3d ballPos, float t, float tolerance, v3d pos, v3d vel)
    {
        bool there = StartFrom(pos, vel).CanReach(ballPos, t, tolerance, out float spare);
        tempInterceptDist = spare;
        return there;
    }

    /// <summary>How he sets off: from the place given or, while he is busy, from the end of what he is doing.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public RunStart StartFrom(v3d pos, v3d vel) =>
        getIndyType(0f) == indyTypes.NONE
            ? new(pos, vel, -1f, maxInterceptSpeed, maxiAccel)
            : new(getPosition(run.stop), getVelocity(run.stop), run.stop, maxInterceptSpeed, maxiAccel);

    /// <summary>Can he be at a point <paramref name="t"/> seconds after the end of all that he has planned?</summary>
    public bool interceptPointNew(v3d ballPos, float t, float tolerance) =>
        new RunStart(newRun.endPosition(), newRun.endVelocity(), -1f, maxiSpeed, maxiAccel).CanReach(ballPos, t, tolerance, out _);
}
