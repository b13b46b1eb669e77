using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// Clubs and some countries have an article. "y" and "o" change before a name that begins with the same sound: "e Iglesias".
/// </summary>
internal sealed partial class SpanishForms() : ArticleForms("el", "a", "de", "y", "o")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table(
            (Kind.Feminine, "Ciudad, Isla, RD, República"),
            (Kind.MasculinePlural, "Emiratos, Países"),
            (Kind.FemininePlural, "Bahamas, Comoras, Islas, Maldivas, Seychelles")
        );

    protected override IReadOnlySet<string> FeminineClubs { get; } = new HashSet<string>();

    /// <summary>Plural names have none, and their verbs are singular: "Toros de Toluca da entrada".</summary>
    protected override bool IsBare(string club) => PluralClub().IsMatch(club);

    protected override string Join(string word, Kind kind, string name)
    {
        string article = kind switch
        {
            Kind.WithoutArticle => "",
            Kind.Feminine => "la",
            Kind.MasculinePlural => "los",
            Kind.FemininePlural => "las",
            _ => "el",
        };
        return word switch
        {
            "y" => BeginsWithI().IsMatch(Helpers.RemoveDiacritics(name)) ? "e" : word,
            "o" => BeginsWithO().IsMatch(Helpers.RemoveDiacritics(name)) ? "u" : word,
            "el" => article,
            _ when article == "el" => word + "l",
            _ => $"{word} {article}".TrimEnd(),
        };
    }

    /// <summary>"Toros de Toluca", but not "Burgos" or "Atlético de Burgos".</summary>
    [GeneratedRegex(@"^\p{L}+[aeo]s del? ")]
    private static partial Regex PluralClub();

    /// <summary>Names that begin with the sound of "y". "Hierro" and "Yáñez" begin with another one.</summary>
    [GeneratedRegex("^(h?i(?![aeou])|y(?![aeou.]))", RegexOptions.IgnoreCase)]
    private static partial Regex BeginsWithI();

    /// <summary>Names that begin with the sound of "o". The numbers eight and eleven do too.</summary>
    [GeneratedRegex(@"^(h?o|8|11\b)", RegexOptions.IgnoreCase)]
    private static partial Regex BeginsWithO();
}
