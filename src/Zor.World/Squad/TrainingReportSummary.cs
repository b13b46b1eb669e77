namespace Zor.World;

/// <summary>What the last session has brought.</summary>
public sealed class TrainingReportSummary
{
    public int ImprovedPlayersAmount { get; set; }

    public int PlayersAtPeakAmount { get; set; }

    public int PlayersPastPeakAmount { get; set; }

    public int InjuredPlayers { get; set; }

    public int FitnessIncrease { get; set; }
}
