using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Avalonia.Platform;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Font = HarfBuzzSharp.Font;

namespace Zor.Desktop;

/// <summary>
/// A typeface for letters in pictures that the game's main typeface lacks. Arabic letters join and Thai ones carry marks, so it is not
/// enough to draw one letter after the other.
/// </summary>
sealed partial class ForeignLetters
{
    private static readonly ConcurrentDictionary<string, ForeignLetters> Faces = new();

    private readonly SKTypeface face;
    private readonly Font shapes;
    private readonly int unitsPerEm;

    private ForeignLetters(SKTypeface face)
    {
        this.face = face;
        using var file = face.OpenStream(out int index);
        using var bytes = SKData.Create(file, file.Length);
        // The library needs a copy of its own, since the runtime moves its memory while the library still reads it.
        using var blob = new Blob(bytes.Data, (int)bytes.Size, MemoryMode.Duplicate);
        using var letters = new Face(blob, index);
        unitsPerEm = letters.UnitsPerEm;
        shapes = new Font(letters);
        shapes.SetFunctionsOpenType();
    }

    /// <summary>
    /// Splits a text where its script changes, and gives the parts in the order in which they are written from left to right. Parts without
    /// a face use the main typeface.
    /// </summary>
    public static IEnumerable<(string Text, ForeignLetters? Face)> Split(string text)
    {
        var parts = Parts().Matches(text).ToList();
        if (parts.Exists(part => IsFromRight(part.Value[0])))
            parts.Reverse();
        return parts.Select(part => (part.Value, part.Groups["foreign"].Success ? For(char.ConvertToUtf32(part.Value, 0)) : null));
    }

    /// <summary>The outlines of the letters from left to right, each with the width that it takes.</summary>
    public IEnumerable<(SKPath? Outline, float Advance)> Outline(string text, double size, double spacing)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shapes.Shape(buffer);
        float scale = (float)size / unitsPerEm;
        // Space between joined letters would tear them apart.
        float between = buffer.Direction == Direction.RightToLeft ? 0 : (float)spacing;
        using var font = new SKFont(face, (float)size) { Hinting = SKFontHinting.None, LinearMetrics = true };
        foreach (var (letter, place) in buffer.GlyphInfos.Zip(buffer.GlyphPositions))
        {
            var outline = font.GetGlyphPath((ushort)letter.Codepoint);
            outline?.Transform(SKMatrix.CreateTranslation(place.XOffset * scale, -place.YOffset * scale));
            yield return (outline, place.XAdvance * scale + (place.XAdvance == 0 ? 0 : between));
        }
    }

    /// <summary>The typeface for a letter: one that comes with the game, or else one of the computer's.</summary>
    private static ForeignLetters? For(int letter)
    {
        if (GameFonts.FileFor(letter) is { } packed)
            return Faces.GetOrAdd(packed.AbsolutePath, _ => new(Open(packed)));
        return SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, letter) is { } face
            ? Faces.GetOrAdd(face.FamilyName, _ => new(face))
            : null;
    }

    private static SKTypeface Open(Uri file)
    {
        using var stream = new StandardAssetLoader(typeof(ForeignLetters).Assembly).Open(file);
        return SKTypeface.FromStream(stream);
    }

    private static bool IsFromRight(char letter) => letter is >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFEFF';

    // The main typeface has the letters of Europe, and all signs between words.
    [GeneratedRegex(
        @"[\u0000-\u052F\u1E00-\u2E7F-[\s]]+(?:\s+[\u0000-\u052F\u1E00-\u2E7F-[\s]]+)*|\s+|(?<foreign>[^\u0000-\u052F\u1E00-\u2E7F\s]+)"
    )]
    private static partial Regex Parts();
}
