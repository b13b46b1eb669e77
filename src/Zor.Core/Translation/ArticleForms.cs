using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// Clubs, competitions and countries have an article in some languages, and prepositions grow together with it. A single form names the word that stands
/// before the name: "{Club Name:di} {Club Name}" becomes "dell'Unione Napoli". Two forms are those for a masculine and a feminine name.
/// </summary>
/// <param name="words">The article, and the prepositions that grow together with it.</param>
internal abstract partial class ArticleForms(params string[] words) : NameForms
{
    protected enum Kind
    {
        Masculine,
        Feminine,
        MasculinePlural,
        FemininePlural,
        WithoutArticle,
    }

    /// <summary>Countries that are not feminine although they end in -a, or are more than one, or have no article.</summary>
    protected abstract IReadOnlyDictionary<string, Kind> Countries { get; }

    /// <summary>The first words of clubs that are feminine; all others are masculine.</summary>
    protected abstract IReadOnlySet<string> FeminineClubs { get; }

    public override bool AreOfNames(string[] forms) => forms is [var word] && words.Contains(word, StringComparer.OrdinalIgnoreCase);

    public override string? Choose(string[] forms, string value)
    {
        if (!value.Any(char.IsLetter))
            return null;
        var kind = KindOf(value);
        if (forms is [var masculine, var feminine])
            return kind is Kind.Feminine or Kind.FemininePlural ? feminine : masculine;
        if (!AreOfNames(forms))
            return null;
        string word = forms[0].ToLowerInvariant(),
            form = kind != Kind.WithoutArticle ? Join(word, Article(kind, value))
            : word == words[0] ? ""
            : word;
        return char.IsUpper(forms[0][0]) && form != "" ? char.ToUpperInvariant(form[0]) + form[1..] : form;
    }

    protected abstract string Article(Kind kind, string name);

    /// <summary>The article alone where it is the word itself.</summary>
    protected abstract string Join(string word, string article);

    protected static Dictionary<string, Kind> Table(params (Kind Kind, string Names)[] rows) =>
        rows.SelectMany(row => row.Names.Split(", ").Select(name => (name, row.Kind))).ToDictionary();

    private Kind KindOf(string name)
    {
        string first = name.Split(' ', '-')[0];
        if (Translation.IsCountry(name))
            return Countries.TryGetValue(name, out var kind) || Countries.TryGetValue(first, out kind) ? kind
                : first.EndsWith('a') ? Kind.Feminine
                : Kind.Masculine;
        return FeminineClubs.Contains(first) || Competition().IsMatch(name) && !Trophy().IsMatch(name) ? Kind.Feminine : Kind.Masculine;
    }

    /// <summary>What the world's cups and leagues are called. Whatever their own language says, people think of "the cup" and "the league".</summary>
    [GeneratedRegex(
        @"(arena|cup|cupen|cupa|coppa|coupe|copa|taça|pokal|pokalen|beker|schaal|pohár|puchar|kubok|kup|kupası|crown|lantern|lega|liga|ligi|ligue|liha|liiga|league|divisi(on|onen|one|e)|serien?|premiership|premier|first)\b",
        RegexOptions.IgnoreCase
    )]
    private static partial Regex Competition();

    [GeneratedRegex("shield|trof[eé]|troph", RegexOptions.IgnoreCase)]
    private static partial Regex Trophy();
}
