using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture for models. It is drawn anew whenever the graphics card has lost it, and nothing is kept in memory in between.</summary>
public sealed class Surface(Func<SKBitmap> draw)
{
    public Surface(PictureRecipe recipe, int width, int height)
        : this(() => Pictures.Draw(recipe, width, height)) { }

    /// <summary>For models that have only a colour.</summary>
    public static Surface White { get; } =
        new(() =>
        {
            var pixel = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Bgra8888, SKAlphaType.Premul));
            pixel.Erase(SKColors.White);
            return pixel;
        });

    public SKBitmap Draw() => draw();
}
