using System.Collections.Concurrent;
using Material.Icons;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The figures on badges by name. Most are shapes of the icon package. The animals that football needs and the package lacks are drawn
/// here.
/// </summary>
public static class Motifs
{
    // Each animal faces the viewer, so only its left half is described, in a box of 100 with the middle at x = 50. A shape inside another
    // is cut out of it. Lines are for antlers and horns.
    // csharpier-ignore
    private static readonly Dictionary<string, (string Half, string Lines, float LineWidth)> Beasts = new()
    {
        ["Lion"] = ("M50 1L41 9L31 4L27 15L14 14L15 27L4 32L11 43L2 53L12 60L7 72L19 75L21 88L33 86L40 97L50 93Z"
            + "M50 21C38 20 27 26 25 38C23 50 28 58 31 68C33 80 42 87 50 87Z"
            + "M50 26C41 25 32 30 30 40C28 50 33 57 36 67C38 77 44 82 50 82Z"
            + "M34 44L46 49L45 53L37 51ZM42 61H50V70C45 69 42 65 42 61ZM49 74L40 76L41 78.500L49 77Z", "", 0),
        ["Bull"] = ("M50 30L37 29C33 31 31 34 30 37L12 39L29 48C31 60 36 70 38 82C40 92 45 96 50 96Z"
            + "M35 51L45 56L43 60L36 57ZM42 84L47 86V90L43 89Z", "M36 32C20 32 10 24 10 8", 9),
        ["Stag"] = ("M50 42L42 42L24 37L32 49L40 53L44 82C45 91 47 95 50 95ZM42 57L47 61L46 64L43 62Z", "M45 41C40 30 22 32 18 6M25 26L7 20M20 15L31 5M36 33L37 20", 5.5f),
        ["Ram"] = ("M50 22C40 22 33 30 33 40L37 60L40 82C42 92 46 95 50 95ZM38 46L46 51L44 55L39 52ZM45 84L48 87V91L45 90Z", "M40 27C28 12 7 20 7 44C7 64 29 67 30 52C30 44 22 42 19 47", 10),
        ["Wolf"] = ("M50 36L39 32L24 3C17 18 15 34 19 46L5 60L18 64L15 74L30 76L43 95L50 97Z"
            + "M28 50L43 58L40 62L31 58ZM44 80H50V88C46 87 44 84 44 80ZM27 17L34 33L25 38C23 30 24 23 27 17Z", "", 0),
        ["Bear"] = ("M50 18C44 18 38 19 33 22C28 12 10 13 10 27C10 34 14 38 19 40C10 62 20 92 50 93Z"
            + "M31 43L43 50L40 54L32 50ZM50 58C37 58 32 66 32 73C32 82 40 87 50 87ZM50 63H41C41 69 46 72 48.500 73V79L50 80Z", "", 0),
        ["Griffin"] = ("M50 3L44 5L36 -5L34 9L31 17L37 23L44 26L47 35L50 38ZM38 13L46 17L45 20.500L38 17ZM47 24H50V31Z"
            + "M50 40C46 39 43 37 41 33C32 28 10 22 1 4C-2 16 0 27 5 35L0 34C0 44 5 52 11 56L6 56C9 66 17 71 25 71L21 74C25 78 31 78 36 75L37 82L29 88V99H43L45 90L50 86Z"
            + "M8 24C17 34 30 37 39 47L38 50C28 42 15 38 8 24ZM10 41C18 48 29 50 37 57L36 60C27 55 17 53 10 41Z", "", 0),
        ["Eagle"] = ("M50 30C46 30 44 36 43 41C34 28 12 24 2 4C-1 16 0 27 5 36L0 35C0 45 5 53 11 57L6 57C9 67 16 73 23 74L19 77C25 82 33 80 39 75L41 79L29 92L37 91L39 99L46 90L50 100Z"
            + "M9 24C18 34 32 38 41 50L40 53C30 43 17 39 9 24ZM10 41C19 49 31 51 40 59L39 62C29 56 18 54 10 41Z", "M50 32V20", 11),
    };

    // Figures that have another name in the icon package.
    private static readonly Dictionary<string, MaterialIconKind> Shapes = new()
    {
        ["Sun"] = MaterialIconKind.WhiteBalanceSunny,
        ["Moon"] = MaterialIconKind.MoonWaningCrescent,
        ["Horse"] = MaterialIconKind.HorseVariant,
    };

    private static readonly ConcurrentDictionary<string, SKPath> Outlines = new();

    /// <summary>The outline of a figure. Its size and place vary, so the caller has to fit it in.</summary>
    public static SKPath Outline(string name) => Outlines.GetOrAdd(name, Load);

    private static SKPath Load(string name)
    {
        var outline = Read(name);
        // A path calculates its bounds when they are first needed, and keeps them. That is done here, before several workers draw with the
        // same path.
        _ = outline.Bounds;
        return outline;
    }

    private static SKPath Read(string name)
    {
        if (!Beasts.TryGetValue(name, out var beast))
            return SKPath.ParseSvgPathData(
                MaterialIconDataProvider.GetData(Shapes.TryGetValue(name, out var kind) ? kind : Enum.Parse<MaterialIconKind>(name))
            );
        using var half = SKPath.ParseSvgPathData(beast.Half);
        half.FillType = SKPathFillType.EvenOdd;
        using var lines = SKPath.ParseSvgPathData(beast.Lines);
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke,
            StrokeWidth = beast.LineWidth,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        using var thick = beast.LineWidth > 0 ? pen.GetFillPath(lines) : new SKPath();
        using var left = half.Op(thick, SKPathOp.Union);
        using var right = new SKPath(left);
        right.Transform(SKMatrix.CreateScale(-1, 1, 50, 0));
        var whole = left.Op(right, SKPathOp.Union);
        if (name == "Eagle")
            AddEagleHead(whole);
        return whole;
    }

    // The eagle is the only animal that looks sideways.
    private static void AddEagleHead(SKPath eagle)
    {
        using var head = SKPath.ParseSvgPathData("M55.500 24C60 8 46 1 38 8L30 11C26 13 26 18 29 21L32 17L41 17L44.500 26Z");
        eagle.Op(head, SKPathOp.Union, eagle);
    }
}
