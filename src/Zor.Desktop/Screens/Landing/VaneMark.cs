using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The game's mark without its name.</summary>
public sealed record VaneMark : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using (sketch.Fit(0, 0, 92, 92, width, height))
            Wordmark.DrawMark(sketch);
    }
}
