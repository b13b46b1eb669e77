namespace Zor.World;

public partial class CountryData
{
    public string ContinentName =>
        (Continent)ContinentId switch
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
    public static string GetName(int ID)
    {
        if (ID is 0 or Club.NoClubAssociationID || Game.countryData(ID) is not { } country)
            return Translation.GetText("unknown");
        string key = KeyOf(country.Name);
        return Translation.Has(key) ? Translation.GetText(TextKey.Unchecked(key)) : key[Translation.CountryPrefix.Length..];
    }

    /// <summary>The key under which the texts hold a country's stored name.</summary>
    public static string KeyOf(string name) =>
        Translation.CountryPrefix + name.Replace("&", "and").Replace("'", "").Replace('(', '[').Replace(')', ']').Replace(' ', '-');

    /// <summary>The nationality in the user's language.</summary>
    public static string GetNationality(int id)
    {
        if (Game.countryData(id) is not { } country)
            return $"UNKNOWN {id}";
        if (Nationalities.KeyOf(country.Nationality) is { } key)
            return Translation.GetText(TextKey.Unchecked(key));
        // The rarest nationalities only have an English word. Other languages use the country's name.
        return AppState.CustomerLang == Translation.DefaultLanguage ? country.Nationality.Trim() : GetName(id);
    }

    /// <summary>The name of a domestic cup by its order among the country's cups.</summary>
    public static string GetCupName(int id, int country) =>
        id switch
        {
            1 => NameAfter(country, "comp-leaguecup-name"),
            2 => NameAfter(country, "comp-shield-name"),
            3 => Translation.GetText("super-cup"),
            _ => NameAfter(country, "comp-cup-name"),
        };

    /// <summary>
    /// Names something after a country. The text can use the nationality or, where its ending would have to match the noun, the country.
    /// </summary>
    public static string NameAfter(int country, TextKey key, string number = "") =>
        Translation.GetText(key, ("Country Nationality", GetNationality(country)), ("Country", GetName(country)), ("Number", number));
}
