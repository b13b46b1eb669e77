namespace Zor.Core;

public static partial class Helpers
{
    /// <summary>The culture name of the chosen language, such as "pt-BR".</summary>
    public static string GetLocale()
    {
        string locale = AppState.CustomerLang.Replace('_', '-');
        return locale == "en-EN" ? "en-GB" : locale;
    }

    /// <summary>The English name of a language code; those that no machine defaults to count as English.</summary>
    public static string GetLanguageNameFromLocale(string locale)
    {
        foreach (var (language, code) in Constants.DEFAULT_LANGUAGE)
        {
            if (code == locale)
                return language.ToString();
        }
        return nameof(SystemLanguage.English);
    }

    /// <summary>The time left in whole years, or in months while it is less than two years.</summary>
    public static string GetTimeRemaining(DateTime currentDate, DateTime endDate)
    {
        float days = (float)(endDate - currentDate).TotalDays;
        float years = MathF.Round(days / 365f);
        return years > 1f ? Fill("num-years", "Number", years) : Fill("num-months", "months", MathF.Round(days / 30f));

        static string Fill(string key, string name, float number) => Translation.GetText(key, (name, number.ToString(AppState.Culture)));
    }

    /// <summary>The short date of <see cref="TimeDateHelpers.FormatShortDateForVersion"/> without its Chinese form.</summary>
    public static string FormatShortDateForVersion(DateTime date) => TimeDateHelpers.ShortDate(date);
}
