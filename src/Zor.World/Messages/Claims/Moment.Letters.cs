namespace Zor.World;

/// <remarks>The conditions that messages of the club need.</remarks>
public sealed partial class Moment
{
    private const int HandfulOfMatches = 5;
    private const int Noon = 12;
    private const int LowMorale = 5;
    private const float SolidMark = 6.5f;

    public static bool IsMorning => Now.Hour < Noon;

    public static bool IsThursday => Now.DayOfWeek == DayOfWeek.Thursday;

    /// <summary>Whether the user's club has played within the last day.</summary>
    public static bool HasJustPlayed => OwnClub.GetPlayedFixturesSince(Now.AddDays(-1)).Count > 0;

    /// <summary>Whether the last match of the user's club was decided on penalties.</summary>
    public static bool WasDecidedOnPenalties => LastMatches is [.., var last] && last.GetFixtureHelper().WentToPenalties;

    /// <summary>Whether the career has lasted for at least a month.</summary>
    public static bool HasLastedAMonth => Now >= Game.GetInstance().StartDate.AddMonths(1);

    /// <summary>Whether the user has put a player on the transfer list.</summary>
    public static bool HasListed => OwnClub.transferlist.Count > 0;

    /// <summary>Whether the user's club was relegated in the season that has just ended.</summary>
    public static bool HasGoneDown =>
        Game.CurrentUserClubData is { } club
        && Season
            .GetSeasonLog(club.AssociationID, Association.GetCurrentSeasonID(club.AssociationID))
            ?.Leagues.Exists(league => league.RelegatedClubs.Contains(club.ID)) == true;

    /// <summary>Whether the board trusts the user and found nothing wrong with the season when it last judged the table.</summary>
    public static bool IsBoardContent => Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.IsContent;

    /// <summary>The club that the text is about, if it is another one than the user's.</summary>
    public short ClubId { get; init; }

    public bool IsOwnClub => ClubId == OwnClub.ID;

    /// <summary>Whether that club's last match was at home.</summary>
    public bool HasPlayedAtHome =>
        Game.clubData(ClubId)?.GetLastNumberOfPlayedFixtures(1) is [{ Fixture: { IsOnNeutralGround: false } last }]
        && last.HomeTeamID == ClubId;

    /// <summary>Whether that club still has enough matches to improve its season.</summary>
    public bool HasSeasonLeft => MatchesLeft == HandfulOfMatches;

    /// <summary>Whether that club has only a few matches left.</summary>
    public bool IsSeasonEnding => MatchesLeft is > 0 and < HandfulOfMatches;

    /// <summary>Whether that club still has matches to play.</summary>
    public bool HasMatchesLeft => MatchesLeft > 0;

    private int MatchesLeft => FixtureListHelpers.GetNextClubFixtureMultiple(HandfulOfMatches, ClubId).Count;

    /// <summary>Whether that club's manager has led a club of a first division within the last year.</summary>
    public bool HasKnownManager =>
        Club.GetManagerID(ClubId) is > 0 and var manager
        && Game.managerData(manager).CareerHistory.CareerEntries is [.., var last, _]
        && last.EndDate > Now.AddYears(-1)
        && Game.clubData(last.ClubID) is { } club
        && Association.GetTopDivision(club.AssociationID)?.ClubIDs.Contains(club.ID) == true;

    /// <summary>Whether that club was expected to finish in the lower half of its league.</summary>
    public bool IsUnderdog => Game.clubData(ClubId) is { } club && club.PredictedLeaguePosition > club.LeagueNumTeams / 2;

    /// <summary>Whether the player was already injured before in this season.</summary>
    public bool WasHurtBefore => Game.GetInstance().g_injuredPlayers.InjuriesThisSeason.GetValueOrDefault(Player.Id)?.Count > 1;

    /// <summary>Whether the player's injury makes him miss matches.</summary>
    public bool MissesMatches => Messages.GetInjuryFixtures(Player.Id).Count > 0;

    public bool IsDownhearted => Player.Morale <= LowMorale;

    /// <summary>Whether the player has played for his club this season, with good ratings on average.</summary>
    public bool PlaysWell =>
        Player.HasCareerStats
        && Player.CareerStats.GetCurrentSeasonStatsForClub(Player.ClubId) is { TotalAppearances: > 0 } season
        && season.GetAveragePerformance(0) >= SolidMark;

    public bool IsWindowOpen => OwnClub.IsTransferWindowOpen;

    public bool HasWantedToLeave =>
        TimesAsked(EventTypes.ConcernTransferRequest)
            + TimesAsked(EventTypes.NewChallenge)
            + TimesAsked(EventTypes.ManagerFallOut)
            + TimesAsked(EventTypes.WantsTransfer)
        > 0;

    /// <summary>
    /// Whether the user's club has another competitive match this season. After the end of the league this can be a final.
    /// </summary>
    public bool HasMatchAhead =>
        Game.CurrentUserClub != null
        && NextMatch is { } next
        && next.Time < Game.GetInstance().g_season.NextSeasonStartDate
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype);
}
