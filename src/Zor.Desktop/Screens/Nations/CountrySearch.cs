namespace Zor.Desktop;

/// <summary>What the user looks for among the players of his country, kept while he looks at one of them.</summary>
/// <param name="country">The national team that the search belongs to. For another team, or in another career, a new search begins.</param>
public sealed class CountrySearch(ManagedAssociation? country)
{
    public ManagedAssociation? Country { get; } = country;

    public PlayerSearch Players { get; } = new();

    /// <summary>Whether the page shows the search rather than the squad.</summary>
    public bool IsOpen { get; set; }

    /// <summary>Whether the search also lists players who are in the squad already.</summary>
    public bool ShowsCalled { get; set; }

    /// <summary>A name or a part of one.</summary>
    public string Words { get; set; } = "";

    /// <summary>Null before the first search.</summary>
    public List<PlayerData>? Found { get; set; }
}
