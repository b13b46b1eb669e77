namespace ME;

/// <summary>A goal as people walk round it: its inside, its nets, and all of it.</summary>
public sealed class cGoal
{
    /// <param name="sign">-1 for the goal at x = -52, +1 for the other</param>
    public cGoal(float sign)
    {
        this.sign = sign;
        float line = 52f * sign,
            back = 53.8f * sign,
            half = 0.5f * sign;
        goalAABB = cAABB.makeAABB(line, -3.66f, back, 3.66f);
        goalAABBwhole = cAABB.makeAABB(line + 0.05f * sign, -4.16f, back + half, 4.16f);
        goalAABBback = cAABB.makeAABB(back - half, -4.16f, back + half, 4.16f);
        goalAABBside0 = cAABB.makeAABB(line - half, 3.16f, back + half, 4.16f);
        goalAABBside1 = cAABB.makeAABB(line - half, -4.16f, back + half, -3.16f);
    }

    public float sign { get; }

    public cAABB goalAABB { get; }

    public cAABB goalAABBwhole { get; }

    public cAABB goalAABBback { get; }

    /// <summary>The net at +y.</summary>
    public cAABB goalAABBside0 { get; }

    /// <summary>The net at -y.</summary>
    public cAABB goalAABBside1 { get; }
}
