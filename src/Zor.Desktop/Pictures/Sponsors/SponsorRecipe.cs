using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A sponsor's banner, for shirts and papers: its logo and name on its colour. Where there is no room for the name, only the logo.
/// </summary>
public sealed record SponsorRecipe(string Name) : PictureRecipe
{
    private const double Height = 100,
        Sign = 80;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        double wide = width / height * Height;
        using var box = sketch.Place(0, 0, height / Height);
        var house = SponsorHouse.Of(Name);
        canvas.DrawColor(house?.Ground ?? Shade.Grey);
        if (house != null && wide < 2 * Height)
        {
            using var alone = sketch.Place((wide - Sign) / 2, (Height - Sign) / 2, Sign / house.Box);
            sketch.Fill(house.Outline, house.Sign);
            return;
        }
        double left = 0;
        if (house != null)
        {
            left = Sign;
            sketch.Fill("M0 0H92L64 100H0Z", Shade.Darker(house.Ground, .28));
            using var sign = sketch.Place(8, 18, 64 / house.Box);
            sketch.Fill(house.Outline, house.Sign);
        }
        sketch.Centred(Name, (left + wide) / 2, 67, 52, 900, Shade.Chalk, -1.5, widest: wide - left - 32);
    }
}
