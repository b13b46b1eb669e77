using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A whole kit of a data pack, ready to be drawn.</summary>
/// <param name="Material">Covers the shirt all round, its back in the middle.</param>
public sealed record KitLook(KitData Kit, PhotoRecipe? Material)
{
    /// <summary>The parts of the material that lie side by side for whoever looks at the shirt.</summary>
    internal static readonly (float From, float To)[] AllRound = [(0, 1)],
        Back = [(.25f, .75f)],
        Front = [(.75f, 1), (0, .25f)];

    public static KitLook? Of(KitData? kit) => kit == null ? null : new(kit, ImageController.Instance.Material(kit.kitMaterialName));

    internal SKColor First => Kit.shirtPrimaryColour.ToSkia();

    internal SKColor Second => Kit.shirtSecondaryColour.ToSkia();

    /// <summary>Of collar, cuffs and hem.</summary>
    internal SKColor? Trim => Kit.trimPrimary?.ToSkia();

    /// <summary>Of shorts and socks.</summary>
    internal SKColor? LegTrim => Kit.trimSecondary?.ToSkia();

    /// <summary>Prints a name or a number.</summary>
    /// <param name="edge">The usual width of an outline.</param>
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

    /// <summary>Lays the material over a shirt.</summary>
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
