namespace Zor.World;

/// <summary>The competition in which something was counted.</summary>
public sealed class CompetitionStatsInfo
{
    public CompetitionStatsInfo() { }

    public CompetitionStatsInfo(CompetitionStatsInfo other)
    {
        Type = other.Type;
        Id = other.Id;
    }

    public CompetitionType Type { get; set; }

    public int Id { get; set; }
}
