using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The face of somebody who speaks, on the colour of his club.</summary>
public sealed class RoundFace : Border
{
    public RoundFace(FaceRecipe face, IBrush ground, double size)
    {
        (Width, Height, CornerRadius, ClipToBounds) = (size, size, new CornerRadius(size / 2), true);
        Background = ground;
        VerticalAlignment = VerticalAlignment.Bottom;
        Child = new Picture(face, size);
    }

    /// <summary>The user's own.</summary>
    public static RoundFace OfUser(double size) => new(Looks.User(), Paint.Club, size);
}
