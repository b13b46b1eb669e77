using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Shows one page at a time. Only the shown page is attached to the window, so a page subscribes to events when it is attached and
/// unsubscribes when it is detached.
/// </summary>
public class PageHost : Panel
{
    private const double Travel = 24,
        Curve = .8;

    public Control? Shown => Children.Count > 0 ? Children[^1] : null;

    /// <summary>Puts a page in the place of the one shown.</summary>
    /// <param name="from">The side that it comes from: -1 left, 1 right, 0 without moving.</param>
    public void Show(Control? page, int from = 0)
    {
        if (page == Shown)
            return;
        Children.Clear();
        if (page == null)
            return;
        Children.Add(page);
        // The page may have been left the last time while it was still coming in.
        (page.Opacity, page.RenderTransform) = (1, null);
        if (from == 0)
            return;
        var shift = new TranslateTransform();
        page.RenderTransform = shift;
        Routines.Current.Animate(
            Motion.Page,
            part => Math.Pow(part, Curve),
            part =>
            {
                page.Opacity = part;
                shift.X = from * Motion.Travel(Travel) * (1 - part);
            },
            page,
            () =>
            {
                page.RenderTransform = null;
                // Focus rings only follow their controls at the next layout, and the movement does not cause one.
                page.InvalidateArrange();
            }
        );
    }
}
