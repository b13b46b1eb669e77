using System.Globalization;

namespace Zor.Core;

/// <summary>Finds the culture that belongs to a language of the game.</summary>
public static class Cultures
{
    private static readonly CultureInfo? british = Find("en-GB");

    /// <summary>False where the machine has no culture data; then nothing is written as people expect it.</summary>
    public static bool Available => british != null;

    /// <summary>The game counts years as Europe does, so a language with another calendar is written the British way.</summary>
    public static CultureInfo Of(string language)
    {
        var culture = language is "" or "en_EN" ? british : Find(language.Replace('_', '-'));
        return culture?.Calendar is GregorianCalendar ? culture : british ?? CultureInfo.InvariantCulture;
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
}
