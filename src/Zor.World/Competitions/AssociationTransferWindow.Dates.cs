namespace Zor.World;

public partial class AssociationTransferWindow
{
    private const int AllOfIt = 100;

    /// <summary>By the month of the year; always the one before the season where there is no other.</summary>
    public eWhichTransferWindow WindowId =>
        TransferWindows.Count == 0 || TransferWindows.Exists(window => window is { IsPreSeason: true, IsPreSeasonWindow: true })
            ? eWhichTransferWindow.PreSeason
            : eWhichTransferWindow.MidSeason;

    /// <summary>How much of the open window has passed; 100 while none is open.</summary>
    public int CalculatePercentComplete =>
        StartDate == DateTime.MinValue || EndDate == DateTime.MinValue
            ? AllOfIt
            : (int)((Game.GetInstance().CurrentDate - StartDate) / (EndDate - StartDate) * AllOfIt);

    /// <summary>The middle of a window, when the great players move.</summary>
    public bool IsBigPlayerBidPeriod => CalculatePercentComplete is >= 30 and <= 90;

    /// <summary>This year's; the minimum date where there is only one window.</summary>
    public DateTime MidSeasonTransferWindowDate =>
        TransferWindows.Find(window => !window.IsPreSeason) is { } middle && TransferWindows.Count > 1
            ? StartOf(middle, Game.GetInstance().CurrentDate.Year)
            : DateTime.MinValue;

    /// <summary>The next start after a day; the minimum date without windows.</summary>
    public DateTime NextTransferWindowStartDate(DateTime theDate)
    {
        if (TransferWindows.Count == 0)
            return DateTime.MinValue;
        var next = TransferWindows.Find(window => StartOf(window, theDate.Year) > theDate.Date);
        return next == null ? StartOf(TransferWindows[0], theDate.Year + 1) : StartOf(next, theDate.Year);
    }

    /// <summary>Of the next window of the same year; one that starts on the very day counts.</summary>
    public bool NextTransferWindowIsPreSeason(DateTime theDate) =>
        TransferWindows.Find(window => StartOf(window, theDate.Year) >= theDate.Date) is { IsPreSeason: true };

    /// <summary>The dates on which a loan may end: in the middle of the season, and at the end of this one and the next.</summary>
    public List<DateTime> ValidLoanEndDates(int assocId)
    {
        var today = Game.GetInstance().CurrentDate;
        var date = CalculatePercentComplete == AllOfIt ? NextTransferWindowStartDate(today) : today;
        int year = date.Year;
        int lastMonth = Association.GetTopDivision(assocId)!.SeasonOneEnd;
        List<DateTime> ends = [];
        for (int i = 0; i < MaxLoanTransferWindows; i++)
        {
            var end = NextTransferWindowStartDate(date);
            if (NextTransferWindowIsPreSeason(end))
            {
                end = FirstSaturday(year);
                if (end < today)
                    end = FirstSaturday(year + 1);
                year++;
            }
            ends.Add(end);
            date = end.AddDays(1);
        }
        if (!NextTransferWindowIsPreSeason(date))
            ends.RemoveAt(1);
        ends.RemoveAt(2);
        return ends;

        DateTime FirstSaturday(int ofYear) => TimeDateHelpers.GetNthDayOfMonth(1, DayOfWeek.Saturday, lastMonth, ofYear);
    }

    private static DateTime StartOf(TransferWindow window, int year) => new(year, window.startMonth, window.startDay);
}
