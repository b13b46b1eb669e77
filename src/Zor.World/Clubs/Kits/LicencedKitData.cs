namespace Zor.World;

/// <summary>The kits that the data pack in use gives clubs, and colours as records hold them.</summary>
public static class LicencedKitData
{
    private const int HexLength = 6;

    /// <summary>Reads a colour; white when the text is missing or is no colour.</summary>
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

    /// <summary>Null for a club whose kits the pack does not contain, and for the user's own club.</summary>
    public static KitData? GetLicencedKitForClub(int clubID, KitType type) =>
        CreateClub.IsClubCreatedClub(clubID) ? null : Game.instance?.g_LicencedKits.GetValueOrDefault((clubID, type));
}
