namespace Zor.Core;

public static partial class Helpers
{
    /// <summary>The culture name of the chosen language, such as "pt-BR".</summary>
    public static string GetLocale()
    {
        string locale = AppState.CustomerLang.Replace('_', '-');
        return locale == "en-EN" ? "en-GB" : locale;
    }

    /// <summary>The English name of a language code. Codes that are not the default of any machine count as English.</summary>
    public static string GetLanguageNameFromLocale(string locale)
    {
        foreach (var (language, code) in Constants.DEFAULT_LANGUAGE)
        {
            if (code == locale)
                return language.ToString();
        }
        return nameof(SystemLanguage.English);
    }

    /// <summary>The time left in whole years, or in months while it is less than two years; short, for tables.</summary>
    public static string GetTimeRemaining(DateTime currentDate, DateTime endDate)
    {
        var (number, inYears) = CountTimeRemaining(currentDate, endDate);
        string written = number.ToString(AppState.Culture);
        return inYears ? Translation.GetText("num-years", ("Number", written)) : Translation.GetText("num-months", ("months", written));
    }

    /// <summary>The same for headings and sentences, where the last month is counted in weeks and days.</summary>
    public static string GetTimeRemainingInWords(DateTime currentDate, DateTime endDate)
    {
        int days = (endDate.Date - currentDate.Date).Days;
        if (days < 30)
            return Counted.TimeLeft(days);
        var (number, inYears) = CountTimeRemaining(currentDate, endDate);
        return number <= 1
            ? Translation.GetText("one-month")
            : Translation.GetText(inYears ? "number-of-years" : "number-of-months", ("Number", number.ToString(AppState.Culture)));
    }

    private static (float Number, bool InYears) CountTimeRemaining(DateTime currentDate, DateTime endDate)
    {
        float days = MathF.Max(0, (float)(endDate - currentDate).TotalDays);
        float years = MathF.Round(days / 365f);
        return years > 1f ? (years, true) : (MathF.Round(days / 30f), false);
    }

    /// <summary>The short date of <see cref="TimeDateHelpers.FormatShortDateForVersion"/> without its Chinese form.</summary>
    public static string FormatShortDateForVersion(DateTime date) => TimeDateHelpers.ShortDate(date);
}
