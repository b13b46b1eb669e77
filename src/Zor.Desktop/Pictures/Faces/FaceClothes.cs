using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Dresses a portrait: players in the club's shirt, managers in a suit with the club's tie or in its tracksuit.</summary>
static class FaceClothes
{
    private const string Shoulders = "M-94 200C-92 158 -66 146 -24 135Q0 152 24 135C66 146 92 158 94 200Z";
    private const string Edges = "M-94 200C-92 158 -66 146 -24 135M24 135C66 146 92 158 94 200";
    private const string RightSide = "M16 126H100V200H26Z";

    private static readonly SKColor[] Cloths = [.. ((string[])["#1E2A3A", "#23262B", "#2F3A44", "#3A3F47"]).Select(Shade.Of)];

    public static void Draw(Sketch sketch, FaceRecipe recipe)
    {
        if (recipe.Own is { } own)
        {
            DrawOwn(sketch, own);
            return;
        }
        var club = recipe.Club ?? ClubLook.None;
        SKColor first = Shade.Of(club.Colour1),
            second = Shade.Of(club.Colour2);
        if (Shade.Contrast(second, first) <= 1.5)
            second = Shade.Chalk;
        switch (recipe.Dress)
        {
            case FaceDress.Suit:
                DrawSuit(sketch, Cloths[(uint)recipe.Id % Cloths.Length], Shade.Luminance(first) < .6 ? first : second);
                break;
            case FaceDress.Tracksuit:
                DrawTracksuit(sketch, first, second);
                break;
            default:
                DrawShirt(sketch, first, second, club.Kit, club.HomeStrip);
                break;
        }
    }

    private static void DrawOwn(Sketch sketch, ManagerLook own)
    {
        var (cut, cloth, second) = Wardrobe.Of(own.Torso);
        switch (cut)
        {
            case Cut.Blazer:
                DrawSuit(sketch, cloth, second);
                break;
            case Cut.Jacket:
                DrawTracksuit(sketch, cloth, second);
                break;
            default:
                DrawTop(sketch, cut, cloth, second);
                break;
        }
        if (own.Shoulders != ShoulderAssetID.None)
            DrawScarf(sketch, Wardrobe.Of(own.Shoulders));
    }

    private static void DrawTop(Sketch sketch, Cut cut, SKColor cloth, SKColor second)
    {
        using (sketch.Clip(Shoulders))
        {
            sketch.Fill(Shoulders, cloth);
            if (cut == Cut.Shirt)
            {
                sketch.Stroke("M0 150V204", second, 2.4);
                foreach (int y in (ReadOnlySpan<int>)[166, 184])
                    sketch.Disc(0, y, 1.8, Shade.Darker(second, .35));
            }
            sketch.Fill(RightSide, SKColors.Black, .22);
        }
        if (cut == Cut.Shirt)
        {
            sketch.Fill("M-25 129L-33 142L-13 163L0 150Q-16 144 -25 129Z", Shade.Lighter(cloth, .3));
            sketch.Fill("M25 129L33 142L13 163L0 150Q16 144 25 129Z", Shade.Darker(cloth, .1));
        }
        else
            sketch.Stroke("M-26 135Q0 164 26 135", cut == Cut.Jumper ? Shade.Lighter(cloth, .14) : second, cut == Cut.Jumper ? 7 : 4);
    }

    private static void DrawScarf(Sketch sketch, (SKColor First, SKColor Second) colours)
    {
        const string round = "M-32 126Q0 152 32 126L38 144Q0 176 -38 144Z",
            tail = "M-22 156L-4 162L-8 204H-34Z";
        foreach (string part in (ReadOnlySpan<string>)[tail, round])
        {
            using var inside = sketch.Clip(part);
            sketch.Fill(part, colours.First);
            for (int i = 0; i < 6; i++)
                sketch.Fill(FormattableString.Invariant($"M{-40 + i * 16} 120h8v90h-8z"), colours.Second);
            sketch.Fill(RightSide, SKColors.Black, .22);
        }
    }

    private static void DrawShirt(Sketch sketch, SKColor first, SKColor second, ClubKitStyle kit, KitLook? strip)
    {
        using (sketch.Clip(Shoulders))
        {
            sketch.Fill(Shoulders, first);
            sketch.Fill(Pattern(kit), second);
            strip?.Cover(sketch.Canvas, new SKRect(-72, 132, 72, 258), KitLook.Front);
            sketch.Fill(RightSide, SKColors.Black, .22);
        }
        DrawEdges(sketch, kit == ClubKitStyle.Sleeves ? second : first);
        sketch.Fill("M-28 135.5Q0 170 28 135.5L34 138Q0 182 -34 138Z", strip?.Trim ?? second);
    }

    private static void DrawSuit(Sketch sketch, SKColor cloth, SKColor tie)
    {
        using (sketch.Clip(Shoulders))
        {
            sketch.Fill(Shoulders, cloth);
            sketch.Fill("M-26 134Q0 156 26 134L18 200H-18Z", Shade.Chalk);
            sketch.Fill("M-5.5 151H5.5L4 159L8 200H-8L-4 159Z", tie);
            sketch.Fill("M-5.5 151H5.5L4 159H-4Z", Shade.Darker(tie, .25));
            sketch.Fill("M-27 133L-40 144L-26 160L-31 166L-12 200H-24L-60 200L-46 140Z", Shade.Lighter(cloth, .09));
            sketch.Fill("M27 133L40 144L26 160L31 166L12 200H24L60 200L46 140Z", Shade.Lighter(cloth, .09));
            sketch.Fill(RightSide, SKColors.Black, .22);
        }
        sketch.Fill("M-25 131L-30 141L-12 159L0 151Q-16 146 -25 131Z", SKColors.White);
        sketch.Fill("M25 131L30 141L12 159L0 151Q16 146 25 131Z", Shade.Of("#CBD2D4"));
    }

    private static void DrawTracksuit(Sketch sketch, SKColor first, SKColor second)
    {
        using (sketch.Clip(Shoulders))
        {
            sketch.Fill(Shoulders, first);
            sketch.Stroke("M-30 136Q-52 160 -58 204M30 136Q52 160 58 204", second, 4);
            sketch.Stroke("M0 150V204", Shade.Mix(first, second, .6), 2);
            sketch.Fill(RightSide, SKColors.Black, .22);
        }
        DrawEdges(sketch, first);
        sketch.Fill("M-25 126Q-26 136 -2 152L-2 166Q-36 154 -34 134Z", Shade.Darker(first, .14));
        sketch.Fill("M25 126Q26 136 2 152L2 166Q36 154 34 134Z", Shade.Darker(first, .34));
        sketch.Stroke("M-25 126Q-26 136 -2 152M25 126Q26 136 2 152", second, 2);
    }

    /// <summary>
    /// Draws an edge around the clothes, since a portrait has the colour of the club behind it, which is also that of its shirt.
    /// </summary>
    private static void DrawEdges(Sketch sketch, SKColor cloth) => sketch.Stroke(Edges, Shade.Rim(cloth), 2.4);

    private static string Pattern(ClubKitStyle style) =>
        style switch
        {
            ClubKitStyle.Stripes => "M-78 126h17v76h-17zM-44 126h17v76h-17zM-10 126h17v76h-17zM24 126h17v76h-17zM58 126h17v76h-17z",
            ClubKitStyle.Hoops => "M-100 158h200v13H-100zM-100 184h200v13H-100z",
            ClubKitStyle.HalfHalf => "M0 126h100v76H0z",
            ClubKitStyle.Sleeves => "M-100 126H-48L-60 200H-100zM100 126H48L60 200H100z",
            _ => "",
        };
}
