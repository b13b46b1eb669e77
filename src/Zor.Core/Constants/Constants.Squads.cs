namespace Zor.Core;

public static partial class Constants
{
    public const int CONST_NUM_OUTFIELD_PLYS = 11;
    public const int CONST_NUM_SUB_PLYS = 7;
    public const int CONST_NUM_TEAM_PLYS = 18;
    public const int NUM_SQUAD_PLYS = 18;
    public const int CONST_NUMBER_OF_SQUAD_PLAYERS = 18;
    public const int NumFirstTeamPlayers = 25;
    public const int MinNumFirstTeamPlayers = 20;
    public const int CONST_MINIMUM_NUMBER_OF_AVAILABLE_PLAYERS_POST_MATCH = 18;

    public const int CONST_NUM_MINUTES_PER_MATCH = 90;
    public const int CONST_PLAYER_MAX_RATING = 99;
    public const int PLAYER_MAX_MORALE = 10;
    public const int CONST_LOW_MORAL = 5;
    public const int PLAYER_MAX_TEAM_CHEMISTRY = 100;
    public const int NUM_PLAYER_RATING_CACHE_ELEMENTS = 25;
    public const int OG_PLAYER_INDEX_MODIFIER = 100;

    public const int CONST_NUM_PRE_SEASON_FRIENDLIES = 3;
    public const int CONST_MAX_CLUBS_PER_LEAGUE = 29;
    public const int CONST_MAX_CLUBS_PER_CUPGROUP = 4;
    public const int CONST_MAX_TURNS_PER_CUPGROUP = 6;
    public const int CONST_MAX_TEAMS_RELEGATED_PER_LEAGUE = 4;
    public const int CONST_NUM_TEAMS_TO_STORE_IN_TOP_DIV_PROMOTION_LOG = 8;

    public const int MAX_SEED = 32768;
    public const int MANAGER_NAME_SIZE_LIMIT = 20;
    public const int MESSAGE_LENGTH = 40;
    public const int CONST_MAX_INBOX_MESSAGE_AGE_DAYS = 14;
    public const int REFRESH_CACHE_DAYS = 1;

    // Hours of the day.
    public const int KickOffTimeNoon = 12;
    public const int KickOffTimeThree = 15;
    public const int KickOffTimeFour = 16;
    public const int KickOffTimeFive = 17;
    public const int KickOffTimeEight = 20;

    public const int SecondsInDay = 86400;
    public const int SecondsInWeek = 604800;
    public const int AverageSecondsInYear = 31557600;

    public const int CONST_TIME_UNIT_HOURS = 1;
    public const int CONST_TIME_UNIT_DAYS = 2;
    public const int CONST_TIME_UNIT_WEEKS = 3;
    public const int CONST_TIME_UNIT_MONTHS = 4;
    public const int CONST_TIME_UNIT_YEARS = 5;

    /// <summary>Where the counts of milliseconds that come from a server begin.</summary>
    public static readonly DateTime UnixEpochTime = new(1970, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    // The share of his club's matches that a player of each standing in the squad expects to play.
    public const float CONST_OUTFIELD_EXPECTED_GAMES_KEY = 0.7f;
    public const float CONST_OUTFIELD_EXPECTED_GAMES_FIRST_TEAM = 0.55f;
    public const float CONST_OUTFIELD_EXPECTED_GAMES_SQUAD_ROTATION = 0.35f;
    public const float CONST_OUTFIELD_EXPECTED_GAMES_SQUAD_BACKUP = 0.15f;
    public const float CONST_OUTFIELD_EXPECTED_GAMES_MIN_SENIOR = 0.1f;
    public const float CONST_OUTFIELD_EXPECTED_GAMES_MIN_GRADUATE = 0.05f;
    public const float CONST_GOALKEEPER_EXPECTED_GAMES_KEY = 0.9f;
    public const float CONST_GOALKEEPER_EXPECTED_GAMES_FIRST_TEAM = 0.85f;
    public const float CONST_GOALKEEPER_EXPECTED_GAMES_SQUAD_ROTATION = 0.1f;
    public const float CONST_GOALKEEPER_EXPECTED_GAMES_SQUAD_BACKUP = 0.1f;
    public const float CONST_GOALKEEPER_EXPECTED_GAMES_MIN_SENIOR = 0.05f;
    public const float CONST_GOALKEEPER_EXPECTED_GAMES_MIN_GRADUATE = 0.0f;
}
