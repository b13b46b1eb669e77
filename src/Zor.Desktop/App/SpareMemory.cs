using System.Runtime.InteropServices;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>
/// Gives unused memory back. On Linux, each thread keeps the memory that it once used for pictures, and many threads draw: that makes a
/// third of a gigabyte after a month of play. With the settings made here, large pieces go back to the system at once, and the threads
/// share their stocks of memory, which leaves fewer gaps.
/// </summary>
public static unsafe class SpareMemory
{
    /// <summary>The numbers by which the C library knows these settings.</summary>
    private const int TrimThreshold = -1,
        MmapThreshold = -3,
        MostStocks = -8;

    private const int Large = 256 << 10;

    /// <summary>
    /// Free bytes that the game keeps for small pieces. Otherwise it would give them back and ask for them again with each frame.
    /// </summary>
    private const int Kept = 16 << 20;

    /// <summary>
    /// After an action that takes more bytes than this, memory is cleared at once. It is half of what the runtime lets the game take before
    /// it clears memory by itself, which would then hold up the next page.
    /// </summary>
    private const long Much = 16 << 20;

    /// <summary>Seconds for which the answer to a press may still be moving on the screen.</summary>
    private const double Answer = .3;

    /// <summary>
    /// Makes the settings. Must be called before the game starts its threads, since their stocks of memory stay for good.
    /// </summary>
    public static void Limit()
    {
        nint set = Find("mallopt");
        if (set == 0)
            return;
        var setting = (delegate* unmanaged[Cdecl]<int, int, int>)set;
        setting(MostStocks, 2);
        setting(MmapThreshold, Large);
        setting(TrimThreshold, Kept);
    }

    /// <summary>Gives back all unused memory. The game stands still meanwhile, for up to a tenth of a second.</summary>
    public static void GiveBackAll()
    {
        Pictures.ForgetOldest();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Pictures only let go of their memory in their finalizers.
        GC.WaitForPendingFinalizers();
        if (Find("malloc_trim") is var trim and not 0)
            ((delegate* unmanaged[Cdecl]<nuint, int>)trim)(0);
    }

    /// <summary>
    /// Does something that the player waits for. If it takes much memory, clears memory during the same wait, not during that for the next
    /// page.
    /// </summary>
    public static void ClearBehind(Action work)
    {
        long before = GC.GetTotalAllocatedBytes();
        work();
        if (GC.GetTotalAllocatedBytes() - before > Much)
            GC.Collect(0, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>
    /// Clears memory after each press, while the player looks at the answer. In all, that takes no longer than clearing much at once, which
    /// would keep him waiting for some page.
    /// </summary>
    public static void ClearAfterPresses(Interactive stage)
    {
        Routine? due = null;
        foreach (var sign in (RoutedEvent[])[InputElement.PointerReleasedEvent, InputElement.KeyUpEvent])
            stage.AddHandler(
                sign,
                (object? _, RoutedEventArgs _) =>
                {
                    due?.Stop();
                    due = Routines.Current.After(Answer, () => GC.Collect(0, GCCollectionMode.Forced, blocking: false));
                },
                RoutingStrategies.Tunnel
            );
    }

    private static nint Find(string function) =>
        OperatingSystem.IsLinux()
        && NativeLibrary.TryLoad("libc.so.6", out nint library)
        && NativeLibrary.TryGetExport(library, function, out nint found)
            ? found
            : 0;
}
