using SQLite;

namespace Zor.World;

/// <summary>The hosts of tournaments before the season.</summary>
public sealed class PreSeasonTournamentTierTbl(SQLiteConnection connection) : DataServiceTbl<PreSeasonTournamentTierRec>(connection)
{
    public List<PreSeasonTournamentTierRec> ReadForCountriesInContinent(int continentID) =>
        (Continent)continentID switch
        {
            Continent.SouthAmerica or Continent.NorthAmerica => ReadAmericasContinentCountries(),
            Continent.Asia or Continent.Australia => ReadAustraliaAsiaContinentCountries(),
            _ => Rows.Where(row => row.ContinentID == continentID).ToList(),
        };

    public List<PreSeasonTournamentTierRec> ReadAmericasContinentCountries() =>
        Rows.Where(row => row.ContinentID == (int)Continent.SouthAmerica || row.ContinentID == (int)Continent.NorthAmerica).ToList();

    public List<PreSeasonTournamentTierRec> ReadAustraliaAsiaContinentCountries() =>
        Rows.Where(row => row.ContinentID == (int)Continent.Asia || row.ContinentID == (int)Continent.Australia).ToList();

    public List<PreSeasonTournamentTierRec> ReadForCountriesInTier(int tierNumber) =>
        Rows.Where(row => row.IsAlsoTierOne == tierNumber).ToList();

    /// <summary>Data ids of the clubs whose grounds the country offers.</summary>
    public List<int> GetListOfAllAvailableStadiumsInCountry(int countryID) =>
        Rows.FirstOrDefault(row => row.CountryID == countryID) is { } row
            ? new[] { row.StadiumID1, row.StadiumID2, row.StadiumID3, row.StadiumID4, row.StadiumID5 }.Where(id => id != 0).ToList()
            : [];
}
