namespace Zor.Core;

/// <summary>The vocabulary that the whole game shares: codes, keys, limits, colours and built-in tables.</summary>
public static partial class Constants
{
    public const string GameNameLong = "Pitchvane 2024";
    public static readonly bool LIVE_SCORES_ENABLED = true;

    /// <summary>A translator's view of the game: every known text reads "zzz", so that what does not is not translated.</summary>
    public static bool ZULU_MODE { get; set; }

    /// <summary>Set while the one-time steps of the start-up are still to do.</summary>
    public static bool runOnce { get; set; } = true;

    /// <summary>Set while the chosen language is written from right to left.</summary>
    public static bool usingRTL { get; set; }
}
