namespace Zor.World;

/// <remarks>Boards judge the managers of all clubs but the user's after every match.</remarks>
public partial class Club
{
    private const int UserManager = ManagerController.UserManagerID;
    private const int GamesBeforeRumours = 30;
    private const int LowConfidence = 40;
    private const int HighConfidence = 80;
    private const int TroubleConfidence = 35;
    private const int MostGamesInTrouble = 5;

    /// <summary>-1 for a club whose post is vacant.</summary>
    public static int GetManagerID(int clubID)
    {
        if (Game.IsUserClub(clubID))
            return UserManager;
        var managers = Game.GetInstance().g_ManagerController.g_ManagerData;
        if (Game.clubData((short)clubID) is { } club && managers.GetValueOrDefault(club.ManagerID)?.ClubID == clubID)
            return club.ManagerID;
        foreach (var (id, manager) in managers)
            if (manager.ClubID == clubID)
                return id;
        return ManagerList.Vacant;
    }

    public void PostFixtureManagerCheck(byte goalsFor, byte goalsAgainst, short oppID)
    {
        if (ManagerID <= UserManager || !ShouldUpdateManager())
            return;
        if (NumberOfLeagueGamesPlayed == GamesBeforeRumours)
            Game.managerData(ManagerID).EndOfSeasonRumourCheck();
        UpdateManagerConfidence(goalsFor, goalsAgainst, oppID);
    }

    /// <summary>
    /// Changes the board's trust in the manager after a match. A win counts more against a richer club, a defeat more against a poorer one.
    /// </summary>
    public void UpdateManagerConfidence(byte goalsFor, byte goalsAgainst, short oppID)
    {
        var manager = Game.managerData(ManagerID);
        int below = transferTier - Game.clubData(oppID)!.transferTier;
        manager.AdjustConfindence(
            goalsFor.CompareTo(goalsAgainst) switch
            {
                > 0 => below >= 1 ? 4 : 2,
                < 0 => below < 0 ? -4 : -2,
                _ => below >= 2 ? 2
                : below < 0 ? -2
                : 0,
            }
        );
        CheckManagerConfidenceMessages(manager);
        CheckManagerConfidence(manager);
    }

    /// <summary>Writes the news that the board praises or doubts its manager, unless it has already done so.</summary>
    public void CheckManagerConfidenceMessages(ManagerData manager)
    {
        if (!manager.ShouldCreateMessage || manager.HasBoardMessage || manager.BoardConfidence is > LowConfidence and < HighConfidence)
            return;
        manager.HasBoardMessage = true;
        if (manager.BoardConfidence <= LowConfidence)
            MessageManager.ManagerLowConfidence(manager.Id, ID);
        else
            MessageManager.ManagerHighConfidence(manager.Id, ID);
    }

    public void CheckManagerConfidence(ManagerData manager)
    {
        if (manager.BoardConfidence <= TroubleConfidence)
        {
            ProcessUnderperformingManager(manager);
        }
        else if (manager.Status == ManagerStatus.EmployedTrouble)
        {
            manager.Status = ManagerStatus.EmployedSafe;
            manager.GamesInTrouble = 0;
            if (StartsSpeculation(manager))
                MessageManager.ManagerPassedReview(manager.Id, ID);
        }
    }

    /// <summary>Puts a manager in trouble, and sacks him if the board trusts him even less some matches later.</summary>
    public void ProcessUnderperformingManager(ManagerData manager)
    {
        if (manager.Status != ManagerStatus.EmployedTrouble)
        {
            manager.Status = ManagerStatus.EmployedTrouble;
            manager.InTroubleConfidence = manager.BoardConfidence;
            if (manager.ShouldCreateMessage && !manager.HasMediaSpeculation)
                MessageManager.ManagerInTrouble(manager.Id, ID);
            return;
        }
        if (++manager.GamesInTrouble < MostGamesInTrouble)
            return;
        if (manager.BoardConfidence < manager.InTroubleConfidence)
        {
            SackManager(manager);
            return;
        }
        manager.GamesInTrouble = 0;
        if (StartsSpeculation(manager))
            MessageManager.ManagerStillInTrouble(manager.Id, ID);
    }

    public void SackManager(ManagerData manager)
    {
        if (manager.ShouldCreateMessage)
            MessageManager.ManagerSacked(manager.Id, ID);
        Game.GetInstance().g_ManagerController.HiringScheduler.AddClubLookingForManager(ID);
        manager.Sacked();
    }

    public void HireManager(ManagerData manager)
    {
        var controller = Game.GetInstance().g_ManagerController;
        short left = manager.ClubID;
        manager.LeaveClub();
        ManagerID = manager.Id;
        manager.StartJob(ID);
        // The club that he leaves gets a newly made manager. If it hired one from another club, one vacancy would lead to the next for
        // ever.
        if (left > 0)
            controller.SpawnManagerForClub(left);
        if (!manager.ShouldCreateMessage)
            return;
        MessageManager.ManagerHired(manager.Id, ID);
        // The tier's rating is on a scale ten times that of managers.
        int usual = TransferTierData.ClubManagerTier.MinManagerRating;
        if (manager.Rating * 10 < usual)
            MessageManager.ManagerLowHiring(manager.Id, ID);
        else if (manager.Rating * 10 > usual)
            MessageManager.ManagerHighHiring(manager.Id, ID);
    }

    /// <summary>Whether the manager has had as much time as his board gives a manager like him.</summary>
    private bool ShouldUpdateManager() =>
        ManagerList.GetWeeksAtClub(ManagerID) > ManagerController.GetWeekSackingLimit(GetManagerPatience());

    /// <summary>The better the manager is for a club like this, the longer its board waits.</summary>
    private float GetManagerPatience()
    {
        int wanted = TransferTierData.ClubManagerTier.MinManagerRating;
        return wanted == 0 ? 0 : ManagerList.GetRating(ManagerID) * 10 / wanted;
    }

    private static bool StartsSpeculation(ManagerData manager)
    {
        if (!manager.ShouldCreateMessage || manager.HasMediaSpeculation)
            return false;
        return manager.HasMediaSpeculation = true;
    }
}
