namespace Zor.World;

/// <summary>A club whose players are checked before those of others.</summary>
public sealed class ConcernsQueueJob
{
    public ConcernsQueueJob() { }

    public ConcernsQueueJob(short clubID, DateTime runDate) => (ClubID, RunDate) = (clubID, runDate.Date);

    public short ClubID { get; set; }

    /// <summary>The day of the check; the minimum date for the next day.</summary>
    public DateTime RunDate { get; set; }
}
