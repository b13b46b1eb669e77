namespace Zor.World;

/// <summary>All season ids that were started. Other records refer to a season by its place in this list.</summary>
public partial class SeasonIDStringManager
{
    public List<string> seasonIdIndex { get; set; } = [];

    public void AddEntry(string seasonId)
    {
        if (seasonIdIndex.Contains(seasonId))
            return;
        DebugZor.Log($"SeasonIDStringManager - Adding seasonID {seasonId}");
        seasonIdIndex.Add(seasonId);
    }

    /// <summary>The place of a season id; one past the last entry for an id that was never started.</summary>
    public int FindID(string seasonId)
    {
        Debug.Assert(seasonId != "", "A season has no id");
        int place = seasonIdIndex.IndexOf(seasonId);
        return place < 0 ? seasonIdIndex.Count : place;
    }

    public string FindStr(int index)
    {
        Debug.Assert(index < seasonIdIndex.Count, $"There is no season {index}");
        return seasonIdIndex[index];
    }
}
