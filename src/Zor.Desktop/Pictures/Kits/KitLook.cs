using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A complete kit from a data pack, ready to be drawn.</summary>
/// <param name="Material">The picture that covers the shirt all round, with the back in its middle.</param>
public sealed record KitLook(KitData Kit, PhotoRecipe? Material)
{
    /// <summary>
    /// Which parts of the material's width are seen: from all sides, from behind, and from the front, where both its ends meet.
    /// </summary>
    internal static readonly (float From, float To)[] AllRound = [(0, 1)],
        Back = [(.25f, .75f)],
        Front = [(.75f, 1), (0, .25f)];

    public static KitLook? Of(KitData? kit) => kit == null ? null : new(kit, ImageController.Instance.Material(kit.kitMaterialName));

    internal SKColor First => Kit.shirtPrimaryColour.ToSkia();

    internal SKColor Second => Kit.shirtSecondaryColour.ToSkia();

    /// <summary>The colour of collar, cuffs and hem.</summary>
    internal SKColor? Trim => Kit.trimPrimary?.ToSkia();

    /// <summary>The colour of the trim on shorts and socks.</summary>
    internal SKColor? LegTrim => Kit.trimSecondary?.ToSkia();

    /// <summary>Draws a name or a number in the kit's own lettering.</summary>
    /// <param name="edge">The width of an outline, unless the kit has its own.</param>
    internal void Print(
        Sketch sketch,
        KitTextData letters,
        string text,
        double x,
        double baseLine,
        double size,
        double spacing,
        double edge,
        double widest = double.MaxValue
    ) =>
        sketch.Centred(
            text,
            x,
            baseLine,
            size,
            800,
            letters.primary.ToSkia(),
            spacing,
            letters.useOutline ? letters.secondary.ToSkia() : null,
            edge * letters.outlineThickness,
            widest,
            Kit.kitFont
        );

    /// <summary>Covers a shirt with the material.</summary>
    internal void Cover(SKCanvas canvas, SKRect area, (float From, float To)[] parts)
    {
        using var pixels = Material?.Read();
        if (pixels == null)
            return;
        using var image = SKImage.FromBitmap(pixels);
        float left = area.Left;
        foreach (var (from, to) in parts)
        {
            float wide = area.Width / parts.Length;
            canvas.DrawImage(
                image,
                new SKRect(from * image.Width, 0, to * image.Width, image.Height),
                new SKRect(left, area.Top, left + wide, area.Bottom),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            );
            left += wide;
        }
    }
}
