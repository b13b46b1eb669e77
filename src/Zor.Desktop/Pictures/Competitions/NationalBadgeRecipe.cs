using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The badge of a national team: round, in the two main colours of the flag, with the country's letters.</summary>
public sealed record NationalBadgeRecipe(string Code) : PictureRecipe
{
    private const float SmallSize = 30;

    /// <summary>A badge from a file, which replaces the drawn one.</summary>
    public PhotoRecipe? Photo { get; init; }

    internal override bool IsWaiting => Photo?.IsWaiting == true;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Photo?.TryDraw(canvas, width, height) == true)
            return;
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, 100, 100, width, height);
        var (first, second) = FlagBook.MainColours(Code) ?? (Shade.Of(null), Shade.Chalk);
        var ink = Shade.Contrast(Shade.Chalk, first) >= 2.4 ? Shade.Chalk : Shade.Ink;
        sketch.Disc(50, 50, 49, Shade.Contrast(second, Shade.Panel) > 2.2 ? second : Shade.Chalk);
        sketch.Disc(50, 50, 43, first);
        if (Math.Min(width, height) < SmallSize)
        {
            sketch.Centred(CountryData.LettersOf(Code), 50, 64, 38, 900, ink, -1, widest: 78);
            return;
        }
        sketch.Ring(50, 50, 38, second, 1.6, .8);
        sketch.Centred(CountryData.LettersOf(Code), 50, 52, 30, 900, ink, -.5, widest: 62);
        // The flag itself as a small shield below the letters.
        using var shield = sketch.Clip("M35 59H65V69Q65 80 50 86Q35 80 35 69Z");
        canvas.Translate(28, 59);
        FlagBook.Draw(Code, canvas, 44, 29);
    }
}
