namespace ME;

/// <summary>A rectangle of the pitch; its top left corner has the smaller x and the smaller y.</summary>
public readonly record struct cRect(v3d bottomRight, v3d topLeft)
{
    /// <summary>Inside all four sides; a point on a line is outside.</summary>
    public bool Contains(v3d pos) => topLeft.vx < pos.vx && pos.vx < bottomRight.vx && topLeft.vy < pos.vy && pos.vy < bottomRight.vy;
}
