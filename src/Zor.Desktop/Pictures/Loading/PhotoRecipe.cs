using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture from a file that somebody else has made; the time of its last change keeps it apart from what stood there before.</summary>
/// <param name="IsCopy">Whether it can be fetched again, so that a damaged one goes.</param>
public sealed record PhotoRecipe(string Path, long Changed, bool IsCopy = false) : PictureRecipe
{
    /// <summary>Nothing where there is no such file.</summary>
    public static PhotoRecipe? Of(string path, bool isCopy = false) =>
        path != "" && File.GetLastWriteTimeUtc(path) is { Year: > 1700 } changed ? new(path, changed.Ticks, isCopy) : null;

    /// <summary>Shows all of it.</summary>
    public override void Draw(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Min);

    /// <summary>Shows all of it.</summary>
    /// <returns>False when the file has gone or can't be read.</returns>
    public bool TryDraw(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Min);

    /// <summary>Fills the whole area, and loses what stands over; faces lose their shoulders first.</summary>
    /// <returns>False when the file has gone or can't be read.</returns>
    public bool TryFill(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Max);

    /// <summary>Nothing when the file has gone or can't be read. A copy is then fetched again.</summary>
    public SKBitmap? Read()
    {
        var pixels = PictureFile.Read(Path);
        if (pixels == null && IsCopy)
            GameFiles.Drop(Path);
        return pixels;
    }

    private bool TryDraw(SKCanvas canvas, float width, float height, Func<float, float, float> choose)
    {
        using var pixels = Read();
        if (pixels == null)
            return false;
        using var image = SKImage.FromBitmap(pixels);
        float scale = choose(width / image.Width, height / image.Height),
            wide = image.Width * scale,
            high = image.Height * scale,
            left = (width - wide) / 2,
            top = MathF.Max(0, (height - high) / 2);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, width, height));
        canvas.DrawImage(
            image,
            new SKRect(left, top, left + wide, top + high),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        canvas.Restore();
        return true;
    }
}
