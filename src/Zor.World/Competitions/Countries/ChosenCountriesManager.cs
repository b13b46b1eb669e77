namespace Zor.World;

/// <summary>The countries whose football is played in a career with a club of the user's own making.</summary>
public static class ChosenCountriesManager
{
    private const int DaysBetweenLeagues = 3;

    // csharpier-ignore
    public static readonly List<string> eu_countries_only =
    [
        "ENG", "ESP", "ITA", "GER", "FRA", "NED", "POR", "RUS", "SCO", "TUR", "GRE", "BEL",
        "SUI", "AUT", "UKR", "CRO", "POL", "CZE", "SCG", "DEN", "SWE", "NOR", "IRL", "ROM",
    ];

    public static readonly List<string> american_countries_only = ["USA", "MEX", "BRA", "ARG", "COL", "CHI", "URU"];

    public static readonly List<string> asia_countries_only = ["CHN", "JPN", "KOR", "AUS", "KSA"];

    public static void Populate(Continent continent) =>
        Game.GetInstance().ChosenCountries = (
            continent switch
            {
                Continent.SouthAmerica or Continent.NorthAmerica => american_countries_only,
                Continent.Asia or Continent.Australia => asia_countries_only,
                _ => eu_countries_only,
            }
        ).ConvertAll(CountryData.GetCountryIDFromCode);

    public static void CreateAssociations()
    {
        foreach (int id in Game.GetInstance().ChosenCountries)
            Association.CreateFirstSeason(id);
    }

    /// <summary>Ranks the clubs of a chosen country's leagues by profit, and spreads the yearly rankings over some days.</summary>
    public static void InitLeagueFinances(short assocId)
    {
        var game = Game.GetInstance();
        if (!game.ChosenCountries.Contains(assocId))
            return;
        foreach (var (place, league) in Association.Leagues(assocId).Index())
        {
            game.g_LeagueFinances[league.Id] = ChosenLeague.GetClubsByProfits(league.Id);
            game.g_LeagueFinanceSchedule[league.Id] = game.CurrentDate.AddDays(DaysBetweenLeagues * place);
        }
    }
}
