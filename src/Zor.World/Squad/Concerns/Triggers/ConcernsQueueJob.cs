namespace Zor.World;

/// <summary>A club whose players are to be asked before the others.</summary>
public sealed class ConcernsQueueJob
{
    public ConcernsQueueJob() { }

    public ConcernsQueueJob(short clubID, DateTime runDate) => (ClubID, RunDate) = (clubID, runDate.Date);

    public short ClubID { get; set; }

    /// <summary>The minimum date stands for the next time.</summary>
    public DateTime RunDate { get; set; }
}
