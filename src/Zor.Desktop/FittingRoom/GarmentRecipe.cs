/*
 * Paints trousers or a shoe as a flat picture. Draw fits a 100 by 100 drawing space to the canvas
 * and leaves the rest to one of two methods, which take their colours from Wardrobe and lay
 * details over a base shape, so the order of the strokes matters.
 */
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Trousers or shoes, as they lie in a shop window.</summary>
public sealed record GarmentRecipe(LegsAssetID Legs = LegsAssetID.None, ShoesAssetID Shoes = ShoesAssetID.None) : PictureRecipe
{
    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, 100, 100, width, height);
        // Shoes win when both are given; with neither, trousers are drawn.
        if (Shoes == ShoesAssetID.None)
            DrawTrousers(sketch);
        else
            DrawShoe(sketch);
    }

    private void DrawTrousers(Sketch sketch)
    {
        const string whole = "M30 10H70L78 92H55L50 38L45 92H22Z";
        var (cloth, stripe) = Wardrobe.Of(Legs);
        using var inside = sketch.Clip(whole);
        sketch.Fill(whole, cloth);
        sketch.Stroke("M32 10L25 92M68 10L75 92", stripe, 3);
        sketch.Fill("M30 10H70V17H30Z", Shade.Darker(cloth, .35));
        // Its right edge is straight at 80 while the leg slants from 70 to 78, so the clip trims
        // it.
        sketch.Fill("M50 10H80V92H55L50 38Z", SKColors.Black, .18);
    }

    private void DrawShoe(Sketch sketch)
    {
        const string upper = "M14 34L44 32Q50 50 66 54Q88 58 90 72H14Z";
        var (leather, marks, sole) = Wardrobe.Of(Shoes);
        using (sketch.Clip(upper))
        {
            sketch.Fill(upper, leather);
            if (Wardrobe.AreTrainers(Shoes))
                sketch.Stroke("M26 74L36 44M35 74L45 46M44 74L53 50", marks, 4);
            sketch.Stroke("M46 40L54 34M52 48L60 41M60 53L67 46", marks, 3);
        }
        // Drawn after the clip has ended, because it reaches below the upper; it starts at 71, one
        // unit above the upper's edge at 72, so no gap shows.
        sketch.Fill("M12 71H91V79H12Z", Shade.Lighter(sole, .08));
    }
}
