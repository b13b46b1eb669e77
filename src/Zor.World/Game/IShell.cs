namespace Zor.World;

/// <summary>What the world asks of the window. Every call may come from any thread.</summary>
public interface IShell
{
    /// <summary>Shows a short message for a moment.</summary>
    void ShowToast(string text, ToastKind kind = ToastKind.News);

    void ShowSaveToast();

    void ShowSaveToastDone();

    void ShowSaveToastFailed();

    void CloseAllModals();

    /// <summary>Asks before something that cannot be taken back.</summary>
    void ShowConfirmModal(string title, string text, Action confirmed);

    /// <summary>Opens a club's squad with one player chosen.</summary>
    void ShowSquadModal(short clubId, int playerId);

    /// <summary>Runs an action on the window's thread, after what is already waiting there.</summary>
    void Post(Action action);
}
