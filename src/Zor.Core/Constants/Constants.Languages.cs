namespace Zor.Core;

public static partial class Constants
{
    /// <summary>The languages by code, each with its name in that language, in the order in which they are offered.</summary>
    // csharpier-ignore
    public static readonly OrderedDictionary<string, string> AVAILABLE_LANGUAGES = new()
    {
        ["en_EN"] = "English",
        ["ar_EG"] = "العربية",
        ["es_ES"] = "Español",
        ["fr_FR"] = "Français",
        ["de_DE"] = "Deutsch",
        ["id_ID"] = "Indonesian",
        ["it_IT"] = "Italiano",
        ["nl_NL"] = "Nederlands",
        ["pt_PT"] = "Português",
        ["tr_TR"] = "Türkçe",
        ["ja_JP"] = "日本語",
        ["ko_KR"] = "한국어",
        ["ru_RU"] = "русский",
        ["th_TH"] = "ภาษาไทย",
        ["ms_MY"] = "Melayu",
        ["pl_PL"] = "Polski",
        ["el_GR"] = "Ελληνικά",
        ["pt_BR"] = "Português Brasileiro",
    };

    /// <summary>
    /// The first language for a user who has not chosen one, by the language of his machine. All languages that are not listed get English. Malay and Brazilian
    /// Portuguese have to be chosen.
    /// </summary>
    // csharpier-ignore
    public static readonly OrderedDictionary<SystemLanguage, string> DEFAULT_LANGUAGE = new()
    {
        [SystemLanguage.Arabic] = "ar_EG",
        [SystemLanguage.Spanish] = "es_ES",
        [SystemLanguage.French] = "fr_FR",
        [SystemLanguage.German] = "de_DE",
        [SystemLanguage.Indonesian] = "id_ID",
        [SystemLanguage.Italian] = "it_IT",
        [SystemLanguage.Dutch] = "nl_NL",
        [SystemLanguage.Portuguese] = "pt_PT",
        [SystemLanguage.Turkish] = "tr_TR",
        [SystemLanguage.Japanese] = "ja_JP",
        [SystemLanguage.Korean] = "ko_KR",
        [SystemLanguage.Russian] = "ru_RU",
        [SystemLanguage.Thai] = "th_TH",
        [SystemLanguage.Greek] = "el_GR",
        [SystemLanguage.Polish] = "pl_PL",
    };

    public const short CONST_CURRENCY_GBP = 1;
    public const short CONST_CURRENCY_EURO = 2;
    public const short CONST_CURRENCY_DOLLAR = 3;

    public static readonly OrderedDictionary<short, string> CONST_CURRENCY_SYMBOLS = new()
    {
        [CONST_CURRENCY_GBP] = "£",
        [CONST_CURRENCY_EURO] = "€",
        [CONST_CURRENCY_DOLLAR] = "$",
    };

    /// <summary>All 1: a currency changes the symbol before an amount, never the amount.</summary>
    public static readonly OrderedDictionary<short, double> CONST_CURRENCY_CONVERSION = new()
    {
        [CONST_CURRENCY_GBP] = 1.0,
        [CONST_CURRENCY_EURO] = 1.0,
        [CONST_CURRENCY_DOLLAR] = 1.0,
    };
}
