using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The boards round the pitch, one sponsor below the other.</summary>
sealed record BoardSheet : PictureRecipe
{
    public const int Width = 1024, Height = RowHeight * 8, Sponsors = 6;

    private const int RowHeight = 80;

    private static readonly (string Name, string Ground, string Ink)[] Ads =
    [
        ("VELDRIN ENERGY", "#0B1113", "#DDF247"), ("Quillmere & Co", "#F4F7F5", "#8A1C2B"), ("TALLOWICK BANK", "#0C6A3C", "#F4F7F5"),
        ("Ferrowen Motors", "#1D4FD8", "#F4F7F5"), ("MARLPITT ALES", "#F0A01E", "#15171A"), ("Aerolune", "#F4F7F5", "#1D4FD8"),
    ];

    public static Vector2 LeastOf(int sponsor) => new(0, (float)(sponsor % Sponsors) * RowHeight / Height);

    public static Vector2 MostOf(int sponsor) => LeastOf(sponsor) + new Vector2(1, (float)RowHeight / Height);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        foreach (var (i, (name, ground, ink)) in Ads.Index())
        {
            sketch.Fill($"M0 {i * RowHeight}H{Width}V{(i + 1) * RowHeight}H0Z", Shade.Of(ground));
            sketch.Centred(name, Width / 2, i * RowHeight + 58, 52, 800, Shade.Of(ink), 1);
        }
    }
}
