using System.Globalization;

namespace Zor.Core;

/// <summary>The few values that the whole program shares. They exist with and without a window.</summary>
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

    /// <summary>Replaces the culture of the language, to try out how numbers and dates look in another one.</summary>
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

    /// <summary>
    /// The wall clock, set at the start of the program. If it is not set, it stands still, so that tests always give the same results.
    /// </summary>
    public static TimeProvider Clock { get; set; } = new StandingClock();

    private sealed class StandingClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
    }
}
