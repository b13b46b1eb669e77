namespace Zor.World;

/// <summary>How a squad changed and what it cost; lives only in memory.</summary>
public sealed class SquadActivity
{
    public int LoanedIn { get; set; }

    public int LoanedOut { get; set; }

    public int LoanComplete { get; set; }

    public int Retired { get; set; }

    public int Respawned { get; set; }

    public int Bought { get; set; }

    public int Sold { get; set; }

    public int FreeOut { get; set; }

    public int FreeIn { get; set; }

    public int Emergency { get; set; }

    /// <summary>Transfer fees received.</summary>
    public long Income { get; set; }

    /// <summary>Transfer fees paid.</summary>
    public long Expend { get; set; }
}
