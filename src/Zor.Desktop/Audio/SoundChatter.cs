using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>Keeps Linux' sound libraries from filling the terminal on machines without a sound card or sound server.</summary>
internal static unsafe class SoundChatter
{
    public static void Silence()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var setAlsa = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)Find(
            "libasound.so.2",
            "snd_lib_error_set_handler"
        );
        if (setAlsa != null)
            _ = setAlsa(&Ignore);
        var setJack = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, void>, void>)Find(
            "libjack.so.0",
            "jack_set_error_function"
        );
        if (setJack != null)
            setJack(&Ignore);
    }

    private static nint Find(string library, string function) =>
        NativeLibrary.TryLoad(library, out nint loaded) && NativeLibrary.TryGetExport(loaded, function, out nint found) ? found : 0;

    // The library passes more arguments than these; a function may ignore the rest.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* format) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* message) { }
}
