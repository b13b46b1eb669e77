using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Brings the top of a long page into view.</summary>
public static class ScrollExtensions
{
    public static void ScrollToTop(this ScrollViewer scrollRect) => scrollRect.Offset = default;
}
