namespace Zor.World;

/// <summary>What the user's players have gained by training.</summary>
[Pending("Training: nobody has a training record, so players grow by the calendar.")]
public sealed class TrainingManager
{
    public OrderedDictionary<int, TrainingPlayer> TrainingPlayer { get; } = [];

    /// <summary>When a session last raised a player's rating.</summary>
    public OrderedDictionary<int, DateTime> ImprovedPlayers { get; } = [];

    /// <summary>What clubs write about players who are on loan there.</summary>
    public List<int> LoanReports { get; } = [];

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
