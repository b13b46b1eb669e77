namespace Zor.World;

/// <summary>The kinds of competitions before a season.</summary>
public enum PreSeasonCompType
{
    /// <summary>Matches without a table; the money is paid at once.</summary>
    Tours = 0,

    /// <summary>A tournament in one of the great football countries.</summary>
    TournamentTierOne = 1,

    TournamentTierTwo = 2,
}
