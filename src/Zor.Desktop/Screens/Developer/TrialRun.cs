namespace Zor.Desktop;

/// <summary>Tries something out on a copy of the open career, behind a sign, and opens the career again as it was.</summary>
public static class TrialRun
{
    public static async Task OnACopy(Action trial, string reason, Action finished)
    {
        bool isDone = false;
        await UI.GetInstance().Work(() => isDone = Save.OnACopy(trial), reason);
        // All pages held on to the career that has been put back.
        OpenCareer.Show().ChangeScreen(Constants.DEBUG_TOOLS_PANEL);
        if (isDone)
            finished();
        else
            Helpers.ShowToast("The career could not be copied", ToastKind.Bad);
    }
}
