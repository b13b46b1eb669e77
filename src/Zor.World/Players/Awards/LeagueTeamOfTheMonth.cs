namespace Zor.World;

/// <summary>The eleven of a league's month, and the best of them.</summary>
public static class LeagueTeamOfTheMonth
{
    private const int RequiredGames = 3;

    public static void Calculate(ChosenLeague chosenLeague)
    {
        if (chosenLeague.GamesPld[0] < RequiredGames)
            return;
        var team = new BestTeam();
        team.Create(whichStats.eLeagueMonth, chosenLeague.BuildAllPlayersList(), RequiredGames, 0);
        if (!team.IsComplete)
            return;
        int month = Game.GetInstance().CurrentDate.AddMonths(-1).Month;
        chosenLeague.AddTeamOfTheMonth(month, team.BestTeamDict!);
        chosenLeague.AddPlayerOfTheMonth(month, team.bestPlayers.PlayerIdList, team.bestPlayers.AveragePerformanceList[0]);
    }
}
