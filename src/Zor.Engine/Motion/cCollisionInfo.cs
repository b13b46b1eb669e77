namespace ME;

/// <summary>Where a sampled path first meets a line or a goal's frame.</summary>
public sealed class cCollisionInfo
{
    /// <summary>When, in seconds from the start of the path.</summary>
    public float t;

    /// <summary>The ball at the contact and its velocity after it.</summary>
    public v3d pPos;
    public v3d pVel;

    /// <summary>[0] 0 a goal line, 1 a touchline, 2 the goal's mouth; [1] 0 the negative side, 1 the positive.</summary>
    public int[] boundaryInfo = new int[2];

    /// <summary>Whether a line was crossed, rather than a post hit.</summary>
    public bool hitBoundary;

    /// <summary>The sampled points before and after a line.</summary>
    public v3d p1;
    public v3d p2;

    /// <summary>The velocity before a post was hit.</summary>
    public v3d vel;

    public int postIndex = -1;
}
