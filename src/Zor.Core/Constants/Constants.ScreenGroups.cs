namespace Zor.Core;

public static partial class Constants
{
    public static readonly byte[] HOME_SCREEN_GROUP = [INBOX_SCREEN, CLUB_OVERVIEW_SCREEN, WORLD_NEWS_SCREEN];
    public static readonly byte[] SQUAD_SCREEN_GROUP = [SQUAD_REPORTS_SCREEN, SQUAD_LIST_SCREEN, SQUAD_STATS_SCREEN];
    public static readonly byte[] MANAGER_SCREEN_GROUP = [MANAGER_SCREEN, BOARD_SCREEN, MANAGER_STATS_SCREEN];
    public static readonly byte[] TACTICS_SCREEN_GROUP = [TACTICS_SQUAD_SCREEN, TACTICS_SCREEN, TACTICS_INSTRUCTIONS_SCREEN];
    public static readonly byte[] YOUTH_SCREEN_GROUP = [YOUTH_UPGRADES_SCREEN, YOUTH_PLAYERS_SCREEN, YOUTH_REPORTS_SCREEN];
    public static readonly byte[] SCOUTING_SCREEN_GROUP = [SCOUT_UPGRADES_SCREEN, SCOUT_ASSIGNMENTS_SCREEN, SCOUT_REPORTS_SCREEN];
    public static readonly byte[] TRAINING_SCREEN_GROUP = [TRAINING_UPGRADES_SCREEN, TRAINING_DRILLS_SCREEN, TRAINING_REPORTS_SCREEN];
    public static readonly byte[] TRANSFERS_SCREEN_GROUP = [CLUB_TRANSFERS_SCREEN, TRANSFER_PLAYER_SEARCH_SCREEN, TRANSFERS_WORLD_SCREEN];
    public static readonly byte[] CLUBZONE_SCREEN_GROUP = [CLUBZONE_UPGRADE_SCREEN, CLUBZONE_ACTIONS_SCREEN, CLUBZONE_REPORTS_SCREEN];
    public static readonly byte[] LEAGUE_SCREEN_GROUP =
    [
        LEAGUE_SCHEDULE_SCREEN,
        LEAGUE_TABLE_SCREEN,
        LEAGUE_STATS_SCREEN,
        LEAGUE_HISTORY_SCREEN,
    ];
    public static readonly byte[] DOMESTICCUP_SCREEN_GROUP =
    [
        DOMESTICCUP_SCHEDULE_SCREEN,
        DOMESTICCUP_RESULTS_SCREEN,
        DOMESTICCUP_STATS_SCREEN,
        DOMESTICCUP_HISTORY_SCREEN,
    ];
    public static readonly byte[] CONTINENTALCUP_SCREEN_GROUP =
    [
        CONTINENTALCUP_SCHEDULE_SCREEN,
        CONTINENTALCUP_TABLE_SCREEN,
        CONTINENTALCUP_STATS_SCREEN,
        CONTINENTALCUP_HISTORY_SCREEN,
    ];
    public static readonly byte[] SEARCHES_SCREEN_GROUP = [SEARCH_SCREEN, CLUB_SEARCH_SCREEN, WORLD_SCREEN];
    public static readonly byte[] INTERNATIONAL_HOME_SCREEN_GROUP = [INTERNATIONAL_OVERVIEW_SCREEN, INTERNATIONAL_WORLD_NEWS_SCREEN];
    public static readonly byte[] INTERNATIONAL_SQUAD_SCREEN_GROUP = [INTERNATIONAL_SQUAD_SCREEN];
    public static readonly byte[] INTERNATIONALCUP_SCREEN_GROUP =
    [
        INTERNATIONALCUP_SCHEDULE_SCREEN,
        INTERNATIONALCUP_TABLE_SCREEN,
        INTERNATIONALCUP_STATS_SCREEN,
        INTERNATIONALCUP_HISTORY_SCREEN,
    ];

    /// <summary>The screens of a group; null for a value that is no group.</summary>
    public static byte[]? GetScreenGroupMembers(ScreenGroup group) =>
        (uint)group < (uint)ScreenGroups.Length ? ScreenGroups[(int)group] : null;

    /// <summary>The group of a screen. For a screen without one the result is false and the home group.</summary>
    public static (bool found, ScreenGroup group) GetScreenGroup(int screenID)
    {
        for (int i = 0; i < ScreenGroups.Length; i++)
        {
            if (IsMemberOfScreenGroup(screenID, (ScreenGroup)i))
                return (true, (ScreenGroup)i);
        }
        return (false, ScreenGroup.Home);
    }

    public static bool IsMemberOfScreenGroup(int screenID, ScreenGroup screenGroup) =>
        screenID is >= 0 and <= byte.MaxValue && GetScreenGroupMembers(screenGroup)?.Contains((byte)screenID) == true;

    // csharpier-ignore
    private static readonly byte[][] ScreenGroups =
    [
        HOME_SCREEN_GROUP,
        SQUAD_SCREEN_GROUP,
        MANAGER_SCREEN_GROUP,
        TACTICS_SCREEN_GROUP,
        YOUTH_SCREEN_GROUP,
        SCOUTING_SCREEN_GROUP,
        TRAINING_SCREEN_GROUP,
        TRANSFERS_SCREEN_GROUP,
        CLUBZONE_SCREEN_GROUP,
        LEAGUE_SCREEN_GROUP,
        DOMESTICCUP_SCREEN_GROUP,
        CONTINENTALCUP_SCREEN_GROUP,
        SEARCHES_SCREEN_GROUP,
        INTERNATIONAL_HOME_SCREEN_GROUP,
        INTERNATIONAL_SQUAD_SCREEN_GROUP,
        INTERNATIONALCUP_SCREEN_GROUP,
    ];

    /// <summary>Screens side by side under one row of tabs; a sideways swipe goes to the neighbour.</summary>
    public enum ScreenGroup
    {
        Home = 0,
        Squad = 1,
        Manager = 2,
        Tactics = 3,
        YouthAcademy = 4,
        Scouting = 5,
        Training = 6,
        Transfers = 7,
        ClubZone = 8,
        League = 9,
        DomesticCup = 10,
        ContinentalCup = 11,
        Searches = 12,
        InternationalHome = 13,
        InternationalSquad = 14,
        InternationalCup = 15,
    }
}
