namespace Zor.World;

/// <summary>A club that looks for a manager.</summary>
public sealed class ClubHiring : ManagerHiring
{
    private const int ClubTranferTierHighLimit = 5;
    private const int TransferBanWeeks = 13;

    /// <summary>Clubs ask for ten times the rating.</summary>
    private const int PerRating = 10;

    public ClubHiring() { }

    public ClubHiring(short clubID)
    {
        ClubID = clubID;
        StartDate = LastSearch = Today;
    }

    public short ClubID { get; set; }

    private Club Club => World.Game.clubData(ClubID)!;

    /// <summary>Ten times that of the managers whom such a club has.</summary>
    private int UsualRating => Club.TransferTierData.ClubManagerTier.MinManagerRating;

    private bool IsNews => Club.transferTier < ClubTranferTierHighLimit;

    /// <summary>Others are only asked when nobody without work will do.</summary>
    public override void SearchForCandidates()
    {
        SearchUnemployedManagers();
        if (Candidates.Count == 0)
            SearchEmployedManagers();
        LastSearch = Today;
    }

    /// <summary>The user is one of them, unless he could not come.</summary>
    public override void SearchEmployedManagers() =>
        Candidates.AddRange(
            Game.g_ManagerController.g_ManagerData.Values.Where(manager =>
                    manager.Status == ManagerStatus.EmployedSafe
                    && IsManagerSuitable(manager)
                    && ManagerExceedsClubRating(manager)
                    && (manager.Id != ManagerController.UserManagerID || Game.jobApplicationManager.MayApply)
                )
                .Select(manager => manager.Id)
        );

    /// <summary>Whether he is too good for where he is.</summary>
    public static bool ManagerExceedsClubRating(ManagerData manager) =>
        manager.ClubID >= 1
        && manager.Rating * PerRating > World.Game.clubData(manager.ClubID)!.TransferTierData.ClubManagerTier.MinManagerRating;

    public override bool IsManagerSuitable(ManagerData manager) =>
        IsRatingInRange(manager) && DoesNationalityMatch(manager) && !IsLastClubRivals(manager) && !ManagerJustLeftThisClub(manager);

    public override bool IsRatingInRange(ManagerData manager) =>
        manager.Rating >= (UsualRating - PerRating) / PerRating && manager.Rating <= (UsualRating + PerRating) / PerRating;

    /// <summary>Small clubs want a compatriot.</summary>
    public override bool DoesNationalityMatch(ManagerData manager) =>
        Club.transferTier <= ClubTranferTierHighLimit || manager.CountryDataID == Club.AssociationID;

    public bool IsLastClubRivals(ManagerData manager) => LastClub(manager) is { } last && Club.AreBitterRivals(last);

    public bool ManagerJustLeftThisClub(ManagerData manager) => LastClub(manager) == ClubID;

    public override bool CanHireEmployedManager(ManagerData manager) =>
        manager.Status == ManagerStatus.EmployedSafe && ManagerList.GetWeeksAtClub(manager.Id) > TransferBanWeeks;

    public override bool IsPlayerSuitable() => RefusalOfUser == null;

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
            if (HasUserAppliedForJob() && !Game.jobApplicationManager.jobsOfferedToUser.Contains(ClubID))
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
        // Those who cannot come must not keep the post empty for ever.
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

    /// <summary>The user is never among them: he comes only when he takes the offer.</summary>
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

    private void End() => Game.g_ManagerController.HiringScheduler.ClubsLookingForManager.Remove(this);

    private static short? LastClub(ManagerData manager) => manager.CareerHistory.CareerEntries is [.., var last] ? last.ClubID : null;
}
