using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>
/// Linux keeps what a thread once had for pictures, and many threads draw: a third of a gigabyte after a month of play. Told to take
/// large pieces one by one, it gives them back.
/// </summary>
static unsafe class NativeMemory
{
    /// <summary>The number by which the C library knows this setting.</summary>
    private const int MmapThreshold = -3;

    private const int Large = 256 << 10;

    public static void GiveBackPictures()
    {
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libc.so.6", out nint library)
            && NativeLibrary.TryGetExport(library, "mallopt", out nint set)
        )
            ((delegate* unmanaged[Cdecl]<int, int, int>)set)(MmapThreshold, Large);
    }
}
