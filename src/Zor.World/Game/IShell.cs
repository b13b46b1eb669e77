namespace Zor.World;

/// <summary>What the world asks of the window. Every call may come from any thread.</summary>
public interface IShell
{
    /// <summary>Shows a short message for a moment.</summary>
    void ShowToast(string text, ToastKind kind = ToastKind.News);

    void ShowSaveToast();

    void ShowSaveToastDone();

    void ShowSaveToastFailed();

    /// <summary>Runs an action on the window's thread, after what is already waiting there.</summary>
    void Post(Action action);
}
