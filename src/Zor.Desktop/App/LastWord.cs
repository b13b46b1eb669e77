using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>Tells why there is no game when no window of the game can.</summary>
internal static partial class LastWord
{
    /// <summary>On Windows a program with windows has no console, and would end without a word.</summary>
    public static void Say(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, text, "Pitchvane", 0);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
