using System.Runtime.InteropServices;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>
/// Linux keeps what a thread once had for pictures, and many threads draw: a third of a gigabyte after a month of play. Told to take
/// large pieces one by one, it gives them back, and threads that share their stocks leave fewer gaps in them.
/// </summary>
public static unsafe class SpareMemory
{
    /// <summary>The numbers by which the C library knows these settings.</summary>
    private const int TrimThreshold = -1,
        MmapThreshold = -3,
        MostStocks = -8;

    private const int Large = 256 << 10;

    /// <summary>What stays for small pieces. Otherwise each frame would give its own back and ask for it again.</summary>
    private const int Kept = 16 << 20;

    /// <summary>After half of what may be taken before memory is cleared, the next page would have to wait for that.</summary>
    private const long Much = 16 << 20;

    /// <summary>For so many seconds the answer to a press may move.</summary>
    private const double Answer = .3;

    /// <summary>Stocks stay for good, so this comes before the threads that would begin some.</summary>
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

    /// <summary>Gives back whatever nobody uses now. Everything stands still meanwhile, for up to a tenth of a second.</summary>
    public static void GiveBackAll()
    {
        Pictures.ForgetOldest();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        // Pictures let go of theirs only now.
        GC.WaitForPendingFinalizers();
        if (Find("malloc_trim") is var trim and not 0)
            ((delegate* unmanaged[Cdecl]<nuint, int>)trim)(0);
    }

    /// <summary>Does something that the player waits for, and clears memory while he still does if the page that follows would have to.</summary>
    public static void ClearBehind(Action work)
    {
        long before = GC.GetTotalAllocatedBytes();
        work();
        if (GC.GetTotalAllocatedBytes() - before > Much)
            GC.Collect(0, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>
    /// Has memory cleared whenever the player sees the answer to a press. In all that takes no longer than to do it when much has been taken,
    /// for which some page would keep him waiting.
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
