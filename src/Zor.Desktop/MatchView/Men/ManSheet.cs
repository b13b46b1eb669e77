using System.Globalization;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>What covers a man: shirt with name and number, shorts, socks and his face, each where <see cref="Sheet"/> has it.</summary>
/// <param name="Number">0 for none.</param>
sealed record ManSheet(Outfit Outfit, FaceRecipe Face, int Number = 0, string Name = "", bool LongSleeves = false) : PictureRecipe
{
    private static readonly string[] Boots = ["#E8F24A", "#F4F7F5", "#FF6A3D", "#1D2226", "#3DDCF2", "#F05A9D"];

    private static readonly SKColor Glove = Shade.Of("#EDF1F2"),
        White = Shade.Of("#F7F5F0"),
        Lips = Shade.Of("#8E3B3B");

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        canvas.Scale(width / Sheet.Size);
        var sketch = new Sketch(canvas);
        var features = new FaceFeatures(Face);
        DrawShirt(sketch);
        DrawSleeve(sketch);
        DrawShorts(sketch);
        Fill(sketch, Sheet.Sock, Outfit.Socks);
        var band = Outfit.Second == Outfit.Socks ? Outfit.Letters : Outfit.Second;
        Band(sketch, Sheet.Sock, 6, 7, band);
        Band(sketch, Sheet.Sock, 17, 4, band);
        DrawHead(sketch, features);
        var boots = Shade.Of(new Picks(Face.Id * 13L + 5).From<string>(Boots));
        Fill(sketch, Sheet.Skin, features.Skin);
        Fill(sketch, Sheet.Shins, Outfit.HasTrousers ? Outfit.Shorts : features.Skin);
        Fill(sketch, Sheet.Hair, features.HairColour);
        Fill(sketch, Sheet.Beard, features.BeardColour);
        Fill(sketch, Sheet.Boot, boots);
        Fill(sketch, Sheet.Studs, Shade.Mix(boots, Shade.Ink, .75));
        Fill(sketch, Sheet.Hand, Outfit.Gloves ? Glove : features.Skin);
        Fill(sketch, Sheet.Forearm, LongSleeves || Outfit.Gloves ? SleeveColour : features.Skin);
    }

    private SKColor SleeveColour => Outfit.Pattern == ClubKitStyle.Sleeves ? Outfit.Second : Outfit.Shirt;

    private void DrawShirt(Sketch sketch)
    {
        var (_, _, wide, high) = Sheet.Shirt;
        Fill(sketch, Sheet.Shirt, Outfit.Shirt);
        switch (Outfit.Pattern)
        {
            case ClubKitStyle.Stripes:
                for (int x = 16; x < wide; x += 64)
                    sketch.Fill(Box(x, 0, 32, high), Outfit.Second);
                break;
            case ClubKitStyle.Hoops:
                for (int y = 40; y < high; y += 56)
                    sketch.Fill(Box(0, y, wide, 28), Outfit.Second);
                break;
            case ClubKitStyle.HalfHalf:
                sketch.Fill(Box(0, 0, wide / 2, high), Outfit.Second);
                break;
        }
        var trim = Outfit.Second == Outfit.Shirt ? Outfit.Letters : Outfit.Second;
        sketch.Fill(Box(0, 0, wide, 13), trim);
        sketch.Fill(Box(0, high - 6, wide, 6), trim);
        Fold(sketch);

        bool busy = Outfit.Pattern is ClubKitStyle.Stripes or ClubKitStyle.Hoops or ClubKitStyle.HalfHalf;
        SKColor? edge = busy
            ? Outfit.Letters == SKColors.White
                ? Shade.Ink
                : SKColors.White
            : null;
        double middle = wide / 2.0;
        if (Name.Length > 0)
            sketch.Centred(Name.ToUpperInvariant(), middle, 70, 25, 800, Outfit.Letters, 1, edge, 6, widest: 150);
        if (Number > 0)
            sketch.Centred(Number.ToString(CultureInfo.InvariantCulture), middle, 160, 96, 800, Outfit.Letters, -4, edge, 9);
        // The front lies where the two ends of the picture meet.
        foreach (int front in (ReadOnlySpan<int>)[0, wide])
        {
            if (Outfit.Badge != null)
            {
                // The left of the chest is to the right of whoever looks at it.
                using var chest = sketch.Place(front + 22, 70, .26);
                Outfit.Badge.DrawBadge(sketch);
            }
            if (Outfit.Sponsor > 0)
                DrawSponsor(sketch.Canvas, front);
        }
    }

    private void DrawSponsor(SKCanvas canvas, int middle)
    {
        const int wide = 124,
            high = 31,
            top = 102;
        int depth = canvas.Save();
        canvas.Translate(middle - wide / 2, top);
        canvas.ClipRect(new SKRect(0, 0, wide, high));
        new SponsorRecipe(SponsorUIData.GetName(Outfit.Sponsor)).Draw(canvas, wide, high);
        canvas.RestoreToCount(depth);
    }

    // Cloth is darker under the arms and where it hangs in folds.
    internal static void Fold(Sketch sketch)
    {
        var (_, _, wide, high) = Sheet.Shirt;
        foreach (int side in (ReadOnlySpan<int>)[wide / 4, wide * 3 / 4])
        {
            for (int i = 0; i < 4; i++)
                sketch.Fill(Box(side - 30 + i * 7, 50, 60 - i * 14, high - 50), SKColors.Black, .055);
        }
        foreach (int fold in (ReadOnlySpan<int>)[58, 190, 318, 452])
            sketch.Stroke(FormattableString.Invariant($"M{fold} 120Q{fold + 12} 168 {fold - 4} 222"), SKColors.Black, 7, .09);
    }

    private void DrawSleeve(Sketch sketch)
    {
        Fill(sketch, Sheet.Sleeve, SleeveColour);
        if (Outfit.Pattern == ClubKitStyle.Stripes)
            foreach (int side in (ReadOnlySpan<int>)[1, 3])
                sketch.Fill(Box(Sheet.Sleeve.X + Sheet.Sleeve.Wide * side / 4 - 9, Sheet.Sleeve.Y, 18, Sheet.Sleeve.High), Outfit.Second);
        if (Outfit.Pattern == ClubKitStyle.Hoops)
            foreach (int from in (ReadOnlySpan<int>)[8, 32])
                Band(sketch, Sheet.Sleeve, from, 12, Outfit.Second);
        Band(
            sketch,
            Sheet.Sleeve,
            55,
            9,
            Outfit.Second == SleeveColour ? Outfit.Letters
                : Outfit.Pattern == ClubKitStyle.Sleeves ? Outfit.Shirt
                : Outfit.Second
        );
    }

    private void DrawShorts(Sketch sketch)
    {
        foreach (var part in (ReadOnlySpan<Sheet>)[Sheet.Shorts, Sheet.Leg, Sheet.NumberedLeg])
            Fill(sketch, part, Outfit.Shorts);
        foreach (var leg in (ReadOnlySpan<Sheet>)[Sheet.Leg, Sheet.NumberedLeg])
        {
            Band(sketch, leg, leg.High - 5, 5, Outfit.Shirt);
            sketch.Fill(Box(leg.X + leg.Wide / 4 - 3, leg.Y, 6, leg.High), Outfit.Shirt, .9);
            sketch.Fill(Box(leg.X + leg.Wide * 3 / 4 - 3, leg.Y, 6, leg.High), Outfit.Shirt, .9);
        }
        if (Number <= 0)
            return;
        using var inside = sketch.Clip(Box(Sheet.NumberedLeg.X, Sheet.NumberedLeg.Y, Sheet.NumberedLeg.Wide, Sheet.NumberedLeg.High));
        // The shirt hangs over the upper half.
        foreach (int front in (ReadOnlySpan<int>)[0, Sheet.NumberedLeg.Wide])
            sketch.Centred(
                Number.ToString(CultureInfo.InvariantCulture),
                Sheet.NumberedLeg.X + front,
                Sheet.NumberedLeg.Y + 58,
                28,
                800,
                Outfit.ShortsLetters,
                -1
            );
    }

    internal static void DrawHead(Sketch sketch, FaceFeatures features)
    {
        var (left, top, wide, high) = Sheet.Head;
        Fill(sketch, Sheet.Head, features.Skin);
        using var inside = sketch.Clip(Box(left, top, wide, high));
        using var place = sketch.Place(left + wide / 2.0, top);
        // Hair grows from the crown down to the neck, and leaves the face free.
        if (features.Hair != 4)
            sketch.Fill(
                FormattableString.Invariant($"M-128 0H128V118H92Q60 104 52 62Q44 44 0 42Q-44 44 -52 62Q-60 104 -92 118H-128Z"),
                features.HairColour,
                features.Hair is 9 ? .45 : .94
            );
        sketch.Fill("M-40 100Q0 116 40 100V160H-40Z", features.Shaded, .35);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            double x = side * 17;
            sketch.Disc(x, 80, 7.5, features.Shaded, .6);
            sketch.Fill(FormattableString.Invariant($"M{x - 6.5} 81Q{x} 75 {x + 6.5} 81Q{x} 86 {x - 6.5} 81Z"), White);
            sketch.Disc(x, 80.5, 3.1, features.Iris);
            sketch.Disc(x, 80.5, 1.7, Shade.Ink);
            sketch.Stroke(FormattableString.Invariant($"M{x - 7} 81Q{x} 74.5 {x + 7} 81"), Shade.Darker(features.Deep, .4), 1.3);
            sketch.Stroke(FormattableString.Invariant($"M{x - 8} 71Q{x} 67 {x + 8} 71"), features.Brows, 3.4);
        }
        if (features.Beard is 2 or 3 or 5 or 6 or 7)
            sketch.Fill(
                "M-46 96Q-30 110 0 108Q30 110 46 96Q46 140 0 152Q-46 140 -46 96Z",
                features.BeardColour,
                features.Beard switch
                {
                    2 => .28,
                    7 => .6,
                    _ => .85,
                }
            );
        if (features.Beard is >= 3 and <= 7)
            sketch.Stroke("M-12 112Q0 106 12 112", features.BeardColour, 5, features.Beard == 7 ? .6 : .9);
        sketch.Stroke("M-9 119Q0 122 9 119", Shade.Mix(Lips, features.Skin, .35), 4);
    }

    private static void Fill(Sketch sketch, Sheet part, SKColor colour) => sketch.Fill(Box(part.X, part.Y, part.Wide, part.High), colour);

    private static void Band(Sketch sketch, Sheet part, int from, int high, SKColor colour) =>
        sketch.Fill(Box(part.X, part.Y + from, part.Wide, high), colour);

    internal static string Box(int x, int y, int wide, int high) => FormattableString.Invariant($"M{x} {y}h{wide}v{high}h-{wide}z");
}
