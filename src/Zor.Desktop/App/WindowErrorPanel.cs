using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Asks the player about an error in a dialog, with room for a comment.</summary>
public sealed class WindowErrorPanel : IErrorPanel
{
    public void HideLoading() => Dispatcher.UIThread.Post(() => Stage.Current?.Busy.Children.Clear());

    public void Ask(string fault, Action<string> send, Action cancel) =>
        Dispatcher.UIThread.Post(() =>
        {
            // Errors come in swarms; one question at a time is enough, and the rest is reported without one.
            if (Stage.Current is not { } stage || stage.ModalController.IsModalActive("AutomatedErrorModal"))
            {
                cancel();
                return;
            }
            var answer = cancel;
            var dialog = stage.ModalController.ShowAutomatedErrorModal(
                comment =>
                {
                    answer = () => send(comment);
                    stage.ModalController.CloseModal();
                },
                stage.ModalController.CloseModal,
                fault
            );
            // Escape, a press beside the dialog and the end of the game also close it, and the report is sent all the same.
            dialog.DetachedFromVisualTree += (_, _) => answer();
        });
}
