using System.Globalization;

namespace Zor.Desktop;

/// <summary>
/// The drawn pictures by the paths under which data and settings name them: "COUNTRYFLAGS/flagENG", "Trophies/Cup/ENG - 12",
/// "Continents/01Europe", "DUVSponsors/KitBanners/Halvard", "IconImages/icon_league", "noimagefound".
/// </summary>
public static class PackagedPictures
{
    private const string Flags = "COUNTRYFLAGS/flag";
    private const string Sponsors = "DUVSponsors/KitBanners/";

    /// <summary>The picture at a path. For an unknown path, logs an error and returns null.</summary>
    public static PictureRecipe? Find(string path)
    {
        string name = path[(path.LastIndexOf('/') + 1)..];
        var found = path switch
        {
            "noimagefound" => new PlaceholderRecipe(PlaceholderKind.Person),
            "noimagefoundclub" => new PlaceholderRecipe(PlaceholderKind.Club),
            CreatedClubData.DefaultBadgeName => new PlaceholderRecipe(PlaceholderKind.CreatedClub),
            "defaultcountry" => new ContinentRecipe(0),
            _ when path.StartsWith(Flags, StringComparison.Ordinal) => CountryFlagImageController.GetFlagImage(path[Flags.Length..]),
            _ when path.StartsWith("Continents/", StringComparison.Ordinal)
                    && int.TryParse(name.AsSpan(0, Math.Min(2, name.Length)), out int continent) =>
                ContinentImageController.GetContinentImage(continent),
            _ when path.StartsWith(Sponsors, StringComparison.Ordinal) => new SponsorRecipe(name),
            _ when path.StartsWith("InvestorImages/", StringComparison.Ordinal) => new InvestorRecipe(name[^1] - '0'),
            _ when path.StartsWith("Trophies/", StringComparison.Ordinal) => Trophy(path.Split('/')[1], name),
            _ when Icons.Find(name) != null => new IconRecipe(name),
            _ => (PictureRecipe?)null,
        };
        if (found == null)
            Debug.LogError($"there is no picture called {path}");
        return found;
    }

    // The trophy of the competition whose id is the number in the name, or the general one if there is none.
    private static TrophyRecipe Trophy(string folder, string name)
    {
        var kind = folder switch
        {
            "Leagues" => TrophyKind.League,
            "Cup" => TrophyKind.Cup,
            "Continental" => TrophyKind.Continental,
            "International" => TrophyKind.International,
            _ => TrophyKind.General,
        };
        string digits = string.Concat(name.SkipWhile(letter => !char.IsAsciiDigit(letter)).TakeWhile(char.IsAsciiDigit));
        return kind != TrophyKind.General && int.TryParse(digits, CultureInfo.InvariantCulture, out int id)
            ? new TrophyRecipe(kind, id)
            : TrophyRecipe.General;
    }
}
