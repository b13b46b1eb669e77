namespace Zor.World;

/// <summary>The competition in which something was counted.</summary>
public sealed class CompetitionStatsInfo
{
    public CompetitionType Type { get; set; }

    public int Id { get; set; }
}
