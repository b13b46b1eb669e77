using SkiaSharp;

namespace Zor.Desktop;

/// <summary>Arithmetic with colours: mixing, contrast, and which text colour can be read on a ground.</summary>
public static class Shade
{
    public static readonly SKColor Ink = Of("#0B1113"),
        Chalk = Of("#F4F7F5"),
        Panel = Of("#121B1F"),
        Bib = Of("#DDF247"),
        Gold = Of("#F2C94C"),
        Grey = Of("#6F8791");

    /// <summary>Reads a hex text with or without "#". Anything else becomes grey, since records may hold no colour.</summary>
    public static SKColor Of(string? hex) =>
        SKColor.TryParse(hex?.Trim().TrimStart('#') ?? "", out var colour) ? colour.WithAlpha(255) : new SKColor(0x6F, 0x87, 0x91);

    public static SKColor ToSkia(this Colour colour) => new((byte)(colour.r * 255), (byte)(colour.g * 255), (byte)(colour.b * 255));

    public static Colour ToColour(this SKColor colour) => new(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f);

    public static SKColor Mix(SKColor a, SKColor b, double part)
    {
        byte One(byte x, byte y) => (byte)Math.Clamp(Math.Floor(x + (y - x) * part + .5), 0, 255);
        return new SKColor(One(a.Red, b.Red), One(a.Green, b.Green), One(a.Blue, b.Blue));
    }

    public static SKColor Darker(SKColor colour, double part) => Mix(colour, SKColors.Black, part);

    public static SKColor Lighter(SKColor colour, double part) => Mix(colour, SKColors.White, part);

    public static double Luminance(SKColor colour)
    {
        static double Linear(byte value)
        {
            var v = value / 255.0;
            return v <= .03928 ? v / 12.92 : Math.Pow((v + .055) / 1.055, 2.4);
        }
        return .2126 * Linear(colour.Red) + .7152 * Linear(colour.Green) + .0722 * Linear(colour.Blue);
    }

    public static double Contrast(SKColor a, SKColor b)
    {
        double x = Luminance(a),
            y = Luminance(b);
        return (Math.Max(x, y) + .05) / (Math.Min(x, y) + .05);
    }

    /// <summary>The text colour, chalk or ink, that reads better on a ground.</summary>
    public static SKColor InkOn(SKColor ground) =>
        Contrast(Chalk, ground) >= 4.5 || Contrast(Chalk, ground) > Contrast(Ink, ground) ? Chalk : Ink;

    /// <summary>Makes a colour lighter in small steps until it has the wanted contrast to the background.</summary>
    public static SKColor Lift(SKColor colour, SKColor ground, double contrast)
    {
        for (var step = 0; step <= 24 && Contrast(colour, ground) < contrast; step++)
            colour = Lighter(colour, .08);
        return colour;
    }

    /// <summary>Makes a colour greyer in small steps until it is no brighter than wanted, so that it does not glare in the dark.</summary>
    public static SKColor Dim(SKColor colour, double luminance)
    {
        while (Luminance(colour) > luminance)
            colour = Mix(colour, Grey, .04);
        return colour;
    }

    /// <summary>A colour for the edge of a thing, so that it stands out from a background of the same colour.</summary>
    public static SKColor Rim(SKColor colour) => Luminance(colour) > .06 ? Darker(colour, .45) : Lighter(colour, .35);

    public static double Distance(SKColor a, SKColor b)
    {
        double red = a.Red - b.Red,
            green = a.Green - b.Green,
            blue = a.Blue - b.Blue;
        return Math.Sqrt(red * red + green * green + blue * blue);
    }
}
