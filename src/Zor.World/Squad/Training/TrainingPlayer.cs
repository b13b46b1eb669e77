namespace Zor.World;

/// <summary>The development that training has credited to one of the user's players.</summary>
public partial class TrainingPlayer
{
    /// <summary>By how much training has changed each attribute.</summary>
    public float[] attributeAlterations { get; set; } = [];

    public float DaysIncrease { get; set; }

    /// <summary>By how many days training has slowed his decline.</summary>
    public float DeclineDecrease { get; set; }

    /// <summary>By how many days training has delayed the beginning of his decline.</summary>
    public float DeclineDelay { get; set; }
}
