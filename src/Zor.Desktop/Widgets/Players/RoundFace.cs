using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The face of a person who says something, in a circle with the colour of his club.</summary>
public sealed class RoundFace : Border
{
    public RoundFace(FaceRecipe face, IBrush ground, double size)
    {
        (Width, Height, CornerRadius, ClipToBounds) = (size, size, new CornerRadius(size / 2), true);
        Background = ground;
        VerticalAlignment = VerticalAlignment.Bottom;
        Child = new Picture(face, size);
    }

    /// <summary>The face of the user.</summary>
    public static RoundFace OfUser(double size) => new(Looks.User(), Paint.Club, size);
}
