using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A letter in the middle of a coloured square. Both are a single control, since a table shows a hundred of them.</summary>
public sealed class FormMark : TextBlock
{
    private const float Corners = 4;

    // Always from left to right. Otherwise, the letter would begin at the other edge of the square. Arabic letters may reach out of the
    // square.
    public FormMark() => (FlowDirection, ClipToBounds) = (FlowDirection.LeftToRight, false);

    /// <summary>The colour of the square.</summary>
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
        // The letter is placed on whole pixels, as the toolkit does with other texts.
        double left = (Bounds.Width - Math.Ceiling(TextLayout.Width)) / 2,
            top = (Bounds.Height - Math.Ceiling(TextLayout.Height)) / 2;
        base.RenderTextLayout(context, new Point(Whole(left), Whole(top)));
    }

    private static double Whole(double place) => LayoutHelper.RoundLayoutValue(place, 1);
}
