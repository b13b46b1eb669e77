namespace ME;

/// <summary>An endless wall: a point of it and the direction that it faces.</summary>
internal readonly record struct Plane(v3d point, v3d normal)
{
    /// <summary>Whether a path passes through the wall from the front, and at which share of its length.</summary>
    public bool IsEntered(v3d p0, v3d p1, out float ratio)
    {
        float s0 = Height(p0),
            s1 = Height(p1);
        ratio = s0 / (s0 - s1);
        return s0 > 0f && s1 < 0f;
    }

    /// <summary>How far in front of the wall a point is.</summary>
    public float Height(v3d p) => v3d.dot(p, normal) - v3d.dot(point, normal);
}
