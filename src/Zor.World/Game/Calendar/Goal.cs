namespace Zor.World;

/// <summary>A goal; an own goal names the player who put the ball into his own net.</summary>
public sealed class Goal : GameEvent
{
    /// <summary>Open play 0, penalty 1, set piece 2, corner 3, own goal 4.</summary>
    public int type { get; set; }
}
