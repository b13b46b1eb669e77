namespace Zor.World;

/// <summary>The days of each year on which clubs may trade players.</summary>
public sealed class TransferWindow
{
    public TransferWindow() { }

    public TransferWindow(TransferWindowRec row) =>
        (startDay, startMonth, endDay, endMonth, IsPreSeason) = (
            (short)row.StartDay,
            (short)row.StartMonth,
            (short)row.EndDay,
            (short)row.EndMonth,
            row.IsPreSeason == 1
        );

    public short startDay { get; set; }

    public short startMonth { get; set; }

    public short endDay { get; set; }

    public short endMonth { get; set; }

    public bool IsPreSeason { get; set; }

    /// <summary>Whether today's month belongs to this window.</summary>
    public bool IsPreSeasonWindow
    {
        get
        {
            int month = Game.GetInstance().CurrentDate.Month;
            return startMonth <= endMonth ? month >= startMonth && month <= endMonth : month >= startMonth || month <= endMonth;
        }
    }

    public bool Contains(DateTime date)
    {
        var (day, first, last) = ((date.Month, date.Day), ((int)startMonth, (int)startDay), ((int)endMonth, (int)endDay));
        return RunsOverNewYear
            ? day.CompareTo(first) >= 0 || day.CompareTo(last) <= 0
            : day.CompareTo(first) >= 0 && day.CompareTo(last) <= 0;
    }

    /// <summary>
    /// The last minute of the window that includes a date. If it ends with February, the length of that month is taken into account.
    /// </summary>
    public DateTime LastMinute(DateTime date)
    {
        int year = RunsOverNewYear && date.Month >= startMonth ? date.Year + 1 : date.Year;
        return new DateTime(year, endMonth, Math.Min(endDay, DateTime.DaysInMonth(year, endMonth)), 23, 59, 0);
    }

    private bool RunsOverNewYear => endMonth < startMonth;
}
