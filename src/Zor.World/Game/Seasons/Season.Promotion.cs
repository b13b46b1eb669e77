namespace Zor.World;

/// <remarks>Promotion and relegation. They are written down when a season ends, and carried out before the next one.</remarks>
public partial class Season
{
    /// <summary>Tells the user that his club is relegated, on the evening of the last match day, unless a play-off still decides.</summary>
    public static void TellOfRelegation(int countryID)
    {
        if (
            Game.HasUserClub(countryID)
            && Association
                .GetAllLeagues(countryID)
                .SkipLast(1)
                .FirstOrDefault(league => league.LeagueDataID == Game.GetInstance().CurrentManagedLeagueId)
                is { } league
            && IsSentDownByTable(league, Game.GetCurrentUserClubID())
        )
            MessageManager.CompsRelegated();
    }

    /// <summary>
    /// The league in which a club will play after this season, once its table is final. As long as play-offs can change that, it is the
    /// present one.
    /// </summary>
    /// <param name="season">The season of that table. In its first hour, a new season still has the last one's.</param>
    public static int GetNextLeague(short club, string season)
    {
        int id = Club.GetLeagueDataId(club);
        if (Helpers.GetLeagueFromSeason(id) is not { LeagueData: var data } league)
            return id;
        var log = GetSeasonLog(data.AssociationID, season)?.Leagues[data.Division - 1];
        int step =
            IsSentUpByTable(league, club) || !data.IsTopDivision && log?.PromotedClubs.Contains(club) == true ? -1
            : IsSentDownByTable(league, club) || log?.RelegatedClubs.Contains(club) == true ? 1
            : 0;
        return LeagueData.GetLeague(data.Division + step, data.AssociationID, false)?.Id ?? id;
    }

    /// <summary>Whether the table alone promotes a club.</summary>
    private static bool IsSentUpByTable(ChosenLeague league, short club) =>
        !league.LeagueData.IsTopDivision
        && league.GetLeaguePositionOfClub(club) is > 0 and var place
        && place <= league.LeagueData.PlacesThatGoUp;

    /// <summary>
    /// Whether the table alone relegates a club. Where there is a play-off, the highest of the clubs in danger can still save itself.
    /// </summary>
    private static bool IsSentDownByTable(ChosenLeague league, short club) =>
        league.GetLeaguePositionOfClub(club)
        > league.NumClubs - league.LeagueData.NumRelegated + (league.LeagueData.NumPlayoffRelegated > 0 ? 1 : 0);

    /// <summary>
    /// Writes down as many promoted clubs as relegated ones. Places that were decided in play-offs stay as they are. The user has known
    /// since the evening that decided it.
    /// </summary>
    private static void WriteMoves(ChosenLeague upper, ChosenLeague lower, PromotionLog upperLog, PromotionLog lowerLog, bool isUsers)
    {
        int count = upper.LeagueData.NumRelegated;
        for (int slot = 0; slot < count; slot++)
        {
            if (upperLog.RelegatedClubs[slot] == 0)
                upperLog.RelegatedClubs[slot] = upper.GetClubAtPos(upper.NumClubs - count + slot);
            if (isUsers && Game.IsUserClub(upperLog.RelegatedClubs[slot]))
                ChangeMorale(draw => draw % 2 == 0 ? -1 : -2);
            if (lowerLog.PromotedClubs[slot] == 0)
                lowerLog.PromotedClubs[slot] = lower.GetClubAtPos(slot);
            if (isUsers && Game.IsUserClub(lowerLog.PromotedClubs[slot]))
                ChangeMorale(draw => draw % 2 == 0 ? 1 : 2);
        }
    }

    /// <summary>Moves clubs between the divisions, from the lowest up: each promoted club takes the place of a relegated one.</summary>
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

    /// <summary>Changes the morale of the user's players. Each player takes one random number, in the order of the squad.</summary>
    private static void ChangeMorale(Func<int, int> changeOf)
    {
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
            player.ChangeMorale(changeOf(Game.GetInstance().Random.GetRand()));
    }
}
