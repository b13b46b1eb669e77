/*
 * Finds the clubs of top divisions whose countries are not among the chosen ones, within a group
 * of continents. Both public club queries go through one filter, which reads the chosen countries
 * anew at each call, so results follow changes to that list.
 */
namespace Zor.World;

/// <summary>The top divisions around the user that are loaded but not played.</summary>
public static class Continents
{
    private const int OfTheUser = -1;

    /// <summary>The continents that count as one: the two Americas, and Asia with Australia.</summary>
    public static List<int> chosenContinents(int whichContinentId)
    {
        // The first chosen country decides for the user, so the order of that list matters.
        if (whichContinentId == OfTheUser)
            whichContinentId = CountryData.GetContinent(Game.GetInstance().ChosenCountries.FirstOrDefault());
        // Other values, Africa and 0 included, fall back to Europe: 5 gives a list holding only 1.
        return (Continent)whichContinentId switch
        {
            Continent.SouthAmerica or Continent.NorthAmerica => [(int)Continent.NorthAmerica, (int)Continent.SouthAmerica],
            Continent.Asia or Continent.Australia => [(int)Continent.Asia, (int)Continent.Australia],
            _ => [(int)Continent.Europe],
        };
    }

    public static List<short> UnplayableTopDivisionsClubList(int whichContinentId) =>
        UnplayedTopDivisions(whichContinentId).SelectMany(league => league.ClubIDs).ToList();

    public static bool UnplayableTopDivisionsClubListContains(short clubId) =>
        UnplayedTopDivisions(OfTheUser).Any(league => league.ClubIDs.Contains(clubId));

    private static IEnumerable<LeagueData> UnplayedTopDivisions(int whichContinentId)
    {
        var continents = chosenContinents(whichContinentId);
        var game = Game.GetInstance();
        return game.g_LeagueData.Values.Where(league =>
            league.IsTopDivision
            && !game.ChosenCountries.Contains(league.AssociationID)
            && continents.Contains(CountryData.GetContinent(league.AssociationID))
        );
    }
}
