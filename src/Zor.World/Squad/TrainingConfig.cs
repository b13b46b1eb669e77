namespace Zor.World;

/// <summary>The figures of training.</summary>
public static partial class TrainingConfig
{
    /// <summary>The days that a session gives a growing player.</summary>
    public const float IncreaseDaysAmount = 5;

    /// <summary>How safe training is, in percent.</summary>
    public const double InjuryChance = 70;
}
