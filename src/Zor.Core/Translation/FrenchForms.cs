using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// The words for "from" and "in" depend on the country: "du Portugal" and "au Portugal", but "de France" and "en France".
/// </summary>
internal sealed partial class FrenchForms() : ArticleForms("le", "de", "en")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table(
            (Kind.Masculine, "Belize, Cambodge, Mexique, Mozambique, Suriname, Zimbabwe"),
            (Kind.Feminine, "RD, Sierra"),
            (Kind.MasculinePlural, "Émirats, États, Pays-Bas"),
            (
                Kind.FemininePlural,
                "Bahamas, Bermudes, Comores, Fidji, Îles, Maldives, Palaos, Philippines, Samoa américaines, Seychelles, Tonga"
            ),
            (
                Kind.WithoutArticle,
                "Andorre, Anguilla, Antigua, Aruba, Bahreïn, Bonaire, Chypre, Cuba, Curaçao, Djibouti, Gibraltar, Guam, Guernesey, Haïti, Hong, "
                    + "Israël, Jersey, Kiribati, La, Macao, Madagascar, Malte, Maurice, Mayotte, Montserrat, Nauru, Niue, Oman, Porto, Saint, Sainte, "
                    + "Samoa, Sao, Singapour, Sint, Tahiti, Taïwan, Tokelau, Trinité, Tuvalu, Wallis, Zanzibar"
            )
        );

    protected override Kind Usual(string firstWord) => firstWord.EndsWith('e') ? Kind.Feminine : Kind.Masculine;

    protected override string Join(string word, Kind kind, string name)
    {
        bool isVowel = Vowel().IsMatch(Helpers.RemoveDiacritics(name)),
            isFeminine = kind == Kind.Feminine;
        return word switch
        {
            "le" when kind == Kind.WithoutArticle => "",
            "le" when IsPlural(kind) => "les",
            "le" when isVowel => "l’",
            "le" => isFeminine ? "la" : "le",
            "de" when IsPlural(kind) => "des",
            "de" when isVowel => "d’",
            "de" => kind == Kind.Masculine ? "du" : "de",
            _ when IsPlural(kind) => "aux",
            _ when kind == Kind.WithoutArticle => name is "Andorre" or "Israël" ? "en" : "à",
            _ => isFeminine || isVowel ? "en" : "au",
        };
    }

    [GeneratedRegex("^([aeiou]|haiti)", RegexOptions.IgnoreCase)]
    private static partial Regex Vowel();
}
