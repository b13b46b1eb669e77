using System.Globalization;

namespace Zor.Core;

/// <summary>Finds the culture that belongs to a language of the game.</summary>
public static class Cultures
{
    private const string Fallback = "en-GB";

    /// <summary>False where the machine has no culture data; then every culture would write like the invariant one.</summary>
    public static bool Available
    {
        get
        {
            try
            {
                return CultureInfo.GetCultureInfo(Fallback, predefinedOnly: true).NumberFormat.CurrencySymbol == "£";
            }
            catch (CultureNotFoundException)
            {
                return false;
            }
        }
    }

    /// <summary>The game counts years as Europe does, so a language with another calendar is written the British way.</summary>
    public static CultureInfo Of(string language)
    {
        if (language is "" or "en_EN")
            return CultureInfo.GetCultureInfo(Fallback);
        try
        {
            var culture = CultureInfo.GetCultureInfo(language.Replace('_', '-'));
            return culture.Calendar is GregorianCalendar ? culture : CultureInfo.GetCultureInfo(Fallback);
        }
        catch (CultureNotFoundException)
        {
            Debug.LogWarning($"No culture is known for the language {language}");
            return CultureInfo.GetCultureInfo(Fallback);
        }
    }

    /// <summary>Makes the game's language the current culture of every thread.</summary>
    public static void Apply(string language)
    {
        AppState.CustomerLang = language;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = AppState.Culture;
        CultureInfo.CurrentCulture = CultureInfo.CurrentUICulture = AppState.Culture;
    }
}
