using Zor.Core;

namespace ME;

/// <summary>A man who runs faces where he runs; any other faces the ball.</summary>
[Pending("Where players look and turn: to the ball, an opponent, the referee or the goal.")]
internal static class PlayerFacing
{
    private const float RunningSpeed = 5f;

    public static void Turn(cPlayer player, float interval)
    {
        var rot = player.rot;
        if (rot.flag)
            return;
        v3d velocity = player.getVelocity(interval);
        float angle = v3d.lengthSquared(velocity) > RunningSpeed * RunningSpeed
            ? player.getRotationFromVel(interval)
            : player.getRotationToFaceBall(interval, true);
        rot.moveTo(rot.angle(0f), angle, rot.angvel(0f), 0f, 0, cRot.maxSpeed, cRot.maxAcc);
    }
}
