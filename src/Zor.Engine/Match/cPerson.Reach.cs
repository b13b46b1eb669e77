using System.Runtime.CompilerServices;

namespace ME;

/// <content>Whether a person can be somewhere in time.</content>
public abstract partial class cPerson
{
    /// <summary>By how much the last test had room to spare; far below 0 when it gave up early.</summary>
    public float tempInterceptDist { get; protected set; }

    /// <summary>Can he be at a point exactly <paramref name="t"/> seconds from now?</summary>
    public bool interceptPoint(v3d ballPos, float t, float tolerance, float interval) =>
        interceptPoint(ballPos, t, tolerance, getPosition(interval), getVelocity(interval));

    /// <summary>The same from a place and speed that the caller has at hand.</summary>
    public bool interceptPoint(v3d ballPos, float t, float tolerance, v3d pos, v3d vel)
    {
        bool there = StartFrom(pos, vel).CanReach(ballPos, t, tolerance, out float spare);
        tempInterceptDist = spare;
        return there;
    }

    /// <summary>Where he sets off from: the place given, or the end of what he cannot break off.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public RunStart StartFrom(v3d pos, v3d vel) =>
        getIndyType(0f) == indyTypes.NONE
            ? new(pos, vel, -1f, maxInterceptSpeed, maxiAccel)
            : new(getPosition(run.stop), getVelocity(run.stop), run.stop, maxInterceptSpeed, maxiAccel);

    /// <summary>The same after all that he has planned.</summary>
    public bool interceptPointNew(v3d ballPos, float t, float tolerance) =>
        new RunStart(newRun.endPosition(), newRun.endVelocity(), -1f, maxiSpeed, maxiAccel).CanReach(ballPos, t, tolerance, out _);
}
