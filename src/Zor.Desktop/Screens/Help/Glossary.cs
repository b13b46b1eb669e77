using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>What the short words of the tables mean; the handbook lists them, and headings tell theirs when the pointer rests on them.</summary>
// csharpier-ignore
public static class Glossary
{
    private static readonly (string Term, string Meaning)[] Words =
    [
        (Key("p"), Key("glossary-P")),
        (Key("w"), Key("glossary-W")),
        (Key("d"), Key("glossary-D")),
        (Key("l"), Key("glossary-L")),
        (Key("gf"), Key("glossary-GF")),
        (Key("ga"), Key("glossary-GA")),
        (Key("gd"), Key("glossary-GD")),
        (Key("pts"), Key("glossary-pts")),
        (Key("Squad-Position"), Key("glossary-pos")),
        (Key("Squad-Number"), Key("glossary-no")),
        (Key("Squad-Rating"), Key("glossary-rating")),
        (Key("Squad-Info"), Key("glossary-info")),
        (Key("Squad-Value"), Key("glossary-value")),
        (Key("Squad-Con"), Key("glossary-con")),
        (Key("Squad-Mor"), Key("glossary-mor")),
        (Key("squad-chemistry"), Key("glossary-chem")),
        (Key("Squad-Apps"), Key("glossary-app")),
        (Key("potential"), Key("glossary-potential")),
        (Key("Squad-AvgPerformance"), Key("glossary-average")),
        (Key("DuV"), Key("glossary-motm")),
        (Key("Squad-Nat"), Key("glossary-nation")),
        (Key("table-form"), Key("glossary-form")),
        (Key("wages"), Key("glossary-wage")),
        (Key("status"), Key("glossary-status")),
    ];

    /// <summary>Headings that stand for a word of the list under a key of their own.</summary>
    private static readonly Dictionary<string, string> Headings = new(Words.Select(word => KeyValuePair.Create(word.Term, word.Meaning)))
    {
        [Key("table-place")] = Key("glossary-place"),
        [Key("table-won")] = Key("glossary-W"),
        [Key("table-drawn")] = Key("glossary-D"),
        [Key("table-lost")] = Key("glossary-L"),
        [Key("wins-short")] = Key("glossary-W"),
        [Key("draws-short")] = Key("glossary-D"),
        [Key("losses-short")] = Key("glossary-L"),
        [Key("table-for")] = Key("glossary-GF"),
        [Key("table-against")] = Key("glossary-GA"),
        [Key("table-difference")] = Key("glossary-GD"),
        [Key("table-points")] = Key("glossary-pts"),
        [Key("fitness-title")] = Key("glossary-con"),
        [Key("abbv-team-chemistry")] = Key("glossary-chem"),
    };

    /// <summary>All words with their meaning, one a line.</summary>
    public static string Text => string.Join("\n", Words.Select(word => $"<b>{GetText(word.Term)}</b>  {GetText(word.Meaning)}"));

    /// <summary>What a heading means; nothing for one that says it all.</summary>
    public static string? Explain(string heading) =>
        Headings.TryGetValue(heading, out string? meaning) ? GetText(meaning).FirstLetterToUpperCaseOrConvertNullToEmptyString() : null;
}
