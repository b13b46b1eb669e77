namespace Zor.Desktop;

/// <summary>What the user looks for among the players of his country, kept while he looks at one of them.</summary>
/// <param name="country">Another one, or that of another career, begins anew.</param>
public sealed class CountrySearch(ManagedAssociation? country)
{
    public ManagedAssociation? Country { get; } = country;

    public PlayerSearch Players { get; } = new();

    /// <summary>Whether he looks for others at all, or at those whom he has called up.</summary>
    public bool IsOpen { get; set; }

    /// <summary>Also those who are in the squad already.</summary>
    public bool ShowsCalled { get; set; }

    /// <summary>A name or a part of one.</summary>
    public string Words { get; set; } = "";

    /// <summary>Null before the first search.</summary>
    public List<PlayerData>? Found { get; set; }
}
