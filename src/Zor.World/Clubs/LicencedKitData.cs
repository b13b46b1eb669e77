namespace Zor.World;

/// <summary>Reads the colours of kits as records hold them.</summary>
public static class LicencedKitData
{
    private const int HexLength = 6;

    /// <summary>White for no text and for one that is no colour.</summary>
    public static Colour HexToColour(string? hex)
    {
        if (hex == null)
            return Colour.White;
        string digits = hex.Replace("#", "").Replace("\"", "").Replace("'", "");
        if (digits.Length >= HexLength && digits.All(char.IsAsciiHexDigit))
            return Colour.FromHex(digits.Length == HexLength + 2 ? digits : digits[..HexLength]);
        Debug.LogError($"ERROR PARSING {digits} | it is no colour");
        return Colour.White;
    }
}
