using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shows one page at a time. A page is attached while it is shown and detached while it is not, and subscribes and lets go accordingly.</summary>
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
        if (page is not GameFrame)
            Motion.FadeWhole(page);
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
                // Rings round its parts are drawn anew with the next layout, and moving is none.
                page.InvalidateArrange();
            }
        );
    }
}
