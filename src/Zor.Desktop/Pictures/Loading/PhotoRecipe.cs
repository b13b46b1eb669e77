using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A picture from a file that the game has not made. The time of the file's last change tells it from an earlier picture in the same place.
/// </summary>
/// <param name="IsCopy">Whether the file is a copy that can be fetched again. If it is damaged, it is deleted.</param>
public sealed record PhotoRecipe(string Path, long Changed, bool IsCopy = false) : PictureRecipe
{
    /// <summary>The radius of round corners, as a part of the shorter side.</summary>
    private const float RoundCorner = .24f;

    /// <summary>The picture in a file; null if there is no such file.</summary>
    public static PhotoRecipe? Of(string path, bool isCopy = false) =>
        path != "" && File.GetLastWriteTimeUtc(path) is { Year: > 1700 } changed ? new(path, changed.Ticks, isCopy) : null;

    /// <summary>Stands for a picture that is being fetched. Something else is drawn until it has come.</summary>
    public static PhotoRecipe Awaited(string path) => new(path, 0);

    internal override bool IsWaiting => Changed == 0;

    /// <summary>Draws the whole picture into the area.</summary>
    public override void Draw(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Min);

    /// <summary>Draws the whole picture into the area.</summary>
    /// <returns>False when the file has gone or can't be read.</returns>
    public bool TryDraw(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Min);

    /// <summary>
    /// Fills the whole area and cuts off what does not fit; faces lose their shoulders first. A picture without a transparent background
    /// gets round corners.
    /// </summary>
    /// <returns>False when the file has gone or can't be read.</returns>
    public bool TryFill(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Max, isPortrait: true);

    /// <summary>
    /// Reads the pixels; null if the file is gone or can't be read. A damaged copy is deleted, so that it is fetched again.
    /// </summary>
    public SKBitmap? Read()
    {
        var pixels = PictureFile.Read(Path);
        if (pixels == null && IsCopy)
            GameFiles.Drop(Path);
        return pixels;
    }

    private bool TryDraw(SKCanvas canvas, float width, float height, Func<float, float, float> choose, bool isPortrait = false)
    {
        using var pixels = Read();
        if (pixels == null)
            return false;
        using var image = SKImage.FromBitmap(pixels);
        float scale = choose(width / image.Width, height / image.Height),
            wide = image.Width * scale,
            high = image.Height * scale,
            left = (width - wide) / 2,
            top = high > height ? -SkyOver(high - height, width) : (height - high) / 2;
        var area = new SKRect(0, 0, width, height);
        canvas.Save();
        canvas.ClipRect(area);
        if (isPortrait && IsSolid(pixels))
        {
            float corner = MathF.Min(width, height) * RoundCorner;
            canvas.ClipRoundRect(new SKRoundRect(area, corner, corner), antialias: true);
        }
        canvas.DrawImage(
            image,
            new SKRect(left, top, left + wide, top + high),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        canvas.Restore();
        return true;
    }

    /// <summary>
    /// How much of a picture is cut off at the top. That is nothing unless the picture is much too high, since the head is further down
    /// then.
    /// </summary>
    private static float SkyOver(float surplus, float width) => MathF.Max(0, surplus - width / 3) * .3f;

    private static bool IsSolid(SKBitmap pixels) =>
        pixels.GetPixel(0, 0).Alpha == byte.MaxValue && pixels.GetPixel(pixels.Width - 1, 0).Alpha == byte.MaxValue;
}
