using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A letter in the middle of a coloured square. It is one control, since a table shows a hundred of them.</summary>
public sealed class FormMark : TextBlock
{
    private const float Corners = 4;

    // In a line that runs from right to left the letter would begin at the square's other edge.
    // The tail of an Arabic letter hangs over the square.
    public FormMark() => (FlowDirection, ClipToBounds) = (FlowDirection.LeftToRight, false);

    /// <summary>The square's colour.</summary>
    public IBrush? Ground
    {
        get;
        set
        {
            field = value;
            InvalidateVisual();
        }
    }

    protected override void RenderTextLayout(DrawingContext context, Point origin)
    {
        context.DrawRectangle(Ground, null, new Rect(Bounds.Size), Corners, Corners);
        // On whole pixels, where a text of its own would stand.
        double left = (Bounds.Width - Math.Ceiling(TextLayout.Width)) / 2,
            top = (Bounds.Height - Math.Ceiling(TextLayout.Height)) / 2;
        base.RenderTextLayout(context, new Point(Whole(left), Whole(top)));
    }

    private static double Whole(double place) => LayoutHelper.RoundLayoutValue(place, 1);
}
