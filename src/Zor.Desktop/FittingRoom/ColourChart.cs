using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A chart to pick a colour from. The colours flow into each other from left to right, and become darker from top to bottom.
/// </summary>
public sealed record ColourChart(string Colours, double Lightest, double Darkest) : PictureRecipe
{
    /// <summary>From the fairest to the darkest skin.</summary>
    public static readonly ColourChart Skin = new("FFE6D2 FFCC99 E3A374 C07E4E 8F5A34 5E3418 331808", .2, .25);

    /// <summary>The colours of natural hair, and some dyed ones.</summary>
    public static readonly ColourChart Hair = new("17130F 5C4033 A8501F D9A441 EFD9A0 9A9A98 ECECEA 3D6FB0 3F8F5A B0408A", .3, .55);

    private const int Steps = 96;

    /// <param name="x">From 0 at the left edge to 1 at the right one. In the same way, <paramref name="y"/> runs from the top down.</param>
    public SKColor At(double x, double y)
    {
        string[] colours = Colours.Split(' ');
        double place = Math.Clamp(x, 0, 1) * (colours.Length - 1);
        int first = Math.Min((int)place, colours.Length - 2);
        var colour = Shade.Mix(Shade.Of(colours[first]), Shade.Of(colours[first + 1]), place - first);
        double down = Math.Clamp(y, 0, 1) * 2 - 1;
        return down < 0 ? Shade.Lighter(colour, -down * Lightest) : Shade.Darker(colour, down * Darkest);
    }

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        using var paint = new SKPaint();
        float wide = width / Steps,
            high = height / Steps;
        for (int x = 0; x < Steps; x++)
        {
            for (int y = 0; y < Steps; y++)
            {
                paint.Color = At((x + .5) / Steps, (y + .5) / Steps);
                canvas.DrawRect(x * wide, y * high, wide + 1, high + 1, paint);
            }
        }
    }
}
