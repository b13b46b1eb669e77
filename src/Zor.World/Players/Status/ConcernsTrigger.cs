namespace Zor.World;

/// <summary>When the players of which clubs think about one concern.</summary>
public sealed class ConcernsTrigger
{
    public DateTime dateLastTriggered { get; set; }

    /// <summary>How many clubs a day.</summary>
    public int queueDailyProcessNum { get; set; }

    public List<short> clubIdQueue { get; set; } = [];

    public List<ConcernsQueueJob> clubIdPriorityQueue { get; set; } = [];
}
