namespace Zor.World;

/// <summary>What the last session has brought.</summary>
public sealed class TrainingReportSummary
{
    /// <summary>A session more in the same week tires as much as it strengthens.</summary>
    public const int NoFitness = -1;

    public int ImprovedPlayersAmount { get; set; }

    public int PlayersAtPeakAmount { get; set; }

    public int PlayersPastPeakAmount { get; set; }

    public int InjuredPlayers { get; set; }

    public int FitnessIncrease { get; set; }
}
