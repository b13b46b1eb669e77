using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Saves the career when the system ends the game, as at a log-out. There is no time then to ask the player.</summary>
public static class LastSave
{
    /// <summary>
    /// How long the save may keep the game open. An hour of the calendar and a save take a second or two, but many times that while all
    /// other programs end as well. Giving up before the system does gains nothing.
    /// </summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(15);

    /// <summary>
    /// Lets the running hour of the calendar end, then saves. During a match, or if the career is not to be kept, the slot stays as it is.
    /// </summary>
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
            // After the time limit, the game only waits for a save that has already begun, however slow the disk is.
            using var limit = DispatcherTimer.Run(() => wait.Continue = Save.saveInProgress, Patience);
            Dispatcher.UIThread.PushFrame(wait);
        }
        AppState.IsEnding = false;
    }
}
