namespace Zor.World;

/// <summary>Club ids in an order, each of them once.</summary>
public sealed class ClubIdList
{
    public List<short> List { get; set; } = [];

    public int Count => List.Count;

    public short this[int i] => List[i];

    /// <summary>Whether the club was not there yet.</summary>
    public bool Add(short clubId)
    {
        if (List.Contains(clubId))
            return false;
        List.Add(clubId);
        return true;
    }

    public void AddRange(IEnumerable<short> clubIds)
    {
        foreach (short id in clubIds)
            Add(id);
    }

    public bool Remove(short clubId) => List.Remove(clubId);

    public bool Contains(short clubId) => List.Contains(clubId);

    public void Clear() => List.Clear();

    public Club ClubData(int idx) => Game.GetInstance().g_ClubData[List[idx]];

    public void Shuffle() => List.Shuffle();
}
