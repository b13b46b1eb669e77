using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Gives the bitmap for a recipe and a size in pixels. All drawn pictures come from here.</summary>
public static class Pictures
{
    /// <summary>The most bytes that all finished pictures together may take.</summary>
    public const long MemoryLimit = 48L << 20;

    /// <summary>The bytes of pictures that a page needs. A worker draws those of another page in a moment.</summary>
    private const long Newest = 4L << 20;

    private static readonly LeastUsedCache<(PictureRecipe Recipe, int Width, int Height), Bitmap> Kept = new(
        MemoryLimit,
        bitmap => 4L * bitmap.PixelSize.Width * bitmap.PixelSize.Height
    );

    /// <summary>Set by tools that take pictures of pages. Controls then draw at once, so that no picture is missing.</summary>
    public static bool DrawAtOnce { get; set; }

    /// <summary>The bytes of all finished pictures that are kept.</summary>
    public static long Memory => Kept.Size;

    /// <summary>Drops all pictures but the ones that were used last.</summary>
    public static void ForgetOldest() => Kept.Shrink(Newest);

    /// <summary>Drops the pictures that stood in for others which have come since.</summary>
    public static void ForgetWaiting() => Kept.RemoveWhere((key, _) => key.Recipe.IsWaiting);

    /// <summary>The finished picture; null if it has not been drawn.</summary>
    public static Bitmap? Ready(PictureRecipe recipe, int width, int height) =>
        Kept.TryGet((recipe, width, height), out var bitmap) ? bitmap : null;

    /// <summary>The picture, which is drawn now if necessary. Lists use <see cref="Picture"/>, which lets a worker draw.</summary>
    public static Bitmap Get(PictureRecipe recipe, int width, int height)
    {
        if (Ready(recipe, width, height) is { } ready)
            return ready;
        using var pixels = Draw(recipe, width, height);
        return Kept.Add((recipe, width, height), ToBitmap(pixels));
    }

    /// <summary>The picture, which a worker draws if necessary.</summary>
    public static Task<Bitmap> GetAsync(PictureRecipe recipe, int width, int height) =>
        Ready(recipe, width, height) is { } ready ? Task.FromResult(ready) : Task.Run(() => Get(recipe, width, height));

    /// <summary>
    /// Draws a picture as plain pixels, for the 3D scene and for files. This works without a window or the toolkit. The caller disposes of
    /// the pixels.
    /// </summary>
    public static SKBitmap Draw(PictureRecipe recipe, int width, int height)
    {
        var pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        recipe.Draw(canvas, width, height);
        canvas.Flush();
        return pixels;
    }

    public static Bitmap ToBitmap(SKBitmap pixels) =>
        new(
            PixelFormat.Bgra8888,
            AlphaFormat.Premul,
            pixels.GetPixels(),
            new PixelSize(pixels.Width, pixels.Height),
            new Vector(96, 96),
            pixels.RowBytes
        );
}
