namespace Zor.World;

/// <remarks>The works: begun by the user, finished by the calendar.</remarks>
public static partial class Facilities
{
    private const int LevelOfVIP = 3;

    private const int DaysOfWeek = 7;
    private const int CreditsForWeek = 25;

    private static FacilityManager Works => Game.GetInstance().FacilityManager;

    public static FacilityUnlock? GetUnlockInProgress(Facility id) =>
        Works.FacilityUnlocksInProgress.Find(unlock => unlock.FacilityID == id);

    public static bool IsFacilityInProgress(Facility id) => GetUnlockInProgress(id) != null;

    /// <summary>Begins the next level of a facility and pays for it.</summary>
    /// <param name="upgradeCost">The price that the user was shown.</param>
    /// <returns>False while the facility is being built already, for a club without the money, and for a manager without a club.</returns>
    public static bool SetUpgradeInProgress(FacilityLevel item, Facility facilityID, int upgradeCost)
    {
        var game = Game.GetInstance();
        if (
            Game.CurrentUserClub is not { } user
            || IsFacilityInProgress(facilityID)
            || item != GetNextLevel(facilityID)
            || user.Balance < upgradeCost
        )
            return false;
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.FacilityUpgrade);
        Works.FacilityUnlockInProgress = true;
        Works.RewardAdUnlock = new FacilityUnlock
        {
            Level = item.Level,
            FacilityID = facilityID,
            UnlockDate = game.CurrentDate.AddDays(item.GetDaysToComplete()),
        };
        Works.FacilityUnlocksInProgress.Add(Works.RewardAdUnlock);
        user.Balance -= upgradeCost;
        user.currentBalanceSheet().OtherOutgoings += upgradeCost;
        AnalyticsController.LogEvent(
            "facilityUpgrade",
            ("facilityName", $"upgrade_{GetAnalyticsName(facilityID)}"),
            EventParam.ClubName,
            EventParam.CurrentLeague,
            EventParam.StartingLeague,
            EventParam.GameMode,
            EventParam.SaveID,
            ("level", item.Level)
        );
        AnalyticsController.LogEvent(GetAnalyticsName(facilityID));
        AnalyticsController.LogCashOutEvent(
            upgradeCost,
            facilityID == Facility.Scouting ? "scoutingUpgrade" : $"{GetAnalyticsName(facilityID)}Upgrade"
        );
        return true;
    }

    /// <summary>Finishes all works that have less than a day to go.</summary>
    public static void ProcessUpgrades()
    {
        if (!Works.FacilityUnlockInProgress)
            return;
        var now = Game.GetInstance().CurrentDate;
        foreach (var unlock in Works.FacilityUnlocksInProgress.FindAll(unlock => (unlock.UnlockDate - now).Days < 1))
            UpgradeFacility(unlock.FacilityID);
    }

    /// <summary>Opens the next level of a facility.</summary>
    public static void UpgradeFacility(Facility tree)
    {
        var game = Game.GetInstance();
        game.CurrentFacilities.FacilityLevels[tree] = Math.Min(GetFacilityLevel(tree) + 1, GetNumLevels(tree));
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.FacilityComplete);
        RemoveFacilityFromInProgress(tree);
        if (tree == Facility.Training)
            game.g_trainingManager.SetDrillsAvailable();
        CheckUpgradeObjectives(tree);
        // The career is only saved when the calendar stands still, because it is incomplete in the middle of an hour.
        game.App.SaveNextContinue = true;
        TasklistManager.CreateTask(TaskType.FacilityUpgradeComplete, true, GetScreenID(tree));
    }

    /// <summary>Raises every building to the third level at least, for a user who has the ultimate edition.</summary>
    public static void PurchasedVIP()
    {
        foreach (var facility in Enum.GetValues<Facility>())
            while (GetFacilityLevel(facility) < LevelOfVIP)
                UpgradeFacility(facility);
    }

    /// <summary>What it costs to have the works done at once, in credits: so much for every whole week that is left.</summary>
    public static int GetUnlockCost(Facility facilityID) =>
        GetUnlockInProgress(facilityID) is { } works
            ? Math.Max(1, (works.UnlockDate - Game.GetInstance().CurrentDate).Days / DaysOfWeek) * CreditsForWeek
            : 0;

    /// <summary>Has the works done at once.</summary>
    public static void UnlockForCredits(Facility facilityID, Action done)
    {
        if (GetUnlockCost(facilityID) is not 0 and var cost)
            CustomerDataController.ConsumeItem(
                0,
                cost,
                "facilityWorks",
                () =>
                {
                    AnalyticsController.LogInGamePurchaseEvent("facilityupgrade", cost);
                    UpgradeFacility(facilityID);
                    done();
                }
            );
    }

    /// <summary>The builders work a week's worth at once, for nothing.</summary>
    public static void TakeFreeWeek(Facility facilityID, Action done)
    {
        if (GetUnlockInProgress(facilityID) is { } works)
            FreeHelp.Take(
                FreeHelp.Kind.Facility,
                () =>
                {
                    AnalyticsController.LogEvent("adReward_facilityBuild", ("facility", GetAnalyticsName(facilityID)));
                    works.UnlockDate = works.UnlockDate.AddDays(-DaysOfWeek);
                    ProcessUpgrades();
                    done();
                }
            );
    }

    public static void RemoveFacilityFromInProgress(Facility id) =>
        Works.FacilityUnlocksInProgress.RemoveAll(unlock => unlock.FacilityID == id);

    /// <summary>Forgets what is being built; what stands remains.</summary>
    public static void ResetFacilities() => Game.GetInstance().FacilityManager = new FacilityManager();

    /// <summary>Gives a club that the user has never managed its first buildings.</summary>
    public static void Open(short clubId)
    {
        var built = new ClubFacilitites();
        if (clubId != 0 && Game.GetInstance().g_ClubFacilities.TryAdd(clubId, built))
            built.Init();
    }

    private static void CheckUpgradeObjectives(Facility tree)
    {
        var profile = Game.GetInstance().ManagedClubProfile;
        if (tree == Facility.ClubZone)
            profile.CheckClubZoneObjectives();
        profile.CheckFacilityObjectives(ClubObjectiveSubType.FacilityUpgradeShort);
        profile.CheckFacilityObjectives(ClubObjectiveSubType.FacilityUpgradeLong);
        profile.CheckInvestorsBuilding();
    }
}
