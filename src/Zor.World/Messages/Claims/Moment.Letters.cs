namespace Zor.World;

/// <remarks>What letters of the club rely on.</remarks>
public sealed partial class Moment
{
    private const int HandfulOfMatches = 5;
    private const int Noon = 12;
    private const int LowMorale = 5;
    private const float SolidMark = 6.5f;

    public static bool IsMorning => Now.Hour < Noon;

    public static bool IsThursday => Now.DayOfWeek == DayOfWeek.Thursday;

    /// <summary>The user's players are still on the pitch, or in the town.</summary>
    public static bool HasJustPlayed => OwnClub.GetPlayedFixturesSince(Now.AddDays(-1)).Count > 0;

    /// <summary>Neither side was better in the user's last match, but one had the better penalties.</summary>
    public static bool WasDecidedOnPenalties => LastMatches is [.., var last] && last.GetFixtureHelper().WentToPenalties;

    /// <summary>The career is no younger than that.</summary>
    public static bool HasLastedAMonth => Now >= Game.GetInstance().StartDate.AddMonths(1);

    /// <summary>The user has put somebody up for sale.</summary>
    public static bool HasListed => OwnClub.transferlist.Count > 0;

    /// <summary>The season that has just ended sends the user's club down.</summary>
    public static bool HasGoneDown =>
        Game.CurrentUserClubData is { } club
        && Season
            .GetSeasonLog(club.AssociationID, Association.GetCurrentSeasonID(club.AssociationID))
            ?.Leagues.Exists(league => league.RelegatedClubs.Contains(club.ID)) == true;

    /// <summary>The club that it is about, where that is not the user's.</summary>
    public short ClubId { get; init; }

    public bool IsOwnClub => ClubId == OwnClub.ID;

    /// <summary>That club's people have just seen it play.</summary>
    public bool HasPlayedAtHome =>
        Game.clubData(ClubId)?.GetLastNumberOfPlayedFixtures(1) is [{ Fixture: { IsOnNeutralGround: false } last }]
        && last.HomeTeamID == ClubId;

    /// <summary>That club can still do better.</summary>
    public bool HasSeasonLeft => MatchesLeft == HandfulOfMatches;

    /// <summary>Its last matches begin, and nobody dreams before they are played.</summary>
    public bool IsSeasonEnding => MatchesLeft is > 0 and < HandfulOfMatches;

    /// <summary>Its players are not on holiday.</summary>
    public bool HasMatchesLeft => MatchesLeft > 0;

    private int MatchesLeft => FixtureListHelpers.GetNextClubFixtureMultiple(HandfulOfMatches, ClubId).Count;

    /// <summary>Within the last year he has led a club of a first division.</summary>
    public bool HasKnownManager =>
        Club.GetManagerID(ClubId) is > 0 and var manager
        && Game.managerData(manager).CareerHistory.CareerEntries is [.., var last, _]
        && last.EndDate > Now.AddYears(-1)
        && Game.clubData(last.ClubID) is { } club
        && Association.GetTopDivision(club.AssociationID)?.ClubIDs.Contains(club.ID) == true;

    /// <summary>Nobody had counted that club among the better half of its league.</summary>
    public bool IsUnderdog => Game.clubData(ClubId) is { } club && club.PredictedLeaguePosition > club.LeagueNumTeams / 2;

    /// <summary>It is not his first injury of the season.</summary>
    public bool WasHurtBefore => Game.GetInstance().g_injuredPlayers.InjuriesThisSeason.GetValueOrDefault(Player.Id)?.Count > 1;

    /// <summary>The team has to play without him.</summary>
    public bool MissesMatches => Messages.GetInjuryFixtures(Player.Id).Count > 0;

    public bool IsDownhearted => Player.Morale <= LowMorale;

    /// <summary>He has played for his club this season, and on the whole well.</summary>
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

    /// <summary>Where the league is over, there may still be a final to play.</summary>
    public bool HasMatchAhead =>
        Game.CurrentUserClub != null
        && NextMatch is { } next
        && next.Time < Game.GetInstance().g_season.NextSeasonStartDate
        && GameTimeConcernsCalculator.IsCompetitiveMatch(next.competitiontype);
}
