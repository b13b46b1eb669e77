namespace Zor.World;

/// <summary>The values that control training.</summary>
public sealed class TrainingConfig : DebugDataController
{
    /// <summary>By how much training can change a physical attribute at most.</summary>
    public static int AttributeCap = 10;

    /// <summary>
    /// How many days of development a session gives a player who still improves, who is at his peak, and who declines. Improving players
    /// get the whole week, as those who do not train here.
    /// </summary>
    public static float IncreaseDaysAmount = Training.DaysBetweenTraining;
    public static float DeclineDelayAmount = 5;
    public static float DeclineDecreaseAmount = 5;

    /// <summary>How many percent of the effect a player loses when his morale is at or below the level that follows.</summary>
    public static int MoraleDecreasePerc = 25;
    public static int MoraleLevelDecrease = 3;

    /// <summary>The most slots that one kind of drill may fill.</summary>
    public static byte SessionLimit = 2;

    /// <summary>How many percent of the effect are lost for each player whom the training ground has no room for.</summary>
    public static float CapacityPenaltyPerc = 2;
    public static float PhysicalAttrIncrease = 0.05f;

    /// <summary>How safe training is, in percent.</summary>
    public static double InjuryChance = 70;

    /// <summary>Shares of the season's minutes, in percent, and the factors that players get for them.</summary>
    public static int YouthGameTimeHighAmount = 30;
    public static int YouthGameTimeLowAmount = 10;
    public static float YouthGameTimeHighBoost = 1.5f;
    public static float YouthGameTimeLowBoost = 1.2f;
}
