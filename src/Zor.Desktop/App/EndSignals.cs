using System.Runtime.InteropServices;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Saves the career and closes the window when the system ends the game, as at a log-out.</summary>
public sealed class EndSignals : IDisposable
{
    private readonly ClassicDesktopStyleApplicationLifetime lifetime;
    private readonly PosixSignalRegistration[] heard;

    public EndSignals(ClassicDesktopStyleApplicationLifetime lifetime)
    {
        this.lifetime = lifetime;
        heard =
        [
            .. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal =>
                PosixSignalRegistration.Create(signal, Close)
            ),
        ];
    }

    public void Dispose() => Array.ForEach(heard, signal => signal.Dispose());

    private void Close(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Dispatcher.UIThread.Post(() =>
        {
            LastSave.Make();
            lifetime.Shutdown();
        });
        // A window that hangs is ended, too, but never in the middle of a save, however long the save takes.
        _ = Core.Background.Run(async () =>
        {
            do await Task.Delay(2 * LastSave.Patience);
            while (Save.saveInProgress);
            Environment.Exit(ExitCodes.Findings);
        });
    }
}
