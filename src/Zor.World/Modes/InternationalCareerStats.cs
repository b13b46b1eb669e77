namespace Zor.World;

/// <summary>What a player has done for his country this year.</summary>
public partial class InternationalCareerStats
{
    public StatContainerList SeasonStats { get; set; } = new();
}
