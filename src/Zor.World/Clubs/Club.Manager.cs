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
    private const int MatchesThatTell = 5;
    private const int GoodPoints = 9;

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

    /// <summary>A result counts more against a richer club, and a bad one more against a poorer.</summary>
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
        CheckManagerConfidence(manager, isTimeToSack: goalsFor <= goalsAgainst && Disappoints);
    }

    /// <summary>Whether everybody can see in the table why the board doubts its manager.</summary>
    internal bool Disappoints => new ClubResultsConcernData(ID) is { NumGamesPlayed: >= MatchesThatTell, LeaguePositionDiff: < -1 };

    /// <summary>Several good matches have brought it to safety.</summary>
    private bool HasRecovered =>
        new ClubResultsConcernData(ID) is { LatestPoints: >= GoodPoints } results
        && results.ActualLeaguePosition <= LeagueNumTeams - League.NumRelegated;

    /// <summary>Or why it praises him.</summary>
    private bool Pleases =>
        new ClubResultsConcernData(ID) is { NumGamesPlayed: >= MatchesThatTell, LeaguePositionDiff: >= 0, LatestPoints: >= GoodPoints };

    /// <summary>In its league or elsewhere: no day for long faces.</summary>
    private bool HasJustWon => Matches.LastOrDefault(match => match.IsPlayed)?.GetFixtureResultForTeam(ID) == Fixture.FixtureResult.Win;

    /// <summary>Nobody asks around for another manager while the present one does not lose.</summary>
    private bool HasLostLately =>
        Matches
            .Where(match => match.IsPlayed)
            .TakeLast(MatchesThatTell)
            .Any(match => match.GetFixtureResultForTeam(ID) == Fixture.FixtureResult.Lose);

    /// <summary>The board speaks up once.</summary>
    public void CheckManagerConfidenceMessages(ManagerData manager)
    {
        if (!manager.ShouldCreateMessage || manager.HasBoardMessage || manager.BoardConfidence is > LowConfidence and < HighConfidence)
            return;
        bool isLow = manager.BoardConfidence <= LowConfidence;
        if (isLow ? !Disappoints || HasJustWon : !Pleases)
            return;
        manager.HasBoardMessage = true;
        if (isLow)
            MessageManager.ManagerLowConfidence(manager.Id, ID);
        else
            MessageManager.ManagerHighConfidence(manager.Id, ID);
    }

    /// <param name="manager">Who leads it.</param>
    /// <param name="isTimeToSack">Nobody loses his job in the first weeks of a season, after a win, or where nobody expected more.</param>
    public void CheckManagerConfidence(ManagerData manager, bool isTimeToSack = true)
    {
        if (manager.BoardConfidence <= TroubleConfidence)
        {
            ProcessUnderperformingManager(manager, isTimeToSack);
        }
        else if (manager.Status == ManagerStatus.EmployedTrouble)
        {
            manager.Status = ManagerStatus.EmployedSafe;
            manager.GamesInTrouble = 0;
            if (Disappoints && HasRecovered && StartsSpeculation(manager))
                MessageManager.ManagerPassedReview(manager.Id, ID);
        }
    }

    /// <summary>Five bad matches after he got into trouble he must stand no worse than then.</summary>
    public void ProcessUnderperformingManager(ManagerData manager, bool isTimeToSack = true)
    {
        if (manager.Status != ManagerStatus.EmployedTrouble)
        {
            manager.Status = ManagerStatus.EmployedTrouble;
            manager.InTroubleConfidence = manager.BoardConfidence;
            if (manager.ShouldCreateMessage && !manager.HasMediaSpeculation && Disappoints)
                MessageManager.ManagerInTrouble(manager.Id, ID);
            return;
        }
        if (++manager.GamesInTrouble < MostGamesInTrouble || !isTimeToSack)
            return;
        if (manager.BoardConfidence < manager.InTroubleConfidence)
        {
            SackManager(manager);
            return;
        }
        manager.GamesInTrouble = 0;
        if (Disappoints && HasLostLately && StartsSpeculation(manager))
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
        // The club that he leaves promotes somebody. If it looked elsewhere, one vacancy would lead to the next for ever.
        if (left > 0)
            controller.SpawnManagerForClub(left);
        if (!manager.ShouldCreateMessage)
            return;
        MessageManager.ManagerHired(manager.Id, ID);
        // Tiers ask for ten times the rating.
        int usual = TransferTierData.ClubManagerTier.MinManagerRating;
        if (manager.Rating * 10 < usual)
            MessageManager.ManagerLowHiring(manager.Id, ID);
        else if (manager.Rating * 10 > usual && IsCatch(manager, left))
            MessageManager.ManagerHighHiring(manager.Id, ID);
    }

    /// <summary>Whoever has worked at a smaller club, or has lately lost his job, is none.</summary>
    private bool IsCatch(ManagerData manager, short left) =>
        manager.CareerHistory.CareerEntries is not { Count: > 1 } jobs
        || (left > 0 || jobs[^2].EndDate < Game.GetInstance().CurrentDate.AddYears(-1))
            && Game.clubData(jobs[^2].ClubID)?.transferTier < transferTier;

    /// <summary>Whether he has had the time that his board gives a manager like him.</summary>
    private bool ShouldUpdateManager() =>
        ManagerList.GetWeeksAtClub(ManagerID) > ManagerController.GetWeekSackingLimit(GetManagerPatience());

    /// <summary>The better he is for the club, the longer it waits.</summary>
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
