using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Creates careers that each replace the one before in the same slot, while a career in another slot must stay unchanged.
/// </summary>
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
