namespace Zor.World;

/// <summary>Lets the days pass for clubs and people.</summary>
[Pending("The calendar: nothing happens but the work on clubs and people, at its hours.")]
public sealed class PeopleCalendar(Game game)
{
    /// <summary>Raised at the hour after the retirements of a month.</summary>
    public Action? MonthBegun { get; set; }

    public void PassDay()
    {
        var day = game.CurrentDate.Date.AddDays(1);
        game.CurrentDate = day;
        if (day.Day == 1 && day.Month == Association.GetTopDivision(game.ManagedClubCountryID)!.SeasonOneStart)
            Season.NewSeasonProcess();
        game.UserClubCalendar?.Midnight();

        game.CurrentDate = day.AddHours(1);
        if (day.Day == 1)
        {
            game.ProcessMonthsRetirementsAndRespawns(day.Month);
            MonthBegun?.Invoke();
        }
        game.UserClubCalendar?.AfterMidnight();

        game.CurrentDate = day.AddHours(7);
        LeagueList.DailyTasks();
        PlayerList.Process();
        game.UserClubCalendar?.Morning();

        game.CurrentDate = day.AddHours(9);
        game.transfersControllerInstance.LoanManager.ReturnManager.Process();
        game.UserClubCalendar?.HealthCheck();
        // Matches will ask for it; a month is as long as a squad can do without.
        if (day is { DayOfWeek: DayOfWeek.Saturday, Day: <= 7 })
            foreach (var club in game.g_ClubData.Values)
                club.SquadHealthCheck(null, false);
    }
}
