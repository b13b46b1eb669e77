namespace Zor.World;

/// <summary>The scouting network of the user's club: how far it reaches, its assignments and its reports.</summary>
public static partial class Scouting
{
    /// <summary>The continents that a growing network reaches, in this order. Africa is only reached by clubs from there.</summary>
    private static readonly Continent[] Abroad =
    [
        Continent.Europe,
        Continent.SouthAmerica,
        Continent.NorthAmerica,
        Continent.Asia,
        Continent.Australia,
    ];

    private static ScoutManager Store => Game.GetInstance().g_scoutManager;

    private static int Level => Facilities.GetFacilityLevel(Facility.Scouting);

    public static int GetNoOfScouts(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_NO_OF_SCOUTS, level);

    /// <summary>The length of an assignment in days.</summary>
    public static int GetScoutReportReturnTime(int level) =>
        Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME, level);

    /// <summary>How many countries one search may cover, and also how many continents the network reaches.</summary>
    public static int GetNationsSelectable(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_NATIONS, level);

    public static int GetPositionsSelectable(int level) =>
        Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_POSITION, level);

    /// <summary>The most players that a search can find.</summary>
    public static int GetResultsAmount(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_RESULTS, level);

    public static void Init() => Scout.CreateAnyMissingScouts();

    /// <summary>A scout without an assignment; null when all are out.</summary>
    public static Scout? GetAvailableScout() => Store.g_Scouts.Values.FirstOrDefault(scout => scout.GetCurrentSearch() == null);

    /// <summary>The continents that the network reaches, the club's own first.</summary>
    public static List<int> GetAvailableSearchNations()
    {
        int home = CountryData.GetContinent(Game.CurrentUserClubData!.CountryDataID);
        return
        [
            home,
            .. Abroad.Select(continent => (int)continent).Where(continent => continent != home).Take(GetNationsSelectable(Level) - 1),
        ];
    }

    /// <summary>Whether scouts can watch a player. One without a club comes to them.</summary>
    public static bool CanReach(PlayerData player) =>
        player.IsFreeAgent
        || player.ClubData is { } club && GetAvailableSearchNations().Contains(CountryData.GetContinent(club.CountryDataID));

    /// <summary>Sends a free scout to look at a player; false when that is not possible.</summary>
    public static bool CreateScoutPlayerReport(int playerId)
    {
        // The network may have grown and have room for more scouts.
        Scout.CreateAnyMissingScouts();
        TextKey? refusal =
            GetAvailableScout() is not { } scout ? "no-available-scouts"
            : scout.CreatePlayerScoutReport(playerId) ? null
            : "scout-player-invalid";
        if (refusal != null)
            Helpers.ShowToast(Translation.GetText(refusal), ToastKind.Bad);
        return refusal == null;
    }

    /// <summary>Does the scouts' daily work.</summary>
    /// <returns>Whether a report has come in.</returns>
    public static bool Process()
    {
        // The network may have grown and have room for more scouts.
        Scout.CreateAnyMissingScouts();
        bool hasCome = ProcessUncompleteScoutReports();
        ProcessExpiredScoutReports();
        return hasCome;
    }

    /// <summary>Ends the assignments that are due.</summary>
    private static bool ProcessUncompleteScoutReports()
    {
        var today = Game.GetInstance().CurrentDate.Date;
        bool hasCome = false;
        foreach (var search in Store.g_ScoutingSearch.FindAll(search => search.IsRunning && DueDate(search) <= today))
        {
            if (!Store.g_Scouts.TryGetValue(search.staffid, out var scout))
                continue;
            scout.ProcessAssignment();
            hasCome = true;
        }
        return hasCome;
    }

    /// <summary>The day on which the scout is back. It depends on the present level of the network.</summary>
    public static DateTime DueDate(ScoutSearch search) => search.datestart.Date.AddDays(GetScoutReportReturnTime(Level));

    /// <summary>Resets scouting when a club starts over: at most two scouts stay, and all reports are deleted.</summary>
    public static void ResetScouts()
    {
        foreach (int id in Store.g_Scouts.Keys.Skip(ScoutsAfterReset).ToList())
            Store.g_Scouts.Remove(id);
        Store.g_ScoutingSearch.Clear();
        Store.g_PlayersScouted.Clear();
    }
}
