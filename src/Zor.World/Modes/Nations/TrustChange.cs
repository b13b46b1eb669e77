namespace Zor.World;

/// <summary>What a match or a tournament has done to the trust of a country's board.</summary>
public sealed class TrustChange
{
    /// <summary>When it was played, or over.</summary>
    public DateTime Date { get; set; }

    /// <summary>The tournament that has ended; 0 for a match.</summary>
    public int Tournament { get; set; }

    /// <summary>In a match by how many rounds less was expected of the opponent, after a tournament by how many the team has beaten its aim.</summary>
    public int Rounds { get; set; }

    public int Amount { get; set; }
}
