using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>A term of football that each language should call by the same words on all buttons, headings and labels. In sentences a good writer varies them.</summary>
/// <param name="Key">The text that consists of the term alone.</param>
/// <param name="Users">The keys of all English labels in which it occurs.</param>
public sealed record GlossaryTerm(string English, string Key, IReadOnlyList<string> Users)
{
    public static GlossaryTerm Of(string term, string key, IReadOnlyDictionary<string, string> english)
    {
        var asWord = new Regex($@"\b{Regex.Escape(term)}", RegexOptions.IgnoreCase);
        return new(
            term,
            key,
            [
                .. english
                    .Where(text => !LanguageCheck.IsSentence(text.Value) && asWord.IsMatch(LanguageCheck.Words(text.Value)))
                    .Select(text => text.Key),
            ]
        );
    }
}
