using System.Globalization;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Reads the marks in texts and splits the texts into pieces that each have a single look.</summary>
public static class Markup
{
    /// <summary>A piece of text with a single look. The indent is in widths of the letter m.</summary>
    public readonly record struct Piece(string Text, bool Bold, Color? Colour, double Indent);

    public static IReadOnlyList<Piece> Parse(string text)
    {
        var pieces = new List<Piece>();
        Read(text, default, pieces);
        return pieces;
    }

    private static void Read(string text, Piece look, List<Piece> pieces)
    {
        int written = 0;
        for (int at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            int end = text.IndexOf('>', at);
            if (end < 0)
                break;
            string mark = text[(at + 1)..end];
            if (Apply(mark, look) is not { } marked || FindClose(text, end + 1, Name(mark)) is not { } close)
                continue;
            Write(text[written..at], look, pieces);
            Read(text[(end + 1)..close.At], marked, pieces);
            written = close.After;
            at = written - 1;
            if (written >= text.Length)
                break;
        }
        Write(text[written..], look, pieces);
    }

    private static void Write(string text, Piece look, List<Piece> pieces)
    {
        if (text.Length > 0)
            pieces.Add(look with { Text = text });
    }

    private static string Name(string mark) => mark.Split('=', 2)[0];

    /// <summary>The look of the text inside a mark; null if the game does not know the mark.</summary>
    private static Piece? Apply(string mark, Piece look)
    {
        string value = mark.Contains('=') ? mark[(mark.IndexOf('=') + 1)..].Trim('"') : "";
        return Name(mark) switch
        {
            "b" when value == "" => look with { Bold = true },
            "color" when Colour(value) is { } colour => look with { Colour = colour },
            "indent"
                when value.EndsWith("em", StringComparison.Ordinal)
                    && double.TryParse(value[..^2], CultureInfo.InvariantCulture, out double wide)
                    && wide is >= 0 and < 100 => look with
            {
                Indent = wide,
            },
            _ => null,
        };
    }

    private static Color? Colour(string value) =>
        value switch
        {
            // A colour's name stands for a colour of the theme with that meaning, not for the pure colour.
            "red" => Paint.Neg.Color,
            "lime" or "green" => Paint.Pos.Color,
            "orange" => Paint.Warn.Color,
            "blue" => Paint.Info.Color,
            ['#', ..]
                when value.Length is 7 or 9
                    && uint.TryParse(value.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint hex) =>
                value.Length == 7 ? Color.FromUInt32(0xFF000000 | hex) : Color.FromUInt32((hex << 24) | (hex >> 8)),
            _ => null,
        };

    /// <summary>Where the end of a mark is. Marks of the same name inside it are skipped together with their own ends.</summary>
    private static (int At, int After)? FindClose(string text, int from, string name)
    {
        string close = $"</{name}>";
        int open = 1;
        for (int at = text.IndexOf('<', from); at >= 0; at = text.IndexOf('<', at + 1))
        {
            if (string.CompareOrdinal(text, at, close, 0, close.Length) == 0 && --open == 0)
                return (at, at + close.Length);
            if (
                string.CompareOrdinal(text, at + 1, name, 0, name.Length) == 0
                && at + 1 + name.Length < text.Length
                && text[at + 1 + name.Length] is '>' or '='
            )
                open++;
        }
        return null;
    }
}
