using System.Runtime.InteropServices;

namespace Zor.Desktop;

/// <summary>Tells the player why the game does not start when no window can open.</summary>
internal static partial class LastWord
{
    /// <summary>On Windows the game has no console, so a message box shows the text there.</summary>
    public static void Say(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, text, "Pitchvane", 0);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
