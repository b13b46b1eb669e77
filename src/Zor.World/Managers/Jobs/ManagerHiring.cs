namespace Zor.World;

/// <summary>The search for a manager, repeated once a week until one is found.</summary>
public abstract class ManagerHiring
{
    private const int DaysOfWeek = 7;
    private const int ClubManagerSearchWeeks = 4;

    /// <summary>The ids of the candidates in the order in which they were found. 0 is the user, if he has applied.</summary>
    public List<int> Candidates { get; set; } = [];

    public DateTime StartDate { get; set; }

    public DateTime LastSearch { get; set; }

    /// <summary>Whether a message about this search was already sent.</summary>
    public bool HasMediaMessage { get; set; }

    protected static Game Game => World.Game.GetInstance();

    protected static DateTime Today => Game.CurrentDate.Date;

    protected DateTime NextSearch => LastSearch.AddDays(DaysOfWeek);

    public abstract void SearchForCandidates();

    public abstract void SearchEmployedManagers();

    public abstract void HireManagerIfFoundCandidate();

    public abstract bool DoesNationalityMatch(ManagerData manager);

    public abstract void OfferJobToUser();

    public abstract void TryHireManager();

    public abstract bool HireBestCandidate();

    public abstract bool CanHireEmployedManager(ManagerData manager);

    public abstract bool IsManagerSuitable(ManagerData manager);

    public abstract bool IsRatingInRange(ManagerData manager);

    /// <summary>Whether the user may be chosen.</summary>
    public abstract bool IsPlayerSuitable();

    public void ProcessSearch()
    {
        if (!IsReadyForSearch())
            return;
        SearchForCandidates();
        HireManagerIfFoundCandidate();
    }

    public bool IsReadyForSearch() => NextSearch <= Today;

    public bool AtMaxSearches() => StartDate.AddDays(ClubManagerSearchWeeks * DaysOfWeek) <= Today;

    public bool HasUserAppliedForJob() => Candidates.Contains(ManagerController.UserManagerID);

    public void SearchUnemployedManagers()
    {
        var managers = Game.g_ManagerController;
        managers.FindUnemployedManagers();
        Candidates.AddRange(managers.g_UnemployedManagers.Where(id => IsManagerSuitable(World.Game.managerData(id))));
    }

    /// <summary>Puts candidates without a job first.</summary>
    public void SortCandidatesByEmployment() => Candidates = [.. Candidates.OrderBy(ManagerList.GetManagerStatus)];
}
