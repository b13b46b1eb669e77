namespace ME;

/// <summary>What a player's actions weigh in his form.</summary>
public static class cFormConstants
{
    public const float shotOnTarget = 0.15f;
    public const float shotNotOnTarget = 0.5f;
    public const float shotEasyMiss = 2f;
    public static readonly Outcome keeperCatchBall = new(0.5f, 0.8f);
    public static readonly Outcome keeperDeflectBall = new(0.5f, 0.8f);
    public static readonly Outcome defenderTackle = new(0.5f, 0.6f);
    public static readonly Outcome dodgedTackle = new(0.1f, 0.6f);
    public static readonly Outcome pass = new(0.15f, 0.3f);
    public static readonly Outcome spaceBall = new(0.05f, 0.4f);
    public static readonly Outcome longBall = new(0.15f, 0.35f);
}
