using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Everything that decides how one picture looks. Equal recipes give the same pixels, so finished pictures are stored under their recipes.
/// </summary>
public abstract record PictureRecipe
{
    /// <summary>Whether the picture stands in for one that is being fetched from a server.</summary>
    internal virtual bool IsWaiting => false;

    /// <summary>Draws the picture into the area from (0, 0) to (width, height), which is transparent at first.</summary>
    public abstract void Draw(SKCanvas canvas, float width, float height);
}
