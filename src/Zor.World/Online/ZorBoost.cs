namespace Zor.World;

/// <summary>Boosts for credits.</summary>
public sealed class ZorBoost
{
    public int Boosts { get; set; }

    public int Cost { get; set; }
}
