using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>Tells on macOS whether it is the player who quits, as with Cmd+Q. The toolkit reports a log-out in the same way.</summary>
internal static partial class MacQuit
{
    private const string Runtime = "/usr/lib/libobjc.A.dylib";

    /// <summary>
    /// The key "why?", under which the system gives its reason for a log-out, a restart or a shut-down. When the player quits, there is
    /// none.
    /// </summary>
    private const uint Reason = 0x7768793F;

    /// <summary>
    /// Whether the player is quitting the game; only valid while the window closes. On other systems, only the system itself ends a program
    /// in this way.
    /// </summary>
    public static bool IsByPlayer => OperatingSystem.IsMacOS() && !HasReason();

    private static bool HasReason()
    {
        nint events = Send(GetClass("NSAppleEventManager"), GetName("sharedAppleEventManager"));
        nint quitting = Send(events, GetName("currentAppleEvent"));
        return quitting != 0 && Send(quitting, GetName("attributeDescriptorForKeyword:"), Reason) != 0;
    }

    [LibraryImport(Runtime, EntryPoint = "objc_getClass", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetClass(string name);

    [LibraryImport(Runtime, EntryPoint = "sel_registerName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetName(string name);

    [LibraryImport(Runtime, EntryPoint = "objc_msgSend")]
    private static partial nint Send(nint receiver, nint message);

    [LibraryImport(Runtime, EntryPoint = "objc_msgSend")]
    private static partial nint Send(nint receiver, nint message, uint argument);
}
