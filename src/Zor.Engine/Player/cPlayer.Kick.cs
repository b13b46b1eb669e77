namespace ME;

/// <content>Works out how the ball flies when it is kicked to a target.</content>
public sealed partial class cPlayer
{
    /// <summary>The most that a ball can be made to swerve.</summary>
    private const float MostSwerve = 120f;

    /// <summary>At this distance a kick has the highest speed of its range.</summary>
    private const float FullSpeedDistance = 60f;

    /// <summary>
    /// The flight of a kick that reaches a target, if air drag allows it. A ball in someone's hands is dropped at his feet first, and a
    /// target that lies on the ball moves a little, in the caller's variable as well.
    /// </summary>
    /// <param name="launchAngle">over the ground, in radians</param>
    /// <param name="curl">x to the left, z up; none keeps the ball straight</param>
    /// <param name="friction">0 leaves the ball's own, as does <paramref name="airFriction"/></param>
    /// <param name="stayFlat">leaves the height of a ball to the ground to the launch angle</param>
    public p3d calcKick(
        ref v3d target,
        cRange speedRange,
        float launchAngle,
        v3d curl,
        float friction,
        float airFriction,
        bool stayFlat,
        float interval,
        v3d? startPos = null
    )
    {
        cBall ball = match.ball;
        if (interval == 0f)
            DropHeldBall();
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

        float b = flight.mass / flight.airFriction,
            left = 1f - distance / (b * v3d.getLengthXY(velocity));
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

    /// <summary>A lofted kick at a fixed angle that comes down at a point.</summary>
    public p3d calcKickFromAngle(float angle, v3d start, v3d end, v3d curl)
    {
        const float halfGravity = meConst.BALL_GRAVITY / 2f,
            airTime = 4f;
        float range = v3d.distXY(start, end),
            sin = Trig.Sin(angle);
        v3d velocity = default;
        if (range > 0f)
        {
            float up = MathF.Sqrt(range * halfGravity / (sin * Trig.Cos(angle))) * sin;
            float time = 2f * up / meConst.BALL_GRAVITY;
            velocity = v3d.normScale(v3d.flattenZ(end - start), range / (airTime * (1f - Trig.Exp(-time / airTime))));
            velocity.vz = up;
        }
        return calcFreeBall(velocity, meConst.BALL_GRAVITY, curl, 0f, start);
    }

    /// <summary>The flight of a ball that is given a velocity. A man who held the ball no longer has it.</summary>
    public p3d calcFreeBall(v3d velocity, float gravity, v3d curl, float interval, v3d? startPos = null)
    {
        v3d start = startPos ?? match.ball.getPosition(interval);
        var flight = new p3d(match.sim, ref start, velocity, new v3d(0f, 0f, -gravity));
        float landing = velocity.vz / gravity + MathF.Sqrt(velocity.vz * velocity.vz + 2f * gravity * start.vz) / gravity;
        if (v3d.length(curl) > 0f && landing > 0f)
            AddCurl(ref flight, velocity, curl, -2f / landing);
        flight.preCalcSections(false, false);
        match.ball.player = null;
        return flight;
    }

    internal void DropHeldBall()
    {
        var ball = match.ball;
        if (ball.currentP3d.player is not { } holder)
            return;
        v3d hands = holder.getBallPos(0f);
        ball.player = null;
        ball.move(hands);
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
