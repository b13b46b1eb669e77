using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The door to every drawn picture: give a recipe and a size in pixels, get the bitmap.</summary>
public static class Pictures
{
    /// <summary>The most that all finished pictures may take up.</summary>
    public const long MemoryLimit = 48L << 20;

    /// <summary>As much as a page needs. A worker draws those of the next one in a moment.</summary>
    private const long Newest = 4L << 20;

    private static readonly LeastUsedCache<(PictureRecipe Recipe, int Width, int Height), Bitmap> Kept = new(
        MemoryLimit,
        bitmap => 4L * bitmap.PixelSize.Width * bitmap.PixelSize.Height
    );

    /// <summary>Set by tools that photograph pages: views then draw on the spot, so that no picture is missing from a page.</summary>
    public static bool DrawAtOnce { get; set; }

    /// <summary>Bytes of all drawn pictures kept.</summary>
    public static long Memory => Kept.Size;

    /// <summary>Forgets all but the pictures that were asked for last.</summary>
    public static void ForgetOldest() => Kept.Shrink(Newest);

    /// <summary>Forgets those that stood in for pictures which have come since.</summary>
    public static void ForgetWaiting() => Kept.RemoveWhere((key, _) => key.Recipe.IsWaiting);

    /// <summary>The picture if it is ready, else nothing.</summary>
    public static Bitmap? Ready(PictureRecipe recipe, int width, int height) =>
        Kept.TryGet((recipe, width, height), out var bitmap) ? bitmap : null;

    /// <summary>The picture, drawn now if need be. Lists use <see cref="Picture"/>, which draws on a worker.</summary>
    public static Bitmap Get(PictureRecipe recipe, int width, int height)
    {
        if (Ready(recipe, width, height) is { } ready)
            return ready;
        using var pixels = Draw(recipe, width, height);
        return Kept.Add((recipe, width, height), ToBitmap(pixels));
    }

    /// <summary>The picture, drawn on a worker if need be.</summary>
    public static Task<Bitmap> GetAsync(PictureRecipe recipe, int width, int height) =>
        Ready(recipe, width, height) is { } ready ? Task.FromResult(ready) : Task.Run(() => Get(recipe, width, height));

    /// <summary>Plain pixels, for the 3D scene and for files. Needs no window and no toolkit; the caller disposes of them.</summary>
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
