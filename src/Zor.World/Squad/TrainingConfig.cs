namespace Zor.World;

/// <summary>The figures of training.</summary>
public static partial class TrainingConfig
{
    /// <summary>The days that a session gives a growing player.</summary>
    public const float IncreaseDaysAmount = 5;
}
