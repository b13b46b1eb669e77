using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The lit band below the upper tier: the club's colour and its name.</summary>
sealed record BalconySheet(string Name, string Colour) : PictureRecipe
{
    public const int Width = 1024, Height = 128;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        var ground = Shade.Of(Colour);
        canvas.Clear(ground);
        sketch.Fill($"M0 0H{Width}V10H0ZM0 118H{Width}V128H0Z", Shade.Darker(ground, .45));
        sketch.Centred(Name.ToUpperInvariant(), Width / 2, 92, 78, 800, Shade.InkOn(ground), 10, widest: Width * .9);
    }
}
