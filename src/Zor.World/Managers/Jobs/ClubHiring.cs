namespace Zor.World;

/// <summary>A club that looks for a manager.</summary>
public sealed class ClubHiring : ManagerHiring
{
    private const int ClubTranferTierHighLimit = 5;
    private const int TransferBanWeeks = 13;

    /// <summary>A club's level is ten times the rating of the managers that it wants.</summary>
    private const int PerRating = 10;

    public ClubHiring() { }

    public ClubHiring(short clubID)
    {
        ClubID = clubID;
        StartDate = LastSearch = Today;
    }

    public short ClubID { get; set; }

    /// <summary>The first whole day on which clubs take the user away from his present one.</summary>
    public static DateTime FirstDayForUser =>
        ManagerList.GetCurrentJobStartDate(ManagerController.UserManagerID).Date.AddDays((TransferBanWeeks + 1) * 7 + 1);

    /// <summary>Whether the user can come. In countries that this career does not play he would have no matches.</summary>
    public bool IsOpenToUser => Club.IsClubPlayable;

    /// <summary>
    /// Whether the club looks for somebody else this morning, even if it has offered the user the job. If it has to wait another day, the
    /// user has been asked already.
    /// </summary>
    public bool IsLastDayToAnswer => IsOpenToUser && NextSearch == Today && Game.CurrentDate.Hour == Training.HourOfDay;

    private Club Club => World.Game.clubData(ClubID)!;

    /// <summary>The level of managers that a club of this size usually has, ten times their rating.</summary>
    private int UsualRating => Club.TransferTierData.ClubManagerTier.MinManagerRating;

    private bool IsNews => Club.transferTier < ClubTranferTierHighLimit;

    /// <summary>Managers with a job are only asked when no unemployed one is suitable.</summary>
    public override void SearchForCandidates()
    {
        SearchUnemployedManagers();
        if (Candidates.Count == 0)
            SearchEmployedManagers();
        LastSearch = Today;
    }

    /// <summary>Adds the suitable managers who have a job. The user is among them if he is free to change clubs.</summary>
    public override void SearchEmployedManagers() =>
        Candidates.AddRange(
            Game.g_ManagerController.g_ManagerData.Values.Where(manager =>
                    manager.Status == ManagerStatus.EmployedSafe
                    && IsManagerSuitable(manager)
                    && ManagerExceedsClubRating(manager)
                    && (manager.Id != ManagerController.UserManagerID || IsOpenToUser && Game.jobApplicationManager.MayBeAsked)
                )
                .Select(manager => manager.Id)
        );

    /// <summary>Whether a manager is too good for his present club.</summary>
    public static bool ManagerExceedsClubRating(ManagerData manager) =>
        manager.ClubID >= 1
        && manager.Rating * PerRating > World.Game.clubData(manager.ClubID)!.TransferTierData.ClubManagerTier.MinManagerRating;

    public override bool IsManagerSuitable(ManagerData manager) =>
        IsRatingInRange(manager) && DoesNationalityMatch(manager) && !IsLastClubRivals(manager) && !ManagerJustLeftThisClub(manager);

    public override bool IsRatingInRange(ManagerData manager) =>
        manager.Rating >= (UsualRating - PerRating) / PerRating && manager.Rating <= (UsualRating + PerRating) / PerRating;

    /// <summary>Small clubs only want managers from their own country.</summary>
    public override bool DoesNationalityMatch(ManagerData manager) =>
        Club.transferTier <= ClubTranferTierHighLimit || manager.CountryDataID == Club.AssociationID;

    public bool IsLastClubRivals(ManagerData manager) => LastClub(manager) is { } last && Club.AreBitterRivals(last);

    public bool ManagerJustLeftThisClub(ManagerData manager) => LastClub(manager) == ClubID;

    public override bool CanHireEmployedManager(ManagerData manager) =>
        manager.Status == ManagerStatus.EmployedSafe && ManagerList.GetWeeksAtClub(manager.Id) > TransferBanWeeks;

    public override bool IsPlayerSuitable() => IsOpenToUser && RefusalOfUser == null;

    /// <summary>Why the club does not want the user; null when it does.</summary>
    public JobRefusal? RefusalOfUser
    {
        get
        {
            var user = Game.g_ManagerController.UserManager;
            if (IsLastClubRivals(user))
                return JobRefusal.Rivals;
            if (!IsRatingInRange(user))
                return user.Rating * PerRating < UsualRating ? JobRefusal.SmallName : JobRefusal.GreatName;
            return user.Status == ManagerStatus.Unemployed || CanHireEmployedManager(user) ? null : JobRefusal.JustStarted;
        }
    }

    public override void HireManagerIfFoundCandidate()
    {
        if (Candidates.Count > 0)
        {
            // The user may have found another club since he applied.
            if (HasUserAppliedForJob() && !Game.jobApplicationManager.jobsOfferedToUser.Contains(ClubID) && IsPlayerSuitable())
                OfferJobToUser();
            else
                TryHireManager();
        }
        else if (AtMaxSearches())
        {
            HireNewcomer();
        }
        else if (!HasMediaMessage)
        {
            HasMediaMessage = true;
            if (IsNews)
                MessageManager.ClubLookingForManager(ClubID);
        }
    }

    public override void OfferJobToUser()
    {
        Game.jobApplicationManager.jobsOfferedToUser.Add(ClubID);
        MessageManager.JobApplicationOffer(ClubID);
    }

    public override void TryHireManager()
    {
        SortCandidatesByEmployment();
        if (HireBestCandidate())
        {
            End();
            return;
        }
        // After several weeks without a manager who can come, the club takes a newcomer, so that the post does not stay empty.
        if (AtMaxSearches())
        {
            HireNewcomer();
            return;
        }
        if (HasMediaMessage || !IsNews)
            return;
        HasMediaMessage = true;
        MessageManager.ManagerOnShortlist(Candidates[0], ClubID);
    }

    /// <summary>
    /// Hires the best candidate who can come. The user is never hired here: he comes only when he accepts the club's offer.
    /// </summary>
    public override bool HireBestCandidate()
    {
        var best = Candidates
            .Where(id => id != ManagerController.UserManagerID)
            .Select(World.Game.managerData)
            .FirstOrDefault(manager => manager.Status == ManagerStatus.Unemployed || CanHireEmployedManager(manager));
        if (best == null)
            return false;
        Club.HireManager(best);
        return true;
    }

    private void HireNewcomer()
    {
        Game.g_ManagerController.SpawnManagerForClub(ClubID);
        End();
    }

    private void End()
    {
        Game.g_ManagerController.HiringScheduler.ClubsLookingForManager.Remove(this);
        Messages.DeleteJobOffer(ClubID);
    }

    private static short? LastClub(ManagerData manager) => manager.CareerHistory.CareerEntries is [.., var last] ? last.ClubID : null;
}
