using System.Globalization;

namespace Zor.Core;

/// <summary>The few process-wide values that rules read; they exist with and without a window.</summary>
public static class AppState
{
    private static string customerLang = "en_EN";

    /// <summary>The code of the chosen language, such as "en_EN"; texts for people follow its culture.</summary>
    public static string CustomerLang
    {
        get => customerLang;
        set
        {
            customerLang = value;
            Culture = Cultures.Of(value);
        }
    }

    /// <summary>How numbers and dates are written for people.</summary>
    public static CultureInfo Culture { get; private set; } = Cultures.Of("en_EN");

    /// <summary>Writes numbers and dates another way than the language does, to try that out.</summary>
    public static void UseCulture(CultureInfo culture) =>
        Culture = CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = culture;

    public static bool IsGermanUser => customerLang == "de_DE";

    /// <summary>Stands in front of every money text.</summary>
    public static string CurrencySymbol { get; set; } = "£";

    public static double CurrencyConversionRate { get; set; } = 1.0;

    /// <summary>Asks the running calendar to stop after the current day.</summary>
    public static bool StopGameContinue { get; set; }

    /// <summary>The program is about to end: the running calendar stops after the current hour.</summary>
    public static bool IsEnding { get; set; }

    /// <summary>The wall clock, handed in at start; it stands still where nobody did, so that tests repeat.</summary>
    public static TimeProvider Clock { get; set; } = new StandingClock();

    private sealed class StandingClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
    }
}
