using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Zor.Core;

/// <summary>Loads many records from memory at the same time.</summary>
/// <remarks>
/// The players of a squad are spread all over the memory. A long loop over them would wait for each one, which takes longer than its own
/// work. A short loop before it lets the processor load many at once.
/// </remarks>
public static class FetchExtensions
{
    /// <param name="read">Reads a little of each part of a record that will be needed.</param>
    /// <returns>A value that nobody needs. Without a result the compiler would remove the loop.</returns>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static int Fetch<T>(this List<T> records, Func<T, int> read)
    {
        int mixture = 0;
        foreach (var record in CollectionsMarshal.AsSpan(records))
            mixture ^= read(record);
        return mixture;
    }
}
