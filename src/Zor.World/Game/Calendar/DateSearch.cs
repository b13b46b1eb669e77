namespace Zor.World;

/// <summary>Finds a moment in what stands in the order of its dates.</summary>
internal static class DateSearch
{
    /// <summary>The place of the first item that is not before a date, or one past the last.</summary>
    public static int FirstFrom<T>(this List<T> items, DateTime date, Func<T, DateTime> dateOf)
    {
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
