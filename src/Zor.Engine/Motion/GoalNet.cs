namespace ME;

/// <summary>The planes of a goal's net, seen from inside or from outside.</summary>
internal readonly struct GoalNet
{
    private const float Middle = 53.8f;
    private const float SideY = 3.66f;
    private const float RoofZ = 2.44f;

    /// <summary>Half the thickness that the ball feels.</summary>
    private const float Face = 0.03f;

    /// <summary>What rounding may add to a point of a face.</summary>
    private const float Grain = 0.001f;

    private readonly float face;
    private readonly float towards;

    /// <param name="outside">whether the ball comes from outside</param>
    public GoalNet(bool outside)
    {
        towards = outside ? 1f : -1f;
        face = Face * towards;
    }

    public float BackX => Middle + face;

    public float SideEdge => SideY + face;

    /// <summary>Whether a point is beyond the back, a side or the roof of a net, at either end.</summary>
    public static bool IsBeyond(v3d p) => MathF.Abs(p.vx) > Middle || MathF.Abs(p.vy) > SideY || p.vz > RoofZ;

    /// <summary>Whether a place lies between the goal line and the back of the net, seen from above.</summary>
    public bool Covers(v3d p) => MathF.Abs(p.vx) > 52f && MathF.Abs(p.vx) <= BackX + Grain && MathF.Abs(p.vy) <= SideEdge + Grain;

    /// <summary>The back and the two sides of the goal at the end that <paramref name="sign"/> names, with the normals towards the ball.</summary>
    public Plane this[int plane, float sign]
    {
        get => plane switch
        {
            0 => new(new(BackX * sign, 0f), new(towards * sign, 0f)),
            1 => new(new(52f, -SideEdge), new(0f, -towards)),
            _ => new(new(52f, SideEdge), new(0f, towards)),
        };
    }
}
