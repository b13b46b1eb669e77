namespace Zor.World;

/// <summary>What the user's players have gained by training.</summary>
[Pending("Training: nobody has a training record, so players grow by the calendar.")]
public sealed class TrainingManager
{
    public OrderedDictionary<int, TrainingPlayer> TrainingPlayer { get; } = [];

    /// <summary>When a session last raised a player's rating.</summary>
    public OrderedDictionary<int, DateTime> ImprovedPlayers { get; } = [];

    /// <summary>What clubs write about players who are on loan there.</summary>
    public List<LoanReport> LoanReports { get; } = [];

    /// <summary>What is trained in each session of the week.</summary>
    public List<int> Sessions { get; set; } = [];

    public int SessionCount { get; set; }

    public TrainingReportSummary LastReportSummary { get; set; } = new();

    public List<TrainingPlayerChanges> PlayerChanges { get; set; } = [];

    public int TrainingCreditCost { get; set; }

    public bool UsedRewardAd { get; set; }

    /// <summary>The session that a talent of the user's manager adds.</summary>
    public int ManagerTraitSession { get; set; }

    /// <summary>The minimum date before the first session.</summary>
    public DateTime LastSessionDate { get; set; }

    public static int[] GetIncreaseAmounts() => [];

    public void RemovePlayer(int id) => TrainingPlayer.Remove(id);

    public void StartLoanReport(int playerId)
    {
    }

    /// <summary>Nobody reports on players who are out on loan.</summary>
    public void RemoveLoanReport(int playerId)
    {
    }

    public void AddTrainingPlayer(PlayerData player)
    {
    }
}
