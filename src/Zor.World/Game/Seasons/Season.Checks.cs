namespace Zor.World;

/// <remarks>
/// Repairs the log of a season whose end was interrupted, so that the next season gets its entrants, promotions and relegations. Missing
/// entries come from the final tables.
/// </remarks>
public partial class Season
{
    public static bool IsSeasonLogValid(int countryID, SeasonLog seasonLog) =>
        IsSeasonLogCupsValid(countryID, seasonLog) && IsSeasonLogLeaguesValid(seasonLog);

    public static void FixBrokenSeasonLog(int countryID, SeasonLog seasonLog)
    {
        if (!IsSeasonLogCupsValid(countryID, seasonLog))
        {
            DebugZor.Log($"FixBrokenSeasonLog fixing cups for countryid: {countryID}");
            FixBrokenSeasonLogCups(countryID, seasonLog);
        }
        if (!IsSeasonLogLeaguesValid(seasonLog))
        {
            DebugZor.Log($"FixBrokenSeasonLog fixing leagues for countryid: {countryID}");
            FixBrokenSeasonLogLeagues(countryID, seasonLog);
        }
    }

    /// <summary>
    /// Whether the log has the winners of a country's cups. A cup whose groups are played before the season may be missing.
    /// </summary>
    private static bool IsSeasonLogCupsValid(int countryID, SeasonLog log)
    {
        int needed =
            Association.GetAllCups(countryID).Count - CompetitionRules.OfClubs.Count(rules => rules.Domestic?.Country == countryID);
        return log.CupWinners.Count(club => club != 0) >= needed && log.CupRunnersUp.Values.Count(club => club != 0) >= needed;
    }

    private static bool IsSeasonLogLeaguesValid(SeasonLog log) =>
        log.Leagues.TrueForAll(league => league.AllLeaguePositions.Count > 0 && league.PromotedClubs[0] != 0);

    private static void FixBrokenSeasonLogCups(int countryID, SeasonLog log)
    {
        var top = Association.GetAllLeagues(countryID)[0];
        log.CupWinners.Clear();
        foreach (var cup in Association.GetAllCups(countryID))
        {
            log.CupWinners.Add(top.GetClubAtPos(0));
            log.CupRunnersUp[cup.CupDataID] = top.GetClubAtPos(1);
        }
    }

    private static void FixBrokenSeasonLogLeagues(int countryID, SeasonLog log)
    {
        foreach (var (entry, league) in log.Leagues.Zip(Association.GetAllLeagues(countryID)))
        {
            if (entry.AllLeaguePositions.Count == 0)
                entry.AllLeaguePositions = TableOf(league);
            if (entry.PromotedClubs[0] != 0)
                continue;
            int winners = league.Division == 1 ? PlacesOfTopDivision : league.LeagueData.NumPromoted;
            for (int place = 0; place < winners; place++)
                entry.PromotedClubs[place] = league.GetClubAtPos(place);
            for (int fromBelow = 0; fromBelow < league.LeagueData.NumRelegated; fromBelow++)
                entry.RelegatedClubs[fromBelow] = league.GetClubAtPos(league.NumClubs - 1 - fromBelow);
        }
    }

    private static List<short> TableOf(ChosenLeague league) => Enumerable.Range(0, league.NumClubs).Select(league.GetClubAtPos).ToList();
}
