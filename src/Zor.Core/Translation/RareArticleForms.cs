namespace Zor.Core;

/// <summary>English and Dutch give an article only to countries that are groups of islands or states, and to republics: "the Netherlands".</summary>
internal class RareArticleForms(string article, string groups, string others, params string[] prepositions)
    : ArticleForms([article, .. prepositions])
{
    protected override IReadOnlyDictionary<string, Kind> Countries { get; } = Table((Kind.NeuterPlural, groups), (Kind.Neuter, others));

    protected override string Join(string word, Kind kind, string name) => kind == Kind.WithoutArticle ? "" : word;
}
