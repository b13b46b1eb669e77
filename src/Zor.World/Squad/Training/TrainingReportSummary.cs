namespace Zor.World;

/// <summary>The results of the last session.</summary>
public sealed class TrainingReportSummary
{
    /// <summary>Stands for no change of fitness: an extra session in the same week costs as much fitness as it gives.</summary>
    public const int NoFitness = -1;

    public int ImprovedPlayersAmount { get; set; }

    public int PlayersAtPeakAmount { get; set; }

    public int PlayersPastPeakAmount { get; set; }

    public int InjuredPlayers { get; set; }

    public int FitnessIncrease { get; set; }
}
