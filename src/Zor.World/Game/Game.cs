namespace Zor.World;

/// <summary>The root of a career: every record of the football world is found through it by id.</summary>
/// <remarks>A part of the game that keeps its own manager object here adds it in a partial file beside its code.</remarks>
public partial class Game : ICareer
{
    /// <summary>The date to which the shipped data refer.</summary>
    public static readonly DateTime GameStartDate = new(2023, 7, 1);

    private static Game? current;

    /// <summary>The open career, if there is one. To leave a career, the program drops this one object.</summary>
    public static Game? instance
    {
        get => current;
        set
        {
            current = value;
            if (value == null)
                Career.Close();
            else
                Career.Current = value;
        }
    }

    public static Game GetInstance() => current ?? OpenEmpty();

    /// <summary>Whether the world is still being loaded. It is incomplete then and must not be saved.</summary>
    public bool IsBeingRead { get; internal set; }

    /// <summary>Random numbers outside the career: the program seeds them from the clock, tools from a seed of their own.</summary>
    public static RNG Rand { get; } = new(1);

    /// <summary>A random number from min up to, but not including, max. The career's seed does not repeat it.</summary>
    public static int RandomRange(int min, int max) => max <= min ? min : Rand.GetRand(min, max - 1);

    public RNG Random { get; } = new();

    public int Seed { get; set; }

    public DateTime CurrentDate { get; set; }

    public DateTime StartDate { get; set; }

    public Season g_season { get; set; } = new();

    /// <summary>
    /// The country chosen at the start of the career. For the user's country now, use <see cref="CurrentUserClubAssociationID"/>.
    /// </summary>
    public int ManagedClubCountryID { get; set; }

    public short g_startClubID { get; set; }

    public int g_startLeagueID { get; set; }

    public int g_clubRating { get; set; }

    public int g_currUser { get; set; }

    /// <summary>The user's club business; one entry once he has a club.</summary>
    public ManagedClub?[]? managedClub { get; set; }

    public OrderedDictionary<int, CountryData> g_CountryData { get; set; } = [];

    /// <summary>National teams by the id of their association.</summary>
    public OrderedDictionary<int, InternationalTeam> g_InternationalTeam { get; set; } = [];

    public OrderedDictionary<int, Association> g_association { get; set; } = [];

    public OrderedDictionary<int, AssociationSeasonLogList> g_association_seasonlog { get; set; } = [];

    /// <summary>Continental competitions and tournaments of national teams.</summary>
    public OrderedDictionary<int, Competition> g_competitions { get; set; } = [];

    /// <summary>Winners by season, under the id of the competition.</summary>
    public OrderedDictionary<int, ContinentalSeasonLogDictionary> g_continental_seasonlog { get; set; } = [];

    /// <summary>The associations whose domestic competitions are played in this career, the user's first.</summary>
    public List<int> ChosenCountries { get; set; } = [];

    public OrderedDictionary<int, CupData> g_CupData { get; set; } = [];

    public OrderedDictionary<int, CupData> g_InternationalCupData { get; set; } = [];

    public OrderedDictionary<int, LeagueData> g_LeagueData { get; set; } = [];

    public OrderedDictionary<int, LeagueData> g_UnplayableLeagueData { get; set; } = [];

    public OrderedDictionary<int, LeagueFinances> g_LeagueFinances { get; set; } = [];

    public OrderedDictionary<int, DateTime> g_LeagueFinanceSchedule { get; set; } = [];

    public PlayerStore g_PlayerData { get; set; } = new([]);

    public int g_PlayerData_NextPlayerID { get; set; }

    /// <summary>Player ids by the id that data packs use; dropped once a career has started.</summary>
    public Dictionary<int, int>? g_playerDataIDLookup { get; set; } = [];

    public OrderedDictionary<int, ManagedRatingList> g_PlayerData_ManagedRating { get; set; } = [];

    public OrderedDictionary<int, ManagedAttributesList> g_PlayerData_ManagedAttributes { get; set; } = [];

    public InjuredPlayers g_injuredPlayers { get; set; } = new();

    public OrderedDictionary<short, Club> g_ClubData { get; set; } = [];

    /// <summary>The highest club id in use.</summary>
    public int g_ClubDataLastClubIndex { get; set; }

    /// <summary>Club ids by the id that data packs use.</summary>
    public Dictionary<short, short> g_ClubDataIDLookup { get; set; } = [];

    /// <summary>
    /// The kits that the data pack in use gives to clubs. Saves don't hold them: they are loaded together with the pack's names.
    /// </summary>
    public Dictionary<(int ClubID, KitType Type), KitData> g_LicencedKits { get; } = [];

    public ManagerController g_ManagerController { get; set; } = new();

    public DateTime BalanceSheetTime { get; set; }

    public DateTime g_StadiumPieceConstructionFinish { get; set; }

    public bool g_StadiumUpgradeInProgress { get; set; }

    public int g_BuildingSeats { get; set; }

    public int g_PrevStandLevel { get; set; }

    public OrderedDictionary<int, StadiumData> g_StadiumData { get; set; } = [];

    /// <summary>Stadium ids by the id that data packs use.</summary>
    public Dictionary<int, int> g_StadiumDataIDLookup { get; set; } = [];

    /// <summary>One value for each side of the current match.</summary>
    public int[] g_tm_aim { get; set; } = new int[2];

    public DateTime g_fixtureTime { get; set; }

    /// <summary>The user's fixture of the current match day.</summary>
    public Fixture? g_matchday_nextfix { get; set; }

    public PhotoFileManager photoFileManager { get; } = new();

    public InternationalController InternationalController { get; set; } = new();

    public GameLoopController LoopController { get; set; } = new();

    public GlobalStats LastMatchStats { get; } = new();

    public DateTime g_nextScheduledMessageDate { get; set; }

    public bool g_bringUpToDate { get; set; }

    public TransfersController transfersControllerInstance { get; set; } = new();

    /// <summary>
    /// Kept out of <see cref="GetInstance"/>, which the compiler copies into thousands of places and which should therefore stay small.
    /// </summary>
    private static Game OpenEmpty() => instance = new Game();
}
