using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The figure of a badge without the badge around it.</summary>
public sealed record MotifRecipe(MotifStyleAssetID Motif, string Name) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        if (DesignedLook.FigureOf(Motif) is not { } name)
        {
            using var letters = sketch.Fit(0, 0, 100, 100, width, height);
            sketch.Centred(
                DesignedLook.Initials(Name) is { Length: > 0 } initials ? initials : "ABC",
                50,
                66,
                44,
                900,
                Shade.Chalk,
                widest: 96
            );
            return;
        }
        var figure = Motifs.Outline(name);
        var bounds = figure.TightBounds;
        using var box = sketch.Fit(bounds.Left, bounds.Top, bounds.Width, bounds.Height, width, height);
        sketch.Fill(figure, Shade.Chalk);
    }
}
