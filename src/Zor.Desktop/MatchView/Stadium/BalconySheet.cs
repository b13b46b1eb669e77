using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The lit band below the upper tier: the club's colour, badge and name.</summary>
sealed record BalconySheet(ClubLook Club) : PictureRecipe
{
    public const int Width = 1024,
        Height = 128;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        var ground = Shade.Of(Club.Colour1);
        canvas.Clear(ground);
        sketch.Fill($"M0 0H{Width}V10H0ZM0 118H{Width}V128H0Z", Shade.Darker(ground, .45));
        sketch.Centred(Club.Name.ToUpperInvariant(), Width / 2 + 50, 90, 72, 800, Shade.InkOn(ground), 8, widest: Width * .76);
        using var place = sketch.Place(18, 14, .86);
        Club.DrawBadge(sketch);
    }
}
