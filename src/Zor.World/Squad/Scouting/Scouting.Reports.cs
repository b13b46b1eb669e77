namespace Zor.World;

/// <remarks>The scouts' reports.</remarks>
public static partial class Scouting
{
    private const int ScoutsAfterReset = 2;
    private const int DaysKept = 181;
    private const int DaysOfDearHurry = 8;
    private const int DaysOfFreeHelp = 7;

    /// <summary>All players named in reports who can still be signed, the latest report first.</summary>
    public static List<(ScoutSearch Search, ScoutSearchPlayer Found)> GetReportedPlayers() =>
        [
            .. Store
                .g_ScoutingSearch.Where(search => search.IsReport)
                .SelectMany(search => search.results.Select(found => (Search: search, Found: found)))
                .Where(report =>
                    !report.Found.deleted
                    && Game.GetInstance().g_PlayerData.TryGetValue(report.Found.playerid, out var player)
                    && !player.IsRetired
                    && !player.IsOwnedByManagedClub
                    && !Game.IsUserClub(player.ClubId)
                )
                .Reverse()
                .DistinctBy(report => report.Found.playerid),
        ];

    /// <summary>What the oldest report that names him says. The club's own estimates of its players are no reports.</summary>
    public static ScoutSearchPlayer? FindPlayerReportWithinScoutReports(int playerId) =>
        Store
            .g_ScoutingSearch.Where(search => search.IsReport)
            .SelectMany(search => search.results)
            .FirstOrDefault(result => result.playerid == playerId);

    /// <summary>The running assignment to look at this player; null when there is none.</summary>
    public static ScoutSearch? FindCurrentPlayerSearch(int playerId) =>
        Store.g_ScoutingSearch.Find(search => search.IsRunning && search.Kind == ScoutAssignmentTypes.Player && search.id[0] == playerId);

    /// <summary>Brings a scout home from a player who has joined the user's club or retired, since nobody needs a report on him any more.</summary>
    internal static void CallBackFrom(int playerId)
    {
        if (FindCurrentPlayerSearch(playerId) is { } search)
            Store.g_ScoutingSearch.Remove(search);
    }

    public static bool HasPlayerBeenScouted(int playerId) => Store.g_PlayersScouted.ContainsKey(playerId);

    /// <summary>The reports that the user has not seen.</summary>
    public static List<ScoutSearch> GetUnviewedScoutReports() =>
        Store.g_ScoutingSearch.FindAll(search => search is { IsReport: true, viewed: false });

    /// <summary>How many things need the user's attention: unread reports, the very first assignment, and news of the facility.</summary>
    public static int GetNumScoutingBlobs() =>
        GetUnviewedScoutReports().Count
        + (Store.g_ScoutingSearch.Count == 0 ? 1 : 0)
        + Game.GetInstance().FacilityManager.BlobsOf(Facility.Scouting);

    /// <summary>To be called when the user sees the reports. Marks them as read and removes the reminder.</summary>
    public static void SetAllScoutReportsViewed()
    {
        GetUnviewedScoutReports().ForEach(search => search.viewed = true);
        TasklistManager.DeleteAllTaskType(TaskType.ScoutReturned);
    }

    /// <summary>Hides a player in the reports, at the user's wish.</summary>
    public static void DeleteReportsOf(int playerId)
    {
        foreach (
            var found in Store
                .g_ScoutingSearch.Where(search => search.IsReport)
                .SelectMany(search => search.results)
                .Where(found => found.playerid == playerId)
        )
            found.deleted = true;
    }

    /// <summary>The price in credits to get a report at once; half of it in the last week.</summary>
    public static int GetScoutFinishCost(ScoutSearch search)
    {
        int cost =
            search.Kind == ScoutAssignmentTypes.Country
                ? FacilitiesConfig.SCOUTING_CREDITS_AMOUNT
                : FacilitiesConfig.SCOUTING_PLAYER_CREDITS_AMOUNTS;
        int days = (int)(search.datestart.AddDays(GetScoutReportReturnTime(Level)) - Game.GetInstance().CurrentDate).TotalDays;
        return days < DaysOfDearHurry ? cost / 2 : cost;
    }

    /// <summary>Ends an assignment at once, for credits. If the scout has found nobody, it costs nothing.</summary>
    /// <param name="done">Runs when the scout is back, even if he has found nobody.</param>
    public static void BuyFinishReport(ScoutSearch search, Action done)
    {
        int cost = GetScoutFinishCost(search);
        if (!CustomerDataController.HasEnoughCredits(cost))
        {
            CustomerDataController.ShowNotEnoughModal(isCredits: true, cost);
            return;
        }
        if (FoundNow(search, done) is not { } found)
            return;
        CustomerDataController.ConsumeItem(
            0,
            cost,
            "scoutReport",
            () =>
            {
                if (search.Kind == ScoutAssignmentTypes.Country)
                    AnalyticsController.LogEvent("scouting_assignmentrushed");
                AnalyticsController.LogEvent("scoutFindPlayersGold", ("goldSpent", cost));
                AnalyticsController.LogInGamePurchaseEvent("scoutreport", cost);
                Scout.Report(search, found);
                // The game is saved at once, since the user has paid for the report.
                Save.SaveData();
                done();
            }
        );
    }

    /// <summary>Ends an assignment a week earlier, with the free help of the day.</summary>
    /// <param name="done">Runs when that is so; the scout may be back by now.</param>
    public static void TakeFreeReturn(ScoutSearch search, Action done)
    {
        if (search.IsRunning)
            FreeHelp.Take(
                FreeHelp.Kind.Scout,
                () =>
                {
                    AnalyticsController.LogEvent("scoutFindPlayersAd");
                    AnalyticsController.LogEvent("adReward_scoutreport");
                    search.datestart = search.datestart.AddDays(-DaysOfFreeHelp);
                    ProcessUncompleteScoutReports();
                    done();
                }
            );
    }

    /// <summary>Packs both grades into one number.</summary>
    public static int EncodeRatingAndPotentialDescriptions(int ratingDesc, int potentialDesc) =>
        (potentialDesc << 8 & 0xFFFF) | ratingDesc & 0xFF;

    public static (int Rating, int Potential) DecodeRatingAndPotentialDescriptions(int code) => (code & 0xFF, code >> 8 & 0xFF);

    /// <summary>The players that a scout who is out would name now. If there is nobody, he comes home at once, and the answer is null.</summary>
    private static List<ScoutSearchPlayer>? FoundNow(ScoutSearch search, Action done)
    {
        if (!search.IsRunning || !Store.g_Scouts.TryGetValue(search.staffid, out var scout))
            return null;
        var found = scout.Look(search);
        if (found.Count > 0)
            return found;
        Scout.Report(search, found);
        // The user hears it here, so there is nothing left to read.
        search.viewed = true;
        TasklistManager.RemoveTask(TaskType.ScoutReturned);
        Helpers.ShowToast(Translation.GetText("scout-found-nobody", ("Scout", scout.Name)));
        done();
        return null;
    }

    /// <summary>Deletes old reports. Players who were only known from them count as not scouted again.</summary>
    private static void ProcessExpiredScoutReports()
    {
        var now = Game.GetInstance().CurrentDate;
        foreach (var search in Store.g_ScoutingSearch.FindAll(search => search.IsReport && (now - search.dateend).TotalDays >= DaysKept))
        {
            foreach (var result in search.results)
                if (Store.g_PlayersScouted.TryGetValue(result.playerid, out var known) && known.date == search.dateend)
                    Store.g_PlayersScouted.Remove(result.playerid);
            Store.g_ScoutingSearch.Remove(search);
            if (GetUnviewedScoutReports().Count == 0)
                TasklistManager.DeleteAllTaskType(TaskType.ScoutReturned);
        }
    }
}
