using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// All countries have an article: "ο", "τον" and, merged with "in" and "to", "στον". After the last two some names end differently.
/// </summary>
internal sealed partial class GreekForms() : ArticleForms("ο", "τον", "στον")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table(
            (Kind.Feminine, "Αίγυπτος, Κύπρος, ΛΔ, Νήσος, Σρι"),
            (Kind.Neuter, "Γουάλις, Λάος, Μπανγκλαντές"),
            (Kind.FemininePlural, "Αμερ., Νήσοι"),
            (Kind.NeuterPlural, "Ηνωμένα, Μπαρμπέιντος")
        );

    protected override Kind Usual(string firstWord) =>
        Helpers.RemoveDiacritics(firstWord) switch
        {
            [.., 'α' or 'η'] => Kind.Feminine,
            [.., 'ε', 'ς'] => Kind.FemininePlural,
            [.., 'ς'] => Kind.Masculine,
            _ => Kind.Neuter,
        };

    protected override string Join(string word, Kind kind, string name)
    {
        if (kind == Kind.WithoutArticle)
            return word == "στον" ? "σε" : "";
        if (word == "ο")
            return kind switch
            {
                Kind.Masculine => "ο",
                Kind.Feminine => "η",
                Kind.Neuter => "το",
                Kind.NeuterPlural => "τα",
                _ => "οι",
            };
        string article = kind switch
        {
            Kind.Masculine => "τον",
            Kind.Feminine => KeepsN().IsMatch(Helpers.RemoveDiacritics(name)) ? "την" : "τη",
            Kind.Neuter => "το",
            Kind.NeuterPlural => "τα",
            _ => "τις",
        };
        return word == "τον" ? article : "σ" + article;
    }

    /// <summary>"Ο Καναδάς", but "τον Καναδά".</summary>
    protected override string Decline(string word, Kind kind, string name) =>
        word == "ο" ? name
        : kind is Kind.Masculine or Kind.Feminine ? LastS().Replace(name, "")
        : name.Replace("Νήσοι", "Νήσους");

    /// <summary>Names before which the article keeps its last letter: "την Ελλάδα" and "την Τουρκία", but "τη Γαλλία".</summary>
    [GeneratedRegex("^([αεηιουωκπτξψ]|μπ|ντ|γκ)", RegexOptions.IgnoreCase)]
    private static partial Regex KeepsN();

    [GeneratedRegex(@"(?<=[αάηοό])ς\b")]
    private static partial Regex LastS();
}
