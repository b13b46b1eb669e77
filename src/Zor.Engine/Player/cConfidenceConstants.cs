namespace ME;

/// <summary>What a player's actions do to his confidence.</summary>
public static class cConfidenceConstants
{
    public const float baseLevel = 0.7f;

    /// <summary>The seconds in which a deviation fades to about a third.</summary>
    public const float halfLife = 60f;

    public const float shotOnTarget = 0.2f;
    public const float shotNotOnTarget = 0.1f;
    public const float shotEasyMiss = -0.5f;
    public static readonly Outcome keeperCatchBall = new(-0.1f, 0.1f);
    public static readonly Outcome keeperDeflectBall = new(-0.1f, 0.1f);
    public static readonly Outcome defenderTackle = new(-0.1f, 0.1f);
    public static readonly Outcome dodgedTackle = new(-0.1f, 0.1f);
    public static readonly Outcome pass = new(-0.2f, 0.05f);
    public static readonly Outcome spaceBall = new(-0.2f, 0.2f);
    public static readonly Outcome longBall = new(-0.2f, 0.2f);
}
