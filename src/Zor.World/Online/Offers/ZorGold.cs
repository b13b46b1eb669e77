namespace Zor.World;

/// <summary>Credits for money.</summary>
public sealed class ZorGold
{
    public int Credits { get; set; }

    public string Price { get; set; } = "";
}
