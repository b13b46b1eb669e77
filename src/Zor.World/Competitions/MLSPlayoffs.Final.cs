namespace Zor.World;

/// <remarks>The champion, with whom the season of his country ends.</remarks>
public partial class MLSPlayoffs
{
    public const int rewardMoneyPrize = 500_000;

    private void PostFinalFixture(Fixture final)
    {
        bool isHomeWinner = final.homeActualScore > final.awayActualScore;
        var (winner, runnerUp) = isHomeWinner ? (final.HomeTeamID, final.AwayTeamID) : (final.AwayTeamID, final.HomeTeamID);
        (isMLSPlayoffsActive, isMLSPlayoffsFinished) = (false, true);
        Game.clubData(winner)!.WonLeague(final.CompetitionID);
        Game.clubData(runnerUp)!.LeagueRunnerUp(final.CompetitionID);
        bool isUsers = Game.IsUserClub(winner);
        if (isUsers)
            CompetitionWin.Celebrate(CompetitionType.League, final.CompetitionID, rewardMoneyPrize);
        clubsInPlayoffsList.Remove(runnerUp);
        string season = Association.GetCurrentSeasonID(Association.UnitedStatesID);
        Honours[(short)Season.GetEndYear(season)] = winner;
        MLSMessages.FinalFinishedMessage(final, rewardMoneyPrize);
        if (isUsers)
            Economy.AwardSpecificMoneyReward(rewardMoneyPrize);
        EndSeason(season);
    }

    /// <summary>Whoever works in another country has a season of his own, which this one does not end.</summary>
    private static void EndSeason(string season)
    {
        const int country = Association.UnitedStatesID;
        Season.ProcessEndOfSeason(country);
        if (Game.HasUserClub(country))
            Season.EndOfSeasonMessaging(country, season);
        GameHealthCheck.SetLeaguePlayoffSuccessState(country, false);
        Season.ProcessLeaguePlayoffs(country, false);
        GameHealthCheck.SetLeaguePlayoffSuccessState(country, true);
        Awards.CalculateAnnualLeagueAwards(country, new SeasonLeaders());
    }
}
