namespace Zor.World;

/// <summary>How much the scouts know about a player.</summary>
public sealed class ScoutedAttributesPlayer
{
    public DateTime date { get; set; }

    public float attributeEffect { get; set; }
}
