using Avalonia.Controls;
using Avalonia.Input.Platform;
using Zor.Core;

namespace Zor.Desktop;

/// <summary>Puts texts where other programs can paste them.</summary>
public static class ClipboardExtension
{
    public static void CopyToClipboard(this string str)
    {
        if (Stage.Current is { } stage && TopLevel.GetTopLevel(stage)?.Clipboard is { } clipboard)
            _ = Background.Watch(clipboard.SetTextAsync(str));
        else
            Debug.LogWarning("There is no clipboard to copy to");
    }
}
