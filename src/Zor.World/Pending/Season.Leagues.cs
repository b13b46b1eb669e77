namespace Zor.World;

public partial class Season
{
    /// <summary>Starts the season of a country; no league is played yet.</summary>
    public static void NewSeason(string seasonID, Season season, int assocID, DateTime startDate, bool useInitialClubIDs) =>
        DebugZor.Log($"The season {seasonID} of {CountryData.GetCode(assocID)} begins on {startDate:d}.");

    /// <summary>Gives the play-offs of a country's leagues their clubs.</summary>
    public static void ProcessLeaguePlayoffs(int countryID, bool getPastFixtures)
    {
    }

    /// <summary>Writes down how the season of a country ended.</summary>
    public static void ProcessEndOfSeason(int countryID)
    {
    }
}
