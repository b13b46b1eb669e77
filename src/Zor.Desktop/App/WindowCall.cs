using System.IO.Pipes;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Shows the open window to a player who starts the game a second time with the same data folder.</summary>
public static class WindowCall
{
    private const int MostWait = 500;

    /// <summary>Stands for all programs. On Windows, a window may only come to the front if the program in front allows it.</summary>
    private const int AnyProgram = -1;

    /// <summary>
    /// The name of the pipe between the two, one for each data folder. Some systems allow it no more than a few dozen letters.
    /// </summary>
    private static string Name => "Pitchvane-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Folder)))[..16];

    /// <summary>
    /// The data folder's path without links, so that each folder has only one. Outside Linux capitals make no difference, so it is all in
    /// capitals.
    /// </summary>
    private static string Folder => Behind(DataFolder.Root) is var folder && OperatingSystem.IsLinux() ? folder : folder.ToUpperInvariant();

    /// <summary>Brings the window to the front whenever the game is started again, until the game ends.</summary>
    public static void Answer(Window window)
    {
        // The name is taken now, since practice mode moves the data folder into a folder inside the one that is claimed.
        string name = Name;
        _ = Core.Background.Run(Listen);

        async Task Listen()
        {
            while (true)
            {
                using var line = new NamedPipeServerStream(
                    name,
                    PipeDirection.In,
                    1,
                    PipeTransmissionMode.Byte,
                    PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly
                );
                await line.WaitForConnectionAsync();
                Dispatcher.UIThread.Post(() => Show(window));
            }
        }
    }

    /// <summary>Calls the open window. A window that hangs, or belongs to another user of the computer, does not answer.</summary>
    /// <returns>Whether a window has answered.</returns>
    public static bool Make()
    {
        if (OperatingSystem.IsWindows())
            AllowSetForegroundWindow(AnyProgram);
        try
        {
            using var line = new NamedPipeClientStream(".", Name, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            line.Connect(MostWait);
            return true;
        }
        catch (Exception fault) when (fault is TimeoutException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Follows the links in a path, each of which may lead to others.</summary>
    private static string Behind(string path)
    {
        string real = Path.GetPathRoot(path)!;
        foreach (string part in Path.GetRelativePath(real, path).Split(Path.DirectorySeparatorChar))
        {
            real = Path.Combine(real, part);
            if (Directory.ResolveLinkTarget(real, returnFinalTarget: true) is { } target)
                real = Behind(target.FullName);
        }
        return real;
    }

    [DllImport("user32.dll")]
    private static extern bool AllowSetForegroundWindow(int program);

    private static void Show(Window window)
    {
        if (window.WindowState == WindowState.Minimized)
            window.WindowState = Comfort.StateOfWindow;
        window.Activate();
    }
}
