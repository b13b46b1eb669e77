using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Asks the player about an error in a dialog, with room for a comment.</summary>
public sealed class WindowErrorPanel : IErrorPanel
{
    public void HideLoading() => Dispatcher.UIThread.Post(() => Stage.Current?.Busy.Children.Clear());

    public void Ask(Action<string> send, Action cancel) => Dispatcher.UIThread.Post(() =>
    {
        // Errors come in swarms; one question at a time is enough, and the rest is reported without one.
        if (Stage.Current is not { } stage || stage.ModalController.IsModalActive("AutomatedErrorModal"))
        {
            cancel();
            return;
        }
        stage.ModalController.ShowAutomatedErrorModal(comment => Close(() => send(comment)), () => Close(cancel));
    });

    private static void Close(Action then)
    {
        ModalController.Instance.CloseModal();
        then();
    }
}
