using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The game's name beside its mark, a weathervane whose arrow points up the pitch.</summary>
public sealed record Wordmark : PictureRecipe
{
    /// <summary>The size of the whole picture; all its parts are in proportion to it.</summary>
    public const double Width = 560,
        Height = 92;

    const double Gap = 22,
        Spacing = -.055 * Height,
        BaseLine = 79;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using (sketch.Place(0, 0, height / Height))
        {
            DrawMark(sketch);
            using var name = Lettering.Outline("Pitchvane", Height, 900, Spacing, out _);
            using (sketch.Place(Height + Gap, BaseLine))
                sketch.Fill(name, Shade.Chalk);
        }
    }

    /// <summary>The mark alone, 92 wide and high.</summary>
    internal static void DrawMark(Sketch sketch)
    {
        sketch.Stroke("M46 14V84M30 84H62", Shade.Chalk, 7);
        sketch.Fill("M6 30H62V38H6Z", Shade.Bib);
        sketch.Fill("M60 16L90 34L60 52Z", Shade.Bib);
        sketch.Fill("M4 20H20V48H4L12 34Z", Shade.Bib);
        sketch.Disc(46, 10, 9, Shade.Chalk);
    }
}
