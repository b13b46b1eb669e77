using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The flag of a country by its three-letter football code. A code without a flag draws nothing.</summary>
public sealed record FlagRecipe(string Code) : PictureRecipe
{
    private const float Round = .14f,
        MostRound = 4;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        float radius = Math.Min(height * Round, MostRound);
        canvas.Save();
        using var edge = new SKRoundRect(new SKRect(0, 0, width, height), radius);
        canvas.ClipRoundRect(edge, antialias: true);
        FlagBook.Draw(Code, canvas, width, height);
        canvas.Restore();
    }
}
