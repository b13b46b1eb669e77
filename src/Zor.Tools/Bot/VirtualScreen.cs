using System.Diagnostics;

namespace Zor.Tools;

/// <summary>An X server that shows its picture to nobody.</summary>
public sealed class VirtualScreen : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly Process server;

    /// <exception cref="InvalidOperationException">There is no such server here.</exception>
    public VirtualScreen(string size)
    {
        // The server writes the number of its display to the file that it is given; its output would be closed to others by the runtime.
        var start = new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", size + "x24", "-nolisten", "tcp"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try
        {
            server = Process.Start(start)!;
        }
        catch (System.ComponentModel.Win32Exception)
        {
            throw new InvalidOperationException("There is neither a display nor Xvfb to make one; install the package xvfb.");
        }
        var number = server.StandardOutput.ReadLineAsync();
        _ = server.StandardError.ReadToEndAsync();
        if (!number.Wait(Patience) || number.Result is not { Length: > 0 })
        {
            Dispose();
            throw new InvalidOperationException("The virtual screen did not start.");
        }
        Name = ":" + number.Result;
    }

    /// <summary>What programs are to find in DISPLAY.</summary>
    public string Name { get; }

    public void Dispose()
    {
        if (!server.HasExited)
            server.Kill();
        server.WaitForExit();
        server.Dispose();
    }
}
