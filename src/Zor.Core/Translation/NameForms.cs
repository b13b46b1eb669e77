namespace Zor.Core;

/// <summary>
/// Chooses the form of a word that stands next to a name. Each language with such forms has its own class, and its texts contain the forms.
/// </summary>
internal abstract class NameForms
{
    /// <summary>A game speaks one or two of these languages, so the forms of a language are only made when it is asked for.</summary>
    private static readonly Dictionary<string, Lazy<NameForms>> languages = new()
    {
        ["de_DE"] = new(() => new GermanForms()),
        ["el_GR"] = new(() => new GreekForms()),
        ["en_EN"] = new(() =>
            new RareArticleForms(
                "the",
                "Bahamas, British, Cayman, Chagos, Cocos, Comoros, Cook, Falkland, Faroe, Maldives, Marshall, Netherlands, Northern Mariana Islands, "
                    + "Philippines, Pitcairn, Seychelles, Solomon, Turks, US, United",
                "Central, Czech, Dominican, Gambia, Isle"
            )
        ),
        ["es_ES"] = new(() => new SpanishForms()),
        ["fr_FR"] = new(() => new FrenchForms()),
        ["it_IT"] = new(() => new ItalianForms()),
        ["ko_KR"] = new(() => new KoreanForms()),
        ["nl_NL"] = new(() => new DutchForms()),
        ["pt_BR"] = new(() => new PortugueseForms(isOfPortugal: false)),
        ["pt_PT"] = new(() => new PortugueseForms(isOfPortugal: true)),
    };

    public static NameForms? Of(string language) => languages.GetValueOrDefault(language)?.Value;

    /// <summary>Whether these forms can only belong to a name in this language.</summary>
    public abstract bool AreOfNames(string[] forms);

    /// <summary>The form that fits a value; null when the value is a number, for which <see cref="WordForms"/> decides.</summary>
    public abstract string? Choose(string[] forms, string value);

    /// <summary>The name as it is written after such a form: "in den Niederlanden".</summary>
    public virtual string Decline(string[] forms, string name) => name;
}
