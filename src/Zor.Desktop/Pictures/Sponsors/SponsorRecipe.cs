using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The banner that a sponsor puts on shirts and papers: his sign and his name on his colour. Where there is no room for a name, his sign alone.</summary>
public sealed record SponsorRecipe(string Name) : PictureRecipe
{
    private const double Height = 100,
        Sign = 80;

    /// <summary>Ground, colour of the sign and its outline, in a box of 100 by 100.</summary>
    private static readonly Dictionary<string, (string Ground, string Sign, string Outline)> Houses = new()
    {
        // A peak in the snow.
        ["Halvard"] = ("#17365C", "#8FD3F4", "M14 78L42 26L56 50L64 38L86 78H68L63 68L56 78H46L42 62L32 78Z"),
        // Three waves.
        ["Tidewell"] = (
            "#0B6E75",
            "#F4F7F5",
            "M10 26Q24 12 37 26T63 26T90 26V37Q77 23 63 37T37 37T10 37ZM10 48Q24 34 37 48T63 48T90 48V59Q77 45 63 59T37 59T10 59ZM10 70Q24 56 37 70T63 70T90 70V81Q77 67 63 81T37 81T10 81Z"
        ),
        // A bear's paw.
        ["Orsino"] = (
            "#7A2348",
            "#F7B267",
            "M50 48Q74 50 74 68Q74 82 62 80Q50 76 38 80Q26 82 26 68Q26 50 50 48ZM20 36A8 11 0 1 1 19.99 36ZM40 22A8 11 0 1 1 39.99 22ZM62 22A8 11 0 1 1 61.99 22ZM82 36A8 11 0 1 1 81.99 36Z"
        ),
        // The guard of a sword.
        ["Quillon"] = (
            "#2A2D34",
            "#F2C94C",
            "M46 12H54V34H80Q88 34 88 26V46Q88 48 84 48H56V84L50 92L44 84V48H16Q12 48 12 46V26Q12 34 20 34H46Z"
        ),
    };

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        double wide = width / height * Height;
        using var box = sketch.Place(0, 0, height / Height);
        bool isKnown = Houses.TryGetValue(Name, out var house);
        var ground = Shade.Of(isKnown ? house.Ground : null);
        canvas.DrawColor(ground);
        if (isKnown && wide < 2 * Height)
        {
            using var alone = sketch.Place((wide - Sign) / 2, (Height - Sign) / 2, Sign / Height);
            sketch.Fill(house.Outline, Shade.Of(house.Sign));
            return;
        }
        double left = 0;
        if (isKnown)
        {
            left = Sign;
            sketch.Fill("M0 0H92L64 100H0Z", Shade.Darker(ground, .28));
            using var sign = sketch.Place(8, 18, .64);
            sketch.Fill(house.Outline, Shade.Of(house.Sign));
        }
        sketch.Centred(Name, (left + wide) / 2, 67, 52, 900, Shade.Chalk, -1.5, widest: wide - left - 32);
    }
}
