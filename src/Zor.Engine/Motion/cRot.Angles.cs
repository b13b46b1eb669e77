using System.Runtime.CompilerServices;

namespace ME;

/// <content>Angles and arcs. 0 faces -y and a quarter turn faces +x; results lie within half a turn of 0.</content>
public sealed partial class cRot
{
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float clamp(float angle)
    {
        while (angle > Trig.PI)
            angle -= Trig.TwoPI;
        while (angle < -Trig.PI)
            angle += Trig.TwoPI;
        return angle;
    }

    /// <summary>A turn of <paramref name="ang"/>, or the turn the other way round when the spin makes that quicker.</summary>
    public static float fastest(float ang, float v0, float acc)
    {
        if (ang * v0 >= 0f)
            return ang;
        float sign = ang >= 0f ? 1f : -1f,
            b = sign * (-v0 / acc);
        return ang > b * v0 + sign * b * b * acc / 2f + Trig.PI ? ang - sign * Trig.TwoPI : ang;
    }

    public static bool insideArc(float ang, cArc arc) => clamp(ang - arc.from) >= 0f && clamp(ang - arc.to) <= 0f;

    public static float clampToArc(float ang, cArc arc) =>
        clamp(ang - arc.from) < 0f ? arc.from
        : clamp(ang - arc.to) > 0f ? arc.to
        : ang;

    public static bool arcOverlap(cArc a, cArc b) =>
        insideArc(a.from, b) || insideArc(a.to, b) || insideArc(b.from, a) || insideArc(b.to, a);

    /// <summary>Narrows an arc to what it shares with another; arcs that share nothing leave it as it is.</summary>
    public static bool arcIntersection(ref cArc a, cArc b)
    {
        if (!arcOverlap(a, b))
            return false;
        a = new(clamp(a.from - b.from) < 0f ? b.from : a.from, clamp(a.to - b.to) > 0f ? b.to : a.to);
        return true;
    }

    public static float vectorToAngle(v3d start, v3d end) => Trig.Atan2(end.vx - start.vx, start.vy - end.vy);

    public static v3d angleToVector(float angle) => new(Trig.Sin(angle), -Trig.Cos(angle));

    /// <summary>Converts an angle from the pitch to the frame in which a team always attacks +x, or back.</summary>
    public static float pitchAngle(float angle, int goalDirection) => goalDirection == -1 ? clamp(angle + Trig.PI) : angle;

    /// <summary>The headings within half an arc of the goal that a team attacks.</summary>
    public static cArc getKickArc(float halfArc, int goalDirection)
    {
        float middle = goalDirection == -1 ? Trig.PI / 2f + Trig.PI : Trig.PI / 2f;
        return new(clamp(middle - halfArc), clamp(middle + halfArc));
    }

    /// <summary>The seconds that a turn takes; <paramref name="dir"/> 0 takes the quicker way.</summary>
    public static float turnTime(float ang, float ang1, float v0, float vMax, float acc, int dir)
    {
        float d = clamp(ang1 - ang);
        if (d == 0f)
            return 0f;
        dir = ChooseWay(ref d, dir, v0, acc);
        float a = dir * acc,
            top = dir * vMax;
        float changeTime = (top - v0) / a;
        if (changeTime < 0f)
        {
            changeTime = 0f;
            a = -a;
        }
        float turned = changeTime * v0 + a * changeTime * changeTime / 2f;
        return dir * turned < dir * d ? changeTime + (d - turned) / top : (dir * cGameutil.safeSqrt(v0 * v0 + 2f * a * d) - v0) / a;
    }

    /// <summary>The angle reached by turning one way for a while.</summary>
    public static float turnDist(float ang, float v0, float t, int dir, float vMax, float acc)
    {
        float a = dir * acc,
            top = dir * vMax,
            turn;
        if (MathF.Abs(a * t + v0) <= vMax)
        {
            turn = v0 * t + a * t * t / 2f;
        }
        else
        {
            float changeTime = (top - v0) / a;
            turn = top * (t - changeTime) + changeTime * v0 + a * changeTime * changeTime / 2f;
        }
        return clamp(ang + (MathF.Abs(turn) > Trig.TwoPI ? dir * -0.00001f : turn));
    }

    /// <summary>The headings that can be reached within a time.</summary>
    public static cArc turnDistArc(float ang, float v0, float t, float vMax, float acc) =>
        new(turnDist(ang, v0, t, -1, vMax, acc), turnDist(ang, v0, t, 1, vMax, acc));

    /// <summary>The seconds until a heading lies within an arc, and the heading that gets there first.</summary>
    public static float turnTimeArc(float ang, cArc arc, float v0, out float targetAngle, float vMax, float acc)
    {
        arc = new(clamp(arc.from), clamp(arc.to));
        targetAngle = ang;
        if (insideArc(ang, arc))
            return 0f;
        float toStart = turnTime(ang, arc.from, v0, vMax, acc, 0),
            toEnd = turnTime(ang, arc.to, v0, vMax, acc, 0);
        float least = toEnd < toStart ? toEnd : toStart;
        targetAngle = least > 0f && toEnd < toStart ? arc.to : arc.from;
        return MathF.Max(least, 0f);
    }

    /// <summary>Settles which way round a turn goes, and with it how far; <paramref name="dir"/> 0 leaves the choice.</summary>
    private static int ChooseWay(ref float turn, int dir, float v0, float acc)
    {
        if (dir == 0)
        {
            turn = fastest(turn, v0, acc);
            return turn >= 0f ? 1 : -1;
        }
        if (turn * dir < 0f)
            turn += dir * Trig.TwoPI;
        return dir;
    }
}
