namespace Zor.World;

/// <summary>A scratch list of player ids that its squad fills anew for everybody who asks.</summary>
public sealed class SortableClubPlayerList
{
    private readonly List<int> ids = [];

    public int Count => ids.Count;

    public int this[int key]
    {
        get => ids[key];
        set => ids[key] = value;
    }

    public void Add(int Value) => ids.Add(Value);

    public void Clear() => ids.Clear();

    public int IndexOf(int playerId) => ids.IndexOf(playerId);

    /// <summary>Equal players keep the order of the squad.</summary>
    public List<int> Sort(Comparison<int> comparison)
    {
        ids.StableSort(comparison);
        return ids;
    }
}
