namespace Zor.World;

public sealed partial class ManagedClub
{
    private static DateTime ThisMonth => TimeDateHelpers.GetStartOfMonth(Game.GetInstance().CurrentDate);

    /// <summary>The months of the season so far; the last one is still running.</summary>
    public List<ClubMonthRec> MonthsOfSeason() => MonthsTo(ThisMonth);

    /// <summary>Enters the month that has just ended into the history.</summary>
    public void CloseMonth() => Keep(MonthsTo(ThisMonth.AddMonths(-1)));

    /// <summary>Enters the running month too, as it is on the user's last day at the club.</summary>
    public void CloseBooks() => Keep(MonthsOfSeason());

    private static void Keep(List<ClubMonthRec> months)
    {
        foreach (var month in months.Where(month => month.Id == 0))
            SQLiteService.Current.clubMonthTbl.Add(month);
    }

    /// <remarks>A week can belong to two months, so the running month is what the season has brought less the months before it.</remarks>
    private List<ClubMonthRec> MonthsTo(DateTime last)
    {
        var first = TimeDateHelpers.GetStartOfMonth(BalanceSheet[0].Date);
        var months = SQLiteService.Current.clubMonthTbl.Since(ClubID, first);
        // Older careers have no record of their months. There a week counts for the month in which it began.
        for (var start = first.AddMonths(months.Count); start < last; start = start.AddMonths(1))
        {
            var weeks = BalanceSheet.Where(week => TimeDateHelpers.GetStartOfMonth(week.Date) == start);
            months.Add(NewMonth(start, weeks, BalanceLog.GetValueOrDefault(start.Month, Balance)));
        }
        if (first.AddMonths(months.Count) != last)
            return months;
        var running = NewMonth(last, BalanceSheet, Balance);
        months.ForEach(running.TakeSheet);
        months.Add(running);
        return months;
    }

    private ClubMonthRec NewMonth(DateTime start, IEnumerable<BalanceSheet> booked, double balance)
    {
        var month = new ClubMonthRec
        {
            Date = start,
            ClubId = ClubID,
            SeasonId = Association.GetAllSeasonIDsForDate(AssociationID, start)[^1],
            Balance = balance,
        };
        foreach (var sheet in booked)
            month.AddSheet(sheet);
        return month;
    }
}
