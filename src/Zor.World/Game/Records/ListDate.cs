namespace Zor.World;

/// <summary>A saved list of dates.</summary>
public sealed class ListDate : SavedList<DateTime>
{
    public DateTime Last() => List[^1];
}
