/*
 * Draws a club's shirt in layers on one grid, 200 units wide, that all the outlines here share.
 * Colours picks the two colours and the pattern, and Strip the data pack's kit if there is one;
 * both look at Worn first, so a match can override the club. Draw then paints fabric, pattern,
 * material, trim and folds inside the outline of the shirt, adds the collar, and ends with the
 * lettering from Print or DrawLetters. ShirtPartRecipe draws from the same Body and Pattern, so a
 * change to either changes its pictures too.
 */
using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>A shirt of a club: from behind with number and name, or from the front with the badge.</summary>
/// <param name="Number">0 for none.</param>
public sealed record KitRecipe(ClubLook Club, KitKind Kind = KitKind.Home, int Number = 0, string Name = "", bool Front = false)
    : PictureRecipe
{
    /// <summary>The colours and pattern worn in one match, if they are not those of this kind of shirt.</summary>
    public (SKColor First, SKColor Second, ClubKitStyle Style, KitLook? Strip)? Worn { get; init; }

    /// <summary>The complete kit from a data pack to which this shirt belongs; null if there is none.</summary>
    internal KitLook? Strip =>
        Worn is { } worn
            ? worn.Strip
            : Kind switch
            {
                KitKind.Away => Club.AwayStrip,
                KitKind.Keeper => Club.KeeperStrip,
                _ => Club.HomeStrip,
            };

    /// <summary>
    /// The torso lies between x 44 and 156, centred on 100. The material's rectangle, the hem and
    /// the lettering repeat these numbers and must move with them.
    /// </summary>
    internal const string Body =
        "M66 20Q100 40 134 20L164 32Q176 38 182 54L196 92L164 104L156 84V186Q100 198 44 186V84L36 104L4 92L18 54Q24 38 36 32Z";
    /// <summary>
    /// A first colour with a luminance below this gets a rim. The rim is at least 2 units wide and
    /// grows in small pictures: at a width of 50 it is 200 / 50 = 4 units.
    /// </summary>
    private const double Dark = .03;
    private const string Sleeves = "M36 32Q24 38 18 54L4 92L36 104L44 84L52 28ZM164 32Q176 38 182 54L196 92L164 104L156 84L148 28Z";

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 8, 200, 192, width, height);
        var (first, second, style) = Colours();
        var strip = Strip;
        // The second colour stands in both when there is no kit and when the kit names no trim.
        var trim = strip?.Trim ?? second;
        // Patterns run past the shirt and are cut off here. The clip must end before the collar,
        // which reaches up to y 16, above the neckline.
        using (sketch.Clip(Body))
        {
            sketch.Fill(Body, first);
            sketch.Fill(Pattern(style), second);
            // Covers the torso only, so the sleeves keep colour and pattern. From the front, the
            // material's last quarter fills x 44 to 100 and its first quarter 100 to 156. Cuffs
            // and hem come later, or the material would hide them.
            strip?.Cover(canvas, new SKRect(44, 16, 156, 196), Front ? KitLook.Front : KitLook.Back);
            sketch.Fill("M4 92L36 104L39 96L7 84ZM196 92L164 104L161 96L193 84Z", trim);
            if (style is ClubKitStyle.Block or ClubKitStyle.Sleeves)
                sketch.Fill("M44 182Q100 194 156 182V200H44Z", trim);
            using var folds = SKShader.CreateLinearGradient(
                new SKPoint(4, 0),
                new SKPoint(196, 0),
                [SKColors.Black.WithAlpha(87), SKColors.White.WithAlpha(26), SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha(107)],
                [0, .3f, .62f, 1],
                SKShaderTileMode.Clamp
            );
            // Comes after the trim, so that the shading falls on fabric, material and trim alike.
            sketch.Fill(Body, folds);
            sketch.Stroke("M44 84Q52 130 46 186M156 84Q148 130 154 186", SKColors.Black, 2, .25);
        }
        // A dark shirt gets an edge, since it would not stand out from a dark panel.
        if (Shade.Luminance(first) < Dark)
            sketch.Stroke(Body, Shade.Rim(first), Math.Max(2, 200 / width));
        if (Front)
        {
            sketch.Fill("M66 20L74 16Q100 24 126 16L134 20Q100 66 66 20Z", Shade.Darker(first, .6));
            sketch.Stroke("M68 19Q100 62 132 19", trim, 6);
            // Right of the centre as seen, which is the wearer's left. The placement ends with
            // this block, before the lettering is drawn.
            using var chest = sketch.Place(117, 58, .24);
            new BadgeRecipe(Club).Draw(sketch, small: true);
        }
        else
        {
            sketch.Fill("M66 20Q100 46 134 20L126 16Q100 34 74 16Z", trim);
            sketch.Fill("M74 16Q100 34 126 16Q100 24 74 16Z", Shade.Darker(first, .6));
        }
        if (strip != null)
            Print(sketch, strip);
        else
            DrawLetters(sketch, first, second, style.IsBusy);
    }

    private void Print(Sketch sketch, KitLook strip)
    {
        bool named = Name.Length > 0 && !Front;
        var (baseLine, size) = NumberPlace(named);
        // The edge of 7 is multiplied by the kit's own outline thickness, so .5 gives 3.5; a kit
        // without outline gets none.
        if (Number > 0)
            strip.Print(sketch, strip.Kit.numberTextData, Invariant($"{Number}"), 100, baseLine, size, -3, 7);
        if (named)
            strip.Print(sketch, strip.Kit.nameTextData, Name.ToUpperInvariant(), 100, 68, 17, 1, 4, widest: 92);
    }

    private (double BaseLine, double Size) NumberPlace(bool named) =>
        Front ? (124, 48)
        : named ? (134, 70)
        : (128, 72);

    private void DrawLetters(Sketch sketch, SKColor first, SKColor second, bool busy)
    {
        // On a busy pattern no single colour lies behind the letters, so the ink is chosen against
        // an even mix of both. Otherwise the second colour is used if its contrast with the first
        // is above 3.
        var ink =
            busy ? Shade.InkOn(Shade.Mix(first, second, .5))
            : Shade.Contrast(second, first) > 3 ? second
            : Shade.InkOn(first);
        SKColor? edge = busy ? Shade.InkOn(ink) : null;
        var named = Name.Length > 0 && !Front;
        var (baseLine, size) = NumberPlace(named);
        if (Number > 0)
            sketch.Centred(Invariant($"{Number}"), 100, baseLine, size, 800, ink, -3, edge, 7);
        // A name 115 units wide is scaled by 92 / 115 = .8, which keeps it within the torso.
        if (named)
            sketch.Centred(Name.ToUpperInvariant(), 100, 68, 17, 800, ink, 1, edge, 4, widest: 92);
    }

    internal (SKColor First, SKColor Second, ClubKitStyle Style) Colours()
    {
        if (Worn is { } worn)
            return (worn.First, worn.Second, worn.Style);
        // Reached only without Worn, so this is the club's own kit for this kind of shirt.
        if (Strip is { } strip)
            return (strip.First, strip.Second, strip.Kit.shirtPattern);
        SKColor first = Shade.Of(Club.Colour1),
            second = Shade.Of(Club.Colour2);
        // Missing away colours are taken crosswise from the home colours: a club with neither
        // plays away in its home colours swapped.
        return Kind switch
        {
            KitKind.Away => (Shade.Of(Club.AwayColour1 ?? Club.Colour2), Shade.Of(Club.AwayColour2 ?? Club.Colour1), Club.AwayKit),
            KitKind.Keeper => KeeperColours(first, second),
            _ => (first, second, Club.Kit),
        };
    }

    // The colours of a keeper's shirt: from a few bright ones, the one that differs most from both colours of the club.
    private static (SKColor, SKColor, ClubKitStyle) KeeperColours(SKColor first, SKColor second)
    {
        // Each candidate counts by its smaller distance: 10 and 200 count as 10 and lose to 60 and
        // 70.
        var best = ((ReadOnlySpan<string>)["#3DDC5B", "#F7D417", "#FF7A1A", "#E24BC0", "#37C6E8"])
            .ToArray()
            .Select(Shade.Of)
            .MaxBy(colour => Math.Min(Shade.Distance(colour, first), Shade.Distance(colour, second)));
        return (best, Shade.Ink, ClubKitStyle.Block);
    }

    /// <summary>
    /// The outlines are rough and rely on the caller's clip to Body. Block has no outline of its
    /// own, so callers must handle it as plain fabric.
    /// </summary>
    internal static string Pattern(ClubKitStyle style) =>
        style switch
        {
            ClubKitStyle.Stripes => "M52 0h16v200h-16zM84 0h16v200h-16zM116 0h16v200h-16zM20 30l12 -6l-10 80h-14zM180 30l-12 -6l10 80h14z",
            ClubKitStyle.Sleeves => Sleeves,
            ClubKitStyle.HalfHalf => "M100 0h110v200H100z",
            ClubKitStyle.Hoops => "M0 52h200v18H0zM0 88h200v18H0zM0 124h200v18H0zM0 160h200v18H0z",
            _ => "",
        };
}
