using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture from a file that somebody else has made; the time of its last change keeps it apart from what stood there before.</summary>
/// <param name="IsCopy">Whether it can be fetched again, so that a damaged one goes.</param>
public sealed record PhotoRecipe(string Path, long Changed, bool IsCopy = false) : PictureRecipe
{
    /// <summary>As a part of the shorter side.</summary>
    private const float RoundCorner = .24f;

    /// <summary>Nothing where there is no such file.</summary>
    public static PhotoRecipe? Of(string path, bool isCopy = false) =>
        path != "" && File.GetLastWriteTimeUtc(path) is { Year: > 1700 } changed ? new(path, changed.Ticks, isCopy) : null;

    /// <summary>For a file that is on its way; whoever shows it draws something else until it is there.</summary>
    public static PhotoRecipe Awaited(string path) => new(path, 0);

    internal override bool IsWaiting => Changed == 0;

    /// <summary>Shows all of it.</summary>
    public override void Draw(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Min);

    /// <summary>Shows all of it.</summary>
    /// <returns>False when the file has gone or can't be read.</returns>
    public bool TryDraw(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Min);

    /// <summary>Fills the whole area, and loses what stands over; faces lose their shoulders first. A picture without a transparent ground gets round corners.</summary>
    /// <returns>False when the file has gone or can't be read.</returns>
    public bool TryFill(SKCanvas canvas, float width, float height) => TryDraw(canvas, width, height, Math.Max, isPortrait: true);

    /// <summary>Nothing when the file has gone or can't be read. A copy is then fetched again.</summary>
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

    /// <summary>How much is cut off at the top. A portrait fills its height; where there is far more of it, the head stands lower.</summary>
    private static float SkyOver(float surplus, float width) => MathF.Max(0, surplus - width / 3) * .3f;

    private static bool IsSolid(SKBitmap pixels) =>
        pixels.GetPixel(0, 0).Alpha == byte.MaxValue && pixels.GetPixel(pixels.Width - 1, 0).Alpha == byte.MaxValue;
}
