using Zor.World;

namespace Zor.Tools;

/// <summary>Careers that each take the slot of the one before, beside one that nobody touches.</summary>
public sealed class KilledFounding : IKilledWork
{
    private const int Untouched = 0,
        Replaced = 1;

    public string Name => "founding";

    public void Open(KillJournal journal)
    {
        KilledCareers.Open(journal, Untouched);
        KilledCareers.Open(journal, Replaced);
    }

    public bool Work(KillJournal journal)
    {
        if (Game.instance == null)
            KilledCareers.Found(journal, Untouched);
        KilledCareers.Found(journal, Replaced);
        return true;
    }
}
