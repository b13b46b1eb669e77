namespace Zor.World;

/// <summary>Watches whether the user's own club still has money.</summary>
public sealed class CreateClubGameOverManager
{
    public DateTime StartDate { get; set; }

    /// <summary>By then the balance has to be better.</summary>
    public DateTime Deadline { get; set; }

    public bool InWarningState { get; set; }

    public int MonthsToImprove { get; set; } = 6;
}
