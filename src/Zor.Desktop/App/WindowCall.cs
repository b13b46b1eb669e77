using System.IO.Pipes;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Whoever starts the game a second time on one data folder is taken to the window that is open.</summary>
public static class WindowCall
{
    private const int MostWait = 500;

    /// <summary>Windows lets nobody come to the front by himself, unless the program in front allows it.</summary>
    private const int AnyProgram = -1;

    /// <summary>One for each folder. Some systems allow it no more than a few dozen letters.</summary>
    private static string Name => "Pitchvane-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Folder)))[..16];

    /// <summary>Outside Linux, a folder stays the same however its letters are typed.</summary>
    private static string Folder => OperatingSystem.IsLinux() ? DataFolder.Root : DataFolder.Root.ToUpperInvariant();

    /// <summary>Brings the window to the front whenever it is called, until the game ends.</summary>
    public static void Answer(Window window)
    {
        // The practice store has a folder of its own inside the one that is claimed.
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

    /// <summary>Calls the open window. One that hangs, or belongs to somebody else, does not answer.</summary>
    public static void Make()
    {
        if (OperatingSystem.IsWindows())
            AllowSetForegroundWindow(AnyProgram);
        try
        {
            using var line = new NamedPipeClientStream(".", Name, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            line.Connect(MostWait);
        }
        catch (Exception fault) when (fault is TimeoutException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The open window does not answer: {fault.Message}");
        }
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
