namespace Zor.World;

/// <summary>The scouting network of the user's club: how far it reaches, who is out, and what comes home.</summary>
public static partial class Scouting
{
    /// <summary>The continents that a network grows into, one after the other. Nobody is sent to Africa from elsewhere.</summary>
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

    /// <summary>In days.</summary>
    public static int GetScoutReportReturnTime(int level) =>
        Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME, level);

    /// <summary>The countries that one search may cover, and the continents in which they may lie.</summary>
    public static int GetNationsSelectable(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_NATIONS, level);

    public static int GetPositionsSelectable(int level) =>
        Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_POSITION, level);

    /// <summary>The players whom a search finds at most.</summary>
    public static int GetResultsAmount(int level) => Facilities.GetValueForNonStarUpgrade(FacilitiesConstants.SCOUTING_RESULTS, level);

    public static void Init() => Scout.CreateAnyMissingScouts();

    /// <summary>Null when all are out.</summary>
    public static Scout? GetAvailableScout() => Store.g_Scouts.Values.FirstOrDefault(scout => scout.GetCurrentSearch() == null);

    /// <summary>The continents that scouts get to, the club's own first.</summary>
    public static List<int> GetAvailableSearchNations()
    {
        int home = CountryData.GetContinent(Game.CurrentUserClubData!.CountryDataID);
        return
        [
            home,
            .. Abroad.Select(continent => (int)continent).Where(continent => continent != home).Take(GetNationsSelectable(Level) - 1),
        ];
    }

    /// <summary>A man without a club comes to them.</summary>
    public static bool CanReach(PlayerData player) =>
        player.IsFreeAgent
        || player.ClubData is { } club && GetAvailableSearchNations().Contains(CountryData.GetContinent(club.CountryDataID));

    /// <summary>Sends somebody to look at a player.</summary>
    public static bool CreateScoutPlayerReport(int playerId)
    {
        // The network may have grown since anybody last looked at the scouts.
        Scout.CreateAnyMissingScouts();
        TextKey? refusal =
            GetAvailableScout() is not { } scout ? "no-available-scouts"
            : scout.CreatePlayerScoutReport(playerId) ? null
            : "scout-player-invalid";
        if (refusal != null)
            Helpers.ShowToast(Translation.GetText(refusal), ToastKind.Bad);
        return refusal == null;
    }

    /// <summary>The day's work.</summary>
    /// <returns>Whether a report has come in.</returns>
    public static bool Process()
    {
        // The network may have grown.
        Scout.CreateAnyMissingScouts();
        bool hasCome = ProcessUncompleteScoutReports(null);
        ProcessExpiredScoutReports();
        return hasCome;
    }

    /// <summary>Brings home whoever is due.</summary>
    /// <param name="reportId">A search that ends now, due or not.</param>
    public static bool ProcessUncompleteScoutReports(string? reportId)
    {
        var today = Game.GetInstance().CurrentDate.Date;
        bool hasCome = false;
        foreach (
            var search in Store.g_ScoutingSearch.FindAll(search =>
                search.IsRunning && (reportId == null ? DueDate(search) <= today : search.searchid == reportId)
            )
        )
        {
            if (!Store.g_Scouts.TryGetValue(search.staffid, out var scout))
                continue;
            scout.ProcessAssignment();
            hasCome = true;
        }
        return hasCome;
    }

    /// <summary>The morning on which the scout is back, as good as the network is now.</summary>
    public static DateTime DueDate(ScoutSearch search) => search.datestart.Date.AddDays(GetScoutReportReturnTime(Level));

    /// <summary>A club that starts over has two scouts at most, and they know nobody.</summary>
    public static void ResetScouts()
    {
        foreach (int id in Store.g_Scouts.Keys.Skip(ScoutsAfterReset).ToList())
            Store.g_Scouts.Remove(id);
        Store.g_ScoutingSearch.Clear();
        Store.g_PlayersScouted.Clear();
    }
}
