using Zor.Core;

namespace ME;

/// <summary>A man who runs faces where he runs; any other follows the ball with his eyes.</summary>
[Pending("Where players look and turn: to the ball, an opponent, the referee or the goal.")]
internal static class PlayerFacing
{
    private const float RunningSpeed = 5f;

    /// <summary>How long he turns before he looks again.</summary>
    private const float Glance = 0.3f;

    public static void Turn(cPlayer player, float interval)
    {
        var rot = player.rot;
        if (rot.flag)
            return;
        rot.constRot(rot.angle(0f), rot.angvel(0f), 0f);
        float time = 0f;
        for (; interval - time > Glance + 0.01f; time += Glance)
            rot.append(Facing(player, time + Glance), 0f, 60f, 2, Glance, 40f);
        rot.append(Facing(player, interval), 0f, 60f, 2, interval - time, 40f);
    }

    private static float Facing(cPlayer player, float time) =>
        v3d.lengthSquared(player.getVelocity(time)) > RunningSpeed * RunningSpeed
            ? player.getRotationFromVel(time)
            : player.getRotationToFaceBall(time, true);
}
