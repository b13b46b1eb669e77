using System.Globalization;

namespace Zor.Core;

/// <summary>Tells the language of a culture.</summary>
public static class SystemLanguages
{
    public static SystemLanguage Of(CultureInfo culture) =>
        culture.TwoLetterISOLanguageName switch
        {
            "ar" => SystemLanguage.Arabic,
            "es" => SystemLanguage.Spanish,
            "fr" => SystemLanguage.French,
            "de" => SystemLanguage.German,
            "id" => SystemLanguage.Indonesian,
            "it" => SystemLanguage.Italian,
            "nl" => SystemLanguage.Dutch,
            "pt" => SystemLanguage.Portuguese,
            "tr" => SystemLanguage.Turkish,
            "ja" => SystemLanguage.Japanese,
            "ko" => SystemLanguage.Korean,
            "ru" => SystemLanguage.Russian,
            "th" => SystemLanguage.Thai,
            "el" => SystemLanguage.Greek,
            "pl" => SystemLanguage.Polish,
            _ => SystemLanguage.English,
        };
}
