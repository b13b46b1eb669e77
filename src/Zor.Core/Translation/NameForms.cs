namespace Zor.Core;

/// <summary>
/// Chooses the form of a word that stands next to a name. Each language with such forms has its own class, and its texts contain the forms.
/// </summary>
internal abstract class NameForms
{
    private static readonly Dictionary<string, NameForms> languages = new()
    {
        ["de_DE"] = new GermanForms(),
        ["el_GR"] = new GreekForms(),
        ["en_EN"] = new RareArticleForms(
            "the",
            "Bahamas, British, Cayman, Chagos, Cocos, Comoros, Cook, Falkland, Faroe, Maldives, Marshall, Netherlands, Northern Mariana Islands, "
                + "Philippines, Pitcairn, Seychelles, Solomon, Turks, US, United",
            "Central, Czech, Dominican, Gambia, Isle"
        ),
        ["es_ES"] = new SpanishForms(),
        ["fr_FR"] = new FrenchForms(),
        ["it_IT"] = new ItalianForms(),
        ["ko_KR"] = new KoreanForms(),
        ["nl_NL"] = new RareArticleForms(
            "de",
            "Am., Bahama’s, Britse, Cocoseilanden, Comoren, Cookeilanden, Faeröer, Falklandeilanden, Filipijnen, Kaaimaneilanden, Maldiven, "
                + "Marshalleilanden, Noordelijke, Pitcairneilanden, Salomonseilanden, Seychellen, Turks, Verenigde",
            "Centraal, Chagosarchipel, Dominicaanse, Westelijke"
        ),
        ["pt_BR"] = new PortugueseForms(isOfPortugal: false),
        ["pt_PT"] = new PortugueseForms(isOfPortugal: true),
    };

    public static NameForms? Of(string language) => languages.GetValueOrDefault(language);

    /// <summary>Whether these forms can only belong to a name in this language.</summary>
    public abstract bool AreOfNames(string[] forms);

    /// <summary>The form that fits a value; null when the value is a number, for which <see cref="WordForms"/> decides.</summary>
    public abstract string? Choose(string[] forms, string value);

    /// <summary>The name as it is written after such a form: "in den Niederlanden".</summary>
    public virtual string Decline(string[] forms, string name) => name;
}
