namespace Zor.Tools;

/// <summary>Opens two careers in turn.</summary>
public sealed class KilledLoading : IKilledWork
{
    private static readonly int[] slots = [0, 1];

    public string Name => "loading";

    /// <summary>Does nothing here, since opening careers is the work itself.</summary>
    public void Open(KillJournal journal) { }

    public bool Work(KillJournal journal)
    {
        foreach (int slot in slots)
            if (KilledCareers.Open(journal, slot) == null)
                KilledCareers.Found(journal, slot);
        return true;
    }
}
