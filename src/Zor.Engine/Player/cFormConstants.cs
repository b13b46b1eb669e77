namespace ME;

/// <summary>What a player's actions weigh in his form. An average match earns about the same rating in every place.</summary>
public static class cFormConstants
{
    public const float shotOnTarget = 1f;
    public const float shotNotOnTarget = 0.5f;
    public const float shotEasyMiss = 2f;
    public static readonly Outcome keeperCatchBall = new(0.5f, 0.8f);
    public static readonly Outcome keeperDeflectBall = new(0.5f, 0.8f);
    public static readonly Outcome defenderTackle = new(0.5f, 0.6f);

    /// <summary>A lost duel costs nothing: nearly every run with the ball ends in one, and wingers run with it most.</summary>
    public static readonly Outcome dodgedTackle = new(0f, 0.6f);
    public static readonly Outcome pass = new(0.2f, 0.1f);
    public static readonly Outcome spaceBall = new(0.05f, 0.4f);
    public static readonly Outcome longBall = new(0.05f, 0.5f);
}
