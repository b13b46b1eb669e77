namespace ME;

/// <summary>A dribble when there is nothing better to do.</summary>
public sealed class PlainDribble(cPlayer player) : PlayerPart(player)
{
    /// <summary>The direction of a dribble when no other option was worth more.</summary>
    /// <param name="dribbleScore">1 with a free way, less with men round him, 0 deep in his own half</param>
    public v3d findBestDribble(out float dribbleScore, float interval)
    {
        const float quarter = 1.5707964f,
            sixth = Trig.SixtyDegrees;
        int g = team.goalDirection;
        v3d pitchPos = man.getPosition(interval),
            pos = v3d.pitchPos(g, pitchPos);
        v3d ahead = pos.vx > 21.666666f ? v3d.normalize(new v3d(cSoccerEngine.pitchHalfLength, 0f) - pos) : new v3d(1f, 0f);
        dribbleScore = 0f;
        if (pos.vx < -13f)
            return v3d.pitchPos(g, ahead);
        dribbleScore = 1f;
        var crowd = CrowdAround(pitchPos, pos, interval);
        if (crowd.Ahead == 0)
            return v3d.pitchPos(g, ahead);

        float room = crowd.Nearest <= 1f ? 0.5f : 2f,
            side = crowd.Side / crowd.Ahead,
            freedom = 1f - crowd.Near / 6f;
        bool blocked = crowd.Left <= room || crowd.Right >= -room,
            leftFooted = man.preferredFoot == Foot.LEFT;
        float turn = 0f;
        if (MathF.Abs(pos.vy) > 29.25f)
        {
            dribbleScore = freedom;
            if (!blocked)
            {
                if (cRot.pitchAngle(man.rot.angle(0f), g) is > 0.7853982f and < 2.3561945f)
                    dribbleScore *= 2f;
            }
            else if (side is > -0.25f and < 0.25f)
            {
                turn = leftFooted ? quarter : -quarter;
            }
            else if ((side < 0f) == (pos.vy > 0f))
            {
                turn = LeaveTouchline(pos.vy > 0f ? -quarter : quarter, ref dribbleScore);
            }
        }
        else if (blocked)
        {
            dribbleScore = freedom;
            float away = crowd.Close > 0 ? quarter : sixth;
            turn =
                side <= -0.5f ? away
                : side >= 0.5f ? -away
                : leftFooted ? quarter
                : -quarter;
        }
        return v3d.pitchPos(g, turn == 0f ? ahead : v3d.rotateXY(ahead, turn));
    }

    /// <summary>Turns inside or back, or takes the ball past the opponents along the line.</summary>
    private float LeaveTouchline(float inside, ref float dribbleScore)
    {
        float x = rand.Float();
        if (x < 0.4f)
            return inside;
        dribbleScore *= x < 0.8f ? 0.25f : 0.5f;
        return x < 0.8f ? Trig.PI : -inside;
    }

    /// <summary>The opponents within ten metres of a dribbler.</summary>
    /// <param name="Side">the sum of how far those ahead are to the left</param>
    /// <param name="Nearest">how far ahead the first of them is</param>
    /// <param name="Left">the gap on the left of his way, in metres; to the right it counts below 0</param>
    private readonly record struct Crowd(int Near, int Ahead, int Close, float Side, float Nearest, float Left, float Right);

    private Crowd CrowdAround(v3d pitchPos, v3d pos, float interval)
    {
        int near = 0,
            ahead = 0,
            close = 0;
        float side = 0f,
            nearest = 1000f,
            left = 1000f,
            right = -1000f;
        foreach (var opponent in team.otherTeam.teamPos.Values)
        {
            v3d there = opponent.getPosition(interval);
            if (opponent.isOnGround(0f) || v3d.distXY(there, pitchPos) >= 10f)
                continue;
            near++;
            v3d way = v3d.pitchPos(team.goalDirection, there) - pos;
            if (way.vx >= 0f)
                nearest = MathF.Min(nearest, way.vx);
            if (!(way.vx > 0f))
                continue;
            ahead++;
            side += way.vy;
            if (way.vy >= 0f)
                left = MathF.Min(left, way.vy);
            if (way.vy <= 0f)
                right = MathF.Max(right, way.vy);
            if (way.vx < 4f)
                close++;
        }
        return new(near, ahead, close, side, nearest, left, right);
    }
}
