using System.Runtime.Intrinsics;

namespace ME;

/// <content>Looking ahead along a flight in small steps, as players judge it.</content>
public partial struct p3d
{
    private const float BallRadius = 0.15f;
    private const float BallRadiusSquared = 0.0225f;
    private const float PostY = 3.66f;

    /// <summary>Up to which height a ball can be played.</summary>
    private const float Reach = 2.1f;

    /// <summary>
    /// Fills the ball's list of points with this flight; it ends at the first point beyond the lines unless they are to be ignored.
    /// </summary>
    public readonly v3d[] genPoints(cBall ball, float interval, float timeStep, bool ignoreSideline)
    {
        v3d[] points = ball.posList;
        points[0] = kickPosition;
        int count = 1;
        for (float time = timeStep; time <= interval + timeStep && count < points.Length; time += timeStep)
        {
            points[count] = position(time);
            if (IsBeyondLines(points[count++]) && !ignoreSideline)
                break;
        }
        ball.posListLength = count;
        return points;
    }

    /// <summary>Lists the points low enough to be played, up to the lines; only the first point when there are none.</summary>
    public static void prunePoints(v3d[] ballPoints, int steps, bool ignoreSideline, List<int> indices)
    {
        indices.Clear();
        for (int i = 1; i < steps; i++)
        {
            if (!ignoreSideline && IsBeyondLines(ballPoints[i]))
                break;
            if (ballPoints[i].vz < Reach)
                indices.Add(i);
        }
        if (indices.Count == 0)
            indices.Add(0);
    }

    /// <summary>The first line or, if asked, post that a path of points meets.</summary>
    public static cCollisionInfo? collidePoints(
        ReadOnlySpan<v3d> ballPoints,
        cBall ball,
        int steps,
        bool checkPosts,
        float timeStep,
        float baseTime
    )
    {
        for (int i = 0; i + 1 < steps; i++)
        {
            v3d from = ballPoints[i],
                to = ballPoints[i + 1];
            var contact = collideData.None;
            if (checkPosts)
            {
                HitFrame(from, to, GoalLine, ref contact);
                HitFrame(from, to, -GoalLine, ref contact);
            }
            (int kind, int side) = CrossLine(from, to, ref contact);
            if (contact.ratio >= 1f)
                continue;

            float step = contact.ratio + i;
            float time = (step > 0f ? step * timeStep : 0.01f) + baseTime;
            v3d vel = ball.getVelocity(time);
            if (contact.postIndex >= 0)
            {
                return new()
                {
                    t = time,
                    pPos = contact.pos,
                    vel = vel,
                    pVel = v3d.bounce(vel, contact.normal) * 0.5f,
                    postIndex = contact.postIndex,
                };
            }
            v3d pos = v3d.Lerp(from, to, contact.ratio);
            if (kind == 0 && MathF.Abs(pos.vy) < PostY && pos.vz < Bar)
                kind = 2;
            return new()
            {
                t = time,
                pPos = pos,
                pVel = vel,
                boundaryInfo = [kind, side],
                hitBoundary = true,
                p1 = from,
                p2 = to,
            };
        }
        return null;
    }

    /// <summary>
    /// Tests whether a ball on its way hits a post or the bar: a pole along one axis, from the point given to the point opposite, on the
    /// other side of 0.
    /// </summary>
    public static void sweptSphereVAxis(v3d s0, v3d s1, v3d C, int axisIdx, float rad2, ref collideData collide, int postIndex)
    {
        v3d way = s1 - s0,
            toPole = C - s0;
        way[axisIdx] = 0f;
        toPole[axisIdx] = 0f;
        if (!Meets(way, toPole, rad2, out float ratio) || ratio >= collide.ratio)
            return;
        v3d pos = v3d.Lerp(s0, s1, ratio);
        if (MathF.Abs(pos[axisIdx]) > MathF.Abs(C[axisIdx]))
            return;
        v3d normal = pos - C;
        normal[axisIdx] = 0f;
        collide = new(ratio, pos, v3d.normalize(normal), postIndex);
    }

    /// <summary>Tests whether a ball on its way hits a point.</summary>
    public static void sweptSphereVSphere(v3d s0, v3d s1, v3d C, float rad2, ref collideData collide, int postIndex)
    {
        if (!Meets(s1 - s0, C - s0, rad2, out float ratio) || ratio >= collide.ratio)
            return;
        v3d pos = v3d.Lerp(s0, s1, ratio);
        collide = new(ratio, pos, v3d.normalize(pos - C), postIndex);
    }

    /// <summary>Whether the whole path stays between a low and a high corner.</summary>
    public static bool stayInBox(ReadOnlySpan<v3d> ballPoints, int steps, v2d low, v2d high)
    {
        foreach (var p in ballPoints[..steps])
        {
            if (p.vx < low.x || p.vx > high.x || p.vy < low.y || p.vy > high.y)
                return false;
        }
        return true;
    }

    internal static bool IsBeyondLines(v3d p) => MathF.Abs(p.vx) > GoalLine || MathF.Abs(p.vy) > Touchline;

    /// <summary>Tests eight places at once for being beyond the lines; the lowest bit stands for the first.</summary>
    internal static uint AreBeyondLines(Vector256<float> x, Vector256<float> y) =>
        (
            Vector256.GreaterThan(Vector256.Abs(x), Vector256.Create(GoalLine))
            | Vector256.GreaterThan(Vector256.Abs(y), Vector256.Create(Touchline))
        ).ExtractMostSignificantBits();

    private static bool Meets(v3d way, v3d toCentre, float rad2, out float ratio)
    {
        ratio = 1f;
        float length = v3d.length(way);
        if (length == 0f)
            return false;
        v3d direction = way * (1f / length);
        float along = v3d.dot(direction, toCentre);
        if (along <= 0f)
            return false;
        float missSquared = v3d.lengthSquared(toCentre - direction * along);
        if (missSquared >= rad2)
            return false;
        ratio = MathF.Max(0f, along - MathF.Sqrt(rad2 - missSquared)) / length;
        return ratio <= 1f;
    }

    private static void HitFrame(v3d from, v3d to, float line, ref collideData contact)
    {
        if (
            (from.vx > line + BallRadius && to.vx > line + BallRadius)
            || (from.vx < line - BallRadius && to.vx < line - BallRadius)
            || (from.vy > PostY + BallRadius && to.vy > PostY + BallRadius)
            || (from.vy < -PostY - BallRadius && to.vy < -PostY - BallRadius)
            || (from.vz >= Bar + BallRadius && to.vz >= Bar + BallRadius)
        )
            return;
        if (from.vz > Bar - BallRadius || to.vz > Bar - BallRadius)
            sweptSphereVAxis(from, to, new(line, PostY, Bar), KEY.vy, BallRadiusSquared, ref contact, KEY.postsBar);
        HitPost(from, to, new(line, PostY, Bar), KEY.postsR, ref contact);
        HitPost(from, to, new(line, -PostY, Bar), KEY.postsL, ref contact);
    }

    private static void HitPost(v3d from, v3d to, v3d top, int post, ref collideData contact)
    {
        sweptSphereVAxis(from, to, top, KEY.vz, BallRadiusSquared, ref contact, post);
        sweptSphereVSphere(from, to, top, BallRadiusSquared, ref contact, KEY.postsBar);
    }

    private static (int Kind, int Side) CrossLine(v3d from, v3d to, ref collideData contact)
    {
        var crossed = (0, 0);
        float x = to.vx - from.vx,
            y = to.vy - from.vy;
        if (to.vx > GoalLine && x > 0f)
            Cross((GoalLine - from.vx) / x, (0, 1), ref contact);
        else if (to.vx < -GoalLine && x < 0f)
            Cross((-GoalLine - from.vx) / x, (0, 0), ref contact);
        if (to.vy > Touchline && y > 0f)
            Cross((Touchline - from.vy) / y, (1, 1), ref contact);
        else if (to.vy < -Touchline && y < 0f)
            Cross((-Touchline - from.vy) / y, (1, 0), ref contact);
        return crossed;

        void Cross(float ratio, (int, int) line, ref collideData contact)
        {
            if (line.Item1 == 0)
                ratio = MathF.Max(ratio, 0f);
            if (ratio >= contact.ratio)
                return;
            contact = collideData.None with { ratio = ratio };
            crossed = line;
        }
    }
}
