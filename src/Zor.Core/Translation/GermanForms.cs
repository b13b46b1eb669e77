using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Few countries have an article; those that have one change with it: "die Niederlande", "in den Niederlanden".</summary>
internal sealed partial class GermanForms() : ArticleForms("der", "den", "dem", "des", "in")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } =
        Table(
            (Kind.Masculine, "Irak, Iran, Jemen, Kongo, Libanon, Sudan, Südsudan, Tschad"),
            (
                Kind.Feminine,
                "DR, Dominikanische, Elfenbeinküste, Insel, Mongolei, Norfolkinsel, Schweiz, Slowakei, Türkei, Ukraine, Vatikanstadt, "
                    + "Weihnachtsinsel, Westsahara, Zentralafrikanische"
            ),
            (
                Kind.FemininePlural,
                "Amerik., Bahamas, Britische, Chagosinseln, Cookinseln, Falklandinseln, Färöer, Kaimaninseln, Kokosinseln, Komoren, Malediven, "
                    + "Marshallinseln, Niederlande, Nördliche, Philippinen, Pitcairninseln, Salomonen, Seychellen, Turks, USA, Vereinigte"
            )
        );

    protected override string Join(string word, Kind kind, string name)
    {
        if (kind == Kind.WithoutArticle)
            return word switch
            {
                "des" => "von",
                "in" => word,
                _ => "",
            };
        string dative =
            kind == Kind.Masculine ? "dem"
            : kind == Kind.Feminine ? "der"
            : "den";
        return word switch
        {
            "dem" => dative,
            "des" => kind == Kind.Masculine ? word : "der",
            "in" => kind == Kind.Masculine ? "im" : $"in {dative}",
            _ => kind == Kind.Masculine ? word : "die",
        };
    }

    protected override string Decline(string word, Kind kind, string name)
    {
        bool isDative = word is "dem" or "in";
        if (isDative || word == "des" || IsPlural(kind))
            name = Adjective().Replace(name, "en");
        return isDative && IsPlural(kind) && name[^1] is 'e' or 'r' ? name + "n" : name;
    }

    [GeneratedRegex("e(?= )")]
    private static partial Regex Adjective();
}
