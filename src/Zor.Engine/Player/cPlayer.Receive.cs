namespace ME;

/// <content>Passes along the ground on their way to him.</content>
public sealed partial class cPlayer
{
    /// <summary>When a pass along the ground reaches him.</summary>
    public ReceiveBallData receiveBallTime(v3d ballPos, float minSpeed, float maxSpeed, float interval)
    {
        v3d pos = getPosition(MathF.Max(interval, 0f)),
            vel = interval > 0f ? getVelocity(interval) : default;
        float distance = v3d.distXY(pos, ballPos);
        float speed = minSpeed + (maxSpeed - minSpeed) * distance / FullSpeedDistance;
        return new(-2f * Trig.Log(MathF.Max(1f - distance / (2f * speed), 0.1f)), pos, vel);
    }

    /// <summary>Where he will be when a pass along the ground arrives.</summary>
    public v3d receiveBallPos(v3d ballPos, float minSpeed, float maxSpeed, float interval)
    {
        var data = receiveBallTime(ballPos, minSpeed, maxSpeed, interval);
        float t = run.stop > 0f && run.stop < data.t ? run.stop : data.t;
        return interval > 0f ? data.playerPos + data.vel * t : getPosition(t);
    }
}
