namespace Zor.Core;

/// <param name="isOfPortugal">
/// Whether it is the Portuguese of Portugal. There many countries have an article that have none in Brazil: "no Gana", "em Gana". Four
/// neighbours lose theirs after a preposition: "em França".
/// </param>
internal sealed class PortugueseForms(bool isOfPortugal) : ArticleForms("o", "a", "de", "em", "por")
{
    private static readonly (Kind, string)[] ofPortugal =
    [
        (Kind.Masculine, "Botsuana, Burkina, Gana, Uganda"),
        (Kind.MasculinePlural, "Camarões"),
        (Kind.FemininePlural, "Honduras"),
    ];

    private static readonly (Kind, string)[] ofBrazil =
    [
        (
            Kind.WithoutArticle,
            "Bangladesh, Belize, Botsuana, Brunei, Burkina, Camarões, Dominica, Gana, Honduras, Liechtenstein, Luxemburgo, Martinica, Montenegro, "
                + "Ruanda, Serra, Uganda"
        ),
    ];

    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table([
            (Kind.Masculine, "Camboja, Canadá, Quênia, Quénia, Saara, Sara, Sri"),
            (Kind.Feminine, "Cidade, Guiné, RD, Reunião"),
            (Kind.MasculinePlural, "Emirados, Estados, Países"),
            (Kind.FemininePlural, "Bahamas, Bermudas, Comores, Filipinas, Ilhas, Maldivas, Seicheles"),
            (
                Kind.WithoutArticle,
                "Alanda, Åland, Andorra, Angola, Anguila, Antígua, Aruba, Barbados, Bonaire, Cabo, Chipre, Cuba, Curaçao, Djibouti, Djibuti, El, Essuatíni, "
                    + "Fiji, Gibraltar, Granada, Guadalupe, Guam, Guernsey, Hong, Israel, Jersey, Kiribati, Macau, Madagascar, Madagáscar, Malta, Marrocos, "
                    + "Mayotte, Mianmar, Moçambique, Montserrat, Nauru, Niue, Niuê, Omã, Palau, Porto, Portugal, Quiribati, Saint, Samoa, San, Santa, "
                    + "Singapura, Sint, São, Svalbard, Taiti, Taiwan, Timor, Tokelau, Tonga, Toquelau, Trinidad, Tuvalu, Vanuatu, Wallis, Zanzibar"
            ),
            .. isOfPortugal ? ofPortugal : ofBrazil,
        ]);

    protected override IReadOnlySet<string> FeminineClubs { get; } =
        "Alba Ardita Audace Esperia Fortitudo Libertas Luce Olimpia Onda Pro Robur Stella Unione Vigor Virtus Vis".Split(' ').ToHashSet();

    protected override bool GoByGender => true;

    protected override Kind Usual(string firstWord) => firstWord.EndsWith('a') ? Kind.Feminine : Kind.Masculine;

    protected override string Join(string word, Kind kind, string name)
    {
        string article = kind switch
        {
            Kind.Feminine => "a",
            Kind.MasculinePlural => "os",
            Kind.FemininePlural => "as",
            _ => "o",
        };
        return word switch
        {
            "o" => kind == Kind.WithoutArticle ? "" : article,
            _ when kind == Kind.WithoutArticle || isOfPortugal && name is "Espanha" or "França" or "Inglaterra" or "Itália" => word,
            "de" => "d" + article,
            "em" => "n" + article,
            "por" => "pel" + article,
            _ => article[0] == 'a' ? "à" + article[1..] : "a" + article,
        };
    }
}
