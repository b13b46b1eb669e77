namespace Zor.World;

/// <summary>How much a player of the user's club has played, and how much he may expect.</summary>
public static class GameTimeConcernsCalculator
{
    private const float MinutesForFullAppearance = 55;
    private const int MinGamesForTooLittleGameTime = 10;
    private const int MinGamesForTooMuchGameTime = 20;
    private const int RecentDays = 31;
    private const int FewestMatchesThatTell = 4;

    /// <summary>The season's first day, or that of the manager or of the player himself when he came later.</summary>
    public static DateTime GetPlayerSeasonStartDate(PlayerData player)
    {
        Debug.Assert(player.IsAtUserClub, "This function cannot be reliably called for AI managed clubs currently");
        int association = Game.GetInstance().CurrentManagedClub.AssociationID;
        var start = Association.GetSeasonStartDate(association, Association.GetCurrentSeasonID(association));
        int manager = Club.GetManagerID(player.ClubId);
        if (manager >= 0)
            start = Later(start, ManagerList.GetCurrentJobStartDate(manager));
        return Later(start, player.LastTransferDate);

        static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;
    }

    /// <summary>The competitive matches in which he could have played.</summary>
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

    /// <summary>The part of the last month's minutes; above 1 for one who plays to the end.</summary>
    public static float GetRecentActualGameTimeRatio(PlayerData player)
    {
        var since = Game.GetInstance().CurrentDate.AddDays(-RecentDays);
        int games = PlayedSince(player, since).Count();
        return games == 0
            ? 0
            : Game.GetInstance().CurrentManagedClub.PerformanceManager.RecentMinutesPlayed(player.Id, since, true)
                / (games * MinutesForFullAppearance);
    }

    /// <summary>His part of the minutes of the competitive matches in which he could have played; null when they are too few to tell.</summary>
    public static float? ShareOfMinutes(PlayerData player, DateTime from)
    {
        var matches = PlayedSince(player, from).Where(player.CouldPlayIn).ToList();
        matches.ForEach(match => match.RestoreFromSQL());
        return matches.Count < FewestMatchesThatTell
            ? null
            : matches.Sum(match => match.MinutesOf(player.Id)) / (float)(matches.Count * EngineQuick.FullTime);
    }

    /// <summary>The same for the season so far, in which who has had no matches has had no minutes.</summary>
    public static float ShareOfSeason(PlayerData player) => ShareOfMinutes(player, GetPlayerSeasonStartDate(player)) ?? 0;

    public static float GetMinExpectedRatioOfMinutesForPlayer(PlayerData player) =>
        new ExpectedGameTimeRatio(player).CalculateMinExpectedGameTimeRatio(player.SquadStatus);

    public static float GetMaxExpectedRatioOfMinutesForPlayer(PlayerData player) =>
        new ExpectedGameTimeRatio(player).CalculateMaxExpectedGameTimeRatio(player.SquadStatus);

    /// <summary>The status that he already has on the pitch.</summary>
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

    /// <summary>Whether he has deserved to be more than a substitute, and is the man to say so.</summary>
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

    /// <summary>A better one has to be earned in more than half a season.</summary>
    public static ePlayerSquadStatus AtMostRotation(ePlayerSquadStatus status) =>
        PlayerSquadStatus.Compare(status, ePlayerSquadStatus.Rotation) > 0 ? ePlayerSquadStatus.Rotation : status;

    private static IEnumerable<Fixture> PlayedSince(PlayerData player, DateTime date) =>
        Game.GetInstance()
            .g_season.Schedule.Index.OfTeamBetween(player.ClubId, GameMode.Club, date.AddTicks(1), Game.GetInstance().CurrentDate)
            .Where(match => match.IsPlayed && IsCompetitiveMatch(match.competitiontype));
}
