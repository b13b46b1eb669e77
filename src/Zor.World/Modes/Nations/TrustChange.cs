namespace Zor.World;

/// <summary>What a match or a tournament has done to the trust of a country's board.</summary>
public sealed class TrustChange
{
    /// <summary>The day of the match, or the last day of the tournament.</summary>
    public DateTime Date { get; set; }

    /// <summary>The tournament that has ended; 0 for a match.</summary>
    public int Tournament { get; set; }

    /// <summary>
    /// In a match: how many rounds fewer the opponent was expected to reach. After a tournament: how many rounds further than expected the
    /// team came.
    /// </summary>
    public int Rounds { get; set; }

    public int Amount { get; set; }
}
