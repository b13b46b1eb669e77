namespace Zor.World;

/// <summary>The player who has set up the most goals in a league.</summary>
public static class LeaguePlaymaker
{
    public static void Calculate(ChosenLeague chosenLeague, SeasonLeaders leaders)
    {
        if (leaders.Find(chosenLeague, StatType.Assist) is not { } winner)
            return;
        chosenLeague.AddAward(AwardType.LeaguePlaymaker, winner.Id);
        if (chosenLeague.LeagueData.IsUserLeague)
            MessageManager.LeaguePlaymaker(chosenLeague.LeagueDataID, winner.Id);
    }
}
