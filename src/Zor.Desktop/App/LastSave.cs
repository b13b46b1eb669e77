using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Keeps the career when the system ends the game, as at a log-out. Nobody can be asked then, and nobody waits for long.</summary>
public static class LastSave
{
    /// <summary>An hour of the calendar and a save take a second or two, but many times that where everything else ends at once. Nothing is gained by giving up before the system does.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(15);

    /// <summary>Lets the running hour end and saves then. In the middle of a match, and of a career that is not to be kept, the slot stays as it is.</summary>
    public static void Make()
    {
        if (UI.Current is not { } hub || !Save.SaveSlotLoaded)
            return;
        var wait = new DispatcherFrame();
        AppState.IsEnding = true;
        hub.WhenFree(() =>
        {
            if (wait.Continue && UI.CanKeepCareer)
                Save.SaveData(Save.CurrentSlot, showAnimation: false, firstSave: false);
            wait.Continue = false;
        });
        if (wait.Continue)
        {
            // A save on a slow disk takes as long as it takes.
            using var limit = DispatcherTimer.Run(() => wait.Continue = Save.saveInProgress, Patience);
            Dispatcher.UIThread.PushFrame(wait);
        }
        AppState.IsEnding = false;
    }
}
