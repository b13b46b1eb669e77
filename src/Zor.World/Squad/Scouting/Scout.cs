namespace Zor.World;

/// <summary>A scout of the user's club, and how he judges players.</summary>
public sealed partial class Scout
{
    private readonly ScoutPlayerRatingEstimation playerRatingEstimation = new();

    public int id { get; set; }

    public string Name { get; set; } = "";

    private static ScoutManager Store => Game.GetInstance().g_scoutManager;

    /// <summary>Gives the club as many scouts as its network has room for.</summary>
    public static void CreateAnyMissingScouts()
    {
        while (Store.g_Scouts.Count < Scouting.GetNoOfScouts(Facilities.GetFacilityLevel(Facility.Scouting)))
            CreateScout();
        Staff.EmployScouts();
    }

    /// <summary>Creates a scout. The same career and club always give the same scouts, in the same order.</summary>
    public static int CreateScout()
    {
        var game = Game.GetInstance();
        int id = 0;
        string name = "";
        game.Random.DrawFrom(
            unchecked(game.Seed + Game.GetCurrentUserClubID()),
            () =>
            {
                do id = game.Random.GetRand(0, int.MaxValue - 1);
                while (Store.g_Scouts.ContainsKey(id));
                name = Generator.GetFullManagerName(Game.clubData(Game.GetCurrentUserClubID())?.CountryDataID ?? 0);
            }
        );
        Store.g_Scouts.Add(id, new Scout { id = id, Name = name });
        return id;
    }

    /// <summary>His present assignment; null while he is at home.</summary>
    public ScoutSearch? GetCurrentSearch() => Store.g_ScoutingSearch.Find(search => search.staffid == id && search.IsRunning);

    /// <summary>Sends him to look at one player.</summary>
    /// <returns>False when he already has an assignment or cannot get there.</returns>
    public bool CreatePlayerScoutReport(int playerId)
    {
        if (GetCurrentSearch() != null || !Scouting.CanReach(Game.playerData(playerId)))
            return false;
        Begin(new ScoutSearch { type = (int)ScoutAssignmentTypes.Player, id = [playerId] });
        return true;
    }

    /// <summary>Sends him to look for players.</summary>
    public bool CreateCountryScoutReport(ScoutingOptions options)
    {
        if (GetCurrentSearch() != null)
            return false;
        Store.g_lastScoutSearch = Begin(
            new ScoutSearch
            {
                type = (int)ScoutAssignmentTypes.Country,
                positions = options.positions.Aggregate(0, (all, position) => all | (int)position),
                roleID = options.roleID,
                age = options.age,
                value = options.value,
                contractLength = options.contractLength,
                transferStatus = (int)options.transferStatus,
                league = options.league,
                country = options.country.FirstOrDefault(),
                countries = options.country,
                nationality = options.nationality,
            }
        );
        return true;
    }

    /// <summary>Ends his assignment without a report.</summary>
    public bool RecallScout() => GetCurrentSearch() is { } search && Store.g_ScoutingSearch.Remove(search);

    private ScoutSearch Begin(ScoutSearch search)
    {
        var now = Game.GetInstance().CurrentDate;
        search.searchid = (now.GetEpochSecondsLong() + Store.g_ScoutingSearch.Count + id).ToString(
            System.Globalization.CultureInfo.InvariantCulture
        );
        (search.staffid, search.datestart) = (id, now);
        Store.g_ScoutingSearch.Add(search);
        Settings.SetInt(Constants.PREFS_ANALYTICS_RUN_SCOUT, 1);
        return search;
    }
}
