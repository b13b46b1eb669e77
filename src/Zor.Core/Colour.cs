using System.Globalization;

namespace Zor.Core;

/// <summary>A colour as red, green, blue and alpha from 0 to 1.</summary>
public readonly record struct Colour(float r, float g, float b, float a = 1f)
{
    public static readonly Colour White = new(1f, 1f, 1f);
    public static readonly Colour Black = new(0f, 0f, 0f);

    public static Colour FromBytes(byte r, byte g, byte b, byte a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>Reads RRGGBB or RRGGBBAA; a channel that the text is too short for reads as AA.</summary>
    public static Colour FromHex(string hex)
    {
        return new Colour(Channel(0), Channel(2), Channel(4), hex.Length == 8 ? Channel(6) : 1f);

        float Channel(int at) =>
            (hex.Length < at + 2 ? 0xAA : int.Parse(hex.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture))
            / 255f;
    }
}
