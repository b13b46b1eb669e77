namespace Zor.Core;

internal sealed class PortugueseForms() : ArticleForms("o", "a", "de", "em", "por")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table(
            (Kind.Masculine, "Burkina, Camboja, Canadá, Quênia, Quénia, Saara, Sara, Sri"),
            (Kind.Feminine, "Cidade, Guiné, RD, Reunião"),
            (Kind.MasculinePlural, "Emirados, Estados, Países"),
            (Kind.FemininePlural, "Bahamas, Bermudas, Comores, Filipinas, Ilhas, Maldivas, Seicheles"),
            (
                Kind.WithoutArticle,
                "Andorra, Angola, Anguila, Antígua, Aruba, Bangladesh, Barbados, Bonaire, Botsuana, Cabo, Camarões, Chipre, Cuba, Curaçao, Djibuti, "
                    + "Dominica, El, Essuatíni, Fiji, Gana, Gibraltar, Granada, Guadalupe, Guam, Guernsey, Honduras, Hong, Israel, Jersey, Liechtenstein, "
                    + "Luxemburgo, Macau, Madagascar, Madagáscar, Malta, Marrocos, Martinica, Mayotte, Mianmar, Moçambique, Montserrat, Omã, Palau, Porto, Portugal, "
                    + "Ruanda, Saint, Samoa, San, Santa, Singapura, Sint, São, Taiti, Taiwan, Timor, Tonga, Trinidad, Tuvalu, Uganda, Vanuatu, Zanzibar"
            )
        );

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
            _ when kind == Kind.WithoutArticle => word,
            "de" => "d" + article,
            "em" => "n" + article,
            "por" => "pel" + article,
            _ => article[0] == 'a' ? "à" + article[1..] : "a" + article,
        };
    }
}
