using System.Runtime.InteropServices;

namespace Zor.Core;

/// <summary>Sorts a list in place. Elements that compare as equal stay in their order.</summary>
public static class StableSortExtensions
{
    /// <summary>Up to this length, inserting one element after the other is faster than splitting the list.</summary>
    private const int Short = 12;

    public static void StableSort<T>(this List<T> list, Comparison<T> comparison) => Sort(CollectionsMarshal.AsSpan(list), comparison);

    public static void StableSort<T>(this T[] array, Comparison<T> comparison) => Sort(array, comparison);

    private static void Sort<T>(Span<T> items, Comparison<T> comparison) =>
        Merge(items, items.Length > Short ? new T[items.Length / 2] : [], 0, items.Length, comparison);

    private static void Merge<T>(Span<T> items, T[] scratch, int from, int to, Comparison<T> comparison)
    {
        if (to - from <= Short)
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
        items[from..middle].CopyTo(scratch);
        int left = 0,
            right = middle;
        for (int k = from; k < to; k++)
        {
            if (left < middle - from && (right >= to || comparison(scratch[left], items[right]) <= 0))
                items[k] = scratch[left++];
            else
                items[k] = items[right++];
        }
    }
}
