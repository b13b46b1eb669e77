namespace ME;

/// <summary>A goal's net as a ball meets it, from inside or from outside.</summary>
internal readonly struct GoalNet
{
    private const float Line = 52f;
    private const float Middle = 53.8f;
    private const float SideY = 3.66f;
    private const float RoofZ = 2.44f;

    /// <summary>Half the thickness of the net, as the ball feels it.</summary>
    private const float Face = 0.03f;

    /// <summary>How far rounding may move a point off a face of the net.</summary>
    private const float Grain = 0.001f;

    private readonly float sign;
    private readonly float towards;

    /// <param name="sign">the end that the goal stands at</param>
    /// <param name="outside">whether the ball comes from outside</param>
    public GoalNet(float sign, bool outside)
    {
        this.sign = sign;
        towards = outside ? 1f : -1f;
    }

    public float BackX => Middle + Face * towards;

    public float SideEdge => SideY + Face * towards;

    /// <summary>Whether a ball that crosses the goal line here goes into the goal.</summary>
    public static bool IsMouth(v3d p) => MathF.Abs(p.vy) < SideY && p.vz < RoofZ;

    /// <summary>Whether a ball behind the goal line is in the net. A ball that leaves the roof upwards lay on it, not under it.</summary>
    public static bool IsInside(v3d p, v3d vel) =>
        MathF.Abs(p.vx) < Middle && MathF.Abs(p.vy) < SideY && (p.vz < RoofZ || (p.vz == RoofZ && vel.vz <= 0f));

    /// <summary>Whether a place lies between the goal line and the back of the net, seen from above.</summary>
    public bool Covers(v3d p) => MathF.Abs(p.vx) >= Line && MathF.Abs(p.vx) <= BackX + Grain && MathF.Abs(p.vy) <= SideEdge + Grain;

    /// <summary>The back and the two sides, with the normals towards the ball.</summary>
    public Plane this[int plane] =>
        plane switch
        {
            0 => new(new(BackX * sign, 0f), new(towards * sign, 0f)),
            1 => new(new(Line, -SideEdge), new(0f, -towards)),
            _ => new(new(Line, SideEdge), new(0f, towards)),
        };
}
