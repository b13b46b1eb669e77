using System.Runtime.CompilerServices;

namespace ME;

/// <content>
/// Reads where he is from one of two time lines: the match-long one, or that of his run for this state. All decisions ask for that; copied
/// into each place that does, the code would no longer fit into the processor's cache, and a match would take longer.
/// </content>
public sealed partial class cPlayer
{
    /// <summary>At the very end of the match-long line the position still comes from that line, but the velocity from the run.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public override v3d getPosition(float interval)
    {
        float time = match.simTime + interval;
        return newRun.stop >= time || !run.used ? newRun.positionAbs(time) : run.position(interval);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public override v3d getVelocity(float interval)
    {
        float time = match.simTime + interval;
        return newRun.stop > time || !run.used ? newRun.velocityAbs(time) : run.velocity(interval);
    }

    public override bool isPOB() => match.playerOnBall == playerNum && match.teamInPlay == team.homeAway;

    public override bool isNextPOB() => match.nextPlayerOnBall == playerNum && match.nextTeamInPlay == team.homeAway;

    /// <summary>Whether he is on the ground or about to be.</summary>
    public bool isOnGround(float interval) => getIndyType(interval) is indyTypes.SLIDING or indyTypes.FALLING or indyTypes.INJURED;

    /// <summary>Sends the goalkeeper running at a loose ball.</summary>
    public void chargeBall(v3d interceptPos, float interval)
    {
        if (!isIndependent(0f))
            syncToState();
        setIndependent(indyTypes.NONE, 0f, 0f);
        headFor(interceptPos, interval, maxSpeed(true));
        setNewRun();
    }
}
