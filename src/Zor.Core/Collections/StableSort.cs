namespace Zor.Core;

/// <summary>Sorts a list in place and keeps ties in their order, whatever the comparison answers.</summary>
public static class StableSortExtensions
{
    public static void StableSort<T>(this List<T> list, Comparison<T> comparison)
    {
        if (list.Count < 2)
            return;
        var items = list.ToArray();
        Merge(items, new T[items.Length], 0, items.Length, comparison);
        for (int i = 0; i < items.Length; i++)
            list[i] = items[i];
    }

    public static void StableSort<T>(this T[] array, Comparison<T> comparison)
    {
        if (array.Length > 1)
            Merge(array, new T[array.Length], 0, array.Length, comparison);
    }

    private static void Merge<T>(T[] items, T[] scratch, int from, int to, Comparison<T> comparison)
    {
        if (to - from <= 12)
        {
            for (int i = from + 1; i < to; i++)
            {
                var item = items[i];
                int j = i - 1;
                for (; j >= from && comparison(items[j], item) > 0; j--)
                    items[j + 1] = items[j];
                items[j + 1] = item;
            }
            return;
        }
        int middle = (from + to) / 2;
        Merge(items, scratch, from, middle, comparison);
        Merge(items, scratch, middle, to, comparison);
        if (comparison(items[middle - 1], items[middle]) <= 0)
            return;
        items.AsSpan(from, middle - from).CopyTo(scratch.AsSpan(from));
        int left = from,
            right = middle;
        for (int k = from; k < to; k++)
        {
            if (left < middle && (right >= to || comparison(scratch[left], items[right]) <= 0))
                items[k] = scratch[left++];
            else
                items[k] = items[right++];
        }
    }
}
