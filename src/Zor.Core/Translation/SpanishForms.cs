using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Clubs have an article, and countries play without one. "y" and "o" give way to a name that begins with their own sound: "e Iglesias".</summary>
internal sealed partial class SpanishForms() : ArticleForms("el", "a", "de", "y", "o")
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } = Table();

    protected override IReadOnlySet<string> FeminineClubs { get; } = new HashSet<string>();

    protected override string Join(string word, Kind kind, string name)
    {
        name = Helpers.RemoveDiacritics(name);
        return word switch
        {
            "y" => BeginsWithI().IsMatch(name) ? "e" : word,
            "o" => BeginsWithO().IsMatch(name) ? "u" : word,
            _ when kind == Kind.WithoutArticle => word == "el" ? "" : word,
            _ when kind == Kind.Feminine => word == "el" ? "la" : word + " la",
            "el" => word,
            _ => word + "l",
        };
    }

    /// <summary>That of "Hierro" and "Yáñez" is another sound.</summary>
    [GeneratedRegex("^(h?i(?![aeou])|y(?![aeou.]))", RegexOptions.IgnoreCase)]
    private static partial Regex BeginsWithI();

    /// <summary>Eight and eleven begin with it, too.</summary>
    [GeneratedRegex(@"^(h?o|8|11\b)", RegexOptions.IgnoreCase)]
    private static partial Regex BeginsWithO();
}
