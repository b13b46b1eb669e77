using ME;

namespace Zor.World;

/// <summary>How the user likes to watch his matches. Every choice holds at once and is kept for the next match.</summary>
public static class MatchSettings
{
    private const string PREFS_MATCH_CAMERA_MODE = "MatchCameraModeSetting";
    private const string PREFS_MATCH_SPEED = "MatchSpeed";
    private const string PREFS_HIGHLIGHT_MODE = "HighlightMode_1.0.5";
    private const string PREFS_MATCH_VIEW = "MatchViewSetting";
    private const string PREFS_HIGHLIGHT_VIEW = "HighlightViewSetting";
    private const string PREFS_REPLAYS_ENABLED = "ReplayEnabledSetting";
    private const string PREFS_MATCH_QUICK_GOALS = "MatchQuickGoals";
    private const string PREFS_MATCH_QUICK_REPLAYS = "MatchQuickReplays";
    private const string PREFS_SHOW_PLAYER_NAMES = "ShowPlayerNames";
    private const string PREFS_SHOW_FITNESS = "ShowPlayerFitness";
    private const string PREFS_WAITS_FOR_USER = "MatchWaitsForUser";

    /// <summary>An index of <see cref="SeController.matchSpeeds"/>.</summary>
    public static int Speed
    {
        get => Get(PREFS_MATCH_SPEED, 4, 0, SeController.matchSpeeds.Length - 1);
        set => Settings.SetInt(PREFS_MATCH_SPEED, value);
    }

    /// <summary>How much is shown at its own pace: everything worth it, the best of it, or something between.</summary>
    public static int HighlightMode
    {
        get => Get(PREFS_HIGHLIGHT_MODE, SeController.HIGHLIGHT_KEY, SeController.HIGHLIGHT_FULL, SeController.HIGHLIGHT_EXTENDED);
        set
        {
            // Every match begins with the one that is chosen.
            if (value == HighlightMode)
                return;
            Settings.SetInt(PREFS_HIGHLIGHT_MODE, value);
            AnalyticsController.LogEvent(
                "matchHighlightType",
                (
                    "highlightType",
                    value switch
                    {
                        SeController.HIGHLIGHT_FULL => "highlight_All",
                        SeController.HIGHLIGHT_EXTENDED => "highlight_Extended",
                        _ => "highlight_Key",
                    }
                )
            );
        }
    }

    public static MatchViewType View
    {
        get => (MatchViewType)Get(PREFS_MATCH_VIEW, (int)MatchViewType.View_3D, 1, 2);
        set
        {
            Settings.SetInt(PREFS_MATCH_VIEW, (int)value);
            AnalyticsController.LogEvent("matchView", ("viewType", NameOf(value)));
        }
    }

    /// <summary>What is shown at its own pace can have another picture than the rest.</summary>
    public static MatchViewType HighlightView
    {
        get => (MatchViewType)Get(PREFS_HIGHLIGHT_VIEW, (int)MatchViewType.View_3D, 1, 2);
        set
        {
            Settings.SetInt(PREFS_HIGHLIGHT_VIEW, (int)value);
            AnalyticsController.LogEvent("matchHighlightView", ("viewType", NameOf(value)));
        }
    }

    /// <summary>The match view knows how many cameras there are.</summary>
    public static CameraMode Camera
    {
        get => (CameraMode)Get(PREFS_MATCH_CAMERA_MODE, (int)CameraMode.TV, 0, int.MaxValue);
        set => Settings.SetInt(PREFS_MATCH_CAMERA_MODE, (int)value);
    }

    /// <summary>Goals are shown once more.</summary>
    public static bool HasReplays
    {
        get => Get(PREFS_REPLAYS_ENABLED, 1, 1, 2) == 1;
        set => Settings.SetInt(PREFS_REPLAYS_ENABLED, value ? 1 : 2);
    }

    /// <summary>A match that runs by unseen stops for its goals.</summary>
    public static bool QuickGoals
    {
        get => Get(PREFS_MATCH_QUICK_GOALS, 1, 0, 1) == 1;
        set => Settings.SetInt(PREFS_MATCH_QUICK_GOALS, value ? 1 : 0);
    }

    /// <summary>They would make a match that is to be over soon twice as long, so that they are off at first.</summary>
    public static bool QuickReplays
    {
        get => Get(PREFS_MATCH_QUICK_REPLAYS, 0, 0, 1) == 1;
        set => Settings.SetInt(PREFS_MATCH_QUICK_REPLAYS, value ? 1 : 0);
    }

    /// <summary>0 nobody's name stands over him, 1 that of the man on the ball, 2 everybody's.</summary>
    public static int PlayerNames
    {
        get => Get(PREFS_SHOW_PLAYER_NAMES, 1, 0, 2);
        set => Settings.SetInt(PREFS_SHOW_PLAYER_NAMES, value);
    }

    public static bool ShowsFitness
    {
        get => Get(PREFS_SHOW_FITNESS, 1, 0, 1) == 1;
        set => Settings.SetInt(PREFS_SHOW_FITNESS, value ? 1 : 0);
    }

    /// <summary>A match stops when its user turns to another window.</summary>
    public static bool WaitsForUser
    {
        get => Get(PREFS_WAITS_FOR_USER, 1, 0, 1) == 1;
        set => Settings.SetInt(PREFS_WAITS_FOR_USER, value ? 1 : 0);
    }

    private static string NameOf(MatchViewType view) => view == MatchViewType.View_2D ? "view_2D" : "view_3D";

    /// <summary>What was stored may come from another version.</summary>
    private static int Get(string key, int usual, int lowest, int highest) =>
        Settings.GetInt(key, usual) is var value && value >= lowest && value <= highest ? value : usual;
}
