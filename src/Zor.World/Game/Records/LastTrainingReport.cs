namespace Zor.World;

/// <summary>The last training session of the user's club.</summary>
public sealed class LastTrainingReport
{
    public DateTime lastTrainingRun { get; set; }

    public int[] lastTrainingDrills { get; set; } = [];

    /// <summary>By player.</summary>
    public OrderedDictionary<int, PlayerTrainingAttributeReportList> lastAttributeChanges { get; set; } = [];
}
