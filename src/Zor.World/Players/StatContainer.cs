namespace Zor.World;

/// <summary>A player's counters for one club and one competition.</summary>
public partial class StatContainer
{
    public int[] Stats { get; set; } = new int[(int)StatType.Max];

    public CompetitionStatsInfo CompetitionStatsInfo { get; set; } = new();

    public short ClubId { get; set; }
}
