namespace Zor.World;

/// <remarks>Who goes up and who goes down: written down when a season ends, done before the next one.</remarks>
public partial class Season
{
    /// <summary>On the evening of the last match day, unless a play-off still decides.</summary>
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

    /// <summary>Where there is a play-off, the first of those who would go down can still save himself.</summary>
    private static bool IsSentDownByTable(ChosenLeague league, short club) =>
        league.GetLeaguePositionOfClub(club)
        > league.NumClubs - league.LeagueData.NumRelegated + (league.LeagueData.NumPlayoffRelegated > 0 ? 1 : 0);

    /// <summary>As many clubs go up as come down. Places that the play-offs have decided stay as they are.</summary>
    private static void WriteMoves(ChosenLeague upper, ChosenLeague lower, PromotionLog upperLog, PromotionLog lowerLog, bool isUsers)
    {
        int count = upper.LeagueData.NumRelegated;
        for (int slot = 0; slot < count; slot++)
        {
            if (upperLog.RelegatedClubs[slot] == 0)
                upperLog.RelegatedClubs[slot] = upper.GetClubAtPos(upper.NumClubs - count + slot);
            if (isUsers && Game.IsUserClub(upperLog.RelegatedClubs[slot]))
            {
                if (!IsSentDownByTable(upper, upperLog.RelegatedClubs[slot]))
                    MessageManager.CompsRelegated();
                Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.Relegated();
                ChangeMorale(draw => draw % 2 == 0 ? -1 : -2);
            }
            if (lowerLog.PromotedClubs[slot] == 0)
                lowerLog.PromotedClubs[slot] = lower.GetClubAtPos(slot);
            if (isUsers && Game.IsUserClub(lowerLog.PromotedClubs[slot]))
            {
                MessageManager.CompsPromoted();
                ChangeMorale(draw => draw % 2 == 0 ? 1 : 2);
            }
        }
    }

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

    /// <summary>One draw for each player of the user's squad, in its order.</summary>
    private static void ChangeMorale(Func<int, int> changeOf)
    {
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
            player.ChangeMorale(changeOf(Game.GetInstance().Random.GetRand()));
    }
}
