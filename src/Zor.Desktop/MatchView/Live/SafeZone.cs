using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>For developers: colours those edges of the picture red from which the camera keeps the ball away.</summary>
public sealed class SafeZone : Control
{
    public SafeZone() => (IsVisible, IsHitTestVisible, Opacity) = (false, false, .5);

    public override void Render(DrawingContext context)
    {
        double side = Bounds.Width * (1 - MatchCameraController.KeptWide) / 2,
            high = Bounds.Height * (1 - MatchCameraController.KeptHigh) / 2;
        var kept = new Rect(Bounds.Size).Deflate(new Thickness(side, high));
        context.DrawGeometry(
            Paint.Neg,
            null,
            new CombinedGeometry(GeometryCombineMode.Exclude, new RectangleGeometry(new Rect(Bounds.Size)), new RectangleGeometry(kept))
        );
    }
}
