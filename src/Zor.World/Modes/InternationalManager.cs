namespace Zor.World;

/// <summary>A manager of a national team.</summary>
public sealed class InternationalManager
{
    public int ManagerID { get; set; }

    /// <summary>The team's country.</summary>
    public int TeamID { get; set; }

    public ManagerStatus Status { get; set; }

    public int GamesInTrouble { get; set; }

    public int BoardConfidence { get; set; } = 50;
}
