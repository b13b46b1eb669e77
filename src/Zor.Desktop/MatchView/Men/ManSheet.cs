/*
 * Paints the picture that is laid round a player's body, measured in the pixels of Sheet. Draw
 * scales the canvas, then paints the clothes, the head and the parts of a single colour, so later
 * layers cover earlier ones. Colours come from Outfit, whose Strip, if there is one, takes over
 * trim and lettering, while skin, hair and beard come from Face. Shirt and legs have the middle of
 * the front at both their left and right edge, so whatever sits there is painted twice, with one
 * half showing at each edge. The head has its front in the middle instead.
 */
using System.Globalization;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The picture that covers a player: shirt with name and number, shorts, socks and face, each in the place that <see cref="Sheet"/> gives
/// it.
/// </summary>
/// <param name="Number">His number; 0 for none.</param>
sealed record ManSheet(Outfit Outfit, FaceRecipe Face, int Number = 0, string Name = "", bool LongSleeves = false) : PictureRecipe
{
    private static readonly string[] Boots = ["#E8F24A", "#F4F7F5", "#FF6A3D", BlackBoots, "#3DDCF2", "#F05A9D"];

    private const string BlackBoots = "#1D2226";

    private static readonly SKColor Glove = Shade.Of("#EDF1F2"),
        Trainers = Shade.Of("#343B42");

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        // Both axes are scaled by the width, so height has no influence and the picture has to be
        // asked for as a square. From here on, all numbers are pixels of Sheet.
        canvas.Scale(width / Sheet.Size);
        var sketch = new Sketch(canvas);
        var features = new FaceFeatures(Face);
        DrawShirt(sketch);
        // This follows the shirt because the zip of a tracksuit is painted on top of it.
        if (Outfit.HasTrousers)
            DrawTracksuit(sketch);
        else
        {
            DrawSleeve(sketch);
            DrawShorts(sketch);
            DrawSocks(sketch);
        }
        DrawHead(sketch, Face, features);
        // The pick depends on the Id of the face, not on kit or number, so a change of shirt
        // leaves a player's boots as they are. The L makes the product a long, which keeps a big
        // Id from overflowing an int.
        var boots = Shade.Of(Outfit.IsOfReferee ? BlackBoots : new Picks(Face.Id * 13L + 5).From<string>(Boots));
        Fill(sketch, Sheet.Skin, features.Skin);
        Fill(sketch, Sheet.Shins, features.Skin);
        Fill(sketch, Sheet.Hair, features.HairColour);
        Fill(sketch, Sheet.Beard, features.BeardColour);
        Fill(sketch, Sheet.Boot, Outfit.HasTrousers ? Trainers : boots);
        ClothesSheet.DrawShoe(sketch, Outfit.HasTrousers ? Glove : Shade.InkOn(boots));
        Fill(sketch, Sheet.Studs, Outfit.HasTrousers ? Glove : Shade.Mix(boots, Shade.Ink, .75));
        Fill(sketch, Sheet.Hand, Outfit.Gloves ? Glove : features.Skin);
        // Gloves bring long sleeves with them, even if LongSleeves is false.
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
                // Stripes cover 16 to 48, 80 to 112 and so on. With a width that is a multiple of
                // 64, 16 pixels of shirt colour stay free at either edge, and they join in front
                // to a stripe as wide as the others.
                for (int x = 16; x < wide; x += 64)
                    sketch.Fill(Box(x, 0, 32, high), Outfit.Second);
                break;
            case ClubKitStyle.Hoops:
                for (int y = 40; y < high; y += 56)
                    sketch.Fill(Box(0, y, wide, 28), Outfit.Second);
                break;
            case ClubKitStyle.HalfHalf:
                // Half the picture reaches from the middle of the front to the middle of the back,
                // so the two colours meet at both places.
                sketch.Fill(Box(0, 0, wide / 2, high), Outfit.Second);
                break;
        }
        Outfit.Strip?.Cover(sketch.Canvas, new SKRect(0, 0, wide, high), KitLook.AllRound);
        // If the second colour equals the shirt, a trim in it would vanish, so the colour of the
        // letters steps in.
        var trim = Outfit.Strip?.Trim ?? (Outfit.Second == Outfit.Shirt ? Outfit.Letters : Outfit.Second);
        sketch.Fill(Box(0, 0, wide, 13), trim);
        sketch.Fill(Box(0, high - 6, wide, 6), trim);
        // The shade goes on before letters, badge and sponsor, which would be darkened otherwise.
        Fold(sketch);

        // Half way across is the middle of the back, since both edges are the front.
        DrawLetters(sketch, wide / 2.0);
        // The front of the body is where the two ends of the picture meet, so it is drawn at both.
        foreach (int front in (ReadOnlySpan<int>)[0, wide])
        {
            if (Outfit.Badge != null)
            {
                // The badge is on the player's left, which is on the viewer's right.
                using var chest = sketch.Place(front + 22, 70, .26);
                Outfit.Badge.DrawBadge(sketch);
            }
            if (Outfit.Sponsor > 0)
                DrawSponsor(sketch.Canvas, front);
        }
    }

    private void DrawLetters(Sketch sketch, double middle)
    {
        string name = Name.ToUpperInvariant(),
            number = Number > 0 ? Number.ToString(CultureInfo.InvariantCulture) : "";
        // A strip brings its own styles for name and number, so the plain lettering below is
        // skipped. Positions and sizes are the same in both cases.
        if (Outfit.Strip is { } strip)
        {
            strip.Print(sketch, strip.Kit.nameTextData, name, middle, 70, 25, 1, 6, widest: 150);
            strip.Print(sketch, strip.Kit.numberTextData, number, middle, 160, 96, -4, 9);
            return;
        }
        bool busy = Outfit.Pattern.IsBusy;
        // On a busy pattern, letters get an outline that stands out from them: ink round white
        // ones, white round all others. A null means no outline.
        SKColor? edge = busy
            ? Outfit.Letters == SKColors.White
                ? Shade.Ink
                : SKColors.White
            : null;
        sketch.Centred(name, middle, 70, 25, 800, Outfit.Letters, 1, edge, 6, widest: 150);
        sketch.Centred(number, middle, 160, 96, 800, Outfit.Letters, -4, edge, 9);
    }

    private void DrawSponsor(SKCanvas canvas, int middle)
    {
        const int wide = 124,
            high = 31,
            top = 102;
        // Position and clip have to be undone, because this runs once for each edge and the second
        // call would otherwise start from the first one's place. With middle at 0, the sponsor
        // spans -62 to 62 and its right half shows; at the other edge, its left half does.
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
        // With the front at the edges and the back half way, the quarters are the sides of the
        // body, under the arms.
        foreach (int side in (ReadOnlySpan<int>)[wide / 4, wide * 3 / 4])
        {
            // Four boxes lie inside each other, 60, 46, 32 and 18 wide. Each adds 5.5% black, so
            // the shade grows in steps to about 20% in the middle.
            for (int i = 0; i < 4; i++)
                sketch.Fill(Box(side - 30 + i * 7, 50, 60 - i * 14, high - 50), SKColors.Black, .055);
        }
        // These places are fixed numbers, so unlike the shade at the sides, they don't follow a
        // change in the width of the shirt.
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
        // The cuff covers rows 55 to 64 of the sleeve, clear of the lower hoop, which ends at 44.
        // It is painted last, so that it runs across the stripes.
        Band(
            sketch,
            Sheet.Sleeve,
            55,
            9,
            Outfit.Strip?.Trim
                ?? (
                    Outfit.Second == SleeveColour ? Outfit.Letters
                    : Outfit.Pattern == ClubKitStyle.Sleeves ? Outfit.Shirt
                    : Outfit.Second
                )
        );
    }

    private void DrawShorts(Sketch sketch)
    {
        foreach (var part in (ReadOnlySpan<Sheet>)[Sheet.Shorts, Sheet.Leg, Sheet.NumberedLeg])
            Fill(sketch, part, Outfit.Shorts);
        var trim = Outfit.Strip?.LegTrim ?? Outfit.Shirt;
        foreach (var leg in (ReadOnlySpan<Sheet>)[Sheet.Leg, Sheet.NumberedLeg])
        {
            Band(sketch, leg, leg.High - 5, 5, trim);
            // The quarters are the outer and inner side of the leg. Taking off 3 centres the line
            // of 6 on them.
            sketch.Fill(Box(leg.X + leg.Wide / 4 - 3, leg.Y, 6, leg.High), trim, .9);
            sketch.Fill(Box(leg.X + leg.Wide * 3 / 4 - 3, leg.Y, 6, leg.High), trim, .9);
        }
        if (Number <= 0)
            return;
        // The number is centred on the edges of the leg, so half of each copy lies outside.
        // Without the clip, those halves would be painted over neighbouring parts of the picture.
        using var inside = sketch.Clip(Box(Sheet.NumberedLeg.X, Sheet.NumberedLeg.Y, Sheet.NumberedLeg.Wide, Sheet.NumberedLeg.High));
        // In the lower half of the leg, since the shirt hangs over the upper one.
        foreach (int front in (ReadOnlySpan<int>)[0, Sheet.NumberedLeg.Wide])
        {
            string number = Number.ToString(CultureInfo.InvariantCulture);
            double x = Sheet.NumberedLeg.X + front,
                baseLine = Sheet.NumberedLeg.Y + 53;
            if (Outfit.Strip is { } strip)
                strip.Print(sketch, strip.Kit.shortsNumberTextData, number, x, baseLine, 21, -1, 3);
            else
                sketch.Centred(number, x, baseLine, 21, 800, Outfit.ShortsLetters, -1);
        }
    }

    private void DrawSocks(Sketch sketch)
    {
        Fill(sketch, Sheet.Sock, Outfit.Socks);
        var band = Outfit.Strip?.LegTrim ?? (Outfit.Second == Outfit.Socks ? Outfit.Letters : Outfit.Second);
        Band(sketch, Sheet.Sock, 6, 7, band);
        Band(sketch, Sheet.Sock, 17, 4, band);
    }

    // A tracksuit has a zip in front, and a stripe down arms and legs.
    private void DrawTracksuit(Sketch sketch)
    {
        var stripe = Outfit.Second == Outfit.Shirt ? Outfit.Letters : Outfit.Second;
        // Of the 3 pixels of the zip, 2 fall inside the left edge and 1 inside the right one, and
        // they meet in front.
        foreach (int front in (ReadOnlySpan<int>)[0, Sheet.Shirt.Wide])
            sketch.Fill(Box(front - 1, 0, 3, Sheet.Shirt.High), stripe);
        Fill(sketch, Sheet.Collar, Outfit.Shirt);
        Fill(sketch, Sheet.Sleeve, Outfit.Shirt);
        foreach (var part in (ReadOnlySpan<Sheet>)[Sheet.Shorts, Sheet.Leg, Sheet.Sock])
            Fill(sketch, part, Outfit.Shorts);
        foreach (var part in (ReadOnlySpan<Sheet>)[Sheet.Sleeve, Sheet.Leg, Sheet.Sock])
        foreach (int side in (ReadOnlySpan<int>)[1, 3])
            sketch.Fill(Box(part.X + part.Wide * side / 4 - 3, part.Y, 6, part.High), stripe);
    }

    /// <summary>Draws the face of the portrait, spread over the front of the head.</summary>
    internal static void DrawHead(Sketch sketch, FaceRecipe recipe, FaceFeatures features)
    {
        // How many pixels of the picture make a radian at the front of the head, and where the skull begins in portraits.
        const float radian = 61,
            round = 1.45f;
        var (left, top, wide, high) = Sheet.Head;
        Fill(sketch, Sheet.Head, features.Skin);
        using var inside = sketch.Clip(Box(left, top, wide, high));
        using var place = sketch.Place(left + wide / 2.0, top);
        // Hair covers the head from the top down to the neck, and leaves the face free.
        if (features.Hair != 4)
            sketch.Fill(
                "M-128 0H128V122H104Q88 116 86 88L76 84Q78 52 62 40Q36 34 0 35Q-36 34 -62 40Q-78 52 -76 84L-86 88Q-88 116 -104 122H-128Z",
                features.HairColour,
                features.Hair is 9 ? .45 : .94
            );
        // Fits the portrait to the head: its face width becomes 61 pixels, whatever the person's
        // measure, and the stretch from FaceHair.Top to the chin fills the height. A width of 31.2
        // is thus enlarged about 1.96 times.
        sketch.Canvas.Scale(radian / (float)features.Width, high / (float)(features.Chin - FaceHair.Top));
        // Coming after the scale, this shift counts in units of the portrait. It puts FaceHair.Top
        // on the upper edge of the part.
        sketch.Canvas.Translate(0, -(float)FaceHair.Top);
        new FaceArtist(sketch, recipe).DrawOnHead(round);
    }

    private static void Fill(Sketch sketch, Sheet part, SKColor colour) => sketch.Fill(Box(part.X, part.Y, part.Wide, part.High), colour);

    /// <summary>
    /// The row from counts from the top of the part, not of the whole picture.
    /// </summary>
    private static void Band(Sketch sketch, Sheet part, int from, int high, SKColor colour) =>
        sketch.Fill(Box(part.X, part.Y + from, part.Wide, high), colour);

    /// <summary>
    /// Gives a rectangle as path data: Box(16, 0, 32, 10) becomes "M16 0h32v10h-32z". The width
    /// must not be negative, since the way back puts a minus sign in front of it.
    /// </summary>
    internal static string Box(int x, int y, int wide, int high) => FormattableString.Invariant($"M{x} {y}h{wide}v{high}h-{wide}z");
}
