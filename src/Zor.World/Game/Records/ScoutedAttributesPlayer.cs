namespace Zor.World;

/// <summary>How far a player has been scouted.</summary>
public sealed class ScoutedAttributesPlayer
{
    public DateTime date { get; set; }

    public float attributeEffect { get; set; }
}
