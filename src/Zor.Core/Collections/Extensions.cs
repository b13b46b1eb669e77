using System.Runtime.InteropServices;

namespace Zor.Core;

/// <summary>Methods for the game's lists, dates, amounts and texts.</summary>
public static partial class Extensions
{
    /// <summary>
    /// Shuffles in place with one draw for each element. No element stays where it was, and two always change places. This must not change,
    /// since a career has to give the same results from the same seed.
    /// </summary>
    public static void Shuffle<T>(this List<T> list) => list.SeededShuffle();

    public static void SeededShuffle<T>(this List<T> list) => Career.Current.Random.Shuffle(CollectionsMarshal.AsSpan(list));

    public static T RandomElement<T>(this IList<T> collection) => collection[Career.Current.Random.Range(0, collection.Count)];

    /// <summary>
    /// A random element. It is chosen by another formula than in <see cref="RandomElement"/>, so the two cannot replace each other.
    /// </summary>
    public static T SelectRandomElement<T>(this List<T> list) => list[Rand.Remainder(Career.Current.Random.GetRand(), list.Count)];

    /// <summary>Takes the first element out of the list.</summary>
    public static T Pop<T>(this List<T> list)
    {
        if (list.Count == 0)
            throw new InvalidOperationException("Trying to pop from an empty list");
        var first = list[0];
        list.RemoveAt(0);
        return first;
    }

    /// <summary>Cuts a range out of the list and returns it.</summary>
    public static List<T> Splice<T>(this List<T> source, int index, int count)
    {
        var cut = source.GetRange(index, count);
        source.RemoveRange(index, count);
        return cut;
    }

    /// <summary>At most count elements from start on; numbers outside the sequence only shorten the answer.</summary>
    public static IEnumerable<T> Slice<T>(this IEnumerable<T> collection, int start, int count) => collection.Skip(start).Take(count);

    /// <summary>The elements whose second index is row.</summary>
    public static IEnumerable<T> SliceRow<T>(this T[,] array, int row)
    {
        for (int i = 0; i < array.GetLength(0); i++)
            yield return array[i, row];
    }
}
