namespace Zor.World;

/// <summary>A list of player ids for sorting. Each squad has one and fills it again for every caller.</summary>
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

    /// <summary>Sorts the list. Equal players stay in the order of the squad.</summary>
    public List<int> Sort(Comparison<int> comparison)
    {
        ids.StableSort(comparison);
        return ids;
    }
}
