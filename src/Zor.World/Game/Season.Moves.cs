namespace Zor.World;

/// <remarks>Promoted and relegated clubs change places before the next season.</remarks>
public partial class Season
{
    /// <summary>From the lowest division up, each promoted club takes the place that a relegated one leaves.</summary>
    public static void ProcessSeasonLog(int countryID, SeasonLog seasonLog)
    {
        if (!IsSeasonLogValid(countryID, seasonLog))
        {
            Debug.LogError($"ProcessSeasonLog() SeasonLog is invalid for country {countryID}. Autofix was run");
            FixBrokenSeasonLog(countryID, seasonLog);
        }
        var leagues = Association.GetAllLeagues(countryID);
        for (int lower = leagues.Count - 1; lower > 0; lower--)
            foreach (var (promoted, relegated) in seasonLog.Leagues[lower].PromotedClubs.Zip(seasonLog.Leagues[lower - 1].RelegatedClubs))
                Swap(leagues[lower], leagues[lower - 1], promoted, relegated);
        foreach (var league in leagues)
            league.LeagueData.ClubIDs = league.ClubID.Where(id => id != 0).ToList();
    }

    private static void Swap(ChosenLeague lower, ChosenLeague upper, short promoted, short relegated)
    {
        if (promoted == 0 && relegated == 0)
            return;
        int from = lower.GetClubIDIndex(promoted),
            to = upper.GetClubIDIndex(relegated);
        if (promoted == 0 || relegated == 0 || from < 0 || to < 0)
        {
            Debug.LogError(
                $"ProcessSeasonLog() - promoted/relegated club was set without a valid club to swap with. Promoted club: {promoted} Relegated club: {relegated}"
            );
            return;
        }
        lower.ClubID[from] = relegated;
        Game.clubData(relegated)!.Relegated(lower.LeagueDataID);
        upper.ClubID[to] = promoted;
        Game.clubData(promoted)!.Promoted(upper.LeagueDataID);
    }
}
