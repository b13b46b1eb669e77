namespace Zor.World;

/// <summary>How much a player of the user's club has played, and how much he may expect.</summary>
public static class GameTimeConcernsCalculator
{
    private const float MinutesForFullAppearance = 55;
    private const int MinGamesForTooLittleGameTime = 10;
    private const int MinGamesForTooMuchGameTime = 20;
    private const int RecentDays = 31;

    /// <summary>
    /// The day from which matches count: the first of the season, or the day on which the manager or the player came, if that was later.
    /// </summary>
    public static DateTime GetPlayerSeasonStartDate(PlayerData player)
    {
        Debug.Assert(player.IsAtUserClub, "This function cannot be reliably called for AI managed clubs currently");
        int association = Game.GetInstance().CurrentManagedClub.AssociationID;
        var start = Association.GetSeasonStartDate(association, Association.GetCurrentSeasonID(association));
        int manager = Club.GetManagerID(player.ClubId);
        if (manager >= 0)
            start = TimeDateHelpers.Later(start, ManagerList.GetCurrentJobStartDate(manager));
        // Boys from the academy have no date of a transfer.
        start = TimeDateHelpers.Later(start, player.GetStartDate());
        return TimeDateHelpers.Later(start, player.LastTransferDate);
    }

    /// <summary>How many competitive matches he could have played this season.</summary>
    public static int GetSeasonPotentialNumGamesSoFar(PlayerData player) =>
        PlayedSince(player, GetPlayerSeasonStartDate(player)).Count(match => !player.WasInjured(match.Time));

    public static float GetSeasonActualGameTimeRatio(PlayerData player)
    {
        var season = player.CareerStats.GetCurrentSeasonStatsForClub(player.ClubId);
        float played = season.GetStat(StatType.Appearances) + 0.5f * season.GetStat(StatType.SubstituteAppearances);
        int possible = GetSeasonPotentialNumGamesSoFar(player);
        return possible > 0 ? played / possible
            : played > 0 ? 1
            : 0;
    }

    /// <summary>His share of the last month's minutes; above 1 for a player who is never taken off.</summary>
    public static float GetRecentActualGameTimeRatio(PlayerData player)
    {
        var since = Game.GetInstance().CurrentDate.AddDays(-RecentDays);
        int games = PlayedSince(player, since).Count();
        return games == 0
            ? 0
            : Game.GetInstance().CurrentManagedClub.PerformanceManager.RecentMinutesPlayed(player.Id, since, true)
                / (games * MinutesForFullAppearance);
    }

    public static float GetMinExpectedRatioOfMinutesForPlayer(PlayerData player) =>
        new ExpectedGameTimeRatio(player).CalculateMinExpectedGameTimeRatio(player.SquadStatus);

    public static float GetMaxExpectedRatioOfMinutesForPlayer(PlayerData player) =>
        new ExpectedGameTimeRatio(player).CalculateMaxExpectedGameTimeRatio(player.SquadStatus);

    /// <summary>The squad status that fits how much he plays.</summary>
    public static ePlayerSquadStatus GetExpectedSquadStatusFromPlayerGameTime(PlayerData player)
    {
        float season = GetSeasonActualGameTimeRatio(player);
        var expected = new ExpectedGameTimeRatio(player);
        return PlaysMoreThan(ePlayerSquadStatus.FirstTeam) ? ePlayerSquadStatus.KeyPlayer
            : PlaysMoreThan(ePlayerSquadStatus.Rotation) ? ePlayerSquadStatus.FirstTeam
            : PlaysMoreThan(ePlayerSquadStatus.Backup) ? ePlayerSquadStatus.Rotation
            : ePlayerSquadStatus.Backup;

        bool PlaysMoreThan(ePlayerSquadStatus status) => season > expected.CalculateMaxExpectedGameTimeRatio(status);
    }

    /// <summary>Whether he plays more than his squad status promises, and has the character to ask for a better one.</summary>
    public static bool IsGameTimeTooHighForSquadStatus(PlayerData player)
    {
        if (
            player.SquadStatus == ePlayerSquadStatus.KeyPlayer
            || player.HandlingPressure == AttributeDiscreteValue.Low
            || player.Ambition == AttributeDiscreteValue.Low
            || player.Ambition != AttributeDiscreteValue.High && player.Loyalty != AttributeDiscreteValue.Low
            || GetSeasonActualGameTimeRatio(player) < GetMaxExpectedRatioOfMinutesForPlayer(player)
        )
            return false;
        return PlayerSquadStatus.Compare(AtMostRotation(GetExpectedSquadStatusFromPlayerGameTime(player)), player.SquadStatus) > 0;
    }

    public static bool EnoughGamesForTooLittleGameTime(PlayerData player) =>
        GetSeasonPotentialNumGamesSoFar(player) >= MinGamesForTooLittleGameTime;

    public static bool EnoughGamesForTooMuchGameTime(PlayerData player) =>
        GetSeasonPotentialNumGamesSoFar(player) >= MinGamesForTooMuchGameTime;

    public static bool IsCompetitiveMatch(int competitionType) =>
        competitionType is not ((int)CompetitionType.Friendly or (int)CompetitionType.PreSeasonComp);

    /// <summary>Limits a status to rotation: a better one takes more than half a season to earn.</summary>
    public static ePlayerSquadStatus AtMostRotation(ePlayerSquadStatus status) =>
        PlayerSquadStatus.Compare(status, ePlayerSquadStatus.Rotation) > 0 ? ePlayerSquadStatus.Rotation : status;

    private static IEnumerable<Fixture> PlayedSince(PlayerData player, DateTime date) =>
        Game.GetInstance()
            .g_season.Schedule.Index.OfTeamBetween(player.ClubId, GameMode.Club, date.AddTicks(1), Game.GetInstance().CurrentDate)
            .Where(match => match.IsPlayed && IsCompetitiveMatch(match.competitiontype));
}
