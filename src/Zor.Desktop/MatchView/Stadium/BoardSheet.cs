using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The boards round the pitch, one sponsor below the other; after the last the first follows.</summary>
sealed record BoardSheet : PictureRecipe
{
    public const int Width = 1024,
        Height = RowHeight * Sponsors,
        Sponsors = 6;

    private const int RowHeight = 80;

    public static Vector2 LeastOf(int sponsor) => new(0, (float)(sponsor % Sponsors) * RowHeight / Height);

    public static Vector2 MostOf(int sponsor) => LeastOf(sponsor) + new Vector2(1, (float)RowHeight / Height);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        foreach (var (i, (name, ground, ink)) in Hoardings.All.Index())
        {
            sketch.Fill($"M0 {i * RowHeight}H{Width}V{(i + 1) * RowHeight}H0Z", ground);
            sketch.Centred(name, Width / 2, i * RowHeight + 58, 52, 800, ink, 1);
        }
    }
}
