namespace Zor.World;

/// <remarks>What a match of the play-offs decides.</remarks>
public partial class Fixture
{
    public void PromotionPlayOffPostFixture()
    {
        if (countryid == Association.UnitedStatesID)
        {
            MLSPlayoffs.Instance.PostFixture(this);
            return;
        }
        var open = Game.GetInstance().g_season.Schedule.GetAllPromotionPlayoffUnplayedFixtures(CompetitionID);
        if (open.Count > 2)
            CarryOverFirstLeg(open);
        else if (open.Count > 0)
        {
            short finalist = ChosenLeague.GetPromotionPlayoffAggWinner(this);
            EnterFinal(open[0], finalist);
            if (Game.IsUserClub(finalist))
                MessageManager.PlayoffsRoundCompleteWin(this);
            else if (IsUserTeamInvolved)
                MessageManager.PlayoffsRoundCompleteLost(finalist, this);
        }
        else
        {
            var league = Game.GetInstance().g_LeagueData[CompetitionID];
            short winner = homeActualScore >= awayActualScore ? HomeTeamID : AwayTeamID;
            FindLog(league).PromotedClubs[league.NumPromoted - 1] = winner;
            Game.clubData(winner)!.WonPlayoffs(league.Id);
            if (Game.IsUserClub(winner))
                MessageManager.CompsPromoted();
            else if (IsUserTeamInvolved)
                MessageManager.CupFinalLost(this);
        }
    }

    /// <summary>Relegates the loser, who takes the highest of the relegation places. The table decides the others.</summary>
    public void RelegationPlayOffPostFixture()
    {
        var open = Game.GetInstance()
            .g_season.Schedule.Index.OfCompetition(CompetitionType.RelegationPlayoff, CompetitionID)
            .Where(fixture => !fixture.IsPlayed)
            .ToList();
        if (open.Count > 0)
        {
            CarryOverFirstLeg(open);
            return;
        }
        short loser = ChosenLeague.GetRelegationPlayoffAggLoser(this);
        FindLog(Game.GetInstance().g_LeagueData[CompetitionID]).RelegatedClubs[0] = loser;
        if (Game.IsUserClub(loser))
            MessageManager.CompsRelegated();
    }

    private void CarryOverFirstLeg(List<Fixture> open) =>
        open.Find(fixture => fixture.HomeTeamID == AwayTeamID && fixture.AwayTeamID == HomeTeamID)
            ?.setleg1Score((sbyte)homeScore, (sbyte)awayScore);

    /// <summary>Puts the winner into the final. The club that qualifies first plays at home.</summary>
    private static void EnterFinal(Fixture final, short winner)
    {
        if (final.HomeTeamInitialised)
            final.SetTeamsAndStadium(final.HomeTeamID, winner);
        else
            final.SetTeamsAndStadium(winner, final.AwayTeamID);
        Game.GetInstance().g_season.Schedule.KeepRest(final);
    }

    private static PromotionLog FindLog(LeagueData league)
    {
        string season = Association.GetCurrentSeasonID(league.AssociationID);
        return Season.CreateOrGetSeasonLog(league.AssociationID, season).Leagues[league.Division - 1];
    }
}
