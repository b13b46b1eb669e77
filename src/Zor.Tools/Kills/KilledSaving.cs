using Zor.World;

namespace Zor.Tools;

/// <summary>Saves a career after each day.</summary>
public sealed class KilledSaving : IKilledWork
{
    private const int Slot = 0;

    public string Name => "saving";

    public void Open(KillJournal journal) => KilledCareers.Open(journal, Slot);

    public bool Work(KillJournal journal)
    {
        if (Game.instance == null)
            KilledCareers.Found(journal, Slot);
        KilledCareers.PlayAndSave(journal, Slot);
        return true;
    }
}
