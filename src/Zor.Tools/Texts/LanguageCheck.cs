using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Compares the texts of a language with the English ones.</summary>
/// <param name="glossary">The terms of football, for each of which a language must always use the same words.</param>
/// <param name="ownWords">The words for each term, separated by "|". If a term is missing here, only the text of its key counts.</param>
public sealed partial class LanguageCheck(
    string language,
    IReadOnlyDictionary<string, string> english,
    IReadOnlyDictionary<string, TextNote> notes,
    IReadOnlyList<GlossaryTerm>? glossary = null,
    IReadOnlyDictionary<string, string>? ownWords = null
)
{
    /// <summary>
    /// How much longer than the English text a label may be. Short words may be even a little longer. Sentences can continue on the next
    /// line.
    /// </summary>
    private const double Longer = 1.4;
    private const int ShortLabel = 24,
        Spare = 3,
        ShortestStem = 3;

    private const string Latin =
        @"\p{IsBasicLatin}\p{IsLatin-1Supplement}\p{IsLatinExtended-A}\p{IsLatinExtended-B}\p{IsLatinExtendedAdditional}ºª";

    private const string ClubOrCup = @"\{([^{}:]*(club|cup|comp|league)(| ?name| name \d| id)|(country|team)( ?name)?)\}";

    private const string Country = @"\{(country|team)( ?name)?\}";

    private const string Quotes = "\"“”„‘’‚«»‹›「」『』";

    private readonly IReadOnlyList<GlossaryTerm> glossary = glossary ?? [];

    private readonly string script = language switch
    {
        "ar_EG" => @"\p{IsArabic}",
        "el_GR" => @"\p{IsGreek}\p{IsGreekExtended}",
        "ja_JP" => @"\p{IsHiragana}\p{IsKatakana}\p{IsCJKUnifiedIdeographs}々",
        "ko_KR" => @"\p{IsHangulSyllables}",
        "ru_RU" => @"\p{IsCyrillic}",
        "th_TH" => @"\p{IsThai}",
        _ => "",
    };

    /// <summary>The quotation marks and the apostrophe of the language.</summary>
    private readonly string quotes = language switch
    {
        "ar_EG" or "el_GR" or "es_ES" or "fr_FR" or "pt_PT" or "ru_RU" => "«»’",
        "de_DE" => "„“’",
        "it_IT" => "“”",
        "ja_JP" => "「」『』",
        "pl_PL" => "„”’",
        _ => "“”‘’",
    };

    public IEnumerable<TextFinding> Find(IReadOnlyDictionary<string, string> texts) =>
        texts
            .Where(text => text.Value != "")
            .SelectMany(text => Compare(text.Key, text.Value))
            .Concat(language == Translation.DefaultLanguage ? [] : glossary.SelectMany(term => CompareTerm(term, texts)))
            .Concat(
                Missing(texts).Select(key => new TextFinding(key, "is missing and shows in English", IsError: false) { IsMissing = true })
            );

    public IEnumerable<string> Missing(IReadOnlyDictionary<string, string> texts) =>
        english.Keys.Where(key => texts.GetValueOrDefault(key, "") == "" && english[key] != "");

    private IEnumerable<TextFinding> Compare(string key, string text)
    {
        if (!english.TryGetValue(key, out string? original))
            return [Error("is no key of the game")];
        var findings = new List<TextFinding>();
        string[] others = [.. (notes.GetValueOrDefault(key)?.Gaps ?? []).Select(gap => gap.ToLowerInvariant())];
        if (!Names(text).Intersect(others).Any() && Names(original).Except(Names(text)).ToArray() is { Length: > 0 } lost)
            findings.Add(Error($"lacks the gap {{{string.Join("}, {", lost)}}}"));
        if (Names(text).Except(Names(original)).Except(others).ToArray() is { Length: > 0 } invented)
            findings.Add(Error($"has a gap that nothing fills: {{{string.Join("}, {", invented)}}}"));
        if (!Marks(original).SequenceEqual(Marks(text)))
            findings.Add(Error("has other markup or line ends than the English text"));
        if (
            Gap()
                .Matches(text)
                .Any(gap => gap.Groups[2] is { Success: true, Value: var words } && !WordForms.Fit(language, words.Split('|')))
        )
            findings.Add(Error($"needs {WordForms.CountOf(language)} forms in each {{name:…}}"));
        if (WithoutForm(text) is { Success: true, Value: var bare })
            findings.Add(new(key, $"has no form for the name in \"{bare}\"", IsError: false));
        if (text != text.Trim(' ') && text.Trim(' ') != original)
            findings.Add(Error("has a blank at an end"));
        findings.AddRange(CompareWords(key, Words(original), text));
        return findings;

        TextFinding Error(string fault) => new(key, fault, IsError: true);
    }

    /// <summary>Finds a word next to a name that would have to change with the name, but has no forms for that.</summary>
    private Match WithoutForm(string text) =>
        language switch
        {
            "de_DE" => GermanWithoutForm().Match(text),
            "el_GR" => GreekWithoutForm().Match(text),
            "en_EN" => EnglishWithoutForm().Match(text),
            "es_ES" => SpanishWithoutForm().Match(text),
            "fr_FR" => FrenchWithoutForm().Match(text),
            "it_IT" => ItalianWithoutForm().Match(text),
            "nl_NL" => DutchWithoutForm().Match(text),
            "pt_BR" or "pt_PT" => PortugueseWithoutForm().Match(text),
            "ko_KR" => KoreanWithoutForm().Match(text),
            _ => Match.Empty,
        };

    private IEnumerable<TextFinding> CompareWords(string key, string original, string full)
    {
        string text = Words(full);
        var note = notes.GetValueOrDefault(key) ?? new();
        // Single words can be the same in two languages, but hardly a whole sentence.
        if (language != Translation.DefaultLanguage && !note.Same && text == original && Sentence().IsMatch(text))
            yield return new(key, "reads as in English", IsError: false);
        int room =
            note.Length > 0 ? note.Length
            : Width(original) <= ShortLabel && !IsSentence(original) && !Name().IsMatch(key) ? (int)(Width(original) * Longer) + Spare
            : int.MaxValue;
        if (Width(text) > room)
            yield return new(key, $"is {Width(text)} letters long and has room for {room}", IsError: false);
        string letters = Gap().Replace(full, "$2");
        if (Regex.Match(letters, $@"[\p{{L}}-[{Latin}{script}]]") is { Success: true, Value: var letter })
            yield return new(key, $"has a letter of another script: {letter} (U+{(int)letter[0]:X4})", IsError: true);
        // Latin letters in a Greek or Russian word are a mistake that nobody sees, since many look the same.
        if (language is "el_GR" or "ru_RU" && Regex.IsMatch(letters, $@"[A-Za-z][{script}]|[{script}][A-Za-z]"))
            yield return new(key, "mixes Latin letters into a word", IsError: true);
        if (letters.FirstOrDefault(sign => Quotes.Contains(sign) && !quotes.Contains(sign)) is not '\0' and var quote)
            yield return new(key, $"has {quote} among the marks {quotes}", IsError: true);
        // Only commands for a terminal may have straight apostrophes.
        if (language != "it_IT" && StraightApostrophe().IsMatch(letters))
            yield return new(key, "has ' in place of ’", IsError: true);
    }

    /// <summary>
    /// If an English label contains a term, the translation must contain one of the language's words for it, in any form.
    /// </summary>
    private IEnumerable<TextFinding> CompareTerm(GlossaryTerm term, IReadOnlyDictionary<string, string> texts)
    {
        string words = ownWords?.GetValueOrDefault(term.English) ?? texts.GetValueOrDefault(term.Key, "");
        if (words == "")
            yield break;
        var stems = words.Split('|').Select(StemsOf).ToList();
        foreach (string other in term.Users)
        {
            if (
                texts.GetValueOrDefault(other, "") is { Length: > 0 } text
                && Plain(Gap().Replace(text, "$2")) is var plain
                && !stems.Exists(word => Array.TrueForAll(word, plain.Contains))
            )
                yield return new(other, $"has another word for \"{term.English}\" than \"{words}\"", IsError: false);
        }
    }

    private static string[] StemsOf(string word) =>
        [.. Plain(word).Split(' ').Select(part => part[..Math.Max(Math.Min(part.Length, ShortestStem), part.Length * 3 / 5)])];

    /// <summary>The text without accents, and without the vowels that change within Arabic words.</summary>
    private static string Plain(string text) => ArabicVowels().Replace(Helpers.RemoveDiacritics(text).ToLowerInvariant(), "");

    private static IEnumerable<string> Names(string text) =>
        Gap().Matches(text).Select(gap => gap.Groups[1].Value.ToLowerInvariant()).Distinct();

    private static IEnumerable<string> Marks(string text) =>
        Markup().Matches(text).Select(mark => mark.Value).Order(StringComparer.Ordinal);

    public static bool IsSentence(string text) => text is [.., '.' or '!' or '?'];

    /// <summary>The words of a text without its placeholders, with the longest of its forms.</summary>
    public static string Words(string text) =>
        Markup().Replace(Gap().Replace(text, gap => gap.Groups[2].Value.Split('|').MaxBy(form => form.Length)!), "");

    /// <summary>The width of a text in Latin letters. East Asian letters count twice, and marks above letters do not count.</summary>
    private static int Width(string text) =>
        text.EnumerateRunes()
            .Sum(letter =>
                Rune.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format ? 0
                : letter.Value is >= 0x2E80 and < 0xFFE0 ? 2
                : 1
            );

    /// <summary>
    /// Keys of names, such as those of countries, colours and injuries. Their length and wording are not checked, nor those of message
    /// titles, which are full of names.
    /// </summary>
    [GeneratedRegex("^(cn|nat|date|inj|colour|badge-motif|manager-item)-|^msg-.*-title")]
    private static partial Regex Name();

    [GeneratedRegex(@"\{([^{}:]+)(?::([^{}]*))?\}")]
    private static partial Regex Gap();

    [GeneratedRegex(@"\b(der|die|den|dem|des|in|von|für|gegen|mit) " + Country, RegexOptions.IgnoreCase)]
    private static partial Regex GermanWithoutForm();

    [GeneratedRegex(@"\b(τον|την|τη|το|στον|στην|στη|στο|για|με) " + Country, RegexOptions.IgnoreCase)]
    private static partial Regex GreekWithoutForm();

    [GeneratedRegex(@"\b(of|in|to|for|against|lead|are) " + Country, RegexOptions.IgnoreCase)]
    private static partial Regex EnglishWithoutForm();

    [GeneratedRegex(
        @"\b([yo] \{[^{}:]*(name|player|first|last|club|paper)[^{}:]*\}|(y|o|el|a|de|en|por|para|contra) " + Country + ")",
        RegexOptions.IgnoreCase
    )]
    private static partial Regex SpanishWithoutForm();

    [GeneratedRegex(@"\b(le|la|de|en|au|à|par|pour|contre) " + Country, RegexOptions.IgnoreCase)]
    private static partial Regex FrenchWithoutForm();

    [GeneratedRegex(@"\b(de|van|in|naar|voor|tegen) " + Country, RegexOptions.IgnoreCase)]
    private static partial Regex DutchWithoutForm();

    [GeneratedRegex(@"\b(il|lo|la|di|del|a|al|da|dal|in|nel|su|sul|con|per) " + ClubOrCup, RegexOptions.IgnoreCase)]
    private static partial Regex ItalianWithoutForm();

    [GeneratedRegex(@"\b(o|a|ao|à|de|do|da|em|no|na|por|pelo|pela|com|para) " + ClubOrCup, RegexOptions.IgnoreCase)]
    private static partial Regex PortugueseWithoutForm();

    [GeneratedRegex("[^{}]*}(이|가|은|는|을|를|과|와|으로|로)(?![가-힣])")]
    private static partial Regex KoreanWithoutForm();

    [GeneratedRegex(@"(?<=[\p{Ll}\p{Lu}])'|'(?=[\p{Ll}\p{Lu}])")]
    private static partial Regex StraightApostrophe();

    [GeneratedRegex("[اأإآوؤيىئة]")]
    private static partial Regex ArabicVowels();

    [GeneratedRegex(@"</?[a-z][^>]*>|\n")]
    private static partial Regex Markup();

    [GeneratedRegex(@"\p{L}{2,}\P{L}+\p{L}{2,}\P{L}+\p{L}{2,}")]
    private static partial Regex Sentence();
}
