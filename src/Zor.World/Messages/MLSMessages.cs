namespace Zor.World;

/// <summary>Sends messages about the play-offs between conferences, which the user gets even if his club does not take part.</summary>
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

    /// <summary>
    /// Sends the result after a play-off match of the user's club. If the club has reached the final, the message gives its date.
    /// </summary>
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

    /// <summary>
    /// Tells the user that the first round is over, if his club was the best of its conference and did not have to play in it.
    /// </summary>
    public static void FirstRoundEndedMessage()
    {
        if (IsUsersCountry && MLSPlayoffs.SeedOf(Game.GetCurrentUserClubID()) == 1)
            MessageManager.PlayoffsRoundCompleteBye();
    }

    /// <summary>Sends the result of the final, unless the user's club has lost it.</summary>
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
