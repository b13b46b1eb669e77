using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// Words that change with what fills a gap: "{Number} {Number:match|matches}". The forms stand in the order of Unicode's plural categories,
/// without the one for fractions. Korean has no plural, but particles that follow the last sound: "{Player Name:이|가}".
/// </summary>
public static partial class WordForms
{
    private const int SyllablesOfOneEnding = 28,
        EndingInL = 8;

    internal const string Korean = "ko_KR";

    /// <summary>So many forms has a word in a language.</summary>
    public static int CountOf(string language) =>
        language switch
        {
            "ja_JP" or "th_TH" or "id_ID" or "ms_MY" => 1,
            "pl_PL" or "ru_RU" => 3,
            "ar_EG" => 6,
            _ => 2,
        };

    /// <summary>Puts the form that goes with a value in place of each {name:…|…}, as the language in force counts.</summary>
    public static string Fill(string text, string name, string value)
    {
        string opening = "{" + name + ":";
        int from = 0;
        while (
            text.IndexOf(opening, from, StringComparison.OrdinalIgnoreCase) is >= 0 and var at && text.IndexOf('}', at) is > 0 and var end
        )
        {
            string form = Choose(text[(at + opening.Length)..end].Split('|'), value);
            text = text[..at] + form + text[(end + 1)..];
            from = at + form.Length;
        }
        return text;
    }

    private static string Choose(string[] forms, string value)
    {
        value = Markup().Replace(value, "");
        string language = AppState.CustomerLang;
        // An English text that stands in for a missing one keeps to English.
        if (forms.Length != CountOf(language) || language == Korean && forms[0].Any(char.IsAsciiLetter))
            language = Translation.DefaultLanguage;
        int form = language == Korean ? ParticleAfter(value, forms[0]) : PluralOf(value, language);
        return forms[Math.Min(form, forms.Length - 1)];
    }

    /// <summary>The number comes as it is written for people, with signs between its digits.</summary>
    private static int PluralOf(string value, string language)
    {
        string digits = string.Concat(value.Where(char.IsAsciiDigit));
        long n = long.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out long number) ? number : 0;
        bool few = n % 10 is >= 2 and <= 4 && n % 100 is not (>= 12 and <= 14);
        return language switch
        {
            "ja_JP" or "th_TH" or "id_ID" or "ms_MY" => 0,
            "fr_FR" or "pt_BR" => n <= 1 ? 0 : 1,
            "pl_PL" => n == 1 ? 0
            : few ? 1
            : 2,
            "ru_RU" => n % 10 == 1 && n % 100 != 11 ? 0
            : few ? 1
            : 2,
            "ar_EG" => n <= 2 ? (int)n
            : n % 100 is >= 3 and <= 10 ? 3
            : n % 100 >= 11 ? 4
            : 5,
            _ => n == 1 ? 0 : 1,
        };
    }

    /// <summary>0 after a consonant, 1 after a vowel. Foreign letters and figures count as Koreans read them out.</summary>
    private static int ParticleAfter(string value, string first)
    {
        value = value.TrimEnd().ToLowerInvariant();
        // Nobody hears the last letter of "Gale" or "Stone".
        if (SilentE().IsMatch(value))
            value = value[..^1];
        char last = value.LastOrDefault(char.IsLetterOrDigit);
        int ending = last is >= '가' and <= '힣' ? (last - '가') % SyllablesOfOneEnding : 0;
        bool isL = ending == EndingInL || last is 'l' or '1' or '7' or '8',
            isConsonant = ending > 0 || isL || last is 'm' or 'n' or '0' or '3' or '6' || ShortEnding().IsMatch(value);
        // "로" follows an L as it follows a vowel.
        return isConsonant && !(isL && first.StartsWith('으')) ? 0 : 1;
    }

    [GeneratedRegex("[lmn]e$")]
    private static partial Regex SilentE();

    /// <summary>Foreign names that end in a consonant for Koreans, too: Whitlock, Olympic, Barrett, Cup, Young.</summary>
    [GeneratedRegex("(ck|c|tt|[aeiou]p|ng)$")]
    private static partial Regex ShortEnding();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();
}
