namespace Zor.World;

/// <summary>What a player has done this season and this month.</summary>
public partial class PlayerCareerStats
{
    public StatContainerList SeasonStats { get; set; } = new();

    public StatContainerList LatestMonthStats { get; set; } = new();
}
