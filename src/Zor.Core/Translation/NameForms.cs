namespace Zor.Core;

/// <summary>Which form a word takes beside a name. Each language that has such forms tells it in one class, and its texts hold the forms.</summary>
internal abstract class NameForms
{
    private static readonly Dictionary<string, NameForms> languages = new()
    {
        ["it_IT"] = new ItalianForms(),
        ["ko_KR"] = new KoreanForms(),
        ["pt_BR"] = new PortugueseForms(),
        ["pt_PT"] = new PortugueseForms(),
    };

    public static NameForms? Of(string language) => languages.GetValueOrDefault(language);

    /// <summary>True for forms that the language can only mean for a name.</summary>
    public abstract bool AreOfNames(string[] forms);

    /// <summary>The form that goes with what fills the gap; null where that is a number, which has forms of its own.</summary>
    public abstract string? Choose(string[] forms, string value);
}
