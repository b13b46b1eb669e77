using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>The darkness at the edges of the picture, in which the town around the club's site disappears.</summary>
/// <param name="Free">The share of the width, at the right, that panels cover.</param>
public sealed record SiteNightRecipe(double Free) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        var night = Shade.Of("#070B0D");
        using var edge = SKShader.CreateRadialGradient(
            new SKPoint(width * (1 - (float)Free) / 2, height * .5f),
            width * .62f,
            [night.WithAlpha(0), night.WithAlpha(40), night.WithAlpha(235)],
            [0, .5f, 1],
            SKShaderTileMode.Clamp
        );
        sketch.Fill(Invariant($"M0 0H{width}V{height}H0Z"), edge);
        using var sky = SKShader.CreateLinearGradient(
            new SKPoint(0, 0),
            new SKPoint(0, height * .22f),
            [night.WithAlpha(230), night.WithAlpha(0)],
            SKShaderTileMode.Clamp
        );
        sketch.Fill(Invariant($"M0 0H{width}V{height * .22f}H0Z"), sky);
    }
}
