namespace Zor.World;

/// <summary>Club money for credits.</summary>
public sealed class ZorCash
{
    /// <summary>The amount before it is scaled to the user's club.</summary>
    public long Cash { get; set; }

    public int Cost { get; set; }
}
