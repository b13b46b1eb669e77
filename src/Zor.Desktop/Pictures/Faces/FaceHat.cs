using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Draws a hat on a portrait, over the hair.</summary>
static class FaceHat
{
    public static void Draw(Sketch sketch, FaceFeatures face, HeadAssetID hat)
    {
        double w = face.Width;
        var cloth = Wardrobe.Of(hat);
        bool isCap = Wardrobe.IsCap(hat);
        string crown = isCap
            ? Invariant($"M{-w - 2} 70C{-w - 4} 40 {-w * .6} 28 0 28C{w * .6} 28 {w + 4} 40 {w + 2} 70Q0 60 {-w - 2} 70Z")
            : Invariant($"M{-w - 3} 76C{-w - 6} 40 {-w * .6} 22 0 22C{w * .6} 22 {w + 6} 40 {w + 3} 76Q0 66 {-w - 3} 76Z");
        using (sketch.Clip(crown))
        {
            sketch.Fill(crown, cloth);
            if (!isCap)
                sketch.Stroke(Invariant($"M{-w - 4} 70Q0 60 {w + 4} 70"), Shade.Lighter(cloth, .12), 14);
            sketch.Fill("M12 0H80V130H20Z", SkiaSharp.SKColors.Black, .26);
        }
        if (isCap)
            sketch.Fill(
                Invariant($"M{-w} 67Q0 56 {w} 67Q{w + 3} 77 {w - 6} 78Q0 66 {-w + 6} 78Q{-w - 3} 77 {-w} 67Z"),
                Shade.Darker(cloth, .25)
            );
    }
}
