namespace Zor.World;

/// <summary>The bans of one player.</summary>
public sealed class MatchBanHistoryArray
{
    public MatchBanHistory[] Array { get; set; } = [];

    public MatchBanHistory this[int index]
    {
        get => Array[index];
        set => Array[index] = value;
    }

    public int Length => Array.Length;

    public bool Contains(MatchBanHistory item) => Array.Contains(item);
}
