namespace Zor.World;

/// <summary>Boosts and club money together, for credits.</summary>
public sealed class ZorBundle
{
    /// <summary>Before it is scaled to the user's club.</summary>
    public long Cash { get; set; }

    public int Boosts { get; set; }

    public int Cost { get; set; }
}
