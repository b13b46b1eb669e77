using System.Diagnostics;

namespace Zor.Tools;

/// <summary>An X server without a real screen.</summary>
public sealed class VirtualScreen : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly Process server;

    /// <exception cref="InvalidOperationException">The server is not installed, or does not start.</exception>
    public VirtualScreen(string size)
    {
        // The server writes the number of its display to its output. Another file could not be passed on to it.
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

    /// <summary>The name of the display, for the environment variable DISPLAY.</summary>
    public string Name { get; }

    public void Dispose()
    {
        if (!server.HasExited)
            server.Kill();
        server.WaitForExit();
        server.Dispose();
    }
}
