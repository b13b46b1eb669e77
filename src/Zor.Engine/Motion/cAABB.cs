namespace ME;

/// <summary>A box on the pitch plane, its sides along the pitch's, round which people find their way.</summary>
public readonly record struct cAABB(v2d max, v2d min)
{
    /// <summary>How far from a corner people pass.</summary>
    private const float Berth = 0.3f;

    /// <summary>The box between two opposite corners, given in any order.</summary>
    public static cAABB makeAABB(float x0, float y0, float x1, float y1) =>
        new(new(MathF.Max(x0, x1), MathF.Max(y0, y1)), new(MathF.Min(x0, x1), MathF.Min(y0, y1)));

    /// <summary>The angle from one direction to another, counter-clockwise positive.</summary>
    public static float getAABBAngle(v2d p0, v2d p1) =>
        p0.length() > 0.000001f && p1.length() > 0.000001f ? Trig.Atan2(p0.x * p1.y - p0.y * p1.x, p0.x * p1.x + p0.y * p1.y) : 0f;

    /// <summary>Whether a path meets the box; one that only grazes a side does not.</summary>
    public bool lineSegVAABB(v3d p1, v3d p2)
    {
        float hx = (p2.vx - p1.vx) / 2f,
            hy = (p2.vy - p1.vy) / 2f;
        float ex = (max.x - min.x) / 2f,
            ey = (max.y - min.y) / 2f;
        float cx = p1.vx + hx - (max.x + min.x) / 2f,
            cy = p1.vy + hy - (max.y + min.y) / 2f;
        float ax = MathF.Abs(hx),
            ay = MathF.Abs(hy);
        return !(
            MathF.Abs(cx) > ex + ax - 0.0001f
            || MathF.Abs(cy) > ey + ay - 0.0001f
            || MathF.Abs(hx * cy - hy * cx) > ex * ay + ey * ax + 0.0001f
        );
    }

    public bool pointInsideAABB(v3d point) => min.x < point.vx && point.vx < max.x && min.y < point.vy && point.vy < max.y;

    /// <summary>On which side of the way from one point to another the box lies: 1 right, -1 left, 0 on it.</summary>
    public float getAABBSide(v3d p0, v3d p1)
    {
        float cx = (max.x + min.x) / 2f - p0.vx,
            cy = (max.y + min.y) / 2f - p0.vy;
        return MathF.Sign(cx * (p1.vy - p0.vy) - cy * (p1.vx - p0.vx));
    }

    /// <summary>The corner to steer for when passing the box on the side that <paramref name="sign"/> names.</summary>
    public v3d getAABBEdge(v3d p0, v3d p1, float sign)
    {
        v2d way = new(p1.vx - p0.vx, p1.vy - p0.vy);
        ReadOnlySpan<v2d> corners = [max, new(max.x, min.y), min, new(min.x, max.y)];
        int chosen = 0;
        float best = 0f;
        for (int i = 0; i < corners.Length; i++)
        {
            float score = getAABBAngle(way, new(corners[i].x - p0.vx, corners[i].y - p0.vy)) * sign;
            if (i == 0 || score > best)
            {
                chosen = i;
                best = score;
            }
        }
        v2d corner = corners[chosen];
        return new(corner.x + (chosen < 2 ? Berth : -Berth), corner.y + (chosen is 0 or 3 ? Berth : -Berth));
    }

    /// <summary>
    /// A point inside the box, moved just outside the nearer side. For each axis, 0 is the larger edge, 1 the smaller, and -1 chooses the
    /// nearer one.
    /// </summary>
    public v3d projectPointOutOfAABB(v3d p, int sideX, int sideY)
    {
        if (!pointInsideAABB(p))
            return p;
        if (sideX == -1)
            sideX = max.x - p.vx < p.vx - min.x ? 0 : 1;
        if (sideY == -1)
            sideY = max.y - p.vy < p.vy - min.y ? 0 : 1;
        float edgeX = sideX == 0 ? max.x : min.x,
            outX = sideX == 0 ? 1f : -1f;
        float edgeY = sideY == 0 ? max.y : min.y,
            outY = sideY == 0 ? 1f : -1f;
        return MathF.Abs(p.vx - edgeX) < MathF.Abs(p.vy - edgeY) ? new(edgeX + 0.05f * outX, p.vy) : new(p.vx, edgeY + 0.05f * outY);
    }
}
