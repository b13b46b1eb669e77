using Material.Icons;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>An icon as a picture, for places that take pictures only. Controls use <see cref="GameIcon"/>.</summary>
public sealed record IconRecipe(string Name, string Colour = "#F4F7F5") : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        if (Icons.Find(Name) is not { } icon)
            return;
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, Icons.Grid, Icons.Grid, width, height);
        canvas.RotateDegrees((float)icon.Turn, (float)Icons.Grid / 2, (float)Icons.Grid / 2);
        sketch.Fill(MaterialIconDataProvider.GetData(icon.Kind), Shade.Of(Colour));
    }
}
