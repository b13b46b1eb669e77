namespace Zor.World;

/// <summary>What the user hears of the play-offs between conferences, with his club and without it.</summary>
public static class MLSMessages
{
    public static void MLSBeginsMessage()
    {
        if (!IsUsersCountry)
            return;
        switch (MLSPlayoffs.SeedOf(Game.GetCurrentUserClubID()))
        {
            case 0:
                MessageManager.PlayoffsFailedToQualify();
                break;
            case 1:
                MessageManager.QualifiedForPlayoffAsFirstSeed(1);
                break;
            case var seed:
                MessageManager.QualifiedForPlayoff(seed);
                break;
        }
    }

    /// <summary>After a tie of the user's club. Whoever gets to the final is told its day.</summary>
    public static void MLSNextRoundMessage(Fixture fixture)
    {
        if (!fixture.IsUserTeamInvolved)
            return;
        short own = fixture.UserTeamID;
        var playoffs = MLSPlayoffs.Instance;
        if (!playoffs.clubsInPlayoffsList.Contains(own))
            MessageManager.PlayoffsRoundCompleteLost(fixture.OpponentId(own), fixture);
        else if (playoffs.CurrentRound == MLSPlayoffs.GetNumberOfRounds() - 2)
            MessageManager.PlayoffsRound3Won(fixture, playoffs.MLSPlayoffsEndDate, MLSPlayoffs.rewardMoneyPrize);
        else
            MessageManager.PlayoffsRoundCompleteWin(fixture);
    }

    /// <summary>The best of a conference has waited for its end.</summary>
    public static void FirstRoundEndedMessage()
    {
        if (IsUsersCountry && MLSPlayoffs.SeedOf(Game.GetCurrentUserClubID()) == 1)
            MessageManager.PlayoffsRoundCompleteBye();
    }

    /// <summary>A lost final needs no words.</summary>
    public static void FinalFinishedMessage(Fixture finalFixture, int finalRewardMoney)
    {
        if (!IsUsersCountry)
            return;
        if (!finalFixture.IsUserTeamInvolved)
            MessageManager.PlayoffsFinalNotInvolved(finalFixture);
        else if (MLSPlayoffs.Instance.clubsInPlayoffsList.Contains(finalFixture.UserTeamID))
            MessageManager.PlayoffsFinalWon(finalFixture, finalRewardMoney);
    }

    private static bool IsUsersCountry => Game.HasUserClub(Association.UnitedStatesID);
}
