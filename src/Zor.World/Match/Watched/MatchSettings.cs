namespace Zor.World;

/// <summary>How the user likes to watch his matches. Every choice is kept for the next one.</summary>
public static class MatchSettings
{
    private const string PREFS_MATCH_SPEED = "MatchSpeed";
    private const string PREFS_HIGHLIGHT_MODE = "HighlightMode_1.0.5";

    /// <summary>An index of <see cref="SeController.matchSpeeds"/>.</summary>
    public static int Speed
    {
        get => Get(PREFS_MATCH_SPEED, 4, SeController.matchSpeeds.Length - 1);
        set => Settings.SetInt(PREFS_MATCH_SPEED, value);
    }

    public static int HighlightMode
    {
        get => Get(PREFS_HIGHLIGHT_MODE, SeController.HIGHLIGHT_KEY, SeController.HIGHLIGHT_EXTENDED);
        set => Settings.SetInt(PREFS_HIGHLIGHT_MODE, value);
    }

    /// <summary>What was stored may come from another version.</summary>
    private static int Get(string key, int usual, int highest) => Settings.GetInt(key, usual) is >= 0 and var value && value <= highest ? value : usual;
}
