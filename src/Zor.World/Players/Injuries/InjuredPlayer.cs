namespace Zor.World;

/// <summary>One injury.</summary>
public sealed class InjuredPlayer
{
    public DateTime Start { get; set; }

    /// <summary>The day on which the player is fit again.</summary>
    public DateTime End { get; set; }

    public int Type { get; set; }
}
