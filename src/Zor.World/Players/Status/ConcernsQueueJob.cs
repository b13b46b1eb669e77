namespace Zor.World;

/// <summary>A club whose players are to be asked before the others.</summary>
public sealed class ConcernsQueueJob
{
    public short ClubID { get; set; }

    public DateTime RunDate { get; set; }
}
