using System.Collections.Concurrent;
using Avalonia.Platform;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Letters inside pictures, as outlines of the game's typefaces without hinting: a badge has the same letters everywhere.
/// </summary>
static class Lettering
{
    private static readonly ConcurrentDictionary<int, (SKTypeface Face, bool IsLight)> Faces = new();

    /// <summary>The outline of a line of text that begins at (0, 0) on its base line, and its width.</summary>
    public static SKPath Outline(string text, double size, int weight, double spacing, out double width)
    {
        var outline = new SKPath();
        var x = 0f;
        foreach (var (letter, advance) in Letters(text, size, weight, spacing))
        {
            if (letter is not null)
                outline.AddPath(letter, x, 0);
            letter?.Dispose();
            x += advance;
        }
        width = text.Length == 0 ? 0 : x - spacing;
        return outline;
    }

    /// <summary>
    /// Draws a text centred on x. It becomes smaller if it would be too wide, and gets an edge in a second colour where the background is
    /// busy.
    /// </summary>
    public static void Centred(
        this Sketch sketch,
        string text,
        double x,
        double baseLine,
        double size,
        int weight,
        SKColor colour,
        double spacing = 0,
        SKColor? edge = null,
        double edgeWidth = 0,
        double widest = double.MaxValue,
        KitFont font = KitFont.Plain
    )
    {
        using var outline = Outline(text, size, weight, spacing, out var width);
        if (font != KitFont.Plain)
            width *= Cut(outline, font);
        var scale = (float)Math.Min(1, widest / Math.Max(width, 1));
        var lower = size * (1 - scale) * .36;
        // Letters are turned back in a mirrored picture, so that they can be read.
        if (sketch.IsMirrored)
            outline.Transform(new SKMatrix(-1, 0, (float)width, 0, 1, 0, 0, 0, 1));
        outline.Transform(
            SKMatrix
                .CreateScale(scale, scale)
                .PostConcat(SKMatrix.CreateTranslation((float)(x - width * scale / 2), (float)(baseLine - lower)))
        );
        if (edge is { } around)
            sketch.Stroke(outline, around, edgeWidth);
        sketch.Fill(outline, colour);
    }

    /// <returns>How much wider the text has become.</returns>
    private static float Cut(SKPath outline, KitFont font)
    {
        var (wide, lean) = font switch
        {
            KitFont.Narrow => (.74f, 0f),
            KitFont.Wide => (1.22f, 0f),
            _ => (1f, -.2f),
        };
        outline.Transform(new SKMatrix(wide, lean, 0, 0, 1, 0, 0, 0, 1));
        return wide;
    }

    /// <summary>
    /// Draws a text along a circle, with its middle at the top or the bottom. It becomes smaller if it would be too long. At the bottom it
    /// can be read from below.
    /// </summary>
    public static void OnCircle(
        this Sketch sketch,
        string text,
        double x,
        double y,
        double radius,
        double size,
        int weight,
        SKColor colour,
        double spacing,
        bool atBottom = false,
        double widest = double.MaxValue
    )
    {
        var letters = Letters(text, size, weight, spacing).ToList();
        var length = letters.Sum(letter => letter.Advance) - spacing;
        if (length > widest)
        {
            var smaller = widest / length * .99;
            sketch.OnCircle(text, x, y, radius, size * smaller, weight, colour, spacing * smaller, atBottom);
            return;
        }
        var side = atBottom ? -1 : 1;
        using var line = new SKPath();
        var along = -length / 2;
        foreach (var (letter, advance) in letters)
        {
            var half = (advance - spacing) / 2;
            if (letter is not null)
            {
                letter.Transform(
                    SKMatrix
                        .CreateTranslation((float)-half, (float)(-side * radius))
                        .PostConcat(SKMatrix.CreateRotation((float)(side * (along + half) / radius)))
                        .PostConcat(SKMatrix.CreateTranslation((float)x, (float)y))
                );
                line.AddPath(letter);
                letter.Dispose();
            }
            along += advance;
        }
        sketch.Fill(line, colour);
    }

    /// <summary>The outlines of the letters from left to right, each with the width that it takes.</summary>
    private static IEnumerable<(SKPath? Outline, float Advance)> Letters(string text, double size, int weight, double spacing)
    {
        foreach (var (part, foreign) in ForeignLetters.Split(text))
        {
            if (foreign != null)
            {
                foreach (var letter in foreign.Outline(part, size, spacing))
                    yield return letter;
                continue;
            }
            using var font = Font(size, weight);
            foreach (var glyph in font.GetGlyphs(part))
                yield return (font.GetGlyphPath(glyph), Advance(font, glyph) + (float)spacing);
        }
    }

    private static float Advance(SKFont font, ushort glyph) => font.GetGlyphWidths([glyph])[0] + (font.Embolden ? font.Size * .021f : 0);

    private static SKFont Font(double size, int weight)
    {
        var (face, isLight) = Faces.GetOrAdd(weight, Load);
        return new(face, (float)size)
        {
            Hinting = SKFontHinting.None,
            Subpixel = true,
            LinearMetrics = true,
            Embolden = isLight,
        };
    }

    private static (SKTypeface Face, bool IsLight) Load(int weight)
    {
        var assets = new StandardAssetLoader(typeof(Lettering).Assembly);
        var own = new Uri($"avares://Zor.Desktop/Fonts/Inter/{(weight >= 900 ? "Inter_900Black" : "Inter_800ExtraBold")}.ttf");
        bool packed = assets.Exists(own);
        // If the fonts could not be packed, the toolkit's own are used. They stop at bold, which is made heavier when needed.
        using var stream = assets.Open(packed ? own : new Uri("avares://Avalonia.Fonts.Inter/Assets/Inter-Bold.ttf"));
        return (SKTypeface.FromStream(stream), !packed && weight >= 900);
    }
}
