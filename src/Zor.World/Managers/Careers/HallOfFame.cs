namespace Zor.World;

/// <summary>Ranks the managers of the world by reputation. A manager without a job is judged by his last club.</summary>
public static class HallOfFame
{
    public const int Places = 50;

    private const int RatingWithoutClub = 60;

    /// <summary>All managers who have not retired, the user included. The user's reputation is his badge.</summary>
    public static List<(ManagerData Manager, Club? Club)> Rank() =>
        [
            .. Game.GetInstance()
                .g_ManagerController.g_ManagerData.Values.Where(manager => manager.Status != ManagerStatus.Retired)
                .Select(manager => (Manager: manager, Club: Game.clubData(ClubOf(manager))))
                .Where(entry => entry.Club != null || ClubOf(entry.Manager) == 0)
                .OrderByDescending(entry => RatingOf(entry.Manager))
                .ThenByDescending(entry => entry.Club?.AverageRating ?? RatingWithoutClub),
        ];

    public static ManagerBadge BadgeOf(ManagerData manager) =>
        manager.Id == ManagerController.UserManagerID
            ? UserManagerProfileData.UserManagerProfile.CurManagerBadge
            : ManagerList.GetAIManagerBadge(manager.Rating);

    private static int RatingOf(ManagerData manager) =>
        manager.Id == ManagerController.UserManagerID ? 2 * (int)BadgeOf(manager) : manager.Rating;

    private static short ClubOf(ManagerData manager) =>
        manager.ClubID != 0 ? manager.ClubID : manager.CareerHistory.CareerEntries.LastOrDefault()?.ClubID ?? 0;
}
