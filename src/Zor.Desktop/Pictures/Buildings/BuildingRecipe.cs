using SkiaSharp;

namespace Zor.Desktop;

/// <summary>One of a club's buildings as a model at night. Every level adds something that can be seen.</summary>
/// <param name="Crowded">Fills the stands with people; for large pictures.</param>
public sealed record BuildingRecipe(BuildingKind Kind, int Level, ClubLook Club, bool Crowded = false) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        // The floodlights stand above the plot; the higher the stands, the more room they need.
        const double boxWidth = 190, boxHeight = 172;
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, boxWidth, boxHeight, width, height);
        new BuildingArtist(sketch, this).Draw();
    }
}
