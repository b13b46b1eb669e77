using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Owns the two messages that pass by themselves: the toast and the save indicator.</summary>
public sealed class ToastController
{
    public ToastController(Panel layer)
    {
        layer.Children.Add(toast);
        layer.Children.Add(saveToast);
    }

    public static ToastController Instance =>
        Stage.Current?.ToastController ?? throw new InvalidOperationException("No window is open that could show a message");

    public Toast toast { get; } = new();

    public SaveToast saveToast { get; } = new();

    /// <summary>Whether the user can read now why the calendar has stopped.</summary>
    public bool IsStopTold => toast is { toastShowing: true, Kind: ToastKind.Stop };

    public void ShowToast(string text, ToastKind kind = ToastKind.News) => toast.ShowToast(text, kind);

    public void ShowSaveToast() => saveToast.ShowSaveToast();

    public void ShowSaveToastDone() => saveToast.ShowDoneSaving(true);

    public void ShowSaveToastFailed() => saveToast.ShowDoneSaving(false);
}
