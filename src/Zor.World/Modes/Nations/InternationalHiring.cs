namespace Zor.World;

/// <summary>A country's search for a manager: it takes a compatriot without work, or in the end creates a manager.</summary>
public sealed class InternationalHiring : ManagerHiring
{
    public InternationalHiring() { }

    public InternationalHiring(int countryID)
    {
        CountryID = countryID;
        StartDate = LastSearch = Today;
    }

    public int CountryID { get; set; }

    private static InternationalManagerController Managers => InternationalController.Instance.ManagerController;

    private InternationalTeam Team => World.Game.GetInternationalTeam(CountryID)!;

    public override void SearchForCandidates()
    {
        SearchUnemployedManagers();
        LastSearch = Today;
    }

    public override void SearchEmployedManagers() =>
        Candidates.AddRange(
            Game.g_ManagerController.g_ManagerData.Values.Where(manager =>
                    manager.Status == ManagerStatus.EmployedSafe && IsManagerSuitable(manager)
                )
                .Select(manager => manager.Id)
        );

    /// <summary>
    /// Leaves out the user, who gets offers in other ways, and does not wait for a candidate who has found a club meanwhile.
    /// </summary>
    public override void HireManagerIfFoundCandidate()
    {
        if (Candidates.Count > 0)
            TryHireManager();
        if (!AtMaxSearches() || Team.ManagerID != ManagerList.Vacant)
            return;
        Managers.SpawnManagerForCountry(CountryID);
        End();
    }

    public override bool DoesNationalityMatch(ManagerData manager) => manager.CountryDataID == CountryID;

    /// <summary>Does nothing: the user gets his offers from national teams once a year, whether they have a manager or not.</summary>
    public override void OfferJobToUser() { }

    public override void TryHireManager()
    {
        SortCandidatesByEmployment();
        if (HireBestCandidate())
            End();
    }

    public override bool HireBestCandidate()
    {
        var best = Candidates
            .Where(id => id != ManagerController.UserManagerID)
            .Select(World.Game.managerData)
            .FirstOrDefault(manager => manager.Status == ManagerStatus.Unemployed && !Managers.IsManagerEmployed(manager));
        if (best == null)
            return false;
        Managers.StartJob(best, Team);
        return true;
    }

    public override bool CanHireEmployedManager(ManagerData manager) => IsRatingInRange(manager);

    /// <summary>A country does not take back the manager whom it has just dismissed.</summary>
    public override bool IsManagerSuitable(ManagerData manager) =>
        DoesNationalityMatch(manager)
        && IsRatingInRange(manager)
        && Managers.InternationalManagers.GetValueOrDefault(manager.Id)?.LastTeamID != CountryID;

    /// <summary>The more a country expects, the better its manager has to be.</summary>
    public override bool IsRatingInRange(ManagerData manager) =>
        InternationalExpectationManValues.ExpectationManagerRatings[Team.CurrentExpectation].Contains(manager.Rating);

    public override bool IsPlayerSuitable() => IsRatingInRange(Game.g_ManagerController.UserManager);

    private void End() => Managers.HiringScheduler.CountriesLookingForManager.Remove(this);
}
