namespace Zor.World;

/// <summary>
/// Checks every month that each club has one manager and each manager one club, and counts how often managers lose their jobs.
/// </summary>
/// <param name="find">Called for every fault.</param>
public sealed class ManagersWatch(Game game, WorldFigures figures, Action<FormattableString> find)
{
    private const int MonthsToFindSomebody = 2;

    private readonly Dictionary<short, int> vacant = [];
    private readonly List<(DateTime Date, int League, bool WasSacked)> jobsLeft = [];
    private DateTime lastCheck = game.CurrentDate;

    /// <summary>The counts by year and league, for all managers except the user.</summary>
    public IReadOnlyList<ManagersOutcome> Outcomes =>
        [
            .. jobsLeft
                .GroupBy(job => (job.Date.Year, job.League))
                .OrderBy(jobs => jobs.Key.Year)
                .ThenBy(jobs => jobs.Key.League)
                .Select(jobs => new ManagersOutcome(
                    jobs.Key.Year,
                    jobs.Key.League,
                    jobs.Count(job => job.WasSacked),
                    jobs.Count(job => !job.WasSacked)
                )),
        ];

    public void Check()
    {
        // Must be read every month: once a manager has another job, his record no longer shows how he left the last one.
        jobsLeft.AddRange(
            game.g_ManagerController.g_ManagerData.Values.Where(manager => manager.Id != ManagerController.UserManagerID)
                .SelectMany(JobsLeft)
        );
        lastCheck = game.CurrentDate;
        NoteAges();
        var bosses = game.g_ManagerController.g_ManagerData.Values.Where(manager => manager.ClubID > 0).ToLookup(manager => manager.ClubID);
        foreach (var club in game.g_ClubData.Values)
        {
            var own = bosses[club.ID].ToList();
            if (own.Count > 1)
                find($"{club.Name} has {own.Count} managers: {string.Join(", ", own.Select(manager => manager.FullName))}");
            if (!club.IsUserManaged && own.Count == 1 && own[0].Id != club.ManagerID)
                find($"{own[0].FullName} believes to manage {club.Name}, which has manager {club.ManagerID}");
            vacant[club.ID] = own.Count == 0 && !club.IsUserManaged ? vacant.GetValueOrDefault(club.ID) + 1 : 0;
            if (vacant[club.ID] > MonthsToFindSomebody)
                find($"{club.Name} has been without a manager for {vacant[club.ID]} months");
        }
    }

    private void NoteAges()
    {
        var managers = game.g_ManagerController.g_ManagerData.Values.Where(manager => manager.Id != ManagerController.UserManagerID);
        var ages = managers.Where(manager => manager.ClubID > 0).Select(manager => manager.Age).ToList();
        int year = game.CurrentDate.Year;
        figures.Note(WorldFigure.AgeOfManagers, year, ages.Average());
        figures.Note(WorldFigure.OldestManager, year, ages.Max());
        figures.Note(
            WorldFigure.ManagersWithoutWork,
            year,
            managers.Count(manager => manager is { ClubID: 0, Status: ManagerStatus.Unemployed })
        );
    }

    private IEnumerable<(DateTime Date, int League, bool WasSacked)> JobsLeft(ManagerData manager)
    {
        var jobs = manager.CareerHistory.CareerEntries;
        foreach (var (place, job) in jobs.Index().Where(entry => entry.Item.EndDate > lastCheck))
        {
            // A manager who leaves by himself starts elsewhere on the same day, or has announced it a season before.
            bool goesByHimself =
                place + 1 < jobs.Count ? jobs[place + 1].StartDate == job.EndDate : manager.RetireThisSeason || manager.ResignThisSeason;
            yield return (job.EndDate, Club.GetLeagueDataId(job.ClubID), !goesByHimself);
        }
    }
}
