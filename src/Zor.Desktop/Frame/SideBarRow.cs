namespace Zor.Desktop;

/// <summary>A row of the rail: where it leads, and the pages on which it is lit.</summary>
/// <param name="Name">The key of its text.</param>
/// <param name="Also">Pages outside the target's own group.</param>
public sealed record SideBarRow(string Icon, TextKey Name, int Target, params int[] Also)
{
    /// <summary>The rows while the user looks after his club, in blocks with a line between them.</summary>
    // csharpier-ignore
    public static readonly SideBarRow[][] Club =
    [
        [
            new("HomeOutline", "home", Constants.CLUB_OVERVIEW_SCREEN, 5, 19, 24, 27, 28, 29, 33, 34, 35, 37),
            new("AccountGroupOutline", "squad", Constants.SQUAD_LIST_SCREEN, 16, 21, 25, 30, Constants.ASSISTANT_SCREEN),
            new("Strategy", "tactics", Constants.TACTICS_SCREEN),
            new("CalendarMonthOutline", "schedule", Constants.SCHEDULE_GRID_SCREEN, 38, Constants.SCHEDULE_DEBUG_SCREEN),
            new("SwapHorizontal", "transfers", Constants.TRANSFER_PLAYER_SEARCH_SCREEN, 39, 47, Constants.CLUB_SEARCH_SCREEN),
        ],
        [
            new("Podium", "league", Constants.LEAGUE_TABLE_SCREEN),
            new("TrophyOutline", "domestic-cups", Constants.DOMESTICCUP_RESULTS_SCREEN, Constants.CUP_DRAW_SCREEN),
            new("Earth", "continental-cups", Constants.CONTINENTALCUP_TABLE_SCREEN),
            new("FlagOutline", "international-cups", Constants.INTERNATIONALCUP_TABLE_SCREEN),
        ],
        [
            new("Dumbbell", "training", Constants.TRAINING_SCREEN, 67, 68, 69),
            new("Binoculars", "scouting", Constants.SCOUT_SCREEN, 46, 64, 65, 66),
            new("SchoolOutline", "youth", Constants.YOUTH_SCREEN, 62, 63, 72),
            new("StadiumOutline", "stadium", Constants.STADIUM_SCREEN, 42, 45, 49),
            new("StorefrontOutline", "club-zone", Constants.CLUBZONE_SCREEN, 73, 74, 75),
        ],
        [
            new("Finance", "finances", Constants.FINANCE_SCREEN),
            new("CardAccountDetailsOutline", "manager", Constants.MANAGER_SCREEN, 23, 32, 55, 56, Constants.MANAGER_CREATION_SCREEN),
        ],
    ];

    /// <summary>The rows while the user looks after his national team.</summary>
    // csharpier-ignore
    public static readonly SideBarRow[][] International =
    [
        [
            new("HomeOutline", "home", Constants.INTERNATIONAL_OVERVIEW_SCREEN, 107),
            new("AccountGroupOutline", "squad", Constants.INTERNATIONAL_SQUAD_SCREEN),
            new("Strategy", "tactics", Constants.TACTICS_SCREEN),
            new("CalendarMonthOutline", "schedule", Constants.SCHEDULE_GRID_SCREEN),
            new("FlagOutline", "international-cups", Constants.INTERNATIONALCUP_TABLE_SCREEN),
            new("CardAccountDetailsOutline", "manager", Constants.INTERNATIONAL_MANAGER_SCREEN, Constants.MANAGER_SCREEN),
        ],
    ];

    public static SideBarRow[][] Now => Shell.Mode == GameMode.Club ? Club : International;

    /// <summary>
    /// The competition on which the page opens: the first one of the club's continent, or the world cup. Null for pages about other things.
    /// </summary>
    public int? Competition =>
        Target switch
        {
            Constants.CONTINENTALCUP_TABLE_SCREEN => (int)(
                (Continent)CountryData.GetContinent(Game.CurrentUserClubAssociationID) switch
                {
                    Continent.Europe => CompetitionID.UefaChampionsLeague,
                    Continent.SouthAmerica => CompetitionID.CopaLibertadores,
                    Continent.Asia => CompetitionID.AfcChampionsLeague,
                    _ => CompetitionID.None,
                }
            ),
            Constants.INTERNATIONALCUP_TABLE_SCREEN when Shell.Mode == GameMode.Club => (int)CompetitionID.FifaWorldCup,
            _ => null,
        };

    public bool IsLitOn(int screenID) =>
        screenID == Target
        || Also.Contains(screenID)
        || Constants.GetScreenGroup(screenID) is (true, var group) && Constants.GetScreenGroup(Target) == (true, group);

    /// <summary>The page that a press opens: the target, or the first existing page of its group.</summary>
    public int? PageIn(ScreenRegistry registry) =>
        registry.Has(Target) ? Target
        : registry.TabsOf(Target) is [var first, ..] ? first
        : null;
}
