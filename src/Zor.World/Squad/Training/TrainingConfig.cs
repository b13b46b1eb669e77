namespace Zor.World;

/// <summary>The figures of training.</summary>
public sealed class TrainingConfig : DebugDataController
{
    /// <summary>How far training can change a physical attribute.</summary>
    public static int AttributeCap = 10;

    /// <summary>The days that a session gives a player who grows, who is at his peak, and who is past it. Growth has the whole week, as everywhere else.</summary>
    public static float IncreaseDaysAmount = Training.DaysBetweenTraining;
    public static float DeclineDelayAmount = 5;
    public static float DeclineDecreaseAmount = 5;

    /// <summary>What a player loses in percent whose morale is this low.</summary>
    public static int MoraleDecreasePerc = 25;
    public static int MoraleLevelDecrease = 3;

    /// <summary>The most slots that one kind of drill may fill.</summary>
    public static byte SessionLimit = 2;

    /// <summary>In percent for each player whom the facility has no room for.</summary>
    public static float CapacityPenaltyPerc = 2;
    public static float PhysicalAttrIncrease = 0.05f;

    /// <summary>How safe training is, in percent.</summary>
    public static double InjuryChance = 70;

    /// <summary>Shares of the season's minutes, in percent, and what they are worth.</summary>
    public static int YouthGameTimeHighAmount = 30;
    public static int YouthGameTimeLowAmount = 10;
    public static float YouthGameTimeHighBoost = 1.5f;
    public static float YouthGameTimeLowBoost = 1.2f;
}
