using System.Globalization;
using Zor.World;

namespace Zor.Tools;

/// <summary>Careers in the slots of a process that will be killed.</summary>
internal static class KilledCareers
{
    /// <summary>With few leagues beside it, so that a process has done much before it is killed.</summary>
    private const string Country = "BRA";

    /// <summary>With what the state of each begins.</summary>
    public const string Career = "a career with ";

    /// <returns>Its state; null for an empty slot and for a damaged career.</returns>
    public static string? Open(KillJournal journal, int slot)
    {
        string? state = Save.LoadData(slot) ? StateOf(Game.GetInstance()) : null;
        journal.Find(NameOf(slot), state ?? (Save.LoadGameFailure ? "damaged" : KillJournal.None));
        return state;
    }

    /// <summary>Makes a career as the game does, also where the slot holds another.</summary>
    public static void Found(KillJournal journal, int slot)
    {
        string club = $"Rovers {Environment.ProcessId}-{Environment.TickCount64}";
        var game = WorldLoader.Load();
        journal.Store(
            NameOf(slot),
            Career + club,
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

    public static string NameOf(int slot) => $"the career in slot {slot}";

    public static string StateOf(Game game) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Career}{Game.CurrentUserClubData?.Name ?? "no club"} on {game.CurrentDate:yyyy-MM-dd HH:mm}, {CareerFingerprint.Of(game)}"
        );
}
