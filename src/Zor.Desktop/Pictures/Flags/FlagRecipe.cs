using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The flag of a country by its three-letter football code. A code without a flag draws nothing.</summary>
public sealed record FlagRecipe(string Code) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height) => FlagBook.Draw(Code, canvas, width, height);
}
