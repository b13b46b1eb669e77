namespace Zor.Core;

public static partial class Constants
{
    // The keys of values in the stored settings.
    public const string PREF_LANG = "PrefLang";
    public const string PREF_CULTUREINFO_DEBUG = "PrefCultureInfoDebug";
    public const string PREFS_CURRENCY = "prefcurrency";
    public const string PREFS_SESSIONS = "sessions";
    public const string PREFS_GAMES_PLAYED = "gamesplayed";
    public const string PREFS_MATCHES_SINCE_REVIEW = "TotalMatchPlayedReview";
    public const string PREFS_SERVER_SAVE_SLOTS = "prefserversaveslots";
    public const string PREFS_DOB_MONTH = "prefsdobmonth1";
    public const string PREFS_DOB_YEAR = "prefsdobyear1";
    public const string PREFS_ANALYTICS_VISITED_FACILITIES = "prefanalyticsvisitedfacilities";
    public const string PREFS_ANALYTICS_RUN_SCOUT = "prefanalyticsrunscout";
    public const string PREFS_MATCH_GRAPHICS_QUALITY_LEVEL = "MatchGraphicsQualityLevel";
    public const string PREFS_MATCH_GRAPHICS_MANUALLY_SET = "MatchGraphicsManuallySet";
}
