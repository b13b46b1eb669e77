namespace Zor.World;

/// <summary>The fixture sets of a schedule.</summary>
public sealed class FixtureSetList : SavedList<FixtureSet>
{
    /// <summary>The place of the first set that is not before a date, or one past the last.</summary>
    public int FirstFrom(DateTime date)
    {
        int low = 0, high = Count();
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (this[middle].Date < date)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}
