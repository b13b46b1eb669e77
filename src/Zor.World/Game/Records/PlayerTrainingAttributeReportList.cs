namespace Zor.World;

/// <summary>What training has done to a player.</summary>
public sealed class PlayerTrainingAttributeReportList
{
    public List<PlayerTrainingAttributeReport> list { get; set; } = [];
}
