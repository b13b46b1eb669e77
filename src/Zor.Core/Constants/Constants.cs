namespace Zor.Core;

/// <summary>The vocabulary that the whole game shares: codes, keys, limits, colours and built-in tables.</summary>
public static partial class Constants
{
    public const PlatformType PLATFORM_TYPE = PlatformType.Mobile;
    public const bool DEVELOPMENT_MODE = false;
    public const bool LOGGING_ENABLED = false;
    public const bool STEAM_DEBUG = false;
    public const bool DEBUG_LOG = true;
    public const bool SHOW_OVERALL_RATING = true;
    public const bool SCROLL_TO_TOP_ENABLED = true;
    public const bool SUSPENSIONS_ENABLED = true;
    public const bool INJURIES_ENABLED = true;
    public const bool CONST_STADIUM_BUILDER_ENABLED = true;

    /// <summary>The version label beside the details of a save slot.</summary>
    public const string VERSION_NUMBER = "DEV";

    public const string GameNameLong = "Pitchvane 2024";
    public const string GameNameShort = "Zor24";

    public static readonly string ASSET_BUNDLE_BUILD_TYPE = "Android";
    public static readonly bool LIVE_SCORES_ENABLED = true;
    public static readonly bool IS_BETA = false;
    public static readonly bool FULL_SHOP_ENABLED = true;

    /// <summary>A translator's view of the game: every known text reads "zzz", so that what does not is not translated.</summary>
    public static bool ZULU_MODE { get; set; }

    /// <summary>Set while the one-time steps of the start-up are still to do.</summary>
    public static bool runOnce { get; set; } = true;

    /// <summary>Set while the chosen language is written from right to left.</summary>
    public static bool usingRTL { get; set; }

    /// <summary>Set while a save is being read.</summary>
    public static bool isGameLoading { get; set; }
}
