using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A player in a full kit, drawn flat from the front for computers without 3D.</summary>
public sealed record KitManRecipe(ClubLook Club, KitKind Kind) : PictureRecipe
{
    private static readonly SKColor Skin = Shade.Of("#C98E66"),
        Hair = Shade.Of("#2B211B"),
        Boots = Shade.Of("#E8F24A");

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(-10, -78, 220, 520, width, height);
        var outfit = Outfit.Of(Club, Kind);
        // Arms and legs first: shirt, shorts and socks lie over them.
        sketch.Fill("M6 88L36 100L30 196Q28 214 18 214Q8 214 8 198ZM194 88L164 100L170 196Q172 214 182 214Q192 214 192 198Z", Skin);
        sketch.Fill("M52 250H94L90 350H58ZM106 250H148L142 350H110Z", Shade.Darker(Skin, .08));
        sketch.Fill("M56 322H91L88 408H60ZM109 322H144L140 408H112Z", outfit.Socks);
        sketch.Fill(
            "M56 322H91L90.500 332H56.500ZM109 322H144L143.500 332H109.500Z",
            outfit.Second == outfit.Socks ? outfit.Letters : outfit.Second
        );
        sketch.Fill("M58 404H89Q92 424 88 430H40Q36 420 50 414ZM111 404H142L150 414Q164 420 160 430H112Q108 424 111 404Z", Boots);
        sketch.Fill("M44 176H156L162 276H106L100 226L94 276H38Z", outfit.Shorts);
        sketch.Stroke("M48 180L42 272M152 180L158 272", outfit.Shirt, 4, .9);
        sketch.Fill("M84 -6H116V30Q100 44 84 30Z", Shade.Darker(Skin, .18));
        sketch.Fill("M100 -66C126 -66 132 -46 130 -26C128 -4 116 10 100 10C84 10 72 -4 70 -26C68 -46 74 -66 100 -66Z", Skin);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            sketch.Disc(100 + side * 30, -28, 5, Shade.Darker(Skin, .1));
            sketch.Disc(100 + side * 12, -30, 3, Shade.Ink);
            sketch.Stroke(FormattableString.Invariant($"M{100 + side * 18} -38L{100 + side * 7} -39"), Hair, 3);
        }
        sketch.Stroke("M100 -28L97 -16H102", Shade.Darker(Skin, .25), 2.5);
        sketch.Stroke("M91 -5Q100 -1 109 -5", Shade.Of("#8E3B3B"), 3, .8);
        sketch.Fill("M100 -72C130 -72 136 -50 131 -30C126 -48 112 -50 100 -50C88 -50 74 -48 69 -30C64 -50 70 -72 100 -72Z", Hair);
        canvas.Save();
        canvas.Translate(0, 8);
        canvas.ClipRect(new SKRect(-10, 0, 210, 200));
        canvas.Translate(0, -8);
        new KitRecipe(Club, Kind, Front: true).Draw(canvas, 200, 192);
        canvas.Restore();
    }
}
