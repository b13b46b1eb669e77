namespace Zor.World;

/// <summary>The player with the most goals in a league, even if he has left it since.</summary>
public static class LeagueGoldenBoot
{
    public static void Calculate(ChosenLeague chosenLeague, SeasonLeaders leaders)
    {
        if (leaders.Find(chosenLeague, StatType.Goal) is not { } winner)
            return;
        chosenLeague.AddAward(AwardType.LeagueGoldenBoot, winner.Id);
        if (chosenLeague.LeagueData.IsUserLeague)
            MessageManager.LeagueGoldenBoot(chosenLeague.LeagueDataID, winner.Id);
    }
}
