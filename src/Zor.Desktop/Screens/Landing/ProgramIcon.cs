using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The game's mark on a dark ground of its own, because a light taskbar would hide the light half of the mark.</summary>
public sealed record ProgramIcon : PictureRecipe
{
    private const float Size = 120,
        Corner = 26,
        Margin = 14;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using (sketch.Fit(0, 0, Size, Size, width, height))
        {
            using var ground = new SKPath();
            ground.AddRoundRect(new SKRect(0, 0, Size, Size), Corner, Corner);
            sketch.Fill(ground, Shade.Panel);
            using (sketch.Place(Margin, Margin))
                Wordmark.DrawMark(sketch);
        }
    }
}
