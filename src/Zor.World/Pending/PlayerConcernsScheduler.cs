namespace Zor.World;

/// <summary>Decides when players think about what concerns them.</summary>
[Pending("Concerns: no check is ever made.")]
public sealed class PlayerConcernsScheduler
{
    public static PlayerConcernsScheduler Instance { get; } = new();

    public void Process()
    {
    }

    public void AddToPriorityQueue(ConcernType type, short clubID)
    {
    }

    public void ForceConcernCheckForClubs(ConcernType type, List<short> clubIds)
    {
    }

    public void ForceFullConcernsCheckNow(ConcernType type)
    {
    }
}
