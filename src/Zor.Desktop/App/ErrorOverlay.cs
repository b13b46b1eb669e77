using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Shows diagnostic lines over the running game while there are any.</summary>
public static class ErrorOverlay
{
    public static void Start() => InGameErrorDisp.Instance().TextChanged += text => Dispatcher.UIThread.Post(() => Show(text));

    private static void Show(string text)
    {
        if (Stage.Current is not { } stage)
            return;
        var overlay = stage.Toasts.TryNode("InGameErrorDisplay");
        if (overlay == null)
            stage.Toasts.Children.Add(overlay = Layouts.Create("InGameErrorDisplay"));
        overlay.Node<TextBlock>("Text").Text = text.Trim();
        overlay.IsVisible = text.Trim() != "";
    }
}
