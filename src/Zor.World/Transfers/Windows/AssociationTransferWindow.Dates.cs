namespace Zor.World;

public partial class AssociationTransferWindow
{
    private const int AllOfIt = 100;

    /// <summary>Which window it is, by the month of the year. With a single window it is always the one before the season.</summary>
    public eWhichTransferWindow WindowId =>
        TransferWindows.Count == 0 || TransferWindows.Exists(window => window is { IsPreSeason: true, IsPreSeasonWindow: true })
            ? eWhichTransferWindow.PreSeason
            : eWhichTransferWindow.MidSeason;

    /// <summary>How many percent of the open window have passed; 100 while none is open.</summary>
    public int CalculatePercentComplete =>
        StartDate == DateTime.MinValue || EndDate == DateTime.MinValue
            ? AllOfIt
            : (int)((Game.GetInstance().CurrentDate - StartDate) / (EndDate - StartDate) * AllOfIt);

    /// <summary>Whether it is the middle of a window, when the best players change clubs.</summary>
    public bool IsBigPlayerBidPeriod => CalculatePercentComplete is >= 30 and <= 90;

    /// <summary>The first day of this year's window in the middle of the season; the minimum date when there is only one window.</summary>
    public DateTime MidSeasonTransferWindowDate =>
        TransferWindows.Find(window => !window.IsPreSeason) is { } middle && TransferWindows.Count > 1
            ? StartOf(middle, Game.GetInstance().CurrentDate.Year)
            : DateTime.MinValue;

    /// <summary>The first day of the next window after a date; the minimum date when there are none.</summary>
    public DateTime NextTransferWindowStartDate(DateTime theDate)
    {
        if (TransferWindows.Count == 0)
            return DateTime.MinValue;
        var next = TransferWindows.Find(window => StartOf(window, theDate.Year) > theDate.Date);
        return next == null ? StartOf(TransferWindows[0], theDate.Year + 1) : StartOf(next, theDate.Year);
    }

    /// <summary>
    /// The possible end dates of a loan that begins now, or with the next window: in the middle of the season, if that is still to come, at
    /// the end of this season, and at the end of the next.
    /// </summary>
    public List<DateTime> ValidLoanEndDates(int assocId)
    {
        var today = Game.GetInstance().CurrentDate;
        var start = EndDate == DateTime.MinValue ? NextTransferWindowStartDate(today) : today;
        var league = Association.GetTopDivision(assocId)!;
        var end = league.GetEndOfLoans(start.Year);
        if (end <= start)
            end = league.GetEndOfLoans(start.Year + 1);
        List<DateTime> ends = [end, league.GetEndOfLoans(end.Year + 1)];
        if (TransferWindows.Find(window => !window.IsPreSeason) is { } middle)
        {
            var back = StartOf(middle, start.Year);
            if (back <= start)
                back = StartOf(middle, start.Year + 1);
            if (back < end)
                ends.Insert(0, back);
        }
        return ends;
    }

    private static DateTime StartOf(TransferWindow window, int year) => new(year, window.startMonth, window.startDay);
}
