using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The left or right half of a star, which can be filled in part.</summary>
public class StarHalf : Control
{
    // Cuts off the margin that the icon's star has in its square, so that neighbouring stars stand close together.
    private const double Left = 2,
        Wide = Icons.Grid - 2 * Left;

    private double fill;

    public bool IsRight { get; init; }

    /// <summary>How much of the half is filled, from 0 to 1.</summary>
    public double FillAmount
    {
        get => fill;
        set
        {
            fill = value;
            InvalidateVisual();
        }
    }

    public override void Render(DrawingContext context)
    {
        if (Icons.Outline("star_full") is not { } star)
            return;
        double scale = Bounds.Height / Wide;
        using var half = context.PushClip(new Rect(Bounds.Size));
        var place =
            Matrix.CreateTranslation(-Left, -Left)
            * Matrix.CreateScale(scale, scale)
            * Matrix.CreateTranslation(IsRight ? -Bounds.Width : 0, 0);
        using (context.PushTransform(place))
            context.DrawGeometry(Paint.Hollow, null, star);
        using (context.PushClip(new Rect(0, 0, Bounds.Width * FillAmount, Bounds.Height)))
        using (context.PushTransform(place))
            context.DrawGeometry(Paint.Gold, null, star);
    }
}
