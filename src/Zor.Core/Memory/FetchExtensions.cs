using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Zor.Core;

/// <summary>Brings records out of memory side by side.</summary>
/// <remarks>
/// The records of a squad lie far apart. A long loop over them waits for one after the other, and that takes longer than all
/// the rest of its work; a short one ahead of it asks for many at once.
/// </remarks>
public static class FetchExtensions
{
    /// <param name="read">Reads a little of each part of a record that will be needed.</param>
    /// <returns>A mixture of all, for which nobody asks: the compiler leaves out what leads to nothing.</returns>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static int Fetch<T>(this List<T> records, Func<T, int> read)
    {
        int mixture = 0;
        foreach (var record in CollectionsMarshal.AsSpan(records))
            mixture ^= read(record);
        return mixture;
    }
}
