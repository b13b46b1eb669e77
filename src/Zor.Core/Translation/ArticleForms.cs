using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>
/// In some languages clubs, competitions and countries have an article, which can merge with a preposition. A single form names the word
/// that stands before the name: "{Club Name:di} {Club Name}" becomes "dell'Unione Napoli". Two forms are those for one country and for
/// several lands in one, "{Team:hat|haben}", and in languages that want it those for a masculine and a feminine name.
/// </summary>
/// <param name="words">The article, and the prepositions that merge with it.</param>
internal abstract partial class ArticleForms(params string[] words) : NameForms
{
    protected enum Kind
    {
        Masculine,
        Feminine,
        Neuter,
        MasculinePlural,
        FemininePlural,
        NeuterPlural,
        WithoutArticle,
    }

    /// <summary>Countries that are exceptions from <see cref="Usual"/>, by their whole name or its first word.</summary>
    protected abstract IReadOnlyDictionary<string, Kind> Countries { get; }

    /// <summary>The first words of clubs that are feminine; all others are masculine. Null where only countries have an article.</summary>
    protected virtual IReadOnlySet<string>? FeminineClubs => null;

    /// <summary>Whether a club has no article, in a language whose clubs have one.</summary>
    protected virtual bool IsBare(string club) => false;

    /// <summary>Whether two forms are for masculine and feminine names, not for singular and plural.</summary>
    protected virtual bool GoByGender => false;

    public override bool AreOfNames(string[] forms) => forms is [var word] && words.Contains(word, StringComparer.OrdinalIgnoreCase);

    public override string? Choose(string[] forms, string value)
    {
        if (!value.Any(char.IsLetter))
            return null;
        var kind = KindOf(value);
        if (forms is [var first, var second])
        {
            // Values such as "2 weeks" are handled as numbers. But a club's name may begin with the year in which it was founded.
            if (!GoByGender && !char.IsLetter(value[0]) && !Year().IsMatch(value))
                return null;
            bool isSecond = GoByGender ? kind is Kind.Feminine or Kind.FemininePlural : IsPlural(kind);
            return isSecond ? second : first;
        }
        if (!AreOfNames(forms))
            return null;
        string word = forms[0].ToLowerInvariant(),
            form = Join(word, kind, value);
        return char.IsUpper(forms[0][0]) && form != "" ? char.ToUpperInvariant(form[0]) + form[1..] : form;
    }

    public override string Decline(string[] forms, string name) =>
        AreOfNames(forms) && KindOf(name) is not Kind.WithoutArticle and var kind ? Decline(forms[0].ToLowerInvariant(), kind, name) : name;

    /// <summary>The word, merged with the article of the name; empty when the word is the article and the name has none.</summary>
    protected abstract string Join(string word, Kind kind, string name);

    /// <summary>The name as it is written after the word.</summary>
    protected virtual string Decline(string word, Kind kind, string name) => name;

    /// <summary>The kind of a country that is not on the list.</summary>
    protected virtual Kind Usual(string firstWord) => Kind.WithoutArticle;

    protected static bool IsPlural(Kind kind) => kind is Kind.MasculinePlural or Kind.FemininePlural or Kind.NeuterPlural;

    protected static Dictionary<string, Kind> Table(params (Kind Kind, string Names)[] rows) =>
        rows.SelectMany(row => row.Names.Split(", ").Select(name => (name, row.Kind))).ToDictionary();

    private Kind KindOf(string name)
    {
        string first = name.Split(' ', '-')[0];
        if (Translation.IsCountry(name))
            return Countries.TryGetValue(name, out var kind) || Countries.TryGetValue(first, out kind) ? kind : Usual(first);
        if (FeminineClubs == null || IsBare(name))
            return Kind.WithoutArticle;
        return FeminineClubs.Contains(first) || Competition().IsMatch(name) && !Trophy().IsMatch(name) ? Kind.Feminine : Kind.Masculine;
    }

    /// <summary>Words that are used for cups and leagues. Such names have an article, whatever language they are in.</summary>
    [GeneratedRegex(
        @"(arena|cup|cupen|cupa|coppa|coupe|copa|taça|pokal|pokalen|beker|schaal|pohár|puchar|kubok|kup|kupası|crown|lantern|lega|liga|ligi|ligue|liha|liiga|league|divisi(on|onen|one|e)|serien?|premiership|premier|first)\b",
        RegexOptions.IgnoreCase
    )]
    private static partial Regex Competition();

    [GeneratedRegex(@"^(1[89]|20)\d\d \p{Lu}")]
    private static partial Regex Year();

    [GeneratedRegex("shield|trof[eé]|troph", RegexOptions.IgnoreCase)]
    private static partial Regex Trophy();
}
