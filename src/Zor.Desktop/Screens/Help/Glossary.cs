using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>
/// The meaning of the abbreviations in tables. The handbook lists them, and a table heading explains itself as a tooltip.
/// </summary>
// csharpier-ignore
public static class Glossary
{
    private static readonly (TextKey Term, TextKey Meaning)[] Words =
    [
        ("p", "glossary-P"),
        ("w", "glossary-W"),
        ("d", "glossary-D"),
        ("l", "glossary-L"),
        ("gf", "glossary-GF"),
        ("ga", "glossary-GA"),
        ("gd", "glossary-GD"),
        ("pts", "glossary-pts"),
        ("Squad-Position", "glossary-pos"),
        ("Squad-Number", "glossary-no"),
        ("Squad-Rating", "glossary-rating"),
        ("Squad-Info", "glossary-info"),
        ("Squad-Value", "glossary-value"),
        ("Squad-Con", "glossary-con"),
        ("Squad-Mor", "glossary-mor"),
        ("squad-chemistry", "glossary-chem"),
        ("Squad-Apps", "glossary-app"),
        ("potential", "glossary-potential"),
        ("Squad-AvgPerformance", "glossary-average"),
        ("DuV", "glossary-motm"),
        ("Squad-Nat", "glossary-nation"),
        ("table-form", "glossary-form"),
        ("wages", "glossary-wage"),
        ("status", "glossary-status"),
        ("administration", "glossary-administration"),
    ];

    /// <summary>The meaning by the key of a table heading. Several headings stand for the same entry of the list above.</summary>
    private static readonly Dictionary<TextKey, TextKey> Headings = new(Words.Select(word => KeyValuePair.Create(word.Term, word.Meaning)))
    {
        ["table-place"] = "glossary-place",
        ["table-won"] = "glossary-W",
        ["table-drawn"] = "glossary-D",
        ["table-lost"] = "glossary-L",
        ["wins-short"] = "glossary-W",
        ["draws-short"] = "glossary-D",
        ["losses-short"] = "glossary-L",
        ["table-for"] = "glossary-GF",
        ["table-against"] = "glossary-GA",
        ["table-difference"] = "glossary-GD",
        ["table-points"] = "glossary-pts",
        ["fitness-title"] = "glossary-con",
        ["abbv-team-chemistry"] = "glossary-chem",
        ["attr-short-commandOfArea"] = "attr-commandOfArea",
        ["attr-short-control"] = "attr-control",
        ["attr-short-corners"] = "attr-corners",
        ["attr-short-creativity"] = "attr-creativity",
        ["attr-short-crossing"] = "attr-crossing",
        ["attr-short-distribution"] = "attr-distribution",
        ["attr-short-dribbling"] = "attr-dribbling",
        ["attr-short-finishing"] = "attr-finishing",
        ["attr-short-freekicks"] = "attr-freekicks",
        ["attr-short-handling"] = "attr-handling",
        ["attr-short-longPassing"] = "attr-longPassing",
        ["attr-short-longshots"] = "attr-longshots",
        ["attr-short-marking"] = "attr-marking",
        ["attr-short-movement"] = "attr-movement",
        ["attr-short-oneOnOnes"] = "attr-oneOnOnes",
        ["attr-short-passing"] = "attr-passing",
        ["attr-short-penalties"] = "attr-penalties",
        ["attr-short-positioning"] = "attr-positioning",
        ["attr-short-shotStopping"] = "attr-shotStopping",
        ["attr-short-tackling"] = "attr-tackling",
    };

    /// <summary>All words with their meaning, one a line.</summary>
    public static string Text => string.Join("\n", Words.Select(word => $"<b>{GetText(word.Term)}</b>  {GetText(word.Meaning)}"));

    /// <summary>What a heading means; null for one that needs no explanation.</summary>
    public static string? Explain(TextKey heading) =>
        Headings.TryGetValue(heading, out TextKey? meaning) ? GetText(meaning).FirstLetterToUpperCaseOrConvertNullToEmptyString() : null;
}
