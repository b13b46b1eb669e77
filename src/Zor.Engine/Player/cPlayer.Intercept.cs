namespace ME;

/// <content>How soon he is at the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>
    /// The first of the listed points of a flight that he can reach, up to <paramref name="last"/>; below 0 when there is none. A
    /// <paramref name="speed"/> of 0 stands for his own.
    /// </summary>
    public float interceptPointList(
        List<int> idxList,
        v3d[] posList,
        int last,
        float timeStep,
        float tolerance,
        float flatTolerance,
        float speed,
        float interval,
        float extraTime
    )
    {
        int first = 0;
        float from = interval;
        if (isIndependent(0f))
        {
            if (run.stop >= last * timeStep)
                return -1000f;
            from = run.stop;
            first = (int)(run.stop / timeStep);
        }
        v3d pos = getPosition(from),
            vel = getVelocity(from);
        float a = maxAccel(),
            top = speed == 0f ? maxSpeed(true) : speed,
            distance = 0f;
        for (int j = first; j <= last; j++)
        {
            int k = idxList[j];
            float x = posList[k].vx - pos.vx,
                y = posList[k].vy - pos.vy,
                squared = x * x + y * y;
            float t = k * timeStep + extraTime;
            if (squared == 0f)
                return j;
            if (squared > top * t * (top * t))
            {
                if (j == last)
                    distance = MathF.Sqrt(squared);
                continue;
            }
            distance = MathF.Sqrt(squared);
            float along = MathF.Min(top, (x * vel.vx + y * vel.vy) / distance);
            if (distance < Reach(along, top, a, t) + k * tolerance + flatTolerance)
                return j;
        }
        return -distance;
    }

    /// <summary>The first of the listed points of a flight that his slide meets, leaving out the point where the flight starts.</summary>
    public cPlayResult? sliderInterceptPointList(List<int> idxList, v3d[] posList, int first, float timeStep, float tolerance)
    {
        for (int j = 1; j <= first; j++)
        {
            float t = idxList[j] * timeStep;
            if (v3d.dist(getPosition(t), posList[idxList[j]]) >= tolerance)
                continue;
            return new cPlayResult
            {
                t = t,
                engineState = engineStates.SLIDING_TACKLE,
                teamInPlay = team.homeAway,
                action = actions.INTERCEPT_DRIBBLE,
                playerOnBall = playerNum,
            };
        }
        return null;
    }

    /// <summary>The seconds that he needs to a point, starting after an interval.</summary>
    public float getInterceptPointTime(v3d vPoint, float interval)
    {
        v3d way = vPoint - getPosition(interval);
        float distance = v3d.length(way);
        if (distance == 0f)
            return 0f;
        float top = maxSpeed(true),
            a = maxAccel(),
            along = v3d.dot(getVelocity(interval), way) / distance;
        float changeTime = (top - along) / a;
        if (changeTime < 0f)
        {
            changeTime = -changeTime;
            a = -a;
        }
        float changeDistance = along * changeTime + 0.5f * a * changeTime * changeTime;
        return distance > changeDistance
            ? changeTime + (distance - changeDistance) / top
            : (cGameutil.safeSqrt(along * along + 2f * a * distance) - along) / a;
    }

    /// <summary>How far he can block a low shot from.</summary>
    public float getFlatTolerance() => 1f + 0.7f * attributes.marking.value;

    private static float Reach(float along, float top, float a, float t)
    {
        float speedUp = (top - along) / a;
        return t <= speedUp ? along * t + 0.5f * a * t * t : along * speedUp + 0.5f * a * speedUp * speedUp + (t - speedUp) * top;
    }
}
