using System.Runtime.CompilerServices;

namespace ME;

/// <content>Which of his two time lines answers where he is.</content>
public sealed partial class cPlayer
{
    /// <summary>At the very end of the time line the position is still its own, the speed already that of the state's run.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public override v3d getPosition(float interval)
    {
        float time = match.simTime + interval;
        return newRun.stop >= time || !run.used ? newRun.positionAbs(time) : run.position(interval);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public override v3d getVelocity(float interval)
    {
        float time = match.simTime + interval;
        return newRun.stop > time || !run.used ? newRun.velocityAbs(time) : run.velocity(interval);
    }

    public override bool isPOB() => match.playerOnBall == playerNum && match.teamInPlay == team.homeAway;

    public override bool isNextPOB() => match.nextPlayerOnBall == playerNum && match.nextTeamInPlay == team.homeAway;

    /// <summary>On the ground or about to be.</summary>
    public bool isOnGround(float interval) => getIndyType(interval) is indyTypes.SLIDING or indyTypes.FALLING or indyTypes.INJURED;

    /// <summary>The goalkeeper runs at a loose ball.</summary>
    public void chargeBall(v3d interceptPos, float interval)
    {
        if (!isIndependent(0f))
            syncToState();
        setIndependent(indyTypes.NONE, 0f, 0f);
        headFor(interceptPos, interval, maxSpeed(true));
        setNewRun();
    }
}
