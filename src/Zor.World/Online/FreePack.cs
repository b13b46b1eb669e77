namespace Zor.World;

/// <summary>One of the things that can be in a free pack.</summary>
public sealed class FreePack
{
    /// <summary>How often it is drawn, compared with the others.</summary>
    public int Weight { get; set; }

    public long Credits { get; set; }

    public long Boosts { get; set; }

    /// <summary>The amount before it is scaled to the user's club.</summary>
    public long Cash { get; set; }
}
