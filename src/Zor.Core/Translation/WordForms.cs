using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// Chooses between forms of a word by the value of a placeholder: "{Number} {Number:match|matches}". The forms stand in the order of
/// Unicode's plural categories, without the one for fractions. Forms that depend on a name are in <see cref="NameForms"/>.
/// </summary>
public static partial class WordForms
{
    /// <summary>How many forms a word has in a language.</summary>
    public static int CountOf(string language) =>
        language switch
        {
            "ja_JP" or "th_TH" or "id_ID" or "ms_MY" => 1,
            "pl_PL" or "ru_RU" => 3,
            "ar_EG" => 6,
            _ => 2,
        };

    /// <summary>Whether a placeholder can have these forms in a language.</summary>
    public static bool Fit(string language, string[] forms) =>
        forms.Length == CountOf(language) || NameForms.Of(language)?.AreOfNames(forms) == true;

    /// <summary>Replaces each {name:…|…} by the form that fits the value in the present language.</summary>
    public static string Fill(string text, string name, string value)
    {
        // Most texts have no such forms, and some are filled a thousand times for one page.
        if (!text.Contains(':'))
            return text;
        string opening = "{" + name + ":";
        int from = 0;
        while (
            text.IndexOf(opening, from, StringComparison.OrdinalIgnoreCase) is >= 0 and var at && text.IndexOf('}', at) is > 0 and var end
        )
        {
            string[] forms = text[(at + opening.Length)..end].Split('|');
            string plain = Plain(value),
                form = Choose(forms, plain);
            end++;
            // No space follows in two cases: after an apostrophe, as in "l'Unione", and when the name has no article.
            if (forms.Length == 1 && form is "" or [.., '\'' or '’'] && end < text.Length && text[end] == ' ')
                end++;
            text = Decline(text, end, "{" + name + "}", value, plain, forms);
            // In Arabic the form of the word alone says "one" or "two", so the number is removed.
            string figure = "{" + name + "} ";
            if (
                AppState.CustomerLang == "ar_EG"
                && plain is "1" or "2"
                && text.AsSpan(0, at).EndsWith(figure, StringComparison.OrdinalIgnoreCase)
            )
                at -= figure.Length;
            text = text[..at] + form + text[end..];
            from = at + form.Length;
        }
        return text;
    }

    /// <summary>A value without the tags that colour it.</summary>
    internal static string Plain(string value) => Markup().Replace(value, "");

    /// <summary>Puts in a name that changes after its article: "in den Niederlanden".</summary>
    private static string Decline(string text, int from, string gap, string value, string plain, string[] forms)
    {
        int at = text.IndexOf(gap, from, StringComparison.OrdinalIgnoreCase);
        return
            at >= from && at <= from + 1 && NameForms.Of(AppState.CustomerLang)?.Decline(forms, plain) is { } declined && declined != plain
            ? text[..at] + value.Replace(plain, declined) + text[(at + gap.Length)..]
            : text;
    }

    private static string Choose(string[] forms, string value)
    {
        string language = AppState.CustomerLang;
        if (NameForms.Of(language)?.Choose(forms, value) is { } beside)
            return beside;
        // If a translation is missing, the English text is used, with English forms.
        if (forms.Length == 1 && NameForms.Of(Translation.DefaultLanguage)!.Choose(forms, value) is { } english)
            return english;
        int form = PluralOf(value, forms.Length == CountOf(language) ? language : Translation.DefaultLanguage);
        return forms[Math.Min(form, forms.Length - 1)];
    }

    /// <summary>
    /// The plural form for a number. The value is formatted text, with separators between the digits; of "1 July 2025" the day counts.
    /// </summary>
    private static int PluralOf(string value, string language)
    {
        string digits = string.Concat(
            value.SkipWhile(sign => !char.IsAsciiDigit(sign)).TakeWhile(sign => !char.IsLetter(sign)).Where(char.IsAsciiDigit)
        );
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

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();
}
