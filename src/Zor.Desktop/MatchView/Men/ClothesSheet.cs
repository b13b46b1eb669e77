using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The picture that covers the user's figure: his face and his own clothes, each in the place that <see cref="Sheet"/> gives it.
/// </summary>
sealed record ClothesSheet(FaceRecipe Face) : PictureRecipe
{
    public ManagerLook Look => Face.Own!;

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        canvas.Scale(width / Sheet.Size);
        var sketch = new Sketch(canvas);
        var features = new FaceFeatures(Face);
        var (cut, cloth, second) = Wardrobe.Of(Look.Torso);
        Fill(Sheet.Shirt, cloth);
        DrawFront(sketch, cut, cloth, second);
        ManSheet.Fold(sketch);
        Fill(Sheet.Sleeve, cloth);
        if (cut == Cut.Jacket)
            foreach (int side in (ReadOnlySpan<int>)[1, 3])
                sketch.Fill(Box(Sheet.Sleeve.X + side * 32 - 4, Sheet.Sleeve.Y, 8, Sheet.Sleeve.High), second);
        Fill(Sheet.Forearm, cloth);
        Fill(Sheet.Collar, cut is Cut.Blazer ? Shade.Chalk : Shade.Lighter(cloth, .1));

        var (trousers, stripe) = Wardrobe.Of(Look.Legs);
        foreach (var part in (ReadOnlySpan<Sheet>)[Sheet.Shorts, Sheet.Leg, Sheet.Sock])
        {
            Fill(part, trousers);
            foreach (int side in (ReadOnlySpan<int>)[1, 3])
                sketch.Fill(Box(part.X + part.Wide * side / 4 - 3, part.Y, 6, part.High), stripe);
        }
        // The belt.
        sketch.Fill(Box(Sheet.Shorts.X, Sheet.Shorts.Y + 16, Sheet.Shorts.Wide, 9), Shade.Darker(trousers, .6));
        var (upper, marks, sole) = Wardrobe.Of(Look.Shoes);
        Fill(Sheet.Boot, upper);
        DrawShoe(sketch, marks);
        Fill(Sheet.Studs, sole);
        if (Look.Shoulders != ShoulderAssetID.None)
        {
            var (first, other) = Wardrobe.Of(Look.Shoulders);
            Fill(Sheet.Scarf, first);
            for (int y = 0; y < Sheet.Scarf.High; y += 12)
                sketch.Fill(Box(Sheet.Scarf.X, Sheet.Scarf.Y + y, Sheet.Scarf.Wide, 6), other);
        }
        Fill(Sheet.Hat, Wardrobe.Of(Look.Head));
        Fill(Sheet.Peak, Shade.Darker(Wardrobe.Of(Look.Head), .2));
        Fill(Sheet.Skin, features.Skin);
        Fill(Sheet.Hand, features.Skin);
        Fill(Sheet.Hair, features.HairColour);
        Fill(Sheet.Beard, features.BeardColour);
        ManSheet.DrawHead(sketch, Face, features);

        void Fill(Sheet part, SKColor colour) => sketch.Fill(Box(part.X, part.Y, part.Wide, part.High), colour);
    }

    // The front of the body is where the two ends of the picture meet, so it is drawn at both.
    private static void DrawFront(Sketch sketch, Cut cut, SKColor cloth, SKColor second)
    {
        foreach (int front in (ReadOnlySpan<int>)[0, Sheet.Shirt.Wide])
        {
            using var inside = sketch.Clip(Box(0, 0, Sheet.Shirt.Wide, Sheet.Shirt.High));
            using var place = sketch.Place(front, 0);
            switch (cut)
            {
                case Cut.Blazer:
                    sketch.Fill("M-40 0L0 128L40 0Z", Shade.Chalk);
                    sketch.Fill("M-7 22H7L4 34L10 112L0 126L-10 112L-4 34Z", second);
                    sketch.Fill(
                        "M-40 0L0 128L-6 138L-62 52L-46 40L-58 30L-52 0ZM40 0L0 128L6 138L62 52L46 40L58 30L52 0Z",
                        Shade.Lighter(cloth, .1)
                    );
                    sketch.Stroke("M0 130V224", SKColors.Black, 2, .5);
                    foreach (int y in (ReadOnlySpan<int>)[142, 166])
                        sketch.Disc(7, y, 3, Shade.Lighter(cloth, .22));
                    sketch.Stroke("M-74 160H-44M44 160H74", SKColors.Black, 3, .4);
                    break;
                case Cut.Shirt:
                    sketch.Stroke("M-5 0V224M5 0V224", second, 1.5);
                    for (int y = 30; y < 220; y += 28)
                        sketch.Disc(0, y, 2.2, Shade.Darker(second, .35));
                    sketch.Stroke("M40 62H70V94H40Z", second, 1.5);
                    break;
                case Cut.Jacket:
                    sketch.Stroke("M0 0V224", second, 3);
                    sketch.Stroke("M-88 0Q-60 60 -70 224M88 0Q60 60 70 224", second, 6);
                    break;
                case Cut.Jumper:
                    for (int x = -128; x <= 128; x += 8)
                        sketch.Stroke(FormattableString.Invariant($"M{x} 196V224"), SKColors.Black, 2, .25);
                    break;
                default:
                    sketch.Stroke("M-60 0Q0 40 60 0", second, 8);
                    break;
            }
        }
    }

    // Laces at the front, and stripes at both sides.
    internal static void DrawShoe(Sketch sketch, SKColor marks)
    {
        var (left, top, wide, high) = Sheet.Boot;
        using var inside = sketch.Clip(Box(left, top, wide, high));
        foreach (int front in (ReadOnlySpan<int>)[0, wide])
            for (int y = 4; y < 22; y += 6)
                sketch.Fill(Box(left + front - 3, top + y, 6, 2), marks);
        foreach (int side in (ReadOnlySpan<int>)[1, 3])
            for (int i = -1; i <= 1; i++)
                sketch.Fill(Box(left + wide * side / 4 + i * 3 - 1, top + 12, 2, 24), marks);
    }

    private static string Box(int x, int y, int wide, int high) => ManSheet.Box(x, y, wide, high);
}
