namespace Zor.World;

public partial class Season
{
    /// <summary>Starts the season of a country; no league is played yet.</summary>
    public static void NewSeason(string seasonID, Season season, int assocID, DateTime startDate, bool useInitialClubIDs) =>
        DebugZor.Log($"The season {seasonID} of {CountryData.GetCode(assocID)} begins on {startDate:d}.");
}
