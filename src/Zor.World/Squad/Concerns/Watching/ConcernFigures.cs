namespace Zor.World;

/// <summary>The figures behind each kind of concern. Some are drawn by chance, so who reads them keeps the career's generators still.</summary>
internal static class ConcernFigures
{
    private const float GoodPointsPerGame = 2.25f;
    private const float AboveExpectedWage = 1.1f;
    private const int GamesForGameTime = 10;

    public static IEnumerable<ConcernFigure> Of(PlayerData player, PlayerConcern concern) =>
        concern switch
        {
            PlayerConcernSquadStatus => SquadStatus(player),
            PlayerConcernGameTime => GameTime(player),
            PlayerConcernClubResults => ClubResults(player),
            PlayerConcernClubStatus => ClubStatus(player),
            PlayerConcernColourCode => [Mood("Happiness", PlayerConcernColourCode.GetColourCodeHappiness(player))],
            PlayerConcernContractWage => ContractWage(player),
            PlayerConcernPlayerForm => Form(player),
            _ => [],
        };

    private static IEnumerable<ConcernFigure> SquadStatus(PlayerData player)
    {
        yield return new("IsTransferBanned", player.IsTransferBanned, player.IsTransferBanned);
        bool needed = player.SquadStatus != ePlayerSquadStatus.NotNeeded;
        yield return new("IsNotNeeded", !needed, needed);
        bool accepts = player.WillAcceptSquadStatus(player.SquadStatus, player.ClubId) == eContractRejectReason.Accepted;
        yield return new("HappyWithSquadStatus", accepts, accepts);
        if (!player.IsAtUserClub || player.FindStatusInfo() is not { } info)
        {
            yield return new("SquadStatus", player.SquadStatus);
            yield break;
        }
        yield return new("SquadStatus", player.SquadStatus, player.SquadStatus == info.ExpectedSquadStatus);
        yield return new("Expected", info.ExpectedSquadStatus);
        bool plays = GameTimeConcernsCalculator.GetSeasonPotentialNumGamesSoFar(player) >= GamesForGameTime;
        bool tooMuch = plays && GameTimeConcernsCalculator.IsGameTimeTooHighForSquadStatus(player);
        yield return new("GameTimeTooHigh", tooMuch, !tooMuch);
        yield return new("ActualGameTime", GameTimeConcernsCalculator.GetSeasonActualGameTimeRatio(player));
        yield return new("MaxGameTime", GameTimeConcernsCalculator.GetMaxExpectedRatioOfMinutesForPlayer(player));
        yield return new("IsSpotlightSigning", info.IsInstantPurchase, info.IsInstantPurchase);
    }

    private static IEnumerable<ConcernFigure> GameTime(PlayerData player)
    {
        float expected = GameTimeConcernsCalculator.GetMinExpectedRatioOfMinutesForPlayer(player),
            season = GameTimeConcernsCalculator.GetSeasonActualGameTimeRatio(player),
            recent = GameTimeConcernsCalculator.GetRecentActualGameTimeRatio(player);
        yield return new("SquadStatus", player.SquadStatus);
        yield return new("ExpectedGameTime", expected);
        yield return new("ActualGameTime", season, season >= expected);
        yield return new("RecentGameTime", recent, recent >= expected);
    }

    private static IEnumerable<ConcernFigure> ClubResults(PlayerData player)
    {
        var data = new ClubResultsConcernData(player.ClubId);
        bool great = PlayerConcernClubResults.IsGoodLeaguePosition(player, data),
            acceptable = PlayerConcernClubResults.IsAcceptableLeaguePosition(player, data);
        yield return new("IsGreatLeaguePosition", great, great ? true : null);
        yield return new("GreatLeaguePositionDiff", PlayerConcernClubResults.GetGreatLeaguePositionDifference(player));
        yield return new("IsAcceptableLeaguePosition", acceptable, acceptable);
        yield return new("AcceptableLeaguePositionDiff", PlayerConcernClubResults.GetAcceptableLeaguePositionDifference(player));
        yield return new("PredictedLeaguePosition", data.PredictedLeaguePos);
        yield return new("ActualLeaguePosition", data.ActualLeaguePosition, data.LeaguePositionDiff >= 0);
        yield return new("RecentPointsPerGame", data.RecentPointsPerGame, data.RecentPointsPerGame >= GoodPointsPerGame ? true : null);
    }

    private static IEnumerable<ConcernFigure> ClubStatus(PlayerData player)
    {
        var data = new ClubStatusConcernData(player.ClubId);
        float above = player.CompareActualToDesiredClubRatingDiff(player.ClubId);
        yield return Mood("OverallHappiness", PlayerConcernClubStatus.GetHappinessWithClubStatus(player, data));
        yield return Mood("HappyWithClubStatus", player.IsHappyWithClubStatus(player.ClubId));
        yield return new("DesiredClubAverageRatingDiff", above, above >= 0);
        yield return new("PlayerRating", player.RatingQuick);
        yield return new("PlayerPotential", player.SupposedPotential);
        yield return new("ClubAverageRating", player.ClubData!.AverageRating);
        yield return new("WasRelegated", data.WasRelegated, !data.WasRelegated);
    }

    private static IEnumerable<ConcernFigure> ContractWage(PlayerData player)
    {
        int expected = PlayerConcernContractWage.GetExpectedWage(player);
        float acceptable = PlayerConcernContractWage.GetMinAcceptableWage(player, expected);
        yield return Mood("IsHappy", PlayerConcernContractWage.GetHappinessWithWage(player));
        yield return new("CurrentWage", player.Contract.Wage, player.Contract.Wage >= acceptable);
        yield return new("ExpectedWage", expected);
        yield return new("AcceptableWage", acceptable);
        yield return new("AboveExpectedWage", expected * AboveExpectedWage);
    }

    private static IEnumerable<ConcernFigure> Form(PlayerData player)
    {
        float average =
            player.IsAtUserClub && PlayerConcernPlayerFormExtra.GetFixturesForChecks(player.ClubId) is { Count: > 0 } matches
                ? PlayerConcernPlayerFormExtra.GetAveragePerformanceFromFixtures(player, matches)
            : player.HasCareerStats ? (float)player.CareerStats.LatestMonthStats.AveragePerformance(1)
            : 0;
        yield return Mood("IsHappy", PlayerConcernPlayerForm.GetHappinessFromAveragePerformance(player, average));
        yield return new("AverageRating", average);
    }

    private static ConcernFigure Mood(string name, PlayerConcernSummary summary) =>
        new(name, summary, summary == PlayerConcernSummary.Indifferent ? null : summary < PlayerConcernSummary.Indifferent);
}
