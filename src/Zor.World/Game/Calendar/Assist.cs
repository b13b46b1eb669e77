namespace Zor.World;

/// <summary>The pass before a goal.</summary>
public sealed class Assist : GameEvent
{
    /// <summary>Open play 0, set piece 1, corner 2.</summary>
    public int type { get; set; }
}
