using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>What covers a footballer: the shirt all round him above, the plain colours of everything else below.</summary>
/// <param name="Look">Seeds skin and hair.</param>
sealed record ManSheet(ClubLook Club, KitKind Kind, int Number, int Look) : PictureRecipe
{
    public const int Size = 256;

    private const int Shirt = Size / 2, Swatch = Size / 8;

    private static readonly string[] Skins = ["#E7B897", "#B07C54", "#5E3B27", "#CFA072", "#855538", "#F2D0B8"], Hairs = ["#17130F", "#5A3A22", "#D9B36A", "#A8501F", "#33211A"], Boots = ["#E8F24A", "#F4F7F5", "#FF6A3D", "#15171A", "#3DDCF2"];

    /// <summary>What the colours below the shirt are for, from left to right.</summary>
    public enum Part { Sleeve, Shorts, Sock, Skin, Hair, Boot }

    /// <summary>The corners of the shirt on the picture.</summary>
    public static (Vector2 Least, Vector2 Most) ShirtArea => (new(0, 0), new(1, .5f));

    /// <summary>A spot well inside a colour.</summary>
    public static (Vector2 Least, Vector2 Most) AreaOf(Part part)
    {
        var middle = new Vector2(((int)part + .5f) * Swatch / Size, .75f);
        return (middle - new Vector2(.02f), middle + new Vector2(.02f));
    }

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        var random = new Picks(Look * 7919L);
        var (first, second, style) = new KitRecipe(Club, Kind).Colours();
        bool keeper = Kind == KitKind.Keeper;
        Fill(0, 0, Size, Shirt, first);
        if (style == ClubKitStyle.Stripes)
            for (int x = 8; x < Size; x += 32)
                Fill(x, 0, 16, Shirt, second);
        else if (style == ClubKitStyle.Hoops)
            for (int y = 20; y < Shirt; y += 32)
                Fill(0, y, Size, 16, second);
        else if (style == ClubKitStyle.HalfHalf)
            Fill(0, 0, Size / 2, Shirt, second);
        var ink = style is ClubKitStyle.Block or ClubKitStyle.Sleeves ? Shade.InkOn(first) : Shade.Chalk;
        sketch.Centred(Number.ToString(CultureInfo.InvariantCulture), Size / 2, 84, 62, 800, ink, -2, style is ClubKitStyle.Block or ClubKitStyle.Sleeves ? null : Shade.InkOn(ink), 8);

        SKColor[] colours =
        [
            style == ClubKitStyle.Sleeves ? second : first, keeper ? Shade.Darker(first, .3) : second, first,
            Shade.Of(random.From<string>(Skins)), Shade.Of(random.From<string>(Hairs)), Shade.Of(random.From<string>(Boots)),
        ];
        for (int i = 0; i < colours.Length; i++)
            Fill(i * Swatch, Shirt, Swatch, Shirt, colours[i]);

        void Fill(int x, int y, int wide, int high, SKColor colour) => sketch.Fill($"M{x} {y}h{wide}v{high}h-{wide}z", colour);
    }
}
