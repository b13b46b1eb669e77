namespace Zor.World;

/// <summary>Finds a date in a list that is sorted by date.</summary>
internal static class DateSearch
{
    /// <summary>The place of the first item that is not before a date, or one past the last.</summary>
    /// <param name="near">The last answer. It is tried first, because repeated searches mostly have the same answer.</param>
    public static int FirstFrom<T>(this List<T> items, DateTime date, Func<T, DateTime> dateOf, int near = -1)
    {
        if (
            near >= 0
            && near <= items.Count
            && (near == 0 || dateOf(items[near - 1]) < date)
            && (near == items.Count || dateOf(items[near]) >= date)
        )
            return near;
        int low = 0,
            high = items.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (dateOf(items[middle]) < date)
                low = middle + 1;
            else
                high = middle;
        }
        return low;
    }
}
