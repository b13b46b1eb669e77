using Zor.Core;

namespace Zor.World;

/// <summary>Stands in for the window in tools and tests: messages go to the log, posted actions run at once, pages count as shown, and questions are answered with yes.</summary>
public sealed class HeadlessShell : IShell
{
    /// <summary>Raised with the number of each page.</summary>
    public event Action<int>? ScreenChanged;

    /// <summary>Raised with each short message.</summary>
    public event Action<string>? ToastShown;

    public void ShowToast(string text, ToastKind kind = ToastKind.News)
    {
        Debug.Log("Toast: " + text);
        ToastShown?.Invoke(text);
    }

    public void ShowSaveToast() => Debug.Log("Saving");

    public void ShowSaveToastDone() => Debug.Log("Saved");

    public void ShowSaveToastFailed() => Debug.LogWarning("The save failed");

    public void SaveCareer() => Save.SaveData();

    public void ShowLoading(string text) => Debug.Log(text);

    public void HideLoading() { }

    public void CloseAllModals() { }

    public void ShowConfirmModal(string title, string text, Action confirmed, string button, bool isDanger = false)
    {
        Debug.Log($"Confirmed: {title}");
        confirmed();
    }

    public void ShowSquadModal(short clubId, int playerId) => Debug.Log($"The squad of club {clubId} with player {playerId}");

    public void ChangeScreen(int screenId, object? subject = null) => ScreenChanged?.Invoke(screenId);

    public void ShowMatch(SeController match) => match.Finish();

    /// <summary>Answers the dialogs for which the calendar waits.</summary>
    public void ShowModal(GameModal modal, object? subject = null)
    {
        if (modal == GameModal.Experience)
            LevelUpScreen.AwardedXP = true;
        if (modal == GameModal.SquadNumbers)
            TacticsController.HandOutSquadNumbers();
    }

    public void ShowMatchdayPanel(int scheduleIndex) { }

    public void UpdateGameDate() { }

    public void ShowLoadingText(string text) { }

    public void SetLoadingScreenStatus(string text, float progress) => Debug.Log($"{progress:p0} {text}");

    public void Post(Action action) => action();

    public void PostWhenFree(Action action) => action();
}
