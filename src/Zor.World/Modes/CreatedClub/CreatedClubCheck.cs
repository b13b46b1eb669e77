namespace Zor.World;

/// <summary>Whether a club that the user has designed can play: its names can be read, and its kits can be told apart.</summary>
public static class CreatedClubCheck
{
    private const float KitColourDif = 35;
    private const int MinNameLength = 5,
        MinAbbrNameLength = 3;

    /// <returns>What is wrong, in a sentence; null for a club that is ready.</returns>
    public static string? FindFault(CreatedClubData club) =>
        FindNameFault(club.ClubName)
        ?? FindNameFault(club.StadiumName)
        ?? FindAbbreviationFault(club.ClubAbbrName)
        ?? (KitsClash(club) ? Translation.GetText("kit-colour-similar") : null);

    /// <summary>For the names of the club and of its ground.</summary>
    public static string? FindNameFault(string name) => FindFault(name, MinNameLength, Helpers.LengthOfName);

    public static string? FindAbbreviationFault(string name) =>
        FindFault(name, MinAbbrNameLength, letters => letters.Count(letter => letter != ' '));

    /// <summary>Both shirts would be mistaken for each other.</summary>
    public static bool KitsClash(CreatedClubData club) =>
        club.HomeKit.CustomKitID != "" && club.HomeKit.CustomKitID == club.AwayKit.CustomKitID
        || ColourSight.Difference(KitLoader.Worn(club.HomeKit).PrimColour, KitLoader.Worn(club.AwayKit).PrimColour) <= KitColourDif;

    private static string? FindFault(string name, int least, Func<string, int> measure)
    {
        name = Helpers.TidyName(name);
        return !name.All(letter => letter == ' ' || Helpers.IsOfWord(letter)) || name != "" && !Helpers.IsReadableName(name)
                ? Translation.GetText("invalid-value")
            : measure(name) < least ? Translation.GetText("enter-valid-name", ("3", least.ToString(AppState.Culture)))
            : null;
    }
}
