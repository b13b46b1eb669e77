using SkiaSharp;
using Zor.Core;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Draws one portrait. The light falls from the left, so the right half of everything is darker.</summary>
sealed class FaceArtist(Sketch sketch, FaceRecipe recipe)
{
    const string Shoulders = "M-94 200C-92 158 -66 146 -24 135Q0 152 24 135C66 146 92 158 94 200Z";
    const string RightSideOfHair = "M12 0H80V110H20Z";

    static readonly SKColor EyeWhite = Shade.Of("#F3EEE8"), Pupil = Shade.Of("#1C1512");

    readonly FaceFeatures face = new(recipe);

    public void Draw()
    {
        using var middle = sketch.Place(100, 0);
        var behind = FaceHair.Behind(face);
        if (behind.Length > 0)
            sketch.Fill(behind, Shade.Darker(face.HairColour, .35));
        DrawNeck();
        DrawClothes();
        DrawHead();
        DrawHair();
        if (face.Age > 31)
            DrawLines();
    }

    void DrawNeck()
    {
        sketch.Fill("M-21 104H21V128Q24 138 34 142L0 172L-34 142Q-24 138 -21 128Z", face.Shaded);
        sketch.Fill("M-21 108H-3L-8 162L-34 142Q-24 138 -21 128Z", face.Skin);
        sketch.Fill("M-21 116Q0 150 21 114V124Q0 158 -21 128Z", face.Deep);
    }

    void DrawClothes()
    {
        var club = recipe.Club ?? ClubLook.None;
        SKColor first = Shade.Of(club.Colour1), second = Shade.Of(club.Colour2);
        if (Shade.Contrast(second, first) <= 1.5)
            second = Shade.Chalk;
        using (sketch.Clip(Shoulders))
        {
            sketch.Fill(Shoulders, first);
            sketch.Fill(Pattern(club.Kit), second);
            sketch.Fill("M16 126H100V200H26Z", SKColors.Black, .22);
        }
        sketch.Fill("M-28 135.5Q0 170 28 135.5L34 138Q0 182 -34 138Z", second);
    }

    static string Pattern(ClubKitStyle style) => style switch
    {
        ClubKitStyle.Stripes => "M-78 126h17v76h-17zM-44 126h17v76h-17zM-10 126h17v76h-17zM24 126h17v76h-17zM58 126h17v76h-17z",
        ClubKitStyle.Hoops => "M-100 158h200v13H-100zM-100 184h200v13H-100z",
        ClubKitStyle.HalfHalf => "M0 126h100v76H0z",
        ClubKitStyle.Sleeves => "M-100 126H-48L-60 200H-100zM100 126H48L60 200H100z",
        _ => "",
    };

    void DrawHead()
    {
        double w = face.Width, jaw = face.Jaw, chin = face.Chin, eyes = face.EyeLine, mouth = face.MouthLine, gap = face.EyeGap, half = face.MouthWidth;
        var nose = eyes + face.NoseLength;
        var head = Invariant($"M0 42C{w * .8} 42 {w + 1} 62 {w} 88C{w} 104 {jaw + 5} 118 {jaw * .72} {chin - 6}Q0 {chin + 5} {-jaw * .72} {chin - 6}C{-jaw - 5} 118 {-w} 104 {-w} 88C{-w - 1} 62 {-w * .8} 42 0 42Z");

        sketch.Fill(Invariant($"M{-w - 1} 84Q{-w - 8} 82 {-w - 6} 94Q{-w - 4} 105 {-w + 2} 104Z"), face.Skin);
        sketch.Fill(Invariant($"M{w + 1} 84Q{w + 8} 82 {w + 6} 94Q{w + 4} 105 {w - 2} 104Z"), face.Deep);
        sketch.Fill(head, face.Skin);
        using var inside = sketch.Clip(head);
        sketch.Fill(Invariant($"M14 36C20 60 19 74 15 {eyes - 6}L19 {eyes + 8}L11 {mouth - 2}L12 {chin - 10}L3 {chin + 8}H60V36Z"), face.Shaded, .62);
        DrawBeard();
        sketch.Fill(Invariant($"M{-gap - 8} {eyes - 7}H{gap + 8}L{gap + 6} {eyes + 3}Q{gap} {eyes + 6} 5 {eyes - 1}H-5Q{-gap} {eyes + 6} {-gap - 6} {eyes + 3}Z"), face.Deep, .28);
        sketch.Fill(Invariant($"M1 {eyes - 6}L6.5 {nose - 2}Q4 {nose + 2} -5 {nose}Q2 {nose - 2} 1 {eyes - 6}Z"), face.Deep, .75);
        foreach (var x in (ReadOnlySpan<double>)[-gap, gap])
            DrawEye(x, eyes);
        sketch.Stroke(Invariant($"M{-half} {mouth}Q0 {mouth + 2.6} {half} {mouth - .4}"), Shade.Mix(face.Deep, Shade.Of("#3A0D12"), .45), 2);
        sketch.Stroke(Invariant($"M{-half * .5} {mouth + 5.6}Q0 {mouth + 7.4} {half * .5} {mouth + 5.4}"), face.Shaded, 1.6);
        sketch.Stroke(Invariant($"M{-w + 1.2} 92C{-w + .2} 62 {-w * .8 + 1.2} 44 -8 43"), face.Lit, 3.4, .55);
    }

    void DrawEye(double x, double y)
    {
        sketch.Fill(Invariant($"M{x - 5.2} {y + .6}Q{x} {y - 4.6} {x + 5.2} {y + .4}Q{x} {y + 3.4} {x - 5.2} {y + .6}Z"), EyeWhite);
        sketch.Disc(x, y - .5, 2.7, Pupil);
        sketch.Stroke(Invariant($"M{x - 5.8} {y + .6}Q{x} {y - 5.6} {x + 5.8} {y + .2}"), Shade.Darker(face.Deep, .45), 1.7);
        sketch.Stroke(Invariant($"M{x - 7.5} {y - 9 + face.BrowSlant}Q{x} {y - 13} {x + 7.5} {y - 8.2 - face.BrowSlant * .4}"), face.Brows, face.BrowWeight);
    }

    void DrawBeard()
    {
        double w = face.Width, jaw = face.Jaw, chin = face.Chin, y = face.MouthLine, half = face.MouthWidth;
        var full = Invariant($"M{-w} 92C{-w} 104 {-jaw - 5} 118 {-jaw * .72} {chin - 6}Q0 {chin + 5} {jaw * .72} {chin - 6}C{jaw + 5} 118 {w} 104 {w} 92")
            + Invariant($"C{w - 5} 104 {half + 9} {y - 9} {half + 3} {y - 7}Q0 {y - 10} {-half - 3} {y - 7}C{-half - 9} {y - 9} {-w + 5} 104 {-w} 92Z");
        switch (face.Beard)
        {
            case 2:
                sketch.Fill(full, Shade.Mix(face.Skin, face.HairColour, .3));
                break;
            case 3:
                sketch.Fill(full, Shade.Mix(face.HairColour, face.Skin, .12));
                break;
            case 4:
                sketch.Fill(Invariant($"M{-half - 4} {y - 1}Q{-half} {y - 8} 0 {y - 7}Q{half} {y - 8} {half + 4} {y - 1}Q0 {y - 5} {-half - 4} {y - 1}Z"), face.HairColour);
                break;
            case 5:
                sketch.Fill(Invariant($"M{-half - 3} {y - 5}Q0 {y - 9} {half + 3} {y - 5}L{half + 1} {chin - 4}Q0 {chin + 5} {-half - 1} {chin - 4}Z"), Shade.Mix(face.HairColour, face.Skin, .15));
                break;
            case 6:
                sketch.Fill(full, face.HairColour);
                sketch.Fill(Invariant($"M{-jaw * .8} {chin - 12}Q0 {chin + 26} {jaw * .8} {chin - 12}Z"), face.HairColour);
                break;
        }
    }

    void DrawHair()
    {
        var sides = FaceHair.Sides(face);
        if (sides.Length > 0)
        {
            sketch.Fill(sides, Shade.Mix(face.Skin, face.HairColour, .62));
            using var inside = sketch.Clip(sides);
            sketch.Fill(RightSideOfHair, SKColors.Black, .26);
        }
        var hair = FaceHair.OnHead(face);
        if (hair.Length == 0)
            return;
        sketch.Fill(hair, face.Hair switch
        {
            9 => Shade.Mix(face.Skin, face.HairColour, .62),
            8 => Shade.Mix(face.Skin, face.HairColour, .85),
            _ => face.HairColour,
        });
        if (face.Hair == 9)
            return;
        using var cut = sketch.Clip(hair);
        sketch.Fill(RightSideOfHair, SKColors.Black, .26);
        sketch.Stroke(Invariant($"M{-face.Width - 4} 74C{-face.Width - 3} 50 -18 36 0 34"), Shade.Lighter(face.HairColour, .2), 3, .5);
    }

    void DrawLines()
    {
        double half = face.MouthWidth, y = face.MouthLine;
        sketch.Stroke(Invariant($"M{-half - 8} {y - 10}Q{-half - 9} {y - 3} {-half - 6} {y + 3}M{half + 8} {y - 10}Q{half + 9} {y - 3} {half + 6} {y + 3}M-13 73Q0 70 13 73"), face.Deep, 1.3, .5);
    }
}
