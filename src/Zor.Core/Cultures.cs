using System.Globalization;

namespace Zor.Core;

/// <summary>Finds the culture that belongs to a language of the game.</summary>
public static class Cultures
{
    private static readonly CultureInfo? british = Find("en-GB");

    /// <summary>Whether the machine has culture data. Without it numbers and dates cannot be written in the user's language.</summary>
    public static bool Available => british != null;

    /// <summary>
    /// The culture of a language. The game needs the European calendar, so a language that can only be written in another one gets the
    /// British culture.
    /// </summary>
    public static CultureInfo Of(string language)
    {
        var culture = language switch
        {
            "" or "en_EN" => british,
            "ar_EG" or "th_TH" => WithEuropeanFigures(Find(language.Replace('_', '-'))),
            "pt_PT" => WithShortWeekdays(Find("pt-PT")),
            _ => Find(language.Replace('_', '-')),
        };
        return culture?.DateTimeFormat.Calendar is GregorianCalendar ? culture : british ?? CultureInfo.InvariantCulture;
    }

    /// <summary>Changes a culture so that it uses the European calendar, and the separators that belong to European digits.</summary>
    private static CultureInfo? WithEuropeanFigures(CultureInfo? culture)
    {
        if (culture == null || british == null)
            return null;
        culture = (CultureInfo)culture.Clone();
        culture.DateTimeFormat.Calendar = new GregorianCalendar();
        culture.NumberFormat = (NumberFormatInfo)british.NumberFormat.Clone();
        // Without this mark the minus sign would move to the other end of the number in a text from right to left.
        if (culture.TextInfo.IsRightToLeft)
            culture.NumberFormat.NegativeSign = "\u200E-";
        return culture;
    }

    /// <summary>Portugal's short weekdays are whole words, such as "domingo", for which a short date has no room.</summary>
    private static CultureInfo? WithShortWeekdays(CultureInfo? culture)
    {
        if (culture == null)
            return null;
        culture = (CultureInfo)culture.Clone();
        culture.DateTimeFormat.AbbreviatedDayNames = ["dom.", "seg.", "ter.", "qua.", "qui.", "sex.", "sáb."];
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

    /// <summary>A number with its plus or minus sign, which stays before it in texts from right to left too.</summary>
    public static string Signed(double value) => Signed(value, "0");

    public static string Signed(double value, string format) => SignFirst(value.ToString($"+{format};−{format};0", AppState.Culture));

    /// <summary>A figure with a plus sign before it.</summary>
    public static string More(string figure) => SignFirst("+" + figure);

    /// <summary>A figure with a minus sign before it.</summary>
    public static string Less(string figure) => SignFirst("−" + figure);

    /// <summary>Keeps a sign before its number in texts from right to left, and a full stop that follows the number behind it.</summary>
    internal static string SignFirst(string figure) => Constants.usingRTL ? "\u200E" + figure + Written.FromTheRight : figure;
}
