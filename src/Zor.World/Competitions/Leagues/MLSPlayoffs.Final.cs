namespace Zor.World;

/// <remarks>The final decides the champion and ends the season of his country.</remarks>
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
            new CompetitionWin(CompetitionType.League, final.CompetitionID, rewardMoneyPrize).Celebrate();
        clubsInPlayoffsList.Remove(runnerUp);
        string season = Association.GetCurrentSeasonID(Association.UnitedStatesID);
        Honours[(short)Season.GetEndYear(season)] = winner;
        MLSMessages.FinalFinishedMessage(final, rewardMoneyPrize);
        if (isUsers)
            Economy.AwardSpecificMoneyReward(rewardMoneyPrize);
        EndSeason(season);
    }

    /// <summary>Ends the season of the league's country. The season of a user who works in another country goes on.</summary>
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
