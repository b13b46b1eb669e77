using System.Globalization;
using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>Reads content/art/flags.txt, which has one flag a line, and draws the flags.</summary>
static class FlagBook
{
    // All flags have proportions of three to two, so that they line up in a table.
    private const float Width = 60,
        Height = 40;

    private static readonly Lazy<Dictionary<string, string[]>> Lines = new(() =>
        ArtFile.Lines("flags.txt").ToDictionary(words => words[0], words => words[1..])
    );

    /// <summary>The codes that have a flag, in the order of the file.</summary>
    public static IReadOnlyCollection<string> Codes => Lines.Value.Keys;

    public static bool Has(string code) => Lines.Value.ContainsKey(code);

    /// <summary>All colours of a flag, in the order of its layers; none for an unknown one.</summary>
    public static List<SKColor> Colours(string code) =>
        Lines
            .Value.GetValueOrDefault(code, [])
            .SelectMany(layer => layer[(layer.IndexOf(':') + 1)..].Split(','))
            .Where(part => part.StartsWith('#'))
            .Select(part => Shade.Of(part.Split('*')[0]))
            .Distinct()
            .ToList();

    /// <summary>The two main colours in the first layers of a flag, for the badge of the national team.</summary>
    public static (SKColor First, SKColor Second)? MainColours(string code)
    {
        var colours = Colours(code);
        if (colours.Count == 0)
            return null;
        // White can only be the second colour, since a badge needs a coloured background.
        var first = colours.Find(colour => Shade.Luminance(colour) < .8);
        var second = colours.Find(colour => Shade.Distance(colour, first) > 90);
        return (first, second == default ? SKColors.White : second);
    }

    public static void Draw(string code, SKCanvas canvas, float width, float height)
    {
        if (!Lines.Value.TryGetValue(code, out var layers))
            return;
        canvas.Save();
        canvas.Scale(width / Width, height / Height);
        canvas.ClipRect(new SKRect(0, 0, Width, Height));
        var sketch = new Sketch(canvas);
        foreach (var layer in layers)
            DrawLayer(sketch, layer);
        canvas.Restore();
    }

    private static void DrawLayer(Sketch sketch, string layer)
    {
        var colon = layer.IndexOf(':');
        var parts = layer[(colon + 1)..].Split(',');
        double Number(int index, double otherwise) =>
            index < parts.Length ? double.Parse(parts[index], CultureInfo.InvariantCulture) : otherwise;
        var colour = Shade.Of(parts[0]);
        switch (layer[..colon])
        {
            case "h" or "v":
                DrawBands(sketch, parts, upright: layer[0] == 'v');
                break;
            case "cross":
            {
                double thick = Number(1, 8),
                    x = Number(2, 30),
                    y = Number(3, 20);
                sketch.Fill(Invariant($"M{x - thick / 2} 0h{thick}v40h{-thick}zM0 {y - thick / 2}h60v{thick}H0z"), colour);
                break;
            }
            case "saltire":
                sketch.Stroke("M-6 -4L66 44M66 -4L-6 44", colour, Number(1, 8));
                break;
            case "line":
                sketch.Stroke(Invariant($"M{Number(2, 0)} {Number(3, 0)}L{Number(4, 60)} {Number(5, 40)}"), colour, Number(1, 4));
                break;
            case "box":
                sketch.Fill(Invariant($"M{Number(1, 0)} {Number(2, 0)}h{Number(3, 30)}v{Number(4, 20)}h{-Number(3, 30)}z"), colour);
                break;
            case "hoist":
                sketch.Fill(Invariant($"M0 0L{Number(1, 24)} 20L0 40z"), colour);
                break;
            case "disc":
                sketch.Disc(Number(1, 30), Number(2, 20), Number(3, 10), colour);
                break;
            case "ring":
                sketch.Ring(Number(1, 30), Number(2, 20), Number(3, 10), colour, Number(4, 2));
                break;
            case "moon":
                DrawMoon(sketch, colour, Number(1, 30), Number(2, 20), Number(3, 9), Number(4, 3));
                break;
            case "star":
                sketch.Fill(Star(Number(1, 30), Number(2, 20), Number(3, 6), (int)Number(4, 5), Number(5, 0), Number(6, .382)), colour);
                break;
            case "path":
                sketch.Fill(string.Join(',', parts[1..]), colour);
                break;
            case "stroke":
                sketch.Stroke(string.Join(',', parts[2..]), colour, Number(1, 1));
                break;
            case "union":
                DrawUnion(sketch, Number(0, 30), Number(1, 20));
                break;
            default:
                throw new FormatException($"flags.txt: unknown layer \"{layer}\"");
        }
    }

    // "#FFFFFF*2" is a band twice as broad as the others.
    private static void DrawBands(Sketch sketch, string[] bands, bool upright)
    {
        var all = bands
            .Select(band => band.Split('*'))
            .Select(band => (Colour: Shade.Of(band[0]), Part: band.Length > 1 ? double.Parse(band[1], CultureInfo.InvariantCulture) : 1))
            .ToList();
        double length = upright ? Width : Height,
            whole = all.Sum(band => band.Part),
            at = 0;
        foreach (var (colour, part) in all)
        {
            // Each band reaches to the far edge, so that no seam shows where two meet.
            sketch.Fill(upright ? Invariant($"M{at} 0H60V40H{at}z") : Invariant($"M0 {at}H60V40H0z"), colour);
            at += length * part / whole;
        }
    }

    private static void DrawMoon(Sketch sketch, SKColor colour, double x, double y, double radius, double shift)
    {
        using var moon = new SKPath();
        using var bite = new SKPath();
        moon.AddCircle((float)x, (float)y, (float)radius);
        bite.AddCircle((float)(x + shift), (float)y, (float)(radius * .8));
        using var crescent = moon.Op(bite, SKPathOp.Difference);
        sketch.Fill(crescent, colour);
    }

    private static SKPath Star(double x, double y, double radius, int points, double turn, double waist)
    {
        var star = new SKPath();
        for (var corner = 0; corner < points * 2; corner++)
        {
            var angle = (turn - 90 + corner * 180.0 / points) * Math.PI / 180;
            var reach = corner % 2 == 0 ? radius : radius * waist;
            var (px, py) = ((float)(x + Math.Cos(angle) * reach), (float)(y + Math.Sin(angle) * reach));
            if (corner == 0)
                star.MoveTo(px, py);
            else
                star.LineTo(px, py);
        }
        star.Close();
        return star;
    }

    private static void DrawUnion(Sketch sketch, double width, double height)
    {
        sketch.Canvas.Save();
        sketch.Canvas.ClipRect(new SKRect(0, 0, (float)width, (float)height));
        sketch.Canvas.Scale((float)(width / 60), (float)(height / 40));
        sketch.Fill("M0 0H60V40H0z", Shade.Of("#012169"));
        sketch.Stroke("M-6 -4L66 44M66 -4L-6 44", SKColors.White, 8);
        sketch.Stroke("M-6 -4L66 44M66 -4L-6 44", Shade.Of("#C8102E"), 3);
        sketch.Fill("M23 0h14v40H23zM0 13h60v14H0z", SKColors.White);
        sketch.Fill("M26 0h8v40h-8zM0 16h60v8H0z", Shade.Of("#C8102E"));
        sketch.Canvas.Restore();
    }
}
