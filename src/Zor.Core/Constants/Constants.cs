namespace Zor.Core;

/// <summary>Codes, keys, limits, colours and tables that the whole game shares.</summary>
public static partial class Constants
{
    public const string GameNameLong = "Pitchvane 2024";
    public static readonly bool LIVE_SCORES_ENABLED = true;

    /// <summary>For translators: every text with a translation shows as "zzz", so that all others stand out.</summary>
    public static bool ZULU_MODE { get; set; }

    /// <summary>Set while the one-time steps of the start-up are still to do.</summary>
    public static bool runOnce { get; set; } = true;

    /// <summary>Set while the chosen language is written from right to left.</summary>
    public static bool usingRTL { get; set; }
}
