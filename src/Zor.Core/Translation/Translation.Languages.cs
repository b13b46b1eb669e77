using System.Globalization;

namespace Zor.Core;

public static partial class Translation
{
    public const string DefaultLanguage = "en_EN";

    private const string AccentedGreek = "ΆΈΉΊΌΎΏ",
        PlainGreek = "ΑΕΗΙΟΥΩ";

    public static readonly IReadOnlyList<string> RTLlanguages = ["ar_EG"];

    /// <summary>The language of the machine. Only the program with a window sets it; tools and tests always use English.</summary>
    public static SystemLanguage DeviceLanguage { get; set; } = SystemLanguage.English;

    /// <summary>The code of the present language: the user's choice, or the machine's own until he makes one.</summary>
    public static string GetSavedLanguage()
    {
        string language = Settings.GetString(Constants.PREF_LANG);
        // Not stored: a machine that lacks the letters of its language speaks it as soon as it has them.
        if (!Constants.AVAILABLE_LANGUAGES.ContainsKey(language))
            language = GetJsonLanguageCodeFromSystemLanguage(DeviceLanguage);
        Use(language);
        return language;
    }

    /// <summary>Changes the language and stores it as the user's choice. Texts that are written from now on use it.</summary>
    public static void ChangeLanguage(string code)
    {
        Settings.SetString(Constants.PREF_LANG, code);
        Load();
        Cultures.Apply(AppState.CustomerLang);
    }

    public static string GetJsonLanguageCodeFromSystemLanguage(SystemLanguage systemLanguage) =>
        Constants.DEFAULT_LANGUAGE.TryGetValue(systemLanguage, out string? code) ? code : DefaultLanguage;

    /// <summary>The culture that belongs to a stored language code: "de_DE" gives "de-DE".</summary>
    public static string GetLanguageISOCultureCode(string languageCode) =>
        languageCode == DefaultLanguage || !Constants.AVAILABLE_LANGUAGES.ContainsKey(languageCode)
            ? "en-GB"
            : languageCode.Replace('_', '-');

    /// <summary>
    /// A text in capitals, by the rules of a language: Turkish has a capital I with a dot, and Greek capitals have no accents.
    /// </summary>
    public static string Upper(string text, string? language = null)
    {
        language ??= AppState.CustomerLang;
        text = text.ToUpper(CultureInfo.GetCultureInfo(GetLanguageISOCultureCode(language)));
        return language == "el_GR"
            ? string.Concat(text.Select(letter => AccentedGreek.IndexOf(letter) is >= 0 and var i ? PlainGreek[i] : letter))
            : text;
    }

    private static void Use(string language)
    {
        AppState.CustomerLang = language;
        Constants.usingRTL = RTLlanguages.Contains(language);
    }
}
