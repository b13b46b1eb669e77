using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Brings either end of a long page into view.</summary>
public static class ScrollExtensions
{
    public static void ScrollToTop(this ScrollViewer scrollRect) => scrollRect.Offset = default;
}
