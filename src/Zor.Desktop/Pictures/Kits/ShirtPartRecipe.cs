using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A white shirt with grey folds, or only its pattern. Tinted and laid over each other, the two make the shirt of any club.
/// </summary>
/// <param name="Pattern">The pattern to draw; Block draws the shirt itself.</param>
public sealed record ShirtPartRecipe(ClubKitStyle Pattern) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 8, 200, 192, width, height);
        using var inside = sketch.Clip(KitRecipe.Body);
        string outline = Pattern == ClubKitStyle.Block ? KitRecipe.Body : KitRecipe.Pattern(Pattern);
        sketch.Fill(outline, SKColors.White);
        using var pattern = sketch.Clip(outline);
        using var folds = SKShader.CreateLinearGradient(
            new SKPoint(4, 0),
            new SKPoint(196, 0),
            [SKColors.Black.WithAlpha(70), SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha(90)],
            [0, .3f, .62f, 1],
            SKShaderTileMode.Clamp
        );
        sketch.Fill(outline, folds);
    }
}
