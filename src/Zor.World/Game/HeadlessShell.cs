using Zor.Core;

namespace Zor.World;

/// <summary>Stands in for the window in tools and tests: messages go to the log, posted actions run at once, and questions are answered with yes.</summary>
public sealed class HeadlessShell : IShell
{
    public void ShowToast(string text, ToastKind kind = ToastKind.News) => Debug.Log("Toast: " + text);

    public void ShowSaveToast() => Debug.Log("Saving");

    public void ShowSaveToastDone() => Debug.Log("Saved");

    public void ShowSaveToastFailed() => Debug.LogWarning("The save failed");

    public void CloseAllModals()
    {
    }

    public void ShowConfirmModal(string title, string text, Action confirmed)
    {
        Debug.Log($"Confirmed: {title}");
        confirmed();
    }

    public void ShowSquadModal(short clubId, int playerId) => Debug.Log($"The squad of club {clubId} with player {playerId}");

    public void Post(Action action) => action();
}
