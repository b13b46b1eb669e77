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

    /// <summary>How many scenes are shown at normal speed: all highlights, the most important ones, or a number in between.</summary>
    public static int HighlightMode
    {
        get => Get(PREFS_HIGHLIGHT_MODE, SeController.HIGHLIGHT_KEY, SeController.HIGHLIGHT_FULL, SeController.HIGHLIGHT_EXTENDED);
        set
        {
            // Every match sets the chosen value again. Only real changes are stored and reported.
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

    /// <summary>The view for highlights, which may differ from that for the rest of the match.</summary>
    public static MatchViewType HighlightView
    {
        get => (MatchViewType)Get(PREFS_HIGHLIGHT_VIEW, (int)MatchViewType.View_3D, 1, 2);
        set
        {
            Settings.SetInt(PREFS_HIGHLIGHT_VIEW, (int)value);
            AnalyticsController.LogEvent("matchHighlightView", ("viewType", NameOf(value)));
        }
    }

    /// <summary>The number of the camera. It has no upper limit here, because only the match view knows how many there are.</summary>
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

    /// <summary>Whether a match in quick play shows its goals.</summary>
    public static bool QuickGoals
    {
        get => Get(PREFS_MATCH_QUICK_GOALS, 1, 0, 1) == 1;
        set => Settings.SetInt(PREFS_MATCH_QUICK_GOALS, value ? 1 : 0);
    }

    /// <summary>Whether quick play shows goals again.</summary>
    public static bool QuickReplays
    {
        get => Get(PREFS_MATCH_QUICK_REPLAYS, 1, 0, 1) == 1;
        set => Settings.SetInt(PREFS_MATCH_QUICK_REPLAYS, value ? 1 : 0);
    }

    /// <summary>Whose names are shown over the players: 0 for none, 1 for the player with the ball, 2 for all.</summary>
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

    /// <summary>Whether a match pauses when the user switches to another window.</summary>
    public static bool WaitsForUser
    {
        get => Get(PREFS_WAITS_FOR_USER, 1, 0, 1) == 1;
        set => Settings.SetInt(PREFS_WAITS_FOR_USER, value ? 1 : 0);
    }

    private static string NameOf(MatchViewType view) => view == MatchViewType.View_2D ? "view_2D" : "view_3D";

    /// <summary>Reads a setting and limits it to valid values, because another version of the game may have stored it.</summary>
    private static int Get(string key, int usual, int lowest, int highest) =>
        Settings.GetInt(key, usual) is var value && value >= lowest && value <= highest ? value : usual;
}
