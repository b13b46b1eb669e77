namespace Zor.World;

/// <summary>Ranks the clubs of each league by profit once a year.</summary>
public static class LeagueFinancesController
{
    public static void UpdateLeagueFinances()
    {
        var game = Game.GetInstance();
        foreach (var (league, date) in game.g_LeagueFinanceSchedule.Where(entry => entry.Value <= game.CurrentDate).ToList())
        {
            game.g_LeagueFinances[league] = ChosenLeague.GetClubsByProfits(league);
            game.g_LeagueFinanceSchedule[league] = date.AddYears(1);
        }
    }
}
