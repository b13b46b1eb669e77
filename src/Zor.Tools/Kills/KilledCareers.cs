using System.Globalization;
using Zor.World;

namespace Zor.Tools;

/// <summary>Creates and opens careers in processes that will be killed.</summary>
internal static class KilledCareers
{
    /// <summary>A country with few leagues, so that much happens before the process is killed.</summary>
    private const string Country = "BRA";

    /// <summary>The beginning of the text that describes a career's state.</summary>
    public const string Career = "a career with ";

    /// <returns>The career's state; null for an empty slot and for a damaged career.</returns>
    public static string? Open(KillJournal journal, int slot)
    {
        string? state = Save.LoadData(slot) ? StateOf(Game.GetInstance()) : null;
        journal.Find(NameOf(slot), state ?? (Save.LoadGameFailure ? "damaged" : KillJournal.None));
        return state;
    }

    /// <summary>Creates a career as the game does, even if the slot already contains one.</summary>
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
