namespace Zor.World;

public partial class CountryData
{
    public string ContinentName => (Continent)ContinentId switch
    {
        Continent.Europe => "Europe",
        Continent.SouthAmerica => "South America",
        Continent.NorthAmerica => "North America",
        Continent.Asia => "Asia",
        Continent.Africa => "Africa",
        Continent.Australia => "Australia",
        _ => "",
    };

    /// <summary>The country's name in the user's language.</summary>
    [TextFamily("cn-")]
    public static string GetName(int ID)
    {
        if (ID is 0 or Club.NoClubAssociationID || Game.countryData(ID) is not { } country)
            return "Unknown";
        string key = country.Name.Replace("&", "and").Replace("'", "").Replace('(', '[').Replace(')', ']').Replace(' ', '-');
        return Translation.Has("cn-" + key) ? Translation.GetText("cn-" + key) : key;
    }

    /// <summary>The nationality in the user's language.</summary>
    public static string GetNationality(int id)
    {
        if (Game.countryData(id) is not { } country)
            return $"UNKNOWN {id}";
        return Nationalities.KeyOf(country.Nationality) is { } key ? Translation.GetText(key) : country.Nationality;
    }

    /// <summary>The name of a domestic cup by its order among the country's cups.</summary>
    public static string GetCupName(int id, string nationality) => id switch
    {
        1 => Filled("comp-leaguecup-name", nationality),
        2 => nationality + " " + Translation.GetText("shield"),
        3 => "Super Cup",
        _ => Filled("comp-cup-name", nationality),
    };

    private static string Filled(string key, string nationality) =>
        Translation.TemplateReplace(Translation.GetText(key), new Dictionary<string, string> { ["Country Nationality"] = nationality });
}
