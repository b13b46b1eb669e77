/*
 * Logs by name that a club looks for a manager or has found one. Neither call touches
 * ClubsLookingForManager, which changes only when other code edits or replaces it, and Run does
 * nothing.
 */
namespace Zor.World;

/// <summary>Finds managers for clubs that lost theirs.</summary>
[Pending("The market of managers: clubs are noted, and nobody applies.")]
public sealed class ManagerHiringScheduler
{
    public List<ClubHiring> ClubsLookingForManager { get; set; } = [];

    public static void Run()
    {
    }

    public static void RemoveClubLookingForManager(short clubId) => DebugZor.Log($"{Club.GetName(clubId, true, false)} has found a manager.");

    public static void AddClubLookingForManager(short clubId) => DebugZor.Log($"{Club.GetName(clubId, true, false)} looks for a manager.");
}
