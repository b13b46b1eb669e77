namespace Zor.World;

/// <summary>The development that training has credited to one of the user's players.</summary>
public partial class TrainingPlayer
{
    /// <summary>By how much training has moved each attribute.</summary>
    public float[] attributeAlterations { get; set; } = [];

    public float DaysIncrease { get; set; }

    /// <summary>Days by which his decline is slower.</summary>
    public float DeclineDecrease { get; set; }

    /// <summary>Days by which his decline comes later.</summary>
    public float DeclineDelay { get; set; }
}
