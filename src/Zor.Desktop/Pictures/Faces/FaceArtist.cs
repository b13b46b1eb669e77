using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Draws one portrait. The light falls from the left, so the right half of everything is darker.</summary>
sealed class FaceArtist(Sketch sketch, FaceRecipe recipe)
{
    private const string RightSideOfHair = "M12 0H80V130H20Z";

    private static readonly SKColor EyeWhite = Shade.Of("#F3EEE8"),
        Pupil = Shade.Of("#120D0B"),
        Wine = Shade.Of("#3A0D12"),
        Edge = Shade.Of("#7C8F96");

    private readonly FaceFeatures face = new(recipe);

    /// <param name="isOutlined">Whether the hair gets a faint edge, so that black hair stands out from the dark row of a table.</param>
    public void Draw(bool isOutlined)
    {
        using var middle = sketch.Place(100, 0);
        if (isOutlined)
            DrawEdge();
        using (var behind = Hair(FaceHair.Behind(face)))
            sketch.Fill(behind, Shade.Darker(face.HairColour, .35));
        DrawNeck();
        FaceClothes.Draw(sketch, recipe);
        DrawHead();
        DrawHair();
        if (recipe.Own is { Head: not HeadAssetID.None } own)
            FaceHat.Draw(sketch, face, own.Head);
        DrawLines();
    }

    /// <summary>Paints a face onto a 3D head, which has its own shape and shadows.</summary>
    /// <param name="round">How much further the cheeks reach round the head than in the drawing.</param>
    public void DrawOnHead(float round)
    {
        int depth = sketch.Canvas.Save();
        if (face.Beard is not (4 or 5))
            sketch.Canvas.Scale(round, 1);
        DrawBeard();
        sketch.Canvas.RestoreToCount(depth);
        // The brows are almost straight, since a slight frown looks angry from afar.
        DrawEye(-face.EyeGap, face.BrowSlant * .35);
        DrawEye(face.EyeGap, face.BrowSlant * .35);
        DrawMouth(smile: 1.7);
        DrawLines();
    }

    private void DrawEdge()
    {
        foreach (var outline in (ReadOnlySpan<string>)[FaceHair.Behind(face), FaceHair.Sides(face), FaceHair.OnHead(face)])
        {
            using var hair = Hair(outline);
            sketch.Stroke(hair, Edge, 4, .3);
        }
    }

    private void DrawNeck()
    {
        double half = 21 - face.Young * 3.5;
        sketch.Fill(Invariant($"M{-half} 104H{half}V128Q{half + 3} 138 34 142L0 172L-34 142Q{-half - 3} 138 {-half} 128Z"), face.Shaded);
        sketch.Fill(Invariant($"M{-half} 108H-3L-8 162L-34 142Q{-half - 3} 138 {-half} 128Z"), face.Skin);
        sketch.Fill(Invariant($"M{-half} 116Q0 150 {half} 114V124Q0 158 {-half} 128Z"), face.Deep);
    }

    private void DrawHead()
    {
        double w = face.Width,
            jaw = face.Jaw,
            chin = face.Chin,
            eyes = face.EyeLine,
            mouth = face.MouthLine,
            gap = face.EyeGap;
        var head = Invariant(
            $"M0 42C{w * .8} 42 {w + 1} 62 {w} 88C{w} 104 {jaw + 5} 118 {jaw * .72} {chin - 6}Q0 {chin + 5} {-jaw * .72} {chin - 6}C{-jaw - 5} 118 {-w} 104 {-w} 88C{-w - 1} 62 {-w * .8} 42 0 42Z"
        );

        var ear = face.Ears * 7;
        sketch.Fill(Invariant($"M{-w - 1} 84Q{-w - 1 - ear} {89 - ear} {-w + 1 - ear} 94Q{-w - 4} 105 {-w + 2} 104Z"), face.Skin);
        sketch.Fill(Invariant($"M{w + 1} 84Q{w + 1 + ear} {89 - ear} {w - 1 + ear} 94Q{w + 4} 105 {w - 2} 104Z"), face.Deep);
        sketch.Fill(head, face.Skin);
        using var inside = sketch.Clip(head);
        sketch.Fill(
            Invariant($"M14 36C20 60 19 74 15 {eyes - 6}L19 {eyes + 8}L11 {mouth - 2}L12 {chin - 10}L3 {chin + 8}H60V36Z"),
            face.Shaded,
            .62
        );
        DrawBeard();
        sketch.Fill(
            Invariant(
                $"M{-gap - 8} {eyes - 7}H{gap + 8}L{gap + 6} {eyes + 3}Q{gap} {eyes + 6} 5 {eyes - 1}H-5Q{-gap} {eyes + 6} {-gap - 6} {eyes + 3}Z"
            ),
            face.Deep,
            .28
        );
        DrawNose();
        DrawEye(-gap, face.BrowSlant);
        DrawEye(gap, face.BrowSlant);
        DrawMouth();
        sketch.Stroke(Invariant($"M{-w + 1.2} 92C{-w + .2} 62 {-w * .8 + 1.2} 44 -8 43"), face.Lit, 3.4, .55);
    }

    private void DrawNose()
    {
        double eyes = face.EyeLine,
            tip = eyes + face.NoseLength,
            wide = face.NoseWidth;
        sketch.Fill(
            Invariant($"M1 {eyes - 6}L{6.5 * wide} {tip - 2}Q{4 * wide} {tip + 2} {-5 * wide} {tip}Q{2 * wide} {tip - 2} 1 {eyes - 6}Z"),
            face.Deep,
            .75
        );
        sketch.Stroke(Invariant($"M{-5.2 * wide} {tip - 2.4}Q{-6.4 * wide} {tip - .4} {-4.2 * wide} {tip + .3}"), face.Deep, 1.2, .6);
    }

    /// <param name="smile">How far the corners are raised. From afar, a serious mouth looks grim.</param>
    private void DrawMouth(double smile = 0)
    {
        double y = face.MouthLine,
            half = face.MouthWidth,
            lips = face.Lips,
            bend = face.MouthBend,
            corner = y - smile;
        sketch.Fill(
            Invariant(
                $"M{-half} {corner}Q{-half * .4} {y - lips} 0 {y - lips * .6}Q{half * .4} {y - lips} {half} {corner - .4}Q{half * .5} {y + bend + lips * 1.5} 0 {y + bend + lips * 1.5}Q{-half * .5} {y + bend + lips * 1.5} {-half} {corner}Z"
            ),
            face.LipColour,
            .8
        );
        sketch.Stroke(Invariant($"M{-half} {corner}Q0 {y + bend + smile * .6} {half} {corner - .4}"), Shade.Mix(face.Deep, Wine, .45), 1.9);
        var under = y + bend * .6 + lips * 1.2 + 3.2;
        sketch.Stroke(Invariant($"M{-half * .5} {under}Q0 {under + 1.6} {half * .5} {under - .2}"), face.Shaded, 1.5, .8);
    }

    /// <param name="slant">How much the brow falls towards the nose.</param>
    private void DrawEye(double x, double slant)
    {
        double y = face.EyeLine,
            size = face.EyeSize,
            above = y - face.BrowHeight;
        sketch.Fill(
            Invariant(
                $"M{x - 5.2 * size} {y + .6}Q{x} {y - 4.6 * size} {x + 5.2 * size} {y + .4}Q{x} {y + 3.4 * size} {x - 5.2 * size} {y + .6}Z"
            ),
            EyeWhite
        );
        sketch.Disc(x, y - .5, 2.7 * size, face.Iris);
        sketch.Disc(x, y - .5, 1.5 * size, Pupil);
        sketch.Stroke(
            Invariant($"M{x - 5.8 * size} {y + .6}Q{x} {y - 5.6 * size} {x + 5.8 * size} {y + .2}"),
            Shade.Darker(face.Deep, .45),
            1.7
        );
        double left = above + (x < 0 ? slant * -.4 : slant),
            right = above + (x < 0 ? slant : slant * -.4);
        sketch.Stroke(Invariant($"M{x - 7.5} {left}Q{x} {above - 4} {x + 7.5} {right}"), face.Brows, face.BrowWeight);
    }

    private void DrawBeard()
    {
        double w = face.Width,
            jaw = face.Jaw,
            chin = face.Chin,
            y = face.MouthLine,
            half = face.MouthWidth;
        var full =
            Invariant(
                $"M{-w} 92C{-w} 104 {-jaw - 5} 118 {-jaw * .72} {chin - 6}Q0 {chin + 5} {jaw * .72} {chin - 6}C{jaw + 5} 118 {w} 104 {w} 92"
            )
            + Invariant(
                $"C{w - 5} 104 {half + 9} {y - 9} {half + 3} {y - 7}Q0 {y - 10} {-half - 3} {y - 7}C{-half - 9} {y - 9} {-w + 5} 104 {-w} 92Z"
            );
        switch (face.Beard)
        {
            case 2:
                sketch.Fill(full, Shade.Mix(face.Skin, face.BeardColour, .3));
                break;
            case 7:
                sketch.Fill(full, Shade.Mix(face.Skin, face.BeardColour, .62));
                break;
            case 3:
                sketch.Fill(full, Shade.Mix(face.BeardColour, face.Skin, .12));
                break;
            case 4:
                sketch.Fill(
                    Invariant(
                        $"M{-half - 4} {y - 1}Q{-half} {y - 8} 0 {y - 7}Q{half} {y - 8} {half + 4} {y - 1}Q0 {y - 5} {-half - 4} {y - 1}Z"
                    ),
                    face.BeardColour
                );
                break;
            case 5:
                sketch.Fill(
                    Invariant(
                        $"M{-half - 3} {y - 5}Q0 {y - 9} {half + 3} {y - 5}L{half + 1} {chin - 4}Q0 {chin + 5} {-half - 1} {chin - 4}Z"
                    ),
                    Shade.Mix(face.BeardColour, face.Skin, .15)
                );
                break;
            case 6:
                sketch.Fill(full, face.BeardColour);
                sketch.Fill(Invariant($"M{-jaw * .8} {chin - 12}Q0 {chin + 26} {jaw * .8} {chin - 12}Z"), face.BeardColour);
                break;
        }
    }

    private void DrawHair()
    {
        using (var sides = Hair(FaceHair.Sides(face)))
        {
            sketch.Fill(sides, Shade.Mix(face.Skin, face.HairColour, .62));
            using var inside = sketch.Clip(sides);
            sketch.Fill(RightSideOfHair, SKColors.Black, .26);
        }
        using var hair = Hair(FaceHair.OnHead(face));
        sketch.Fill(
            hair,
            face.Hair switch
            {
                9 => Shade.Mix(face.Skin, face.HairColour, .62),
                8 => Shade.Mix(face.Skin, face.HairColour, .85),
                _ => face.HairColour,
            }
        );
        if (face.Hair == 9)
            return;
        using var cut = sketch.Clip(hair);
        sketch.Fill(RightSideOfHair, SKColors.Black, .26);
        sketch.Stroke(Invariant($"M{-face.Width - 4} 74C{-face.Width - 3} 50 -18 36 0 34"), Shade.Lighter(face.HairColour, .2), 3, .5);
    }

    private SKPath Hair(string outline)
    {
        const float forehead = 72;
        var path = SKPath.ParseSvgPathData(outline);
        path.Transform(SKMatrix.CreateScale(face.HairMirrored ? -1 : 1, (float)face.HairHeight, 0, forehead));
        return path;
    }

    private void DrawLines()
    {
        double half = face.MouthWidth,
            y = face.MouthLine,
            eyes = face.EyeLine,
            gap = face.EyeGap;
        if (face.Age > 31)
            sketch.Stroke(
                Invariant(
                    $"M{-half - 8} {y - 10}Q{-half - 9} {y - 3} {-half - 6} {y + 3}M{half + 8} {y - 10}Q{half + 9} {y - 3} {half + 6} {y + 3}"
                ),
                face.Deep,
                1.3,
                .5
            );
        if (face.Age > 34)
            sketch.Stroke("M-13 73Q0 70 13 73", face.Deep, 1.3, .5);
        if (face.Age > 44)
            sketch.Stroke(
                Invariant(
                    $"M-11 78Q0 75.5 11 78M{-gap - 5} {eyes + 6}Q{-gap} {eyes + 9} {-gap + 5} {eyes + 6.5}M{gap - 5} {eyes + 6.5}Q{gap} {eyes + 9} {gap + 5} {eyes + 6}"
                ),
                face.Deep,
                1.2,
                .45
            );
    }
}
