namespace ME;

/// <content>From a wish to a flight of the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>The most that a ball can be made to swerve.</summary>
    private const float MostSwerve = 120f;

    /// <summary>Over which distance a kick uses the whole of its band of speeds.</summary>
    private const float FullSpeedDistance = 60f;

    /// <summary>
    /// The flight of a kick that reaches a target, if the air lets it. A ball in someone's hands is dropped at his feet for it,
    /// and a target that lies on the ball moves a little, for the caller too.
    /// </summary>
    /// <param name="launchAngle">over the ground, in radians</param>
    /// <param name="curl">x to the left, z up; none keeps the ball straight</param>
    /// <param name="friction">0 leaves the ball's own, as does <paramref name="airFriction"/></param>
    /// <param name="stayFlat">leaves the height of a ball to the ground to the launch angle</param>
    public p3d calcKick(
        ref v3d target, cRange speedRange, float launchAngle, v3d curl, float friction, float airFriction, bool stayFlat, float interval, v3d? startPos = null)
    {
        cBall ball = match.ball;
        if (interval == 0f && ball.currentP3d.player is { } holder)
        {
            v3d hands = holder.getBallPos(0f);
            ball.player = null;
            ball.move(hands);
        }
        v3d start = startPos ?? ball.getPosition(interval);
        if (MathF.Abs(target.vx - start.vx) < 0.001f && MathF.Abs(target.vy - start.vy) < 0.001f)
            target = new(target.vx + 0.01f, target.vy + 0.01f, target.vz);

        v3d way = v3d.flattenZ(target - start);
        float distance = v3d.length(way);
        float speed = speedRange.min + distance / FullSpeedDistance * (speedRange.max - speedRange.min);
        v3d velocity = way * (speed / distance);
        if (launchAngle > 0f)
        {
            velocity *= Trig.Cos(launchAngle);
            velocity.vz = speed * Trig.Sin(launchAngle);
        }
        var flight = new p3d(match.sim, ref start, velocity);
        if (friction > 0f)
            flight.friction = friction;
        if (airFriction > 0f)
            flight.airFriction = airFriction;

        float b = flight.mass / flight.airFriction, left = 1f - distance / (b * v3d.getLengthXY(velocity));
        if (left > 0f)
        {
            float time = -b * Trig.Log(left);
            if (target.vz != 0f || !stayFlat)
                flight.kickVelocity.vz = (target.vz - start.vz - 0.5f * flight.kickForce.vz * time * time) / time;
            if (v3d.length(curl) > 0f)
                AddCurl(ref flight, velocity, curl, -2f / (b * (1f - Trig.Exp(-time / b))));
        }
        flight.preCalcSections(false, false);
        return flight;
    }

    /// <summary>A push to the side that the swerve takes back by the end of the flight.</summary>
    private static void AddCurl(ref p3d flight, v3d velocity, v3d curl, float back)
    {
        v3d side = v3d.rotateXY(new(-curl.vx, 0f, curl.vz), -Trig.Atan2(velocity.vx, velocity.vy));
        v3d force = side * back;
        float size = v3d.length(force);
        if (size > MostSwerve)
        {
            side *= MostSwerve / size;
            force *= MostSwerve / size;
        }
        flight.kickVelocity += side;
        flight.kickForce += force;
    }
}
