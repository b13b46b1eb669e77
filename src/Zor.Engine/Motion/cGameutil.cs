using System.Runtime.CompilerServices;

namespace ME;

/// <summary>The small functions with which decisions weigh distances, angles and scores.</summary>
public static class cGameutil
{
    public static float safeSqrt(float x) => MathF.Sqrt(MathF.Max(x, 0f));

    /// <summary>The fourth root. Two square roots give the same float in a fraction of the time.</summary>
    public static float FourthRoot(float x) => (float)Math.Sqrt(Math.Sqrt(x));

    public static float Lerp(float a, float b, float t) => a + (b - a) * t;

    public static int convertGoalDir(int goalDirection, int newLTR, int newRTL) => goalDirection < 1 ? newRTL : newLTR;

    /// <summary>Where a value stands between two limits: 0 at the first, 1 at the second, whichever is larger.</summary>
    public static float limitRange(float val, float from, float to) =>
        (Math.Clamp(val, MathF.Min(from, to), MathF.Max(from, to)) - from) / (to - from);

    public static float limitRange(float val, float from, float to, float outFrom, float outTo) =>
        outFrom + (outTo - outFrom) * limitRange(val, from, to);

    /// <summary>Reads a curve given as x, y, x, y and so on; beyond its ends the last stretch goes on.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float scoreFromArray(float t, ReadOnlySpan<float> arr)
    {
        int k = 0;
        while (k + 4 < arr.Length && arr[k + 2] < t)
            k += 2;
        return arr[k + 1] + (arr[k + 3] - arr[k + 1]) * (t - arr[k]) / (arr[k + 2] - arr[k]);
    }

    /// <summary>Where a value stands: -1 at the limit behind, 0 at the median, 1 at the limit ahead.</summary>
    public static float GetScoreBetweenLimits(float value, float behind, float median, float ahead)
    {
        if (value > ahead)
            return 1f;
        if (value <= behind && behind == median)
            return 0f;
        if (value < behind)
            return -1f;
        if (value > median)
            return 1f - (ahead - value) / (ahead - median);
        return value < median ? -(median - value) / (median - behind) : 0f;
    }

    public static float GetScoreBetweenLimits(float value, float median, float ahead)
    {
        if (value > ahead)
            return 1f;
        return value <= median ? 0f : 1f - (ahead - value) / (ahead - median);
    }

    /// <summary>Weakens a factor, so that only a share of its effect counts.</summary>
    public static float ApplyWeight(float weightInfluence, float factor)
    {
        if (weightInfluence <= 0f)
            return 1f;
        return weightInfluence == 1f ? factor : 1f - weightInfluence + weightInfluence * factor;
    }

    /// <summary>The distance to a segment; <paramref name="t"/> is how far along it the nearest point lies, and stays when the segment has no length.</summary>
    public static float pointLinesegDistance(v3d p, v3d p0, v3d p1, ref float t)
    {
        float lengthSquared = v3d.distSquaredXY(p0, p1);
        if (lengthSquared == 0f)
            return v3d.dist(p, p0);
        t = Math.Clamp(v3d.dot(p - p0, p1 - p0) / lengthSquared, 0f, 1f);
        return v3d.dist(p, p0 + (p1 - p0) * t);
    }

    /// <summary>Whether two segments cross over the pitch; where they only touch at an end they do not.</summary>
    public static bool AreLinesIntersecting(v3d l1_p1, v3d l1_p2, v3d l2_p1, v3d l2_p2, bool shouldIncludeEndPoints)
    {
        const float low = 0.00001f,
            high = 0.99999f;
        float x1 = l1_p2.vx - l1_p1.vx,
            y1 = l1_p2.vy - l1_p1.vy;
        float x2 = l2_p2.vx - l2_p1.vx,
            y2 = l2_p2.vy - l2_p1.vy;
        float d = y2 * x1 - x2 * y1;
        if (d == 0f)
            return false;
        float x = l1_p1.vx - l2_p1.vx,
            y = l1_p1.vy - l2_p1.vy;
        float ua = (x2 * y - y2 * x) / d,
            ub = (x1 * y - y1 * x) / d;
        return shouldIncludeEndPoints ? ua >= low && ua <= high && ub >= low && ub <= high : ua > low && ua < high && ub > low && ub < high;
    }

    /// <summary>How free the view towards a place is: 1 with nobody in the cone, 0 with a player on the line.</summary>
    public static float GetDistinationVisibility(
        v3d startPos,
        v3d destination,
        IReadOnlyList<cPlayer> blockers,
        float coneAngle,
        float interval
    )
    {
        float free = 1f;
        for (int i = 0; i < blockers.Count; i++)
        {
            float angle = v3d.angleTo(destination - startPos, blockers[i].getPosition(interval) - startPos);
            free = MathF.Min(free, Math.Clamp(angle / coneAngle, 0f, 1f));
        }
        return free;
    }
}
