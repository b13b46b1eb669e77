using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Brings what the world says to the window, from whichever thread it comes.</summary>
public sealed class WindowShell : IShell
{
    public void ShowToast(string text, ToastKind kind = ToastKind.News) => Post(() => ToastController.Instance.ShowToast(text, kind));

    public void ShowSaveToast() => Post(() => ToastController.Instance.ShowSaveToast());

    public void ShowSaveToastDone() => Post(() => ToastController.Instance.ShowSaveToastDone());

    public void ShowSaveToastFailed() => Post(() => ToastController.Instance.ShowSaveToastFailed());

    public void CloseAllModals() => Post(() => ModalController.Instance.CloseAllModals());

    public void ShowConfirmModal(string title, string text, Action confirmed) => Post(() => ModalController.Instance.ShowConfirmModal(title, text, confirmed));

    public void ShowSquadModal(short clubId, int playerId) => Post(() => SquadModal.Show(clubId, playerId));

    public void Post(Action action) => Dispatcher.UIThread.Post(action);
}
