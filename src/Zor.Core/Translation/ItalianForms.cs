using System.Text.RegularExpressions;

namespace Zor.Core;

internal sealed partial class ItalianForms() : ArticleForms("il", "di", "a", "da", "in", "su")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table(
            (
                Kind.Masculine,
                "Botswana, Burkina, Canada, Gambia, Ghana, Guatemala, Kenya, Nicaragua, Panama, Ruanda, Sahara, Sri, Sudafrica, Venezuela, Zambia"
            ),
            (Kind.Feminine, "Città, RD, Riunione"),
            (Kind.MasculinePlural, "Stati, Paesi, Emirati"),
            (Kind.FemininePlural, "Bahamas, Comore, Filippine, Isole, Maldive, Samoa Americane, Seychelles"),
            (
                Kind.WithoutArticle,
                "Andorra, Anguilla, Antigua, Aruba, Barbados, Bermuda, Bonaire, Capo, Cipro, Cuba, Curaçao, El, Figi, Gibilterra, Gibuti, Grenada, "
                    + "Guadalupa, Guam, Guernsey, Haiti, Hong, Israele, Jersey, Macao, Malta, Mauritius, Mayotte, Montserrat, Portorico, Saint, Samoa, "
                    + "San, Sant'Elena, Singapore, Sint, São, Tahiti, Taiwan, Timor, Tonga, Trinidad, Tuvalu, Vanuatu, Zanzibar"
            )
        );

    protected override IReadOnlySet<string> FeminineClubs { get; } =
        "Alba Ardita Audace Aurora Brisa Cometa Dinamo Esperia Fortitudo Libertas Lokomotiv Lokomotiva Luce Olimpia Onda Pro Robur Stella Tempesta Unione Vigor Virtus Vis"
            .Split(' ')
            .ToHashSet();

    protected override bool GoByGender => true;

    protected override Kind Usual(string firstWord) => firstWord.EndsWith('a') ? Kind.Feminine : Kind.Masculine;

    protected override string Join(string word, Kind kind, string name)
    {
        if (kind == Kind.WithoutArticle)
            return word == "il" ? "" : word;
        string article = Article(kind, name);
        if (word == "il")
            return article;
        string stem = word switch
        {
            "di" => "de",
            "in" => "ne",
            _ => word,
        };
        return stem
            + article switch
            {
                "il" => "l",
                "i" or "gli" => article,
                _ => "l" + article,
            };
    }

    private static string Article(Kind kind, string name)
    {
        name = Helpers.RemoveDiacritics(name).ToLowerInvariant();
        bool isVowel = Vowel().IsMatch(name),
            isHard = Hard().IsMatch(name);
        return kind switch
        {
            Kind.FemininePlural => "le",
            Kind.MasculinePlural => isVowel || isHard ? "gli" : "i",
            _ when isVowel => "l'",
            Kind.Feminine => "la",
            _ => isHard ? "lo" : "il",
        };
    }

    /// <summary>Names that begin with a vowel sound. An H is silent, and "l'8 agosto" begins with an O.</summary>
    [GeneratedRegex(@"^([aeiouæøœh]|y[^aeiouı]|8|11\b)")]
    private static partial Regex Vowel();

    /// <summary>Names that begin with two hard sounds, such as "Sparta". "St Andrews" is read as "Saint", and "Sydney" has a vowel.</summary>
    [GeneratedRegex(@"^(s(?!t\b)[^aeiouy]|z|x|y|gn|pn|ps)")]
    private static partial Regex Hard();
}
