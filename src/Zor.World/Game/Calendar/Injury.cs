namespace Zor.World;

/// <summary>An injury in a match.</summary>
public sealed class Injury : GameEvent
{
    /// <summary>Days until the player is fit again.</summary>
    public int length { get; set; }

    public int type { get; set; }
}
