namespace Zor.World;

/// <remarks>The famous clubs, who play friendlies abroad.</remarks>
public static partial class PreSeason
{
    private static readonly (int League, int Clubs)[] european = [(28, 10), (89, 6), (51, 6), (36, 6), (39, 6), (74, 4), (78, 4)];
    private static readonly (int League, int Clubs)[] american = [(14, 4), (2, 4), (17, 2), (19, 2), (99, 2), (98, 4), (62, 4)];
    private static readonly (int League, int Clubs)[] asian = [(18, 4), (55, 2), (58, 2), (5, 2)];

    /// <summary>The best clubs of the leading leagues on a country's continent, in random order.</summary>
    public static List<short> GetTopClubsForContinent(int managedAssociationId)
    {
        var leagues = (Continent)CountryData.GetContinent(managedAssociationId) switch
        {
            Continent.Europe => european,
            Continent.SouthAmerica or Continent.NorthAmerica => american,
            Continent.Asia or Continent.Australia => asian,
            _ => [],
        };
        var clubs = leagues.SelectMany(entry => LeagueData.GetTopRatedClubsForLeague(entry.League, entry.Clubs)).ToList();
        clubs.Shuffle();
        return clubs;
    }
}
