using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Everything that decides how one picture looks. Two equal recipes give the same pixels, so a recipe is also the
/// name under which the finished picture is kept.
/// </summary>
public abstract record PictureRecipe
{
    /// <summary>Whether it stands in for a picture that is on its way from a server.</summary>
    internal virtual bool IsWaiting => false;

    /// <summary>Draws into the area from (0, 0) to (width, height), which is transparent before.</summary>
    public abstract void Draw(SKCanvas canvas, float width, float height);
}
