namespace ME;

/// <content>Whose a free ball will be.</content>
public sealed partial class cPlayer
{
    /// <summary>The same question without a man whom the ball was meant for.</summary>
    public cPlayResult interceptFreeBallNew(
        in p3d projectile, float timeStep, TeamID pruneUp, bool challenge, bool block, List<cPlayer>? ignore, bool throwin, bool dive,
        bool backPass, bool controlling) => interceptFreeBallNew(new InterceptFreeBallConfig
        {
            projectile = projectile,
            timeStep = timeStep,
            pruneUp = pruneUp,
            challenge = challenge,
            block = block,
            ignore = ignore,
            throwin = throwin,
            dive = dive,
            backPass = backPass,
            controlling = controlling,
        });

    /// <summary>Turns him for the way to a ball that he takes.</summary>
    public void interceptRotate(v3d ballStartPos, v3d ballEndPos, float arrivalTime) => throw new NotImplementedException();

    /// <summary>Sends a man towards a point, to stop a distance short of it.</summary>
    public void InterceptMoveTowardsPoint(cPlayer player, v3d point, float maxSpeed, float distance, float interval) => throw new NotImplementedException();
}
