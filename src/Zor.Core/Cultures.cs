using System.Globalization;

namespace Zor.Core;

/// <summary>Finds the culture that belongs to a language of the game.</summary>
public static class Cultures
{
    private static readonly CultureInfo? british = Find("en-GB");

    /// <summary>False where the machine has no culture data; then nothing is written as people expect it.</summary>
    public static bool Available => british != null;

    /// <summary>The game counts years as Europe does; a language that can only be written in another calendar is written the British way.</summary>
    public static CultureInfo Of(string language)
    {
        var culture = language switch
        {
            "" or "en_EN" => british,
            "ar_EG" or "th_TH" => WithEuropeanFigures(Find(language.Replace('_', '-'))),
            _ => Find(language.Replace('_', '-')),
        };
        return culture?.DateTimeFormat.Calendar is GregorianCalendar ? culture : british ?? CultureInfo.InvariantCulture;
    }

    /// <summary>Years as the game counts them, and the signs that belong to the digits that it writes.</summary>
    private static CultureInfo? WithEuropeanFigures(CultureInfo? culture)
    {
        if (culture == null || british == null)
            return null;
        culture = (CultureInfo)culture.Clone();
        culture.DateTimeFormat.Calendar = new GregorianCalendar();
        culture.NumberFormat = (NumberFormatInfo)british.NumberFormat.Clone();
        // Without a mark a sign changes to the other end of its number among letters from right to left.
        if (culture.TextInfo.IsRightToLeft)
            culture.NumberFormat.NegativeSign = "\u200E-";
        return culture;
    }

    /// <summary>Makes the game's language the current culture of every thread.</summary>
    public static void Apply(string language)
    {
        AppState.CustomerLang = language;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = AppState.Culture;
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = AppState.Culture;
    }

    private static CultureInfo? Find(string name)
    {
        try
        {
            return CultureInfo.GetCultureInfo(name, predefinedOnly: true);
        }
        catch (CultureNotFoundException)
        {
            return null;
        }
    }

    /// <summary>With its sign, which stands before the figure also where words run from right to left.</summary>
    public static string Signed(double value) => Signed(value, "0");

    public static string Signed(double value, string format) => SignFirst + value.ToString($"+{format};−{format};0", AppState.Culture);

    /// <summary>What comes on top of something.</summary>
    public static string More(string figure) => $"{SignFirst}+{figure}";

    /// <summary>Without this mark a sign would go behind its figure there.</summary>
    internal static string SignFirst => Constants.usingRTL ? "\u200E" : "";
}
