namespace Zor.World;

/// <summary>What training has done to one attribute of a player.</summary>
public sealed class PlayerTrainingAttributeReport
{
    public int playerId { get; set; }

    public int attributeId { get; set; }

    public float fullAttributeChange { get; set; }
}
