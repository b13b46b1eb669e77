using System.Globalization;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays careers in the game's window, with everything that a player can do.</summary>
public sealed class KilledPlaying : IKilledWork
{
    /// <summary>The saved states of the careers, by slot.</summary>
    private readonly SortedDictionary<int, string> stored = [];

    public string Name => "playing";

    public TimeSpan? Life => TimeSpan.FromSeconds(30);

    public bool CanBeAsked => !OperatingSystem.IsWindows();

    /// <summary>Opens both careers: one with a club of the user's own, and one with another club.</summary>
    public void Open(KillJournal journal)
    {
        for (int slot = 0; slot < 2; slot++)
        {
            if (KilledCareers.Open(journal, slot) is not { } state)
                continue;
            stored[slot] = state;
            var check = new ValidateGameState();
            check.ValidatePlayersAndClubs();
            check.ValidateFixtures();
            foreach (string finding in check.Findings)
                journal.Complain($"{KilledCareers.NameOf(slot)}: {finding}");
        }
    }

    public bool Work(KillJournal journal)
    {
        if (stored.Count == 0)
        {
            KilledCareers.Found(journal, slot: 0);
            stored[0] = KilledCareers.StateOf(Game.GetInstance());
            return true;
        }
        (Game.instance, Save.CurrentSlot) = (null, -1);
        foreach (int slot in stored.Keys.Append(1))
            journal.Expect(KilledCareers.NameOf(slot), KilledCareers.Career);
        Save.OnSaveSuccess += Note;
        var plan = new BotPlan(
            new CareerPlan("BRA", Club: 0, Environment.ProcessId, To: ""),
            Directory.CreateDirectory(DataFolder.Root + "-bot").FullName,
            WatchEvery: 2,
            Looks: false,
            ReloadEvery: 0,
            MostStall: double.PositiveInfinity
        )
        {
            Turns = Life!.Value,
        };
        BotWindow.Run(plan, isHeadless: true, hasGl: false);
        Save.OnSaveSuccess -= Note;
        // During a match the career's date is that of the kick-off.
        if (UI.Current != null && Save.LoadMetaData(Save.CurrentSlot)?.GameDate is var saved && saved != Game.GetInstance().CurrentDate)
            journal.Complain(
                string.Create(CultureInfo.InvariantCulture, $"the game has ended on {Game.GetInstance().CurrentDate}, and kept {saved}")
            );
        foreach (var (slot, state) in stored)
            journal.Store(KilledCareers.NameOf(slot), state, () => { });
        return false;

        void Note()
        {
            string thing = KilledCareers.NameOf(Save.CurrentSlot);
            journal.Store(thing, stored[Save.CurrentSlot] = KilledCareers.StateOf(Game.GetInstance()), () => { });
            journal.Expect(thing, KilledCareers.Career);
        }
    }
}
