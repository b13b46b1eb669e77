namespace Zor.Desktop;

/// <summary>Tries something out on a copy of the open career while a sign covers the window, and then reopens the original.</summary>
public static class TrialRun
{
    public static async Task OnACopy(Action trial, string reason, Action finished)
    {
        bool isDone = false;
        await UI.GetInstance().Work(() => isDone = Save.OnACopy(trial), reason);
        // The career has been loaded anew, so pages that refer to the old objects are replaced.
        OpenCareer.Show().ChangeScreen(Constants.DEBUG_TOOLS_PANEL);
        if (isDone)
            finished();
        else
            Helpers.ShowToast("The career could not be copied", ToastKind.Bad);
    }
}
