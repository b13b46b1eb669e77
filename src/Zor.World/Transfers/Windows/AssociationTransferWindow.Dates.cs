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

    /// <summary>
    /// The dates on which a loan may end that begins now, or else with the next window: in the middle of the season when that is
    /// still to come, and at the end of this season and the next.
    /// </summary>
    public List<DateTime> ValidLoanEndDates(int assocId)
    {
        var today = Game.GetInstance().CurrentDate;
        var start = EndDate == DateTime.MinValue ? NextTransferWindowStartDate(today) : today;
        int lastMonth = Association.GetTopDivision(assocId)!.SeasonOneEnd;
        var end = FirstSaturday(start.Year);
        if (end <= start)
            end = FirstSaturday(start.Year + 1);
        List<DateTime> ends = [end, FirstSaturday(end.Year + 1)];
        if (TransferWindows.Find(window => !window.IsPreSeason) is { } middle)
        {
            var back = StartOf(middle, start.Year);
            if (back <= start)
                back = StartOf(middle, start.Year + 1);
            if (back < end)
                ends.Insert(0, back);
        }
        return ends;

        DateTime FirstSaturday(int year) => TimeDateHelpers.GetNthDayOfMonth(1, DayOfWeek.Saturday, lastMonth, year);
    }

    private static DateTime StartOf(TransferWindow window, int year) => new(year, window.startMonth, window.startDay);
}
