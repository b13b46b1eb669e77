namespace Zor.Core;

public static partial class Constants
{
    // Names under which values stand in the stored settings.
    public const string PREF_LANG = "PrefLang";
    public const string PREF_CULTUREINFO_DEBUG = "PrefCultureInfoDebug";
    public const string PREFS_CURRENCY = "prefcurrency";
    public const string PREFS_SESSIONS = "sessions";
    public const string PREFS_GAMES_PLAYED = "gamesplayed";
    public const string PREFS_PURCHASES_MADE = "purchasesmade";
    public const string PREFS_PURCHASES_MADE_OUTSIDE = "purchasesmadeoutside";
    public const string PENDING_PURCHASE_CUSTOMER_ID = "PENDING_PURCHASE_CUSTOMER_ID";
    public const string PREFS_SERVER_SAVE_SLOTS = "prefserversaveslots";
    public const string PREFS_LOCAL_PLATFORM_CID = "prefscid";
    public const string PREFS_LOCAL_PLATFORM_USERNAME = "prefusername";
    public const string PLAYER_USERNAME_KEY = "playerusernamekey1234";
    public const string PREFS_LOGIN_ATTEMPT_DECLINED = "prefsloginattemptdeclined";
    public const string HAS_ACCEPTED_TARGETTED_ADS = "hasacceptedtargetedadsnew";
    public const string PREFS_DOB_MONTH = "prefsdobmonth1";
    public const string PREFS_DOB_YEAR = "prefsdobyear1";
    public const string PREFS_MATCHES_WITHOUT_REWARD_AD = "matcheswithoutrewardad";
    public const string PREFS_REWARD_ADS_WATCHED = "rewardadswatched";
    public const string PREFS_ANALYTICS_ACQUIRE_INTERSTITIAL_ADVERT = "analyticsAcquireInterstitialAdvert";
    public const string PREFS_ANALYTICS_VISITED_FACILITIES = "prefanalyticsvisitedfacilities";
    public const string PREFS_ANALYTICS_RUN_TRAINING = "prefanalyticsruntraining";
    public const string PREFS_ANALYTICS_RUN_SCOUT = "prefanalyticsrunscout";

    /// <summary>Followed by the number of the save slot.</summary>
    public const string PREFS_DATE_VISTED_TRAINING = "prefdatevisitedtraining";
    public const string PREF_HAS_SCHEDULED_NOTIFICATIONS = "HasScheduledNotifications";
    public const string RATE_DONT_SHOW_STATUS_KEY = "RATE_DONT_SHOW_STATUS";
    public const string RATE_DONT_SHOW_STATUS_KEY_1 = "RATE_DONT_SHOW_STATUS_1";
    public const string EngagedWithDiscordPopUp = "EngagedWithDiscordPopUp";
    public const string QatarLaunchOncePlayerPref = "QatarLaunchOncePlayerPrefKey11111111111111111111111";
    public const string QatarWinnerPicked = "QatarWinnerPickedPlayerPrefKey111111111111111111111111";
    public const string PREFS_MATCH_SPEED = "MatchSpeed";
    public const string PREFS_LAST_MATCH_SPEED = "LastMatchSpeed";
    public const string PREFS_HIGHLIGHT_MODE = "HighlightMode_1.0.5";
    public const string PREFS_LAST_HIGHLIGHT_MODE = "LastHighlightMode_1.0.5";
    public const string PREFS_MATCH_VIEW = "MatchViewSetting";
    public const string PREFS_HIGHLIGHT_VIEW = "HighlightViewSetting";
    public const string PREFS_REPLAYS_ENABLED = "ReplayEnabledSetting";
    public const string PREFS_MATCH_CAMERA_MODE = "MatchCameraModeSetting";
    public const string PREFS_MATCH_QUICK_GOALS = "MatchQuickGoals";
    public const string PREFS_MATCH_QUICK_REPLAYS = "MatchQuickReplays";
    public const string PREFS_MATCH_GRAPHICS_QUALITY_LEVEL = "MatchGraphicsQualityLevel";
    public const string PREFS_MATCH_GRAPHICS_MANUALLY_SET = "MatchGraphicsManuallySet";
}
