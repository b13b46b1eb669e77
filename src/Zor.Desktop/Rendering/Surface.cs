using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A picture for models. It is drawn anew whenever the graphics card has lost it, and nothing is kept in memory once the card has it.
/// </summary>
public sealed class Surface(Func<SKBitmap> draw)
{
    private IReadOnlyList<SKBitmap>? ready;

    public Surface(PictureRecipe recipe, int width, int height)
        : this(() => Pictures.Draw(recipe, width, height)) { }

    /// <summary>A white pixel, for models that have only a colour.</summary>
    public static Surface White { get; } =
        new(() =>
        {
            var pixel = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Bgra8888, SKAlphaType.Premul));
            pixel.Erase(SKColors.White);
            return pixel;
        });

    public bool IsPrepared => ready != null;

    /// <summary>Draws pictures ahead of time, on any thread, so that the window need not wait for them.</summary>
    public static void Prepare(IReadOnlyList<Surface> surfaces) =>
        Parallel.ForEach(surfaces, surface => surface.ready ??= surface.Develop());

    /// <summary>
    /// The picture, followed by smaller and smaller copies for the distance, with the colours in the order that every card knows. The
    /// caller disposes of them.
    /// </summary>
    public IReadOnlyList<SKBitmap> Draw() => Interlocked.Exchange(ref ready, null) ?? Develop();

    // Makes the smaller copies as well. A processor that does the work of a card would take longer for them.
    private List<SKBitmap> Develop()
    {
        using var pixels = draw();
        var levels = new List<SKBitmap> { Empty(pixels.Width, pixels.Height) };
        if (!pixels.CopyTo(levels[0], SKColorType.Rgba8888))
            throw new InvalidOperationException("a picture could not be turned into a texture");
        while (levels[^1] is { } last && (last.Width > 1 || last.Height > 1))
        {
            var next = Empty(Math.Max(1, last.Width / 2), Math.Max(1, last.Height / 2));
            last.ScalePixels(next, new SKSamplingOptions(SKFilterMode.Linear));
            levels.Add(next);
        }
        return levels;
    }

    private static SKBitmap Empty(int width, int height) => new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
}
