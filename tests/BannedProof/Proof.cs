namespace BannedProof;

/// <summary>
/// A use of everything that BannedSymbols.txt bans, one a line: a misspelt entry there would ban nothing, without any warning.
/// </summary>
internal static class Proof
{
    private static readonly List<int> list = [];
    private static readonly int[] array = [];
    private static readonly long[] others = [];
    private static readonly Comparer<int> comparer = Comparer<int>.Default;
    private static readonly Array untyped = array;

    internal static void Use(Span<int> span, Span<long> twin)
    {
        // begin
        _ = new Random();
        System.Diagnostics.Debug.WriteLine("");
        list.Sort();
        list.Sort(comparer);
        list.Sort((a, b) => a - b);
        list.Sort(0, 0, comparer);
        _ = list.Slice(0, 0);
        Array.Sort(untyped);
        Array.Sort(untyped, untyped);
        Array.Sort(untyped, untyped, comparer);
        Array.Sort(untyped, untyped, 0, 0);
        Array.Sort(untyped, untyped, 0, 0, comparer);
        Array.Sort(untyped, comparer);
        Array.Sort(untyped, 0, 0);
        Array.Sort(untyped, 0, 0, comparer);
        Array.Sort(array);
        Array.Sort(array, comparer);
        Array.Sort(array, (a, b) => a - b);
        Array.Sort(array, 0, 0);
        Array.Sort(array, 0, 0, comparer);
        Array.Sort(array, others);
        Array.Sort(array, others, comparer);
        Array.Sort(array, others, 0, 0);
        Array.Sort(array, others, 0, 0, comparer);
        span.Sort();
        span.Sort((a, b) => a - b);
        span.Sort(twin);
        span.Sort(twin, (a, b) => a - b);
        span.Sort(comparer);
        span.Sort(twin, comparer);
        _ = list.Shuffle();
        _ = "".GetHashCode();
        _ = string.GetHashCode("".AsSpan());
        _ = string.GetHashCode("".AsSpan(), StringComparison.Ordinal);
        _ = "".GetHashCode(StringComparison.Ordinal);
        _ = Guid.NewGuid();
        _ = Guid.CreateVersion7();
        _ = Guid.CreateVersion7(default);
        _ = Environment.TickCount;
        _ = Environment.TickCount64;
        _ = TimeProvider.System;
        _ = DateTime.Now;
        _ = DateTime.UtcNow;
        _ = DateTime.Today;
        _ = DateTimeOffset.Now;
        _ = DateTimeOffset.UtcNow;
        _ = Zor.Core.Extensions.GetEpochSeconds(default);
        File.Move("", "");
        File.Move("", "", true);
        File.Replace("", "", null);
        File.Replace("", "", null, true);
        File.Delete("");
        _ = File.OpenRead("");
        _ = File.ReadAllBytes("");
        Directory.Move("", "");
        Directory.Delete("", true);
        _ = Avalonia.Media.TextAlignment.Left;
        _ = Avalonia.Media.TextAlignment.Right;
        Avalonia.Media.RenderOptions.SetRequiresFullOpacityHandling(null!, true);
        // end
    }
}
