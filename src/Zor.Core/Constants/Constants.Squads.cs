namespace Zor.Core;

public static partial class Constants
{
    public const int NumFirstTeamPlayers = 25;
    public const int MinNumFirstTeamPlayers = 20;

    public const int CONST_NUM_MINUTES_PER_MATCH = 90;
    public const int CONST_PLAYER_MAX_RATING = 99;

    public const int MAX_SEED = 32768;
    public const int CONST_MAX_INBOX_MESSAGE_AGE_DAYS = 14;

    public const int SecondsInDay = 86400;
    public const int AverageSecondsInYear = 31557600;

    /// <summary>The moment from which timestamps in milliseconds are counted.</summary>
    public static readonly DateTime UnixEpochTime = new(1970, 1, 1, 0, 0, 0, DateTimeKind.Utc);
}
