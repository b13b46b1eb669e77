using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The left or the right half of a star, filled in part.</summary>
public class StarHalf : Control
{
    // The icon's star leaves a margin in its square; without it neighbours stand close together.
    private const double Left = 2,
        Wide = Icons.Grid - 2 * Left;

    private double fill;

    public bool IsRight { get; init; }

    /// <summary>From 0 to 1.</summary>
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
