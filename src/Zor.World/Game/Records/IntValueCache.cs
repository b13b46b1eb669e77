namespace Zor.World;

/// <summary>A value and the day for which it was computed.</summary>
public sealed class IntValueCache
{
    public DateTime date { get; set; }

    public int value { get; set; }
}
