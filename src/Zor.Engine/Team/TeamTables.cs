namespace ME;

/// <summary>The curves by which a team judges its long balls, as lists of x and y for <see cref="cGameutil.scoreFromArray"/>.</summary>
public static class TeamTables
{
    /// <summary>The score of a long ball by its length.</summary>
    public static ReadOnlySpan<float> longBallDist => [0f, -1f, 15f, -1f, 20f, 0f, 25f, 1f, 30f, 1.5f, 40f, 1f, 45f, -1f];

    /// <summary>The score of a long ball by how far up the pitch it goes.</summary>
    public static ReadOnlySpan<float> longBallForward => [-50f, -10f, -10f, -2f, 0f, 0f, 10f, 0f, 30f, 1f, 50f, 1f, 55f, -1f];

    /// <summary>The score of a long ball by how far up the pitch the kicker is.</summary>
    public static ReadOnlySpan<float> longBallAbsPos => [-53f, 1f, -25f, 1f, -20f, 0f, 53f, 0f];
}
