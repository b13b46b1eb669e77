using System.Globalization;
using Zor.World;

namespace Zor.Tools;

/// <summary>Careers in the slots of a process that will be killed.</summary>
internal static class KilledCareers
{
    /// <summary>With few leagues beside it, so that a process has done much before it is killed.</summary>
    private const string Country = "BRA";

    /// <returns>Whether the slot holds one.</returns>
    public static bool Open(KillJournal journal, int slot)
    {
        bool isOpen = Save.LoadData(slot);
        journal.Find(
            NameOf(slot),
            isOpen ? StateOf(Game.GetInstance())
                : Save.LoadGameFailure ? "damaged"
                : KillJournal.None
        );
        return isOpen;
    }

    /// <summary>Makes a career as the game does, also where the slot holds another.</summary>
    public static void Found(KillJournal journal, int slot)
    {
        string club = $"Rovers {Environment.ProcessId}-{Environment.TickCount64}";
        var game = WorldLoader.Load();
        journal.Store(
            NameOf(slot),
            club,
            () =>
            {
                Save.CurrentSlot = slot;
                Save.ResetSlot(slot);
                using var career = new CareerRun(game, new CareerPlan(Country, 0, Environment.ProcessId, "").WithFounded(club));
                return StateOf(game);
            }
        );
    }

    public static void PlayAndSave(KillJournal journal, int slot)
    {
        var game = Game.GetInstance();
        new ContinueRun(game).To(game.CurrentDate.Date.AddDays(1));
        journal.Store(NameOf(slot), StateOf(game), () => Save.SaveData(slot, showAnimation: false, firstSave: false));
    }

    private static string NameOf(int slot) => $"the career in slot {slot}";

    private static string StateOf(Game game) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Game.CurrentUserClubData!.Name} on {game.CurrentDate:yyyy-MM-dd HH:mm}, {CareerFingerprint.Of(game)}"
        );
}
