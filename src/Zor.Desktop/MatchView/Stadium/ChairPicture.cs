using SkiaSharp;

namespace Zor.Desktop;

/// <summary>One seat of a row, white, to be coloured by its stand.</summary>
sealed record ChairPicture : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var place = sketch.Fit(0, 0, 64, 64, width, height);
        sketch.Fill("M5 10Q5 2 13 2H51Q59 2 59 10V64H5Z", SKColors.White);
        sketch.Fill("M5 50H59V64H5Z", Shade.Of("#B4B4B4"));
        sketch.Fill("M26 14H38V20H26Z", Shade.Of("#808080"));
    }
}
