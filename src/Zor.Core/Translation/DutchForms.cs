using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>What stands for "in" before a ground goes by its kind: "in het Havenstadion", "in de Berg Arena", "op Sportpark De Wilg".</summary>
internal sealed partial class DutchForms()
    : RareArticleForms(
        "de",
        "Am., Bahama’s, Britse, Cocoseilanden, Comoren, Cookeilanden, Faeröer, Falklandeilanden, Filipijnen, Kaaimaneilanden, Maldiven, "
            + "Marshalleilanden, Noordelijke, Pitcairneilanden, Salomonseilanden, Seychellen, Turks, Verenigde",
        "Centraal, Chagosarchipel, Dominicaanse, Westelijke",
        "in"
    )
{
    protected override string Join(string word, Kind kind, string name) =>
        word == "de" ? base.Join(word, kind, name)
        : kind != Kind.WithoutArticle ? "in de"
        : Field().IsMatch(name) ? "op"
        : Stadium().IsMatch(name) ? "in het"
        : Arena().IsMatch(name) ? "in de"
        : "in";

    /// <summary>Sports parks, and British grounds that are called after a street or a meadow.</summary>
    [GeneratedRegex(@"^sportpark\b|\b(brae|field|green|ground|lane|lawn|meadow|oval|park|road|street)$", RegexOptions.IgnoreCase)]
    private static partial Regex Field();

    /// <summary>A name such as "Stadion Willem" needs no article. In those of other countries, the word for a stadium has one.</summary>
    [GeneratedRegex(@"^(?!stadion\b)(parc\b|.*st[aá]d(i|y|ı|e\b))", RegexOptions.IgnoreCase)]
    private static partial Regex Stadium();

    [GeneratedRegex(@".\barena$", RegexOptions.IgnoreCase)]
    private static partial Regex Arena();
}
